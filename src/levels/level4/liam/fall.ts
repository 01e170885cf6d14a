/** Liam gets up with one boot in the loop; Jake pulls, and over he goes. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform, through, wayOf } from '../../../characters/puppet/perform.ts';
import { hush, sound } from '../../../controller/state.ts';
import type { Key } from '../../../kit/definition.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { degreesOf, type Spot } from '../../../library/geometry.ts';
import { mixSpots } from '../../../library/keys.ts';
import { seenFrom, type Standpoint } from '../../../library/places.ts';
import { COIL, JAKE_ON_THE_ROCK, LIAM_IN_CAMP } from '../camp.ts';
import { finish, handOver, send } from '../cast.ts';
import { face } from '../friends/talk.ts';
import { PLACE as JAKES_PLACE } from '../jake/rig.ts';
import { LETS_GO, PULLING_PAW } from '../jake/rope.ts';
import { shown } from './parts.ts';
import { during, LIAM, type LiamPart, type LiamStance, LIPS, PLACE, RESTING, UPPER } from './rig.ts';

/**
 * Three sets of legs take turns, since sitting, standing and falling use different pictures. The
 * clips below show one set at a time: sitting to frame 4 and standing from 5 while he gets up,
 * then standing on frame 0 and fallen from 1 when he is pulled over.
 */
const SITTING_LEGS = ['restingRight', 'restingLeft'] as const;
const STANDING_LEGS = ['legRight', 'thigh', 'boot', 'shin'] as const;
const FALLEN_LEGS = ['fallenRight', 'fallenLeft'] as const;

/** All the way up, the boot stays in the loop. */
const SITTING: LiamStance = {
  ...RESTING.rest,
  thigh: { y: 56, turn: 60 },
  shin: -60,
  legRight: { y: 56, turn: -30, tall: -.5 },
};
/**
 * Built on SITTING, so his legs stay as they are while his body and arms begin to move.
 */
const PUSHING: LiamStance = { ...SITTING, body: { y: 56, turn: -3 }, head: { turn: -4, y: 5 }, ...bothArms(40, -6, 40) };
/** The frame on which he has his feet under him. */
export const SPRINGS = 5;
/**
 * Where the two clips join: he ends the first in this pose on frame 17, and JERKED, the first pose
 * of the fall, is built on it.
 */
const UPRIGHT: LiamStance = {
  body: { y: 5, turn: 2 },
  head: -5,
  ...bothArms(44, 10),
  thigh: { y: 5, turn: 30 },
  shin: -10,
  boot: -18,
  legRight: { y: 5, turn: -4, tall: -.04 },
  shadow: { wide: .2 },
};
/**
 * He comes up a little too far, to a body y of -2, and then settles to 5 in UPRIGHT.
 */
const RISEN: LiamStance = { ...UPRIGHT, body: { y: -2, turn: 1 }, head: 3, ...bothArms(62, 16) };

/**
 * The fallen legs start where the standing ones are: the right has the same y of 5 and turn of -4,
 * and the left is turned 34 where the thigh is 30. So the change of pictures on frame 1 hardly
 * shows.
 */
const JERKED: LiamStance = {
  ...UPRIGHT,
  fallenLeft: { y: 5, turn: 34 },
  fallenRight: { y: 5, turn: -4 },
};
const IN_THE_AIR: LiamStance = {
  body: { x: -44, y: -14, turn: 22 },
  head: -10,
  armLeft: 92,
  forearmLeft: 30,
  armRight: -104,
  forearmRight: -24,
  fallenLeft: { x: -42, y: -18, turn: 124 },
  fallenRight: { x: -48, y: -2, turn: 58 },
};
/** On his bottom, propped on one hand; the other rubs his eye. */
const FALLEN: LiamStance = {
  body: { x: -42, y: 64, turn: 18 },
  head: -12,
  armLeft: 112,
  forearmLeft: 86,
  handLeft: 14,
  armRight: { turn: -38, y: 4 },
  forearmRight: { turn: 4, y: 2 },
  handRight: -44,
  fallenLeft: { x: -44, y: 62, turn: 90 },
  fallenRight: { x: -52, y: 78, turn: 78, tall: -.08 },
};
const BUMP: LiamStance = {
  ...FALLEN,
  body: { x: -44, y: 64, turn: 20, wide: .08 },
  head: { turn: -8, y: 6 },
  armLeft: 84,
  forearmLeft: 60,
  armRight: -76,
  fallenLeft: { x: -46, y: 58, turn: 128 },
  fallenRight: { x: -50, y: 74, turn: 92 },
};
/**
 * He lands at 8, bounces from a body y of 64 up to 53 at 11, and is down again at 14. The last
 * pose is the stance of the sobbing clip that follows. The rope reads this same plan, so new poses
 * take its end along.
 */
