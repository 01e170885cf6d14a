/** Liam gets up with one boot in the loop; Jake pulls, and over he goes. */
import { hush, sounds } from '../../../controller/state.ts';
import type { Key } from '../../../kit/definition.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { playSound } from '../../../shell/sounds.ts';
import { step4 } from '../cast.ts';

import { bothArms, perform, type Spot, through, wayOf } from '../friends/rig.ts';
import { handOver, send } from '../friends/states.ts';
import { PULLING_PAW } from '../jake/rope.ts';
import { shown } from './parts.ts';
import { face, LIAM, type LiamLook, type LiamPart, type LiamStance, LIPS, RESTING, UPPER } from './rig.ts';

const STANDING_LEGS = ['legRight', 'thigh', 'boot', 'shin'] as const;
const FALLEN_LEGS = ['fallenRight', 'fallenLeft'] as const;

/** All the way up, the boot stays in the loop. */
const SITTING: LiamStance = {
  ...RESTING.rest,
  thigh: RESTING.rest.restingLeft,
  boot: -40,
  legRight: RESTING.rest.restingRight,
};
const UPRIGHT: LiamStance = {
  body: { x: 0, y: 14, turn: 12 },
  head: -5,
  ...bothArms(44, 10),
  thigh: { x: 0, y: 12, turn: 44 },
  shin: -6,
  boot: -26,
  legRight: { x: 0, y: 12, turn: -14, tall: -.06 },
  shadow: { wide: .1 },
};
const RISEN: LiamStance = { ...UPRIGHT, body: { x: 0, y: 11, turn: 8 }, head: 3, ...bothArms(30, -10) };

const JERKED: LiamStance = {
  ...UPRIGHT,
  fallenLeft: { y: 12, turn: 48 },
  fallenRight: { y: 12, turn: -8 },
};
const IN_THE_AIR: LiamStance = {
  body: { x: -6, y: 4, turn: 26 },
  head: -4,
  armLeft: 92,
  forearmLeft: 30,
  armRight: -104,
  forearmRight: -24,
  fallenLeft: { x: -4, y: 0, turn: 108 },
  fallenRight: { x: -10, y: 16, turn: 52 },
};
/** On his bottom, propped on one hand; the other rubs his cheek. */
const FALLEN: LiamStance = {
  body: { x: 10, y: 48, turn: 33 },
  head: 4,
  armLeft: 66,
  forearmLeft: 128,
  handLeft: 14,
  armRight: -58,
  forearmRight: 10,
  handRight: -52,
  fallenLeft: { x: 4, y: 44, turn: 84 },
  fallenRight: { x: -6, y: 64, turn: 60, tall: -.08 },
};
const BUMP: LiamStance = {
  ...FALLEN,
  body: { x: 10, y: 52, turn: 37 },
  head: 6,
  armLeft: 84,
  forearmLeft: 60,
  armRight: -76,
  fallenLeft: { x: 4, y: 42, turn: 116 },
  fallenRight: { x: -2, y: 62, turn: 88 },
};
const FALL = through(LIAM, 15, {
  0: JERKED,
  4: IN_THE_AIR,
  8: BUMP,
  11: { ...BUMP, body: { x: 10, y: 45, turn: 32 }, head: 2 },
  14: FALLEN,
});

/** Exactly on the Jake of the stage, who is away meanwhile. */
const JAKE = { x: -93, y: -239.5, scale: .9586 };

const HIP_TO_ANKLE = 68;
/** The length at which the taut rope is drawn. */
const TAUT = 150;
/** It begins where it comes out of the paw. */
const HEMP = draw(
  { d: `M8 0H${TAUT}`, stroke: '#96592f', width: 6.2 },
  { d: `M8 0H${TAUT}`, stroke: '#efc888', width: 4.2 },
  { d: Array.from({ length: 19 }, (_, twist) => `M${11 + twist * 7.4} -2.2l1.6 4.4`).join(''), stroke: '#96592f', width: 1.2, alpha: .6 },
);

