/** Pimsy lifts her glass with both hands, empties it in three sips, and puts it back on the tray. */
import { act, together } from '../../../characters/figure.ts';
import { SIDE_MOUTH } from '../../../characters/pimsy/mouths.ts';
import type { Hand } from '../../../characters/reach.ts';
import { hush } from '../../../controller/state.ts';
import type { Span } from '../../../kit/definition.ts';
import { draw, outline, rectangle } from '../../../kit/drawing.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { turned } from '../../../library/geometry.ts';
import { inBetweens, type Keys, mixAll, softly } from '../../../library/keys.ts';
import { place } from '../../../library/places.ts';
import { EMPTY } from '../breakfast.ts';
import { ask, send } from '../cast.ts';
import { arm, changed, EYES_SHUT, HEAD, LOOKING, moving, TRUNK } from '../robe-side.ts';
import { ON_THE_TABLE, SITTING } from './bodies.ts';
import { HER_TABLE } from './places.ts';

/**
 * One table of poses, DRINKING, steers the whole movement: whileDrinking picks from it the path of
 * the glass, of both wrists, of her head and of the milk's surface, so they share their key
 * frames. Until LETS_GO the glass is drawn with her hands round it; after that a plain glass and
 * her own hands take over. The body plays once, while the short clip round it counts three runs
 * and then reports the empty glass and asks for what comes next.
 */
const SIPS = 3;
const SIPPED = 19;
/**
 * Three runs of the outer clip from frame 0 to 19 make 3 × 19 = 57 steps, which is also the last
 * frame of the long body inside it. A change to either number moves LETS_GO as well, but not the
 * frames written out in DRINKING.
 */
const LAST = SIPS * SIPPED;
/** Until then she has both hands round the glass. */
const LETS_GO = LAST - 6;
const BOTH_HANDS: Span = [0, LETS_GO];
/**
 * It starts one frame after BOTH_HANDS ends, at 52, so that two glasses are never on show
 * together.
 */
const ONE_HAND: Span = [LETS_GO + 1, LAST];

/** The glass of `newa0421` is drawn tipped by so many degrees, with her hands round it. */
export const TIPPED = 24;
/**
 * Each wrist as seen from the middle of the rim, before the glass is turned.
 */
export const AT_GLASS = { Near: { x: 12, y: 36, turn: 128 }, Far: { x: -45, y: 30, turn: -124 } } as const;

/** Where the rim is and how much further it is tipped, how far her head leans back, and how deep the milk has sunk. */
interface Sip extends Hand {
  tilt: number;
  drunk: number;
}

/**
 * The rim's place is fixed to her head, not chosen freely: the point at her lips is swung round
 * her neck by the same tilt that the head gets. Change a tilt in DRINKING and the glass follows
 * her mouth.
 */
function atHerLips({ turn, tilt, drunk }: Omit<Sip, 'x' | 'y'>): Sip {
  const [x, y] = turned([-15, -4], SITTING.neck, tilt);
  return { x, y, turn, tilt, drunk };
}
/**
 * The turn of -24 cancels the 24 degrees in the drawing, so here the glass stands upright.
 */
const LOWERED: Sip = { x: -28, y: 36, turn: -TIPPED, tilt: -2, drunk: 6 };
/**
 * The sips peak at 14, 27 and 40, each tipped further: with the drawing's own 24 degrees, the
 * turns of 12, 20 and 28 make 36, 44 and 52. Between them the glass sinks back a little without
 * leaving her lips. Frame 44 names the milk alone, which drops from 21 to 40 in four frames.
 */
const DRINKING = inBetweens(LOWERED, {
  7: atHerLips({ turn: 0, tilt: 1, drunk: 4 }),
  14: atHerLips({ turn: 12, tilt: 7, drunk: 7 }),
  20: atHerLips({ turn: 8, tilt: 4, drunk: 10 }),
  27: atHerLips({ turn: 20, tilt: 9, drunk: 12 }),
  33: atHerLips({ turn: 16, tilt: 6, drunk: 16 }),
  40: atHerLips({ turn: 28, tilt: 11, drunk: 21 }),
  44: { drunk: 40 },
  [LETS_GO]: { ...LOWERED, tilt: 0, drunk: 44 },
}, (from, to, time) => mixAll(from, to, softly(time), ['x', 'y', 'turn', 'tilt', 'drunk']));
const whileDrinking = <Value>(key: (sip: Sip) => Value): Keys<Value> =>
  Object.fromEntries(DRINKING.map(([frame, sip]) => [frame, key(sip)]));

const rim = ({ x, y, turn }: Sip) => ({ x, y, turn });
/**
 * Placed by its rim, which has to be the origin of the part's own drawing, and shown up to LETS_GO
 * only.
 */