const FALL = through(LIAM, 15, {
  0: JERKED,
  4: IN_THE_AIR,
  8: BUMP,
  11: { ...BUMP, body: { x: -42, y: 53, turn: 15 }, head: -12 },
  14: FALLEN,
});

/**
 * Joins two nested places into one: the inner offset shrinks or grows with the figure, and the
 * scales multiply. A figure at x 100 with scale .5 and a body at x 20 with scale 2 give x 110 and
 * scale 1.
 */
const onStage = (figure: Standpoint, body: Standpoint) => ({
  x: figure.x + body.x * figure.scale,
  y: figure.y + body.y * figure.scale,
  scale: body.scale * figure.scale,
});
const jakesBody = onStage(JAKE_ON_THE_ROCK, { ...JAKES_PLACE, x: -JAKES_PLACE.x });
const ownBody = onStage(LIAM_IN_CAMP, PLACE);
/** Exactly on the Jake of the stage, who is away meanwhile. */
const JAKE = seenFrom(ownBody, jakesBody);

const HIP_TO_ANKLE = 68;
/** The length at which the taut rope is drawn. */
const TAUT = 150;
/** It begins where it comes out of the paw. */
const HEMP = draw(
  { d: `M8 0H${TAUT}`, stroke: '#96592f', width: 6.2 },
  { d: `M8 0H${TAUT}`, stroke: '#efc888', width: 4.2 },
  { d: Array.from({ length: 19 }, (_, twist) => `M${11 + twist * 7.4} -2.2l1.6 4.4`).join(''), stroke: '#96592f', width: 1.2, alpha: .6 },
);

/**
 * The stage's coil in the coordinates of this clip. PILING grows to exactly this size on frame 14,
 * when the script makes the real rope visible.
 */
const HEAP = seenFrom<Drawn>(ownBody, { of: 'rope1', ...COIL });
/** It piles up while the rope comes down, to where the stage's own coil takes over. */
const PILING: Drawn = { ...HEAP, scale: .4, on: [LETS_GO + 1, 14], glide: { [LETS_GO]: 'rest', 14: { scale: HEAP.scale, ease: .6 } } };

/** From Jake's paw to the ankle, until he lets go and its end drops to the floor. */
function tautRope(): Drawn {
  // One key for each frame of the fall. The far end is the ankle, found by following fallenLeft
  // down by HIP_TO_ANKLE.
  const keys = wayOf(LIAM, FALL, 'fallenLeft', HIP_TO_ANKLE).map(([toX, toY], frame): Key => {
    // From LETS_GO on, the paw's last position is kept as the point from which the end drops.
    // PULLING_PAW needs an entry for each frame up to there.
    const [pawX, pawY]: Spot = PULLING_PAW[Math.min(frame, LETS_GO)]!;
    // Stays 0 until he lets go and reaches 1 on frame 13. The power makes the drop start slowly:
    // half way in time it has covered about a third. LETS_GO has to be less than 13, or this
    // divides by zero.
    const dropped = (Math.max(0, frame - LETS_GO) / (13 - LETS_GO)) ** 1.6;
    // The paw is given in Jake's own measure, so it is scaled and moved to his place before it is
    // mixed with the heap.
    const [x, y] = mixSpots([JAKE.x + pawX * JAKE.scale, JAKE.y + pawY * JAKE.scale], [HEAP.x, HEAP.y], dropped);
    // The rope is drawn along x from its origin, so turning it and stretching its length makes it
    // reach the ankle. At a distance of 75 it is scaled to .5; the thickness keeps its scale of 1.
    return { x, y, turn: degreesOf(Math.atan2(toY - y, toX - x)), scale: [Math.hypot(toX - x, toY - y) / TAUT, 1] };
  });
  // The array's index serves as the frame. The key for frame 14 would overshoot the heap, but the
  // rope is last shown on 13.
  return { of: HEMP, on: [1, 13], jump: keys };
}

