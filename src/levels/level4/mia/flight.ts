/** Mia beats her wings: on her way to the front and back, while she speaks there, and at the happy end. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform, type Performance } from '../../../characters/puppet/perform.ts';
import type { Stance } from '../../../characters/puppet/rig.ts';
import { hush, sound } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { inSpans, mix, repeated, swinging } from '../../../library/keys.ts';
import { seenFrom, within } from '../../../library/places.ts';
import { finish, send } from '../cast.ts';
import { face, saying } from '../friends/talk.ts';
import { afterMiaDiag, MIA_PLACES } from '../pair.ts';
import { LIPS } from './face.ts';
import { MIA, type MiaPart } from './rig.ts';

export const SHADOW: Drawn = { of: 'shadow000', x: -4, y: 127.4, scale: [.639, .784] };
/** Where she speaks, seen from her seat. */
export const FRONT = seenFrom(MIA_PLACES.seat, MIA_PLACES.front);

const BEAT = 23;
/** The tips of the wings come after the arms. `lift` is the share of her full height. */
const STROKES = {
  5: { wings: bothArms(18, -10), lift: .35 },
  9: { wings: bothArms(38, 0), lift: .75 },
  12: { wings: bothArms(60, 10), lift: .95 },
  15: { wings: bothArms(68, 26), lift: 1 },
  17: { wings: bothArms(50, 36), lift: .9 },
  19: { wings: bothArms(22, 32), lift: .65 },
  [BEAT]: { wings: {}, lift: 0 },
};

/** On her way she beats them faster, and further. */
const [UP, DOWN] = [bothArms(78, 14), bothArms(4, 22)];

/** So high above the floor, with her legs trailing. */
function aloft(high: number, wings: Stance<MiaPart>): Stance<MiaPart> {
  const trail = Math.min(high, 36);
  const legs = { y: -high, turn: -trail * .5 };
  return { ...wings, body: { y: -high }, legLeft: legs, legRight: legs, footLeft: -trail * .7, footRight: -trail * .7 };
}

/** So many beats. Each lifts her by `rise`; between them she stays `hover` above the floor, until the last one sets her down. */
function wingBeats(count: number, { rise = 0, hover = 0, ...plan }: Performance<MiaPart> & { rise?: number; hover?: number }) {
  const last = count * BEAT;
  const moves = Object.entries(repeated(count, BEAT, STROKES)).map(([key, { wings, lift }]): [number, Stance<MiaPart>] => {
    const frame = +key;
    const high = frame === last ? 0 : rise * lift + hover * Math.min(1, frame / 15);
    return [frame, { ...aloft(high, wings), head: 3 * lift, tail: -14 * lift }];
  });
  return perform(MIA, { frames: last + 1, moves: Object.fromEntries(moves), ...plan });
}
const overTheFloor = ({ parts, ...clip }: ReturnType<typeof wingBeats>) => ({ ...clip, parts: [...parts, SHADOW] });

const [LANDED, HOME] = [24, 49];
/** How far she is from her seat on each frame, from 0 to 1. */
const WAY = Array.from({ length: HOME + 1 }, (_, frame) => swinging(Math.min(frame, HOME - frame) / LANDED));
/** She sails out over Pimsy's head before she sinks, and leans into her way. */
const FLYING: Drawn = {
  of: 'vinanormalFLYING',
  jump: WAY.map((far, frame) => ({
    x: FRONT.x * (1 - (1 - far) ** 2.2),
    y: FRONT.y * far ** 3.6 - 68 * Math.sin(Math.PI * far ** .62),
    scale: mix(1, FRONT.scale, far ** 2),
    turn: Math.sin(Math.PI * far) * (frame > LANDED ? 12 : -14),
  })),
};
/** Only near the rock and near the floor. */
const shadowsOnTheWay = ([[{}, 0], [FRONT, 1]] as const).map(([place, end]): Drawn => ({
  ...within(place, SHADOW),
  jump: WAY.map((far) => ({ alpha: Math.max(0, 1 - 4 * Math.abs(far - end)) })),
}));

const SPEAKING = { looks: { mouth: inSpans([[4, 8], [12, 17], [22, 26], [31, 35], [39, 42], [46, 50], [55, 60]], LIPS.open, LIPS.calm) } };

define({
  vinanormalFLYING: perform(MIA, {
    frames: BEAT + 1,
    show: face('miasMerryEyes', LIPS.open),
    moves: { 4: aloft(4, UP), 8: aloft(34, DOWN), 13: aloft(22, UP), 17: aloft(30, DOWN), 20: aloft(12, bothArms(44, 10)) },
  }),
  MIAFLY: {
    frames: HOME + 1,
    labels: { continuefly: LANDED + 1 },
    scripts: {
      [LANDED]: finish(() => {
        hush('eagleSND');
        sound('MiaDiag', 'miadiagSND');
        send({ pimsy1: 'lookleft', mia1: 'saydiag' });
      }),
      [HOME]: finish(() => send({ mia1: 'normal' })),
    },
    parts: [FLYING, ...shadowsOnTheWay],
  },
  vinanormalFLYINGcopy: {
    ...overTheFloor(wingBeats(3, {
      ...SPEAKING,
      rise: 20,
      hover: 30,
      front: [saying('iAmEagle', { x: -214, y: -246, scale: .8, grows: [2, 12], until: 69 })],
    })),
    labels: { continuetalk: 19 },
    scripts: {
      ...counted({ count: 'talkCount', times: 2, from: 19, to: 65 }),
      69: finish(() => {
        hush('miadiagSND');
        afterMiaDiag();
      }),
    },
  },
  /** High over the dancers. */
  vinanormalFLYINGcopy2: wingBeats(3, { ...SPEAKING, rise: 30, stance: { legLeft: -10, legRight: -10, footLeft: -14, footRight: -14 } }),
});