const held = (part: Drawn): Drawn => ({ ...part, ...rim(LOWERED), on: BOTH_HANDS, glide: whileDrinking(rim) });

/**
 * The grip is carried round the rim by the turn of the glass, and the hand turns by as much, so
 * her hold doesn't slip. With the glass lowered, the near hand's 128 becomes 128 - 24 = 104.
 */
function wrist(side: 'Near' | 'Far', glass: Sip): Hand {
  const grip = AT_GLASS[side];
  const [x, y] = turned([glass.x + grip.x, glass.y + grip.y], [glass.x, glass.y], glass.turn);
  return { x, y, turn: grip.turn + glass.turn };
}
/**
 * The last key takes the wrist from the glass to the table, in the six frames after she lets go.
 */
const lifting = (side: 'Near' | 'Far') => moving(side, { ...whileDrinking((sip) => wrist(side, sip)), [LAST]: ON_THE_TABLE[side] });

const INSIDE_THE_GLASS = 'M-27 0H13L8 39Q7 44 2 44H-16Q-21 44 -22 39Z';
/** From its surface down. */
const MILK = draw({ d: rectangle(-70, 0, 140, 70), fill: { linear: [0, 0, 0, 5], stops: [[0, '#e9e4f6'], [1, '#fffdf8']] } });
/** The surface stays level while the glass tips, and sinks with each sip. */
const surface = ({ drunk, turn }: Sip) => ({ y: drunk, turn: -turn });

const { eyeNear, eyeFar } = LOOKING.down;
/**
 * Her eyes shut at 6, just before the rim reaches her lips at 7, and look down again at 47, before
 * she lets go at 51.
 */
const savouring = (eye: Pick<Drawn, 'of'>) => ({ 6: { ...eye, ...EYES_SHUT }, 47: { ...eye, frame: 0 } });

define({
  Symbol78: picture('Bitmap23', { centred: true }),
  newa0421: {
    frames: 40,
    parts: [
      place('_340', -52, 7, .444),
      place('_339', -16, 8, .446),
      place('_341', -44, -22, [.9, .75]),
      place('Symbol78', -14, 22, .706, { glide: { 39: { alpha: 0 } } }),
    ],
  },
  sinkingMilk: {
    frames: LETS_GO + 1,
    parts: [
      { of: MILK, ...surface(LOWERED), glide: whileDrinking(surface), mask: { of: outline(INSIDE_THE_GLASS), turn: TIPPED } },
      { of: draw({ d: INSIDE_THE_GLASS, fill: '#c6dcff', alpha: .85 }), turn: TIPPED },
    ],
  },

  /** All three sips, since each is unlike the one before. */
  emptyingHerGlass: act(changed(SITTING, arm('Near', wrist('Near', LOWERED)), arm('Far', wrist('Far', LOWERED))), {
    frames: LAST + 1,
    layers: [
      'forearmNear',
      'handNear',
      {
        ...place('waterglass_01copy', -35, 60, [1.25, 1.3], { frame: 1, mirror: true, on: ONE_HAND }),
        glide: { [LETS_GO]: {}, [LAST]: { x: -69, y: 88, scale: [1.46, 1.7] } },
      },
      'forearmFar',
      'handFar',
      held({ of: 'newa0421', follow: 36, once: true }),
      held({ of: 'sinkingMilk', follow: 0, once: true }),
      ...HEAD,
      HER_TABLE,
      ...TRUNK,
    ],
    rest: {
      eyeNear: { ...eyeNear, frame: 0 },
      eyeFar: { ...eyeFar, frame: 0 },
      mouth: { frame: SIDE_MOUTH.open },
      armNear: { frame: 7 },
      forearmNear: { of: 'bhand1copy2' },
      forearmFar: { of: 'bhand1copy3' },
      handNear: { on: ONE_HAND },
      handFar: { on: ONE_HAND },
    },
    poses: together(lifting('Near'), lifting('Far'), whileDrinking(({ tilt }) => ({ tilt }))),
    looks: {
      eyeNear: savouring(eyeNear),
      eyeFar: savouring(eyeFar),
      mouth: { 6: SIDE_MOUTH.closed, 46: SIDE_MOUTH.open },
    },
  }),
  Babystnd34drinkmilkchair: {
    frames: SIPPED + 1,
    parts: [{ of: 'emptyingHerGlass' }],
    scripts: counted({
      count: 'actionCount',
      times: SIPS,
      from: 0,
      to: SIPPED,
      then() {
        // The 'drink' state names no sound of its own, as 'watch' and 'cry' do, so this one is
        // ended here by name.
        hush('drinkSND');
        send({ drag_milk: EMPTY.glass });
        ask('h_askfloor');
      },
    }),
  },
});