const STAR = 'M0 -10L3 -3.6L10 -3L4.8 1.8L6.2 8.6L0 5.2L-6.2 8.6L-4.8 1.8L-10 -3L-3 -3.6Z';
const ROUND = 30;
/** Round and round, larger in front. */
const STARS = [0, 1, 2].map((nth): Drawn => {
  // Keys run from 0 to 29; a key at 30 would repeat the first and make the loop stick for a frame.
  // A third of a round lies between one star and the next.
  const keys = Array.from({ length: ROUND }, (_, frame): Key => {
    const angle = 2 * Math.PI * (frame / ROUND + nth / 3);
    // Where the sine is positive a star is both lower and larger, up to 1.25, and so seems nearer;
    // at the back it shrinks to .75. The turn of 144 degrees is two fifths of a circle, after
    // which a five-pointed star looks the same, so the loop has no jump.
    return { x: 52 * Math.cos(angle), y: 10 * Math.sin(angle), scale: 1 + .25 * Math.sin(angle), turn: (frame * 144) / ROUND };
  });
  return { of: draw({ d: STAR, stroke: '#e08a14', width: 4 }, { d: STAR, fill: '#ffe45c' }), jump: keys };
});

const UNDER_THE_LEGS = shown('Bitmap36');
/**
 * Frame 0 still shows the standing legs and their shadow, as the clip before left them.
 */
const falling = perform(LIAM, {
  ...FALL,
  layers: [...UPPER, ...STANDING_LEGS, ...FALLEN_LEGS, 'shadow'],
  show: { ...face('Boy_eyenthink', LIPS.round), ...during(0, [...STANDING_LEGS, 'shadow']), ...during([1, 14], FALLEN_LEGS) },
  looks: { mouth: { 1: LIPS.wailing }, eyes: { 1: { of: 'Boy_eyetw', frame: 0 }, 8: { of: 'Boy_eyetw', frame: 6 } } },
});

/**
 * He leans on this arm, so it has to keep still. It is left out of the moving layers and drawn by
 * Symbol222 instead. Both use FALLEN, as do the legs, so the pieces fit together.
 */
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
      ...through(LIAM, 18, { 0: SITTING, 3: PUSHING, 9: RISEN, 13: UPRIGHT }),
      layers: [...UPPER, ...SITTING_LEGS, ...STANDING_LEGS, 'shadow'],
      show: { ...face('Boy_eyencopy', LIPS.shut), ...during([0, SPRINGS - 1], SITTING_LEGS), ...during([SPRINGS, 17], STANDING_LEGS) },
      looks: { eyes: { 12: { of: 'Boy_eyenthink' } }, mouth: { 12: LIPS.round } },
    }),
    scripts: {
      17: finish(() => {
        // The next clip draws a Jake of its own in the same place, so the one on the stage has to
        // go first or he would be seen twice.
        send({ jake2: 'blank' });
        sound('PullRope', 'pullropeSND');
        sound('LiamHurt', 'liamhurtSND');
        handOver('pullrope');
      }),
    },
  },

  Mc_boy_ropeinhislegpuulrope: {
    frames: FALL.frames,
    parts: [
      ...falling.parts,
      tautRope(),
      PILING,
      { of: 'mc_new_bay_normalthrowropecopy2', ...JAKE, follow: 0, once: true },
      ...[UNDER_THE_LEGS, shown('Bitmap37')].map((shadow): Drawn => ({ ...shadow, on: [1, 14] })),
    ],
    scripts: {
      14: finish(({ rope }) => {
        // The things drawn by this clip go back to the stage on its last frame: jake2 returns and
        // the real rope appears where the heap has piled up.
        hush('pullropeSND', 'liamhurtSND');
        send({ layla3: 'dance', jas3: 'dance1', akito2: 'dance', jake2: 'normal' });
        rope.visible = true;
        send({ cage: 'pimsyclap' });
        sound('AkitoSob', 'liamSobbingSND');
        sound('CheerSound', 'cheerSND', true);
        handOver('falldown');
      }),
    },
  },

  dizzyStars: { frames: ROUND, parts: STARS },
  /** What lies still while he sobs: his legs, and the arm on which he leans. */
  Symbol221: { parts: [...fallenLegs.parts, UNDER_THE_LEGS] },
  Symbol222: perform(LIAM, { stance: FALLEN, layers: PROPPING }),
  Mc_boy_layingsobbing: { ...sobbing, parts: [{ of: 'Symbol222' }, ...sobbing.parts, { of: 'Symbol221' }, shown('Bitmap37')] },
});
