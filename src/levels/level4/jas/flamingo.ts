/** Jas's own act: she says what she is, dances on one leg, laughs and flies home. */
import { moveTo } from '../../../controller/hints.ts';
import { game, hush, sounds } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { within } from '../../../library/places.ts';
import { playSound } from '../../../shell/sounds.ts';
import { showOHint, step4 } from '../cast.ts';
import { moodBody } from '../friends/moods.ts';
import { bothArms, perform, type Stance } from '../friends/rig.ts';
import { speech, talking } from '../friends/talk.ts';
import { afterJasGo, flyHome, JAS_PLACES, seenFrom } from '../pair.ts';
import { BEAMING } from './bodies.ts';
import { LIPS } from './face.ts';
import { JAS, type JasPart, SHADOW } from './rig.ts';

/** One foot at the other knee, so high above the floor, her wings spread so far. */
const onOneLeg = (high: number, wings: Stance<JasPart>, head = 0): Stance<JasPart> => ({
  body: { y: -high },
  leg: { y: -Math.max(0, high) },
  thigh: { turn: -58, y: -high },
  shin: 124,
  foot: -76,
  head,
  ...wings,
});

const POISED = onOneLeg(0, bothArms(24, 14));
const HOP = {
  6: onOneLeg(-4, bothArms(14, -12), -3),
  10: onOneLeg(8, bothArms(48, 6)),
  12: onOneLeg(16, bothArms(70, 26), 3),
  14: onOneLeg(18, bothArms(56, 46), 3),
  16: onOneLeg(13, bothArms(36, 44), 1),
  21: POISED,
};

/** She shows herself with one wing. */
const presenting = (lively: number): Stance<JasPart> => ({
  head: -5 + 3 * lively,
  armLeft: 14 + 8 * lively,
  forearmLeft: 44 + 12 * lively,
  armRight: 14,
  forearmRight: 100,
});

const dance = counted({
  count: 'actionCount',
  times: 3,
  from: 0,
  to: 21,
  then() {
    const { jas2, mia1 } = step4();
    if (mia1.currentLabel === 'normal1') return flyHome();
    hush('FlamingoSND');
    sounds.jaslaughSND = playSound('JasHappy');
    jas2.gotoAndStop('laugh');
  },
});

const seat = seenFrom(JAS_PLACES.front, JAS_PLACES.seat);
/** She is mirrored on the stage. */
const SEAT = { ...seat, x: -seat.x };
const FLOWN = 19;

/** To her seat, in an arc of this height. */
function homeward(part: Drawn, height: number): Drawn {
  const way = Array.from({ length: FLOWN + 1 }, (_, frame) => {
    const done = Math.sin((Math.PI / 2) * (frame / FLOWN)) ** 2;
    const lift = height * Math.sin(Math.PI * done);
    const { x, y, scale } = within({ x: SEAT.x * done, y: SEAT.y * done - lift, scale: 1 + (SEAT.scale - 1) * done }, part);
    return { x, y, scale };
  });
  return { ...part, on: [0, FLOWN], jump: Object.fromEntries(way.entries()) };
}

function thenAsk(hint: Parameters<typeof showOHint>[0], x: number, y: number): void {
  const { jas2, ohint } = step4();
  moveTo(ohint, x, y);
  showOHint(hint);
  jas2.gotoAndStop('normal');
}

define({
  J_SAY: {
    ...perform(JAS, {
      frames: 85,
      show: BEAMING,
      moves: { ...HOP, 34: presenting(0), 40: presenting(0), 51: presenting(1), 62: presenting(0), 73: presenting(1), 84: presenting(0) },
      looks: { mouth: talking([[40, 46], [53, 60], [67, 73], [80, 83]], LIPS.small, LIPS.wide) },
      front: [speech({ line: 15, x: -200, y: -218, scale: .8, grows: [24, 34], until: 84 })],
    }),
    labels: { continuetalk: 40 },
    scripts: counted({
      count: 'talkCount',
      times: 2,
      from: 40,
      to: 84,
      then() {
        hush('jasDiagSND');
        thenAsk('h_jasdance', 452, 132);
      },
    }),
  },
  J_normaloneleg: {
    ...perform(JAS, { frames: 22, show: BEAMING, moves: { 0: POISED, ...HOP } }),
    // At the happy end she dances on and on.
    scripts: { ...dance, 21: (me) => void (game.currentLevel === 4 && dance[21]!(me)) },
  },
  J_laugh: {
    ...moodBody(JAS, 'laughing', { frames: 14, show: BEAMING }),
    scripts: counted({
      count: 'laughCount',
      times: 3,
      from: 0,
      to: 13,
      then() {
        hush('jaslaughSND');
        thenAsk('h_miafloor', 524, 122);
      },
    }),
  },
  /** Ends exactly on the Jas in the seat, who takes over. */
  JasmineFLY: {
    frames: 21,
    scripts: {
      20(me) {
        me.stop();
        afterJasGo();
      },
    },
    parts: [homeward({ of: 'J_normaloneleg' }, 70), homeward(SHADOW, 0)],
  },
});
