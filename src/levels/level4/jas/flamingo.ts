/** Jas's own act: she says what she is, dances on one leg, laughs and flies home. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform } from '../../../characters/puppet/perform.ts';
import type { Stance } from '../../../characters/puppet/rig.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { inSpans, mix, swinging } from '../../../library/keys.ts';
import { seenFrom, within } from '../../../library/places.ts';
import { askAt } from '../asking.ts';
import { finish, send, step4 } from '../cast.ts';
import { saying } from '../friends/talk.ts';
import { afterJasGo, flyHome, JAS_PLACES } from '../pair.ts';
import { BEAMING } from './bodies.ts';
import { LAUGHING_EYES, LIPS } from './face.ts';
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

/** From both feet and back onto them, so that it joins whatever she does before and after. */
const HOP = {
  4: onOneLeg(-8, bothArms(20, -14), -4),
  7: onOneLeg(16, bothArms(62, 10), 2),
  10: onOneLeg(38, bothArms(76, 34), 6),
  13: onOneLeg(22, bothArms(52, 44), 4),
  15: onOneLeg(-7, bothArms(30, 26), -2),
  17: onOneLeg(0, bothArms(16, 10), -1),
  21: {},
};

/** She shows herself with both wings, one higher than the other. */
const presenting = (side: number): Stance<JasPart> => ({
  body: 2 * side,
  head: 4 * side,
  armLeft: 38 + 18 * side,
  forearmLeft: 26 + 10 * side,
  armRight: -44 + 18 * side,
  forearmRight: -30 + 10 * side,
});

const GIGGLE: Stance<JasPart> = { body: { y: -6 }, head: { turn: 6, y: -2 }, mouth: { wide: .12, tall: .1 }, ...bothArms(18, 16) };

const dance = counted({
  count: 'actionCount',
  times: 3,
  from: 0,
  to: 21,
  then() {
    const { mia1 } = step4();
    if (mia1.currentLabel === 'normal1') return flyHome();
    hush('FlamingoSND');
    sound('JasHappy', 'jaslaughSND');
    send({ jas2: 'laugh' });
  },
});

/** She is mirrored at both places. */
const SEAT = seenFrom({ ...JAS_PLACES.front, mirror: true }, { ...JAS_PLACES.seat, mirror: true });
const FLOWN = 19;

/** To her seat, in an arc of this height. */
function homeward(part: Drawn, height: number): Drawn {
  const way = Array.from({ length: FLOWN + 1 }, (_, frame) => {
    const done = swinging(frame / FLOWN);
    const lift = height * Math.sin(Math.PI * done);
    const { x, y, scale } = within({ x: SEAT.x * done, y: SEAT.y * done - lift, scale: mix(1, SEAT.scale, done) }, part);
    return { x, y, scale };
  });
  return { ...part, on: [0, FLOWN], jump: way };
}

define({
  J_SAY: {
    ...perform(JAS, {
      frames: 85,
      show: BEAMING,
      moves: { ...HOP, 30: presenting(0), 40: {}, 52: presenting(1), 70: presenting(-1) },
      looks: { mouth: inSpans([[40, 46], [53, 60], [67, 73], [80, 83]], LIPS.small, LIPS.wide) },
      front: [saying('iAmFlamingo', { x: -164, y: -226, scale: .8, grows: [24, 34], until: 84, looped: true })],
    }),
    labels: { continuetalk: 40 },
    scripts: counted({
      count: 'talkCount',
      times: 2,
      from: 40,
      to: 84,
      then() {
        hush('jasDiagSND');
        askAt('jasOnStage', 'h_jasdance');
        send({ jas2: 'normal' });
      },
    }),
  },
  J_normaloneleg: {
    ...perform(JAS, { frames: 22, show: BEAMING, moves: HOP }),
    // At the happy end she dances on and on.
    scripts: { ...dance, 21: (me) => void (game.currentLevel === 4 && dance[21]!(me)) },
  },
  J_laugh: {
    ...perform(JAS, {
      frames: 14,
      show: { ...BEAMING, eyes: LAUGHING_EYES },
      moves: { 3: GIGGLE, 6: { head: 2, ...bothArms(6, 10) }, 9: GIGGLE },
    }),
    scripts: counted({
      count: 'laughCount',
      times: 3,
      from: 0,
      to: 13,
      then() {
        hush('jaslaughSND');
        askAt('miaAtHome', 'h_miafloor');
        send({ jas2: 'normal' });
      },
    }),
  },
  /** Ends exactly on the Jas in the seat, who takes over. */
  JasmineFLY: {
    frames: 21,
    scripts: {
      20: finish(() => afterJasGo()),
    },
    parts: [homeward({ of: 'J_normaloneleg' }, 50), homeward(SHADOW, 0)],
  },
});
