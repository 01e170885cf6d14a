/** The curtain opens the play, closes after the first act, and opens again on the hunter's camp. */
import { moveTo } from '../../controller/hints.ts';
import { apply } from '../../controller/rules.ts';
import { blank } from '../../controller/stages.ts';
import { game, sound } from '../../controller/state.ts';
import type { Key } from '../../kit/definition.ts';
import { define, type Drawn } from '../../library/define.ts';
import { showOHint, step4 } from './cast.ts';

const CLOSED = 0;
const OPEN = 1;
export const CLOSING = 2;
/** Frames that the drapes take, either way. */
const SLIDE = 24;

const drape = (x: number, more: Omit<Drawn, 'of'> = {}): Drawn => ({ of: 'bgcurtens0101', x, scale: [0.906, 1.98], ...more });
const sliding = (from: number, to: Key): Drawn => drape(from, { glide: { [SLIDE]: to } });

define({
  curtain: {
    frames: 3,
    scripts: { 0: (me) => me.stop() },
    parts: [
      drape(-349.2, { y: -23.1, on: [CLOSED, OPEN] }),
      drape(587.7, { y: -23.1, on: [CLOSED, OPEN] }),
      { of: 'curtain1', name: 'incurtain', x: 115.1, y: -24.5, scale: [1.029, 1], pivot: [0.2, -1.4], on: CLOSED },
      { of: 'curtain1close', name: 'incurtain_1', x: 9.3, y: -24.5, pivot: [0, -1.4], on: CLOSING },
    ],
  },

  curtain1: {
    frames: 53,
    scripts: {
      0: (me) => me.stop(),
      52(me) {
        me.stop();
        game.curtainCount++;
        if (game.curtainCount === 1) beginThePlay();
        if (game.curtainCount === 2) afterCurtainOpen();
      },
    },
    parts: [sliding(-170.4, { x: -456 }), sliding(170.5, { x: 464.1 })],
  },

  curtain1close: {
    frames: SLIDE + 1,
    scripts: {
      [SLIDE](me) {
        me.stop();
        game.interval = true;
        game.startCount = 0;
        afterCurtainClose();
      },
    },
    parts: [sliding(-358.4, { x: -153.2, scale: [1.08, 1.98] }), sliding(578.4, { x: 253.6, scale: [1.08, 1.98] })],
  },
});

function beginThePlay(): void {
  sound('JungleSound', 'jungleSND', true);
  game.busy = false;
  step4().curtain.gotoAndStop(OPEN);
}

/** Behind the curtain the friends leave, and the camp is set up. */
function afterCurtainClose(): void {
  const stage = step4();
  const leaving = ['layla5', 'akito4', 'mia2', 'jake1', 'jas5'] as const;
  blank(stage, ...leaving);
  apply(stage, {
    away: [...leaving, 'rock1'],
    show: ['rock2'],
    go: { cage: 0, pimsy3: 'sobbing', liam3: 'Expnormalnet', curtain: CLOSED },
  });
}

function afterCurtainOpen(): void {
  const { liam3, ohint } = step4();
  sound('SobSound', 'sobbingSND', true);
  game.currentFriend = liam3;
  moveTo(ohint, 658, 174);
  showOHint('h_opencage');
}
