/** Pimsy is proud of what she has made: she cheers with the feather, waits with it, and shows her mother the top. */
import { hush, sounds } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { playSound } from '../../../shell/sounds.ts';
import { ask } from '../cast.ts';
import { AT_REST, MOUTH, type Posture, seated } from './figure.ts';
import { chatter, saying, swaying, waiting } from './gestures.ts';
import { HANDS } from './hands.ts';
import { finish } from './tasks.ts';

/* ---------- the feather ---------- */

const armsUp = (out: number, y: number, turn: number, bow: number) => ({
  bow,
  left: { x: -out, y, turn },
  right: { x: out - 2, y, turn: -turn },
});
const CHEERING = armsUp(100, 24, 146, 0);

const withFeather = waiting({ ...AT_REST, left: { x: -56, y: 106, turn: -28 } }, { left: { 0: HANDS.feather }, lying: [] });

define({
  bodyBabysayhurray: seated({
    frames: 76,
    moves: {
      0: CHEERING,
      7: armsUp(94, 50, 132, 7),
      12: armsUp(104, 0, 152, -8),
      16: {},
      ...swaying([24, 37, 50, 63, 75], { ...CHEERING, tilt: 0 }, { ...armsUp(102, 18, 140, -1.5), tilt: 3 }),
    },
    left: { 0: HANDS.fist },
    right: { 0: HANDS.spread },
    held: [{ of: 'leaf', with: 'handLeft', pivot: [0, 14], skew: [180, 180] }],
    eyes: { 0: 'ahead' },
    mouth: { 0: MOUTH.laughing, 30: MOUTH.open, 38: MOUTH.closed, 45: MOUTH.open, 53: MOUTH.closed, 60: MOUTH.open, 68: MOUTH.closed },
    front: [{ ...saying(12), scale: .478, alpha: 0, glide: { 5: { scale: 1, alpha: 1 } } }],
    scripts: {
      75: finish(({ mom }) => {
        hush('momlaughSND');
        mom.gotoAndStop('normal1');
        ask('h_finalleaf1', 'Expnormalleaf');
      }),
    },
  }),
  bodyBabynormalwithleaf: withFeather.calm,
  bodyBabywatchtenseleaf: withFeather.tense,
  bodyBabysobbingwithleaf: withFeather.sobbing,
});

/* ---------- the top ---------- */

const TOP_UP: Posture = { ...AT_REST, tilt: 4.5, left: { x: -106, y: 28, turn: 132 } };
const TOP_WAVED = { bow: -1.5, tilt: 7.2, left: { x: -107, y: 24, turn: 137 } };

const hearts = (x: number, y: number, scale: number, turn: number): Drawn => ({ of: 'Heart001', x, y, scale, turn });

define({
  bodyBabynormalshowtshirtmom: seated({
    frames: 81,
    labels: { continuetalk: 11 },
    moves: swaying([0, 10, 20, 30, 40, 50, 60, 70, 80], TOP_UP, TOP_WAVED),
    left: { 0: HANDS.top },
    eyes: { 0: 'mother' },
    mouth: chatter(15, 70, 5),
    lying: [],
    front: [saying(14, [0, 10])],
    scripts: {
      10: () => void (sounds.talkSND = playSound('TalkSound', true)),
      ...counted({ count: 'talkCount', times: 2, from: 11, to: 79 }),
      80: finish(({ mom, pimsy3 }) => {
        hush('talkSND');
        sounds.momlaughSND = playSound('MomLaugh');
        sounds.laughSND = playSound('LaughSound');
        mom.gotoAndStop('laugh');
        pimsy3.gotoAndStop('happy');
      }),
    },
  }),
  bodyBabynormaltshirtlaugh: seated({
    frames: 12,
    moves: swaying([0, 5, 11], TOP_UP, TOP_WAVED),
    left: { 0: HANDS.top },
    eyes: { 0: 'ahead' },
    mouth: { 0: MOUTH.laughing },
    lying: [],
    front: [hearts(130, 70, 1, 62), hearts(150, 0, .8, 44), hearts(-150, -60, .8, 12), hearts(100, 80, .6, 84)],
  }),
});
