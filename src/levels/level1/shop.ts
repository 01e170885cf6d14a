/** Where everything stands in the shop, front first. The picture of it that the iris opens on is made from these tables, too. */
import { draw, outline } from '../../kit/drawing.ts';
import { type ClipPart, define, type Drawn } from '../../library/define.ts';
import { place } from '../../library/places.ts';
import { untouchable } from '../../library/props.ts';
import { named } from './cast.ts';

/**
 * Kept as an options object so that it can be handed to `place` as it is or spread beside
 * `mirror`, as the elephant costume does.
 */
const standShadow = { shadow: { colour: 'rgba(110,70,150,0.4)', x: 1, y: 1, blur: 2 } };
/**
 * The same recoloured foot carries both stands, at a scale of .3 under the dress and .364 under
 * the elephant costume.
 */
const standFoot = { mirror: true, filter: { saturation: 23, hue: -136, box: [-116, -52, 216, 108] } } as const;

/**
 * These pieces end up in different lists: the counter in COUNTER, the room in ROOM, the others in
 * FITTINGS. Their order here means nothing, since depth comes from the place in those lists.
 */
export const FURNITURE = {
  room: place('_528', -8, -4.8, 1.02),
  steps: place('_142', -4, 92, [.95, .86]),
  rail: place('rpart6', 110, 410, .5),
  chest: place('_170', 640, 198, [.5, .68]),
  hatBox: place('_171', 752, 266, .35),
  jewelleryCounter: place('_140', 180.4, 355.6),
};

/** Two groups of fifteen bangles along the counter's front edge; the right one in other colours. */
const bangles = ([
  ['banglesa', [259.3, 265, 270.2, 275.6, 281.7], undefined],
  ['banglesaa', [292.9, 296.7, 301.5, 306.3, 310.3, 318.4], undefined],
  ['banglesxz', [330.1, 335.5, 341.8, 347.5], undefined],
  ['banglesa', [484.8, 490.5, 495.9, 501.3, 507.6], { hue: 140, box: [-23, -24, 44, 50] }],
  ['banglesaa', [519.2, 522.9, 527.8, 532.6, 537, 544.9], { hue: -91, box: [-21, -24, 40, 50] }],
  ['banglesxz', [556.7, 562.5, 568.7, 574.7], undefined],
] as const).flatMap(([of, xs, filter]) => xs.map((x) => place(of, x, 451.6, [.59, .72], { mirror: true, ...(filter && { filter }) })));

/** In front of Pimsy and her mother. */
export const COUNTER = [
  named('mirror', place('Symbol75', 419.4, 414.3, 1, { pivot: [175, 56.5] })),
  ...bangles,
  named('drag_earring', place('earring_1', 513.6, 392.7)),
  named('drag_necklase', place('neck', 421.7, 392.8)),
  named('drag_peckneck', place('peckneck', 322.4, 394.4)),
  named('drag_braclet', place('bracelet', 415.9, 450.4, .385)),
  place('bracelet', 449.1, 450.4, .385),
  place('bracelet', 382.6, 450.4, .385),
  FURNITURE.jewelleryCounter,
];

/**
 * An equal skew on both axes amounts to a plain turn, here by -4 degrees.
 */
const leaningFan = { skew: [-4, -4] } as const;
/**
 * The nearest fan comes first and is the largest; those behind it share one smaller size. The four
 * names have to match the rules, where a press on any of them picks up the same `drag_feather`.
 */
export const FANS = [
  named('drag_feather_1', place('PEFANcopy2', 60.7, 221.9, [.464, .433], leaningFan)),
  named('drag_feather_2', place('PEFANcopy2', 88.2, 208.4, [.422, .394], leaningFan)),
  named('drag_feather_3', place('PEFANcopy2', 110.6, 198.5, [.422, .394], leaningFan)),
  named('drag_feather_4', place('PEFANcopy2', 129.5, 188.3, [.422, .394], leaningFan)),
];

