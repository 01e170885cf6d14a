/** Pimsy in her costume, turned away and from behind. */
import { define, type Drawn } from '../../../library/define.ts';
import { COSTUME } from './figure.ts';
import { FEATHERS, FOOT } from './pieces.ts';
import { SHIN, THIGH } from './turned.ts';

/** The fan from behind: two rows of feathers, clasped at the foot. */
const CLASPED = [-1, 41] as const;
/**
 * Arms and forearms come from the costume's own table, so a joint moved there moves here as well.
 * Of the fan just the scale is taken. The right forearm keeps its place but swaps picture, scale
 * and pivot, and its `frame: undefined` must follow the spread to cancel any frame the table
 * gives.
 */
const { fan, armLeft, armRight, forearmLeft, forearmRight } = COSTUME.parts;
/** How she is seen from behind, whether she dances or is being dressed. The fan turns about its foot. */
export const BEHIND = {
  bow: { of: 'ribbon', x: 6, y: 104, scale: .8 },
  fan: { of: 'PEFANcopy', x: 0, y: 117, scale: fan.scale, pivot: FOOT },
  head: { of: 'fdfsd', x: .3, y: -87.6, scale: 1.115 },
} as const satisfies Record<string, Drawn>;
/**
 * Placing the shin at 0, 0 makes its joint the origin of the clip, with the thigh's 35 higher and
 * 1 to the right. The body sets the clip at x -21, y 187, so that thigh lands at -20, 152, and the
 * mirrored leg's at 20, 152. Both leg names share this one object, so a change here alters both
 * legs.
 */
const legBehind = { parts: [{ ...SHIN, x: 0, y: 0 }, { ...THIGH, x: 1, y: -35 }] };
/**
 * The second shoe spreads this and then negates x, giving 22 and -22 at the same height. The
 * negated x has to come after the spread, or both shoes would lie on one spot.
 */
const HEELS = { x: 22, y: 214, scale: .75 } as const;

// The five long feathers share one place and one pivot and differ in turn alone, so they spread
// evenly to both sides of the clasp. `c_fingercopy` runs 13 frames but has its picture on frame 0,
// which is why the body holds it there. The second body spreads the shared bow and fan first and
// overrides afterwards: the fan gets a new x, scale and turn, but keeps its height and pivot.
define({
  PEFANcopy: {
    parts: [
      { of: 'Bitmap31_1', x: -29.4, y: 16 },
      ...[0, -48, 48, -72, 72].map((turn): Drawn => ({
        of: 'PECOCKP',
        x: CLASPED[0],
        y: CLASPED[1],
        scale: .451,
        turn,
        pivot: [-2.2, 100.6],
      })),
      { ...FEATHERS, x: -.3, y: -12.8, scale: 1.102 },
    ],
  },
  fdfsd: { parts: [{ of: '_367_1', x: -99.1, y: -90, scale: .916 }, { of: 'bandBehind', y: 80, scale: .897 }] },
  c_fingercopy: { frames: 13, parts: [{ of: '_9', x: 16.3, y: -12.1, scale: .536, mirror: true, on: 0 }] },
  legfull01copy: legBehind,
  legfull01copy2: legBehind,
  Baby34Dressgowncopy3: {
    parts: [{ of: 'tulle1', x: -5.8, y: 22.2, scale: .654 }, { of: '_375', x: -31.5, y: -61.9, scale: [.697, .71], skew: [3.4, -2.1] }],
  },

  bodyBabybacknormal1copy3: {
    frames: 20,
    parts: [
      BEHIND.bow,
      BEHIND.fan,
      BEHIND.head,
      { of: 'swimdress01copy', x: .1, y: 49.5, scale: [.99, .65], mirror: true },
      { of: 'tulle1', x: 0, y: 155.1 },
      { of: 'c_fingercopy', frame: 0, x: -57, y: 84 },
      { of: 'c_fingercopy', frame: 0, x: 57, y: 84, mirror: true },
      armRight,
      { of: '_370', x: 57, y: 96, scale: .297, centred: true },
      { ...forearmRight, of: '_8', frame: undefined, scale: .494, pivot: [23, 4] },
      armLeft,
      forearmLeft,
      { of: 'legfull01copy', x: 21, y: 187, mirror: true },
      { of: '_380', ...HEELS, centred: true },
      { of: '_380', ...HEELS, x: -HEELS.x, centred: true, mirror: true },
      { of: 'legfull01copy2', x: -21, y: 187 },
    ],
  },
  bodyBaby34watchtablecopy2: {
    parts: [
      { ...BEHIND.bow, x: 38, scale: [.66, .8], turn: 4 },
      { ...BEHIND.fan, x: 30, scale: [1.3, 1.6], turn: 5 },
      { of: '_286', x: -36, y: 40, scale: [.5, .6], turn: 40, centred: true, mirror: true },
      { of: '_286', x: 40, y: 40, scale: [.62, .6], turn: -44, centred: true },
      { of: '_378', x: 2, y: -68, scale: [1.19, 1.12], centred: true },
      { of: 'bandBehind', x: -6, y: 3 },
      { of: 'bpaw_1', frame: 3, x: 92, y: 84, scale: 1.17, turn: -70, mirror: true },
      { of: 'bhand', frame: 3, x: 58, y: 62, scale: 1.1, turn: -66, pivot: [-1.9, -25.4] },
      { of: 'Baby34Dressgowncopy3', x: 2, y: 119, scale: 1.56 },
      { of: 'barm', frame: 5, x: 35, y: 34, scale: 1.1, turn: -44, pivot: [-.1, -26.8] },
      { of: '_5', x: 2, y: 78, scale: .74, centred: true },
      { of: '_379', x: -24, y: -62, scale: .98, centred: true },
      { of: 'bpaw_1', frame: 3, x: -92, y: 80, scale: 1.1, turn: 70 },
      { of: 'bhand', frame: 0, x: -58, y: 62, scale: 1.05, turn: 66, pivot: [-1.9, -25.4], mirror: true },
      { of: 'barm', frame: 4, x: -34, y: 34, scale: 1.05, turn: 44, pivot: [-.1, -26.8] },
      { of: '_377', x: 20, y: 214, scale: .56, centred: true },
      { of: '_377', x: -22, y: 212, scale: .56, centred: true },
      { of: '_287', x: 42, y: 118.6, scale: .678, mirror: true },
      { of: '_287', x: -41.1, y: 118.5, scale: .678 },
      { ...COSTUME.parts.shinRight, x: 20 },
      COSTUME.parts.shinLeft,
    ],
  },
});
