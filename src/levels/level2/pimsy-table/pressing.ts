/** Pimsy presses the three paper cups flat. */
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { hush, sound } from '../../../controller/state.ts';
import type { ClipDefinition } from '../../../kit/definition.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { oval } from '../../../library/shapes.ts';
import { ask, finish, send } from '../cast.ts';
import { twinkles } from '../twinkles.ts';
import { seated } from './figure.ts';
import { HANDS } from './hands.ts';
import { piece } from './pieces.ts';
import { AT_REST } from './posture.ts';

/* A cup that is pressed: its mouth comes down and its wall folds up. */

const MOUTH_SINKS = [-14.5, 16.5] as const;

/**
 * Both parts start from the place given here and reach their key on frame 14, the clip's last.
 * Opened out, the blue wall runs from y 6 - 20 = -14, just under its mouth at -14.5. Pressed to
 * .26 of its height about y 23, its upper edge lies at 23 - 5.2 = 17.8, again just under the mouth
 * at 16.5. Change one part's end and the other has to follow, or the cup comes apart as it sinks.
 */
const crushed = (mouth: ClipName, wall: ClipName, shadow: Drawn) => ({
  frames: 15,
  parts: [
    { of: mouth, y: MOUTH_SINKS[0], glide: { 14: { y: MOUTH_SINKS[1], scale: [1.05, 1.35] } } },
    { of: wall, x: -.2, y: 6, glide: { 14: { y: 23, scale: [1, .26] } } },
    shadow,
  ] satisfies Drawn[],
});

const BLUE = { light: '#9cc4ff', base: '#4a86f2', shade: '#2a5bd7', deep: '#1b3796' };
/** Lines round a cup, each from a point on one oval to the same point on another. */
const pleats = (count: number, arc: number, line: (cos: number, sin: number) => string): string =>
  Array.from({ length: count }, (_, i) => ((i + .5) / count) * arc).map((angle) => line(Math.cos(angle), Math.sin(angle))).join('');

// The blue cup is drawn in code and has to fit itself: its rim is 35 wide to each side, as is the
// top of its wall. Pleats sit half a step in, so the wall's six fall at 15, 45 and so on to 165
// degrees, and none lies on its slanting sides.
define({
  gold1copy2: picture('Bitmap44', { centred: true, scale: [.332, .337] }),
  gold2: picture('Bitmap43', { centred: true, scale: [.271, .272] }),
  gold1: picture('Bitmap40', { centred: true, scale: [.393, .397] }),
  gold2copy2: picture('Bitmap41', { centred: true, scale: .419 }),
  gold1copy: {
    parts: [{
      of: draw(
        { d: oval(0, 0, 35, 14.5), fill: BLUE.light },
        { d: pleats(15, 2 * Math.PI, (cos, sin) => `M${cos * 23} ${sin * 9}L${cos * 34} ${sin * 14}`), stroke: BLUE.base, width: 2.6 },
        { d: oval(0, .6, 23.4, 8.8), fill: { linear: [0, -9, 0, 9], stops: [[0, BLUE.deep], [.5, BLUE.shade], [1, BLUE.base]] } },
      ),
    }],
  },
  gold2copy: {
    parts: [{
      of: draw(
        { d: 'M-35 -20H35L23.4 13A23.4 7.4 0 0 1 -23.4 13Z', fill: { linear: [0, -20, 0, 20], stops: [[0, BLUE.base], [1, BLUE.shade]] } },
        {
          d: pleats(6, Math.PI, (cos, sin) => `M${cos * 33} ${sin * 11 - 19}L${cos * 22} ${sin * 7 + 11}`),
          stroke: BLUE.light,
          width: 2.6,
          alpha: .6,
        },
      ),
    }],
  },
  Symbol242: picture('_32', { centred: true, scale: [.308, .374] }),
  Symbol241: { parts: [{ of: '_205', centred: true, scale: .474 }, { of: '_32', x: -23.2, y: 10, scale: [.241, .294] }] },
  cupcopy3: crushed('gold1copy2', 'gold2', { of: 'Symbol242', x: .5, y: 23 }),
  cupcopy5: crushed('gold1', 'gold2copy2', { of: 'Bitmap42', x: -29.2, y: 10, scale: .397 }),
  cupcopy4: crushed('gold1copy', 'gold2copy', { of: '_32', x: -29.7, y: 10, scale: [.303, .363] }),
});