/** Each hair band is worn by a round cushion, which stays when the band is taken. */
const cushion = draw(
  { d: 'M-112 128A112 26 0 1 0 112 128A112 26 0 1 0 -112 128Z', fill: 'rgba(184,100,138,0.22)' },
  {
    d: 'M-78 118C-92 60-60 2 0 2S92 60 78 118C70 146-70 146-78 118Z',
    fill: { radial: [-14, 44, 6, 0, 60, 100], stops: [[0, '#FFFFFF'], [.55, '#FFF1DC'], [1, '#EFBF9E']] },
  },
);
const band = (x: number, y: number): Drawn => place('TUTU', x, y, [.286, .32]);
/**
 * Front first, from y 406.7 up to 323. `flatMap` puts a cushion right behind its own band and
 * before the next pair, so five bands become ten parts. The cushion copies place and scale but not
 * the name, and so it is not taken along with the band. The foremost band has no name and
 * therefore stays where it is.
 */
const BANDS = [
  band(73, 406.7),
  named('drag_band_1', band(92, 380.4)),
  named('drag_band_2', band(109.3, 358.8)),
  named('drag_band_3', band(125.1, 339.7)),
  named('drag_band_4', band(139.2, 323)),
].flatMap((worn): Drawn[] => [worn, { of: cushion, x: worn.x, y: worn.y, scale: worn.scale }]);

/**
 * Front first again: the skirt covers the dress, and the foot is at the back. FITTINGS lists the
 * chest before this group, so the chest stands in front of it.
 */
const DRESS_FORM = [
  place('_169', 609.3, 185.8, .498), // its skirt
  place('Dresshanger1copy2', 634.8, 197, .745, standShadow),
  place('Dresshanger1copy', 631.6, 226, [.45, .5]),
  place('base', 627.6, 277.3, .3, standFoot),
];

/** Behind them. */
export const FITTINGS = [
  FURNITURE.rail,
  ...BANDS,
  named('drag_tulle', place('greenpapercopy', 108.1, 282.6, [.495, .461])),
  ...FANS,
  FURNITURE.steps,
  named('cashier', place('girl_001copy', 202.6, 221.1, .536)),
  named('drag_top', place('top', 703.3, 288, .9)),
  FURNITURE.hatBox,
  FURNITURE.chest,
  ...DRESS_FORM,
  named('drag_elephantCost', place('elephant', 562.8, 189.2, .654, { mirror: true, ...standShadow })),
  place('Dresshanger1copy', 561.8, 220, .561, standShadow),
  place('base', 558.3, 279.4, .364, standFoot),
  named('drag_lionCost', place('lion1', 498.8, 118.7, .298)),
];

/**
 * Frame 0 is the one with both panes at their closed places. The room is last because it would
 * otherwise cover the door.
 */
export const ROOM = [place('entrydoor', 405.9, 161.5, [.691, .838], { frame: 0 }), FURNITURE.room];

/**
 * The opening between the door posts, about 75 to either side of the middle. The panes slide out
 * to 119 and -116.9, and this mask hides whatever passes the edge.
 */
const doorway = { of: outline('M-75.7 -80Q0 -91.2 75.6 -80V94.4H-75.7Z') };

// The glass comes first in COUNTER and so lies over the jewellery; if it took presses, nothing
// beneath could be picked up. Its pivot in COUNTER, 175 and 56.5, is the middle of the 350 by 113
// shape drawn here. The door panes are open on frame 15 and back at their starting places on 29,
// so the movement repeats without a jump.
define({
  /** The glass over the jewellery. Presses reach what lies beneath. */
  Symbol75: {
    scripts: { 0: untouchable },
    parts: [{
      of: draw({
        d: 'M37.3 0H307.8L350 113H0Z',
        fill: { linear: [103.2, 0, 187.3, 0], stops: [[0, 'rgba(255,255,255,0.16)'], [1, 'rgba(255,255,255,0)']] },
      }),
    }],
  },

  /** Opens and closes by itself; the shop holds it closed. */
  entrydoor: {
    frames: 30,
    parts: [
      { of: '_527', x: -88.1, y: -95.7, scale: .827 }, // the frame
      ...([['glass1', 39, 119], ['glass2', -36.9, -116.9]] as const).map(([of, closed, open]): ClipPart => ({
        of,
        x: closed,
        mask: doorway,
        glide: { 15: { x: open }, 29: { x: closed } },
      })),
    ],
  },
});
