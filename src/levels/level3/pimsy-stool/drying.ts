/** The dryer blows at her hair, on the picture's right and then on its left, until it is dry and stands out all round. */
import { act } from '../../../characters/figure.ts';
import { BEAMING } from '../../../characters/pimsy/beaming.ts';
import { FACE } from '../../../characters/pimsy/costume/head.ts';
import { child } from '../../../controller/stages.ts';
import { hush } from '../../../controller/state.ts';
import type { Key, Span } from '../../../kit/definition.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { fleeting } from '../../../library/fleeting.ts';
import { type Spot, turnTowards } from '../../../library/geometry.ts';
import { ask, finish, placeBubble, send, step3 } from '../cast.ts';
import { look, RIG, stance } from '../rig.ts';
import { DROP } from '../water.ts';
import { HALF_WAY } from './dryer.ts';
import { CAP, FRINGE, type Piece, strands, STRAYS } from './hair.ts';
import { bodyOf, UNCOMBED } from './states.ts';

/** The frame on which the dryer changes sides. */
const CHANGE = 79;
const LAST = 159;
/** When the wind is in each part of her hair. */
const BLOWN = { right: [1, CHANGE + 12], left: [CHANGE - 14, LAST], crown: [CHANGE - 10, LAST] } as const satisfies Record<string, Span>;
/** From here the dryer goes back into the cupboard, which is there as seen from her face. */
const LEAVES = LAST - 10;
const PUT_BACK = { x: -450, y: 22, scale: .58, turn: 0 } as const;

function afterDryer(): void {
  const { pimsy4 } = step3();
  hush('dryerSND');
  send({ drag_dryer: 0 });
  placeBubble(256, 200, 'flipped');
  for (const [state] of UNCOMBED) child(child(pimsy4, bodyOf(state)), 'head').gotoAndStop('dry');
  ask('h_comb');
}

/** A flap every few frames, by so many degrees at most; `rising` is how many frames the hair takes to get up. */
const FLUTTER = { frames: 3, degrees: 9, phase: 2.1, rising: 24 } as const;

/** Lifted by the wind while it lasts, the hair flaps to and fro, each piece in its own time, and stays standing out. */
const blown = (pieces: readonly Piece[], [from, to]: Span): Drawn[] =>
  pieces.map(({ ruffled, ...piece }, index) => {
    const hasDrawings = piece.frame !== undefined;
    const glide: Record<number, Key> = { [from]: {}, [to]: { turn: ruffled, ...(hasDrawings && { frame: 0 }) } };
    for (let frame = from + FLUTTER.frames; frame <= to - FLUTTER.frames; frame += FLUTTER.frames) {
      const risen = Math.min(1, (frame - from) / FLUTTER.rising);
      const flap = Math.sin((frame / FLUTTER.frames + index) * FLUTTER.phase) * FLUTTER.degrees;
      glide[frame] = { turn: piece.turn + (ruffled - piece.turn + flap) * risen, alpha: 1, ...(hasDrawings && { free: true }) };
    }
    return { ...piece, alpha: 0, on: [from, LAST], glide };
  });

/** Where each drop leaves her head: first they are blown off its far side, and then she shakes the last ones off all round. */
const BLOWN_OFF = [[-84, -78], [-118, 10], [-40, -104], [-112, -36], [-122, 56], [-70, -96], [-120, -12]] as const;
const SHAKEN_OFF = [
  [-110, -40],
  [60, -94],
  [118, 20],
  [-50, -98],
  [104, -48],
  [-120, 30],
  [8, -108],
  [-88, -74],
  [122, 62],
  [86, -74],
] as const;
const FLIGHT = 8;