/* She leans on it with both palms. */

const CUP_SCALE = 1.22;

/**
 * The scripts are keyed by frame, so the one that ends the clip has to sit on frames - 1: 50 of
 * 51, or 39 of 40. A liner's name serves twice, for the piece that is drawn here and for the
 * stage's own that is shown at the end.
 */
interface Pressing extends Pick<ClipDefinition, 'scripts'> {
  frames: number;
  standing: Drawn;
  sinking: ClipName;
  liner: 'gdcup1' | 'gcup1' | 'bcup1';
}

/**
 * Three pictures take turns: the standing cup on frame 0, the sinking one on 1 to 15, which is
 * just its 15 frames played once, and the flat liner from 16 on. With the mouth at its lowest,
 * 16.5 * 1.22 = 20.13 below the cup's origin, it lies exactly at the liner's height, so the change
 * on 16 doesn't jump.
 */
function pressing({ frames, standing, sinking, liner, scripts }: Pressing) {
  const flat = piece(liner);
  // The cup's mouth comes to lie where the flat liner will be.
  const cup = { x: flat.x, y: flat.y - MOUTH_SINKS[1] * CUP_SCALE };
  // Her wrists stay 20 above the cup's mouth, and the turns point her fingers inwards over it. On
  // frame 3 they are about 54 above the flat liner, on 15 just 20. The 3 added on frame 3 allows
  // for the cup having begun to sink on frame 1.
  const palms = (sunk: number) => {
    const y = cup.y + sunk * CUP_SCALE - 20;
    return { left: { x: cup.x - 27, y, turn: -26 }, right: { x: cup.x + 26, y, turn: 26 } };
  };
  // Her palms stay flat until she is well on her way back to rest, which she reaches on frame 33.
  const hands = { 2: HANDS.flat, 31: HANDS.resting };
  return seated({
    frames,
    scripts,
    moves: {
      3: { bow: 2, ...palms(MOUTH_SINKS[0] + 3) },
      15: { bow: 24, tilt: -3, ...palms(MOUTH_SINKS[1]) },
      19: { bow: 29, tilt: -6 },
      24: { bow: 26, tilt: 3 },
      33: AT_REST,
    },
    left: hands,
    right: hands,
    eyes: { 0: 'down', 29: 'beaming' },
    mouth: { 29: MOUTH.laughing },
    front: twinkles(flat, 68, 27),
    lying: [
      { ...flat, on: [16, frames - 1] },
      { ...standing, ...cup, on: 0 },
      { of: sinking, ...cup, scale: CUP_SCALE, on: [1, 15], frame: 0, jump: { 1: { follow: 0, once: true } } },
    ],
  });
}

/**
 * Wrapped in a function, so that the sound stops when the frame comes and not while the clips are
 * being defined.
 */
const endPressing = () => hush('presspSND');
/**
 * Her body draws the liner up to its last frame. The stage's own has to be visible by then, or the
 * liner would vanish once another body takes over.
 */
const askForScissors = (liner: Pressing['liner']) => finish((stage) => {
  stage[liner].visible = true;
  ask('h_scissor');
});

define({
  bodyBabyaskgoldliners: pressing({
    frames: 51,
    standing: { of: 'Symbol241', scale: 1.3 },
    sinking: 'cupcopy3',
    liner: 'gdcup1',
    scripts: {
      24: endPressing,
      33: () => sound('MomLaugh', 'momlaughSND'),
      50: finish(({ gdcup1 }) => {
        hush('momlaughSND');
        send({ mom: 'thumb' });
        // Shown before she changes state, for the body that has drawn this liner until now goes
        // with the change.
        gdcup1.visible = true;
        send({ pimsy3: 'lookmom' });
      }),
    },
  }),
  bodyBabyaskturquoiseliners: pressing({
    frames: 40,
    standing: { of: 'cupcopy2', frame: 0, scale: 1.02 },
    sinking: 'cupcopy5',
    liner: 'gcup1',
    scripts: { 33: endPressing, 39: askForScissors('gcup1') },
  }),
  bodyBabyaskbluelinerscopy: pressing({
    frames: 40,
    standing: { of: 'cup', frame: 0, scale: 1.02 },
    sinking: 'cupcopy4',
    liner: 'bcup1',
    scripts: { 24: endPressing, 39: askForScissors('bcup1') },
  }),
});