/** From Jake's paw to the ankle. */
function tautRope(): Drawn {
  const keys = wayOf(LIAM, FALL, 'fallenLeft', HIP_TO_ANKLE).map(([toX, toY], frame): Key => {
    const [pawX, pawY]: Spot = PULLING_PAW[frame]!;
    const [x, y] = [JAKE.x + pawX * JAKE.scale, JAKE.y + pawY * JAKE.scale];
    return { x, y, turn: (Math.atan2(toY - y, toX - x) * 180) / Math.PI, scale: [Math.hypot(toX - x, toY - y) / TAUT, 1] };
  });
  return { of: HEMP, on: [1, 14], jump: Object.fromEntries(keys.entries()) };
}

const during = (on: Drawn['on'], parts: readonly LiamPart[]): LiamLook => Object.fromEntries(parts.map((part) => [part, { on }]));

const UNDER_THE_LEGS = shown('Bitmap36');
const falling = perform(LIAM, {
  ...FALL,
  layers: [...UPPER, ...STANDING_LEGS, ...FALLEN_LEGS, 'shadow'],
  show: { ...face('Boy_eyencopy', LIPS.shut), ...during(0, [...STANDING_LEGS, 'shadow']), ...during([1, 14], FALLEN_LEGS) },
  looks: { mouth: { 1: LIPS.wailing }, eyes: { 1: { of: 'Boy_eyetw' } } },
});

const PROPPING: readonly LiamPart[] = ['handRight', 'forearmRight'];
const sobbing = perform(LIAM, {
  frames: 20,
  stance: FALLEN,
  layers: UPPER.filter((part) => !PROPPING.includes(part)),
  show: face('Boy_eyeso', LIPS.wailing),
  moves: { 9: { head: { turn: 3, y: -2 }, body: { wide: .04 }, mouth: { wide: .1, tall: -.2 }, forearmLeft: -12, handLeft: 16 } },
});
const fallenLegs = perform(LIAM, { stance: FALLEN, layers: FALLEN_LEGS });

define({
  Mc_boy_ropeinhisleg: {
    ...perform(LIAM, {
      ...through(LIAM, 18, { 0: SITTING, 9: RISEN, 17: UPRIGHT }),
      layers: [...UPPER, ...STANDING_LEGS, 'shadow'],
      show: face('Boy_eyencopy', LIPS.shut),
    }),
    scripts: {
      17(me) {
        me.stop();
        send({ jake2: 'blank' });
        sounds.pullropeSND = playSound('PullRope');
        sounds.liamhurtSND = playSound('LiamHurt');
        handOver('pullrope');
      },
    },
  },

  Mc_boy_ropeinhislegpuulrope: {
    frames: FALL.frames,
    parts: [
      ...falling.parts,
      tautRope(),
      { of: 'mc_new_bay_normalthrowropecopy2', ...JAKE, follow: 0, once: true },
      ...[UNDER_THE_LEGS, shown('Bitmap37')].map((shadow): Drawn => ({ ...shadow, on: [1, 14] })),
    ],
    scripts: {
      14(me) {
        me.stop();
        hush('pullropeSND', 'liamhurtSND');
        send({ layla3: 'dance', jas3: 'dance1', akito2: 'dance', jake2: 'normal' });
        step4().rope.visible = true;
        send({ cage: 'pimsyclap' });
        sounds.liamSobbingSND = playSound('AkitoSob');
        sounds.cheerSND = playSound('CheerSound', true);
        handOver('falldown');
      },
    },
  },

  /** What lies still while he sobs: his legs, and the arm on which he leans. */
  Symbol221: { parts: [...fallenLegs.parts, UNDER_THE_LEGS] },
  Symbol222: perform(LIAM, { stance: FALLEN, layers: PROPPING }),
  Mc_boy_layingsobbing: { ...sobbing, parts: [{ of: 'Symbol222' }, ...sobbing.parts, { of: 'Symbol221' }, shown('Bitmap37')] },
});