/** It flies round end first: with the wind, or away from the middle of her head. */
function flying([x, y]: Spot, from: number, [right, down] = [x, y]): Drawn {
  return fleeting({ of: DROP, x, y, scale: 1.5, turn: turnTowards([0, 0], [right, down]) }, [from, from + FLIGHT], {
    [FLIGHT - 3]: { x: x + right * .66, y: y + down * .66 },
    [FLIGHT]: { x: x + right * .9, y: y + down * .9 + 14, scale: .4 },
  });
}
const WIND: [number, number] = [-100, -20];
const DROPS = [
  ...[4, 24, 44].flatMap((gust) => BLOWN_OFF.map((from, index) => flying(from, gust + index * 2, WIND))),
  ...SHAKEN_OFF.map((from, index) => flying(from, CHANGE - 6 + index)),
];

/** She gives way to the wind from the picture's right (-1) or left (1), more or less, with her arms out for the fun of it. */
const leaning = (side: -1 | 1, strength: number) =>
  stance({
    head: side * 7 * strength,
    lean: side * 2 * strength,
    left: [8 * strength, 22 * strength],
    right: [8 * strength, 22 * strength],
  });
const GUSTS = {
  ...Object.fromEntries([1, .55, 1, .6].flatMap((strength, gust) => [
    [10 + gust * 18, leaning(-1, strength)],
    [CHANGE + 15 + gust * 18, leaning(1, strength)],
  ])),
  [LAST]: leaning(1, 0),
};

/** Like a puppy. Her hair is dry from the middle of it on. */
const SHAKE = Object.fromEntries([-5, 9, -12, 12, -10, 8, -3].map((head, turn) => [CHANGE - 10 + turn * 3, stance({ head, lean: 0 })]));

define({
  /** Wet until it is played, or sent to "dry". */
  uncombedHead: {
    frames: LAST + 1,
    labels: { drying: 1, dry: LAST },
    scripts: { 0: (me) => me.stop(), [LAST]: (me) => me.stop() },
    parts: [
      { of: 'Babyface1pony', on: [0, CHANGE - 1] },
      ...blown(STRAYS.fringe, BLOWN.crown),
      { ...FRINGE, on: [CHANGE, LAST] },
      ...blown(strands('left'), BLOWN.left),
      ...blown(strands('right'), BLOWN.right),
      { ...CAP, on: [CHANGE, LAST] },
      { ...FACE, on: [CHANGE, LAST] },
      ...(['left', 'right', 'crown'] as const).flatMap((where) => blown(STRAYS[where], BLOWN[where])),
    ],
  },

  Babymouth01copy_1: { frames: 19, ...picture('_304', { y: 4, scale: .56, centred: true }) },

  hairdryercopy_1: {
    frames: LAST + 1,
    // It swings over her head to the other side, turning as it goes.
    parts: [
      {
        of: 'hairdryerani',
        scale: [-1, 1],
        on: [0, LEAVES - 1],
        glide: {
          [CHANGE - 6]: {},
          [CHANGE]: { y: -52, scale: [.05, 1], ease: -.6 },
          [CHANGE + 6]: { y: 0, scale: 1, ease: .6 },
        },
      },
      { of: 'wholeDryer', ...HALF_WAY, on: [LEAVES, LAST], glide: { [LEAVES]: {}, [LAST]: { ...PUT_BACK, pivot: [0, 0], ease: .7 } } },
    ],
    scripts: {
      [LAST]: finish(afterDryer),
    },
  },
  flyingDrops: { frames: LAST + 1, parts: DROPS },
  inTheWind: {
    ...act(RIG, {
      ...look('still', 'dress', { eyes: ['Eyefrontblinkcopy'], rest: { mouth: { of: 'Babymouth01copy_1', frame: 17 } } }),
      frames: LAST + 1,
      poses: { ...GUSTS, ...SHAKE },
      looks: { eyes: { [CHANGE - 10]: BEAMING, [CHANGE + 10]: { of: BEAMING.of } } },
      front: [{ of: 'hairdryercopy_1', y: RIG.parts.face.y }, { of: 'flyingDrops', y: RIG.parts.face.y }],
    }),
    scripts: { 0: (me) => child(me, 'head').gotoAndPlay('drying') },
  },
  bodyBabynormalaskhairdryer: picture('inTheWind'),
});
