/** The curtain opens the play, closes after the first act, and opens again on the hunter's camp. */
import { apply } from '../../controller/rules.ts';
import { blank } from '../../controller/stages.ts';
import { game, sound } from '../../controller/state.ts';
import { define, type Drawn } from '../../library/define.ts';
import { askAt } from './asking.ts';
import { CAGE_STATE } from './cage.ts';
import { finish, send, step4 } from './cast.ts';

export const CURTAIN = { closed: 0, open: 1, closing: 2 } as const;
/** Frames that the drapes take, either way. */
const SLIDE = 24;

/** How far the middle of a drape is from the middle of the stage. */
const SHUT = 202;
const ASIDE = 546;
/** Degrees. */
const DRAG = 6;

const drapes = (apart: number, way?: (side: number) => Drawn['glide']): Drawn[] =>
  [-1, 1].map((side) => ({ of: 'bgcurtens0101', x: side * apart, pivot: [10.4, 0], scale: [1.08, 1.98], glide: way?.(side) }));

/** They are heavy: slow to start and slow to stop, and their hems drag behind. */
const sliding = (from: number, to: number): Drawn[] =>
  drapes(from, (side) => ({
    [SLIDE / 2]: { x: (side * (from + to)) / 2, skew: [side * Math.sign(to - from) * DRAG, 0], ease: -.7 },
    [SLIDE]: { x: side * to, skew: [0, 0], ease: .7 },
  }));

define({
  curtain: {
    frames: 3,
    scripts: { 0: (me) => me.stop() },
    parts: [
      ...drapes(ASIDE),
      { of: 'curtain1', name: 'incurtain', on: CURTAIN.closed },
      { of: 'curtain1close', name: 'incurtain_1', on: CURTAIN.closing },
    ],
  },

  curtain1: {
    frames: 53,
    scripts: {
      0: (me) => me.stop(),
      52: finish(() => {
        game.curtainCount++;
        if (game.curtainCount === 1) beginThePlay();
        if (game.curtainCount === 2) afterCurtainOpen();
      }),
    },
    parts: sliding(SHUT, ASIDE),
  },

  curtain1close: {
    frames: SLIDE + 1,
    scripts: {
      [SLIDE]: finish(() => {
        game.interval = true;
        game.startCount = 0;
        afterCurtainClose();
      }),
    },
    parts: sliding(ASIDE, SHUT),
  },
});

function beginThePlay(): void {
  sound('JungleSound', 'jungleSND', true);
  game.busy = false;
  send({ curtain: CURTAIN.open });
}

/** Behind the curtain the friends leave, and the camp is set up. */
function afterCurtainClose(): void {
  const stage = step4();
  const leaving = ['layla5', 'akito4', 'mia2', 'jake1', 'jas5'] as const;
  blank(stage, ...leaving);
  apply(stage, {
    away: [...leaving, 'rock1'],
    show: ['rock2'],
    go: { cage: CAGE_STATE.shut, pimsy3: 'sobbing', liam3: 'Expnormalnet', curtain: CURTAIN.closed },
  });
}

function afterCurtainOpen(): void {
  const { liam3 } = step4();
  sound('SobSound', 'sobbingSND', true);
  game.currentFriend = liam3;
  askAt('liamOnGuard', 'h_opencage');
}
