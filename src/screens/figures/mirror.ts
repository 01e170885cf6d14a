/** Pimsy on the title screen: she holds up a hand mirror, puts on lipstick, and is so pleased that she laughs. */
import type { Box } from '../../../art/kit/ink.ts';
import { type Act, act, type Figure, type Pose } from '../../characters/figure.ts';
import { COSTUME, UNDER_HER_FEET } from '../../characters/pimsy/costume/figure.ts';
import { FOREARM, limbs, MAKING_UP, ON_HER_LIPS, type Raised, reaching, strokes } from '../../characters/pimsy/costume/lipstick.ts';
import { hush, sound } from '../../controller/state.ts';
import { outline } from '../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { fitted } from '../../library/fitted.ts';
import { turned } from '../../library/geometry.ts';
import { everyFrame, mix, mixSpots, swinging } from '../../library/keys.ts';
import { oval } from '../../library/shapes.ts';

/** The mirror and the fist round its handle, upright, measured from her wrist. */
export const MIRROR = {
  box: [-21, -112, 68, 130],
  fist: [-7, -21, 33, 32],
  handle: 13,
  glass: { y: -68, wide: 25, high: 33 },
} as const satisfies { box: Box; fist: Box; [more: string]: unknown };

/**
 * Turns one raised right arm into places for four parts. limbs works out the upper arm and forearm
 * from the joints; the fist and the mirror share one place at the wrist, so the handle cannot slip
 * out of her grip. Because grip and mirror are the same object, a change made to one in place
 * would show in the other.
 */
function holdingMirror(raised: Raised) {
  const { arm, forearm } = limbs(raised);
  const hand = { x: raised.wrist[0], y: raised.wrist[1], turn: raised.turn };
  return { armRight: arm, forearmRight: forearm, grip: hand, mirror: hand };
}

/**
 * The resting place of the lipstick arm: FIGURE is built with it, and both swings begin or end
 * here. Turns are mixed as plain numbers, so 134 would look the same as -226 at rest but send the
 * lipstick round another way.
 */
const LIPSTICK_OUT: Raised = { shoulder: [-34.9, 32], elbow: [-63, 68], wrist: [-99, 62], turn: -226 };
const LIPSTICK_UP: Raised = { shoulder: [-34.9, 29.5], elbow: [-65, 64], wrist: [-100, 54], turn: -220 };
/**
 * Three places for the mirror arm: OUT at rest, NEAR while she strokes on the lipstick, UP at the
 * top of each bounce. For UP the shoulder is 2.5 points higher than for OUT, just as LIPSTICK_UP
 * is against LIPSTICK_OUT.
 */
const MIRROR_OUT = holdingMirror({ shoulder: [35.8, 33], elbow: [66, 68], wrist: [101, 58], turn: 17 });
const MIRROR_NEAR = holdingMirror({ shoulder: [41, 35], elbow: [72, 68], wrist: [106, 54], turn: 11 });
const MIRROR_UP = holdingMirror({ shoulder: [35.8, 30.5], elbow: [67, 64], wrist: [101, 52], turn: 19.5 });

const { earringLeft, earringRight, necklace } = COSTUME.parts;
const { arm, forearm, lipstick } = reaching(LIPSTICK_OUT);
/**
 * The figure at rest, to which 'rest' in the poses returns. Each later spread overrides only the
 * place, so arm, forearm and lipstick keep the pictures of MAKING_UP but start from LIPSTICK_OUT.
 * satisfies keeps the exact part names, from which Part is taken.
 */
const FIGURE = {
  ...MAKING_UP,
  parts: {
    ...MAKING_UP.parts,
    earringLeft,
    earringRight,
    necklace,
    eyes: { ...MAKING_UP.parts.eyes, of: 'shadedEyes' },
    arm: { ...MAKING_UP.parts.arm, ...arm },
    forearm: { ...MAKING_UP.parts.forearm, ...forearm },
    lipstick: { ...MAKING_UP.parts.lipstick, ...lipstick },
    grip: { of: 'c_fingerabcd', frame: 22, ...MIRROR_OUT.grip },
    mirror: { of: 'pimsymirrorabcd', ...MIRROR_OUT.mirror },
    forearmRight: { of: 'handabcd', ...MIRROR_OUT.forearmRight },
    armRight: { of: 'Babyabcv', ...MIRROR_OUT.armRight },
  },
  head: COSTUME.head,
} satisfies Figure<string>;
type Part = keyof typeof FIGURE.parts;
type Poses = Record<number, Pose<Part> | 'rest'>;

/**
 * The frames at which something changes. LAST follows from the laugh: six bounces of ten frames
 * from 84 end at 144, so another bounce needs LAST moved by ten.
 */
const [AT_HER_LIPS, AWAY, TURNED_BACK, MERRY, LAST] = [10, 71, 79, 84, 144];

/** The lipstick on its way up to her lips, or back. Its arm is set on every frame, so that no joint opens. */
function swing(from: number, to: number): Poses {
  // Both swings use the first spot on her lips as their goal, whichever way they run.
  const goal = ON_HER_LIPS[0].raised;
  const [start, end] = [LIPSTICK_OUT, goal].map((raised) => limbs(raised).forearm.turn!);
  // The end frames are left out, because other poses belong there. min and max are needed since
  // the way back is called with from greater than to: swing(79, 71) asks for frames 72 to 78.
  return everyFrame([Math.min(from, to) + 1, Math.max(from, to) - 1], (frame) => {
    // The share is 0 with the arm out and 1 at her lips. On the way back both differences are
    // negative: frame 72 gives -7 / -8 = .875 and frame 78 gives .125, before swinging shapes it,
    // so the arm moves outward.
    const share = swinging((frame - from) / (to - from));
    const [shoulder, elbow] = [mixSpots(LIPSTICK_OUT.shoulder, goal.shoulder, share), mixSpots(LIPSTICK_OUT.elbow, goal.elbow, share)];
    // The wrist is not mixed from its two ends, which would cut across the arc and shorten the
    // forearm. Instead a point FOREARM below the elbow is turned about the elbow, which keeps the
    // length the same on every frame.
    const wrist = turned([elbow[0], elbow[1] + FOREARM], elbow, mix(start!, end!, share));
    return { to: reaching({ shoulder, elbow, wrist, turn: mix(LIPSTICK_OUT.turn, goal.turn, share) }) };
  });
}

/** Six bounces, her head to one side and to the other. */
const LAUGH: Poses = Object.fromEntries(
  Array.from({ length: 6 }, (_, bounce): [number, Poses[number]][] => [
    [MERRY + 10 * bounce, 'rest'],
    [MERRY + 10 * bounce + 5, {
      tilt: bounce % 2 ? 1.6 : -2.7,
      head: [0, -2.6],
      necklace: 2.2,
      dress: { y: -1.6, scale: [.99, 1.005] },
      skirt: { y: -1.4, scale: [1.02, .99] },
      to: { ...reaching(LIPSTICK_UP), ...MIRROR_UP },
    }],
  ]).flat(),
);

/**
 * On a frame named twice the later spread wins, so the order counts.
 */
const POSES: Poses = {
  ...swing(0, AT_HER_LIPS),
  ...strokes({ ...MIRROR_NEAR, necklace: { x: necklace.x + 5.8, y: necklace.y + 1.8, turn: 2.2 } }),
  ...swing(TURNED_BACK, AWAY),
  ...LAUGH,
  [LAST]: 'rest',
};

/**
 * Front to back, and shared by Pimsy and her mirror image. The mirror and the grip are left out of
 * both lists, so the image never holds a mirror with another image in it.
 */
const HANDS = ['lipstick', 'forearm', 'forearmRight'] as const;
const BODY = ['earringLeft', 'earringRight', 'eyes', 'mouth', 'face', 'necklace', 'skirt', 'dress', 'arm', 'armRight', 'legs'] as const;

/**
 * One set of poses and looks for any choice of layers. The figure, her image and the mirror's own
 * movement all come from here, so a change to the timing reaches the three together.
 */
const story = (layers: Act<Part>['layers']) =>
  act(FIGURE, {
    frames: LAST + 1,
    layers,
    poses: POSES,
    looks: {
      eyes: { [AT_HER_LIPS]: { of: 'shadedEyesAside' }, [TURNED_BACK]: { of: 'shadedEyes' } },
      mouth: { [MERRY]: { of: 'paintedMouth', frame: 7 } },
    },
  });

/** The glass goes where the mirror goes, and only so much of her mirror image is seen. */
const { y, wide, high } = MIRROR.glass;
/**
 * Only one layer is asked for, so parts[0] is the mirror, and its glide can be borrowed for the
 * glass and the reflection.
 */
const { glide } = story(['mirror']).parts[0] as Drawn;
const GLASS = {
  of: outline(oval(MIRROR.handle, y, wide, high)),
  ...MIRROR_OUT.mirror,
  glide,
};
/**
 * Starts from the same place and has the same glide as its mask, so the image stays inside the
 * glass wherever the mirror moves. In the figure it comes before the mirror and after the grip, so
 * it lies on the mirror but under her fingers.
 */
const REFLECTION: Drawn = { of: 'mirrorImage', ...MIRROR_OUT.mirror, glide, follow: 0, once: true, mask: GLASS };

define({
  Babyabcv: picture('Babyhand01copyl3_1'),
  c_fingerabcd: { frames: 26, parts: [fitted('_508', MIRROR.fist)] },
  pimsymirrorabcd: { parts: [fitted('_507', MIRROR.box)] },

  bodyBabynormalapplylipstickcopy: {
    ...story(['grip', REFLECTION, 'mirror', ...HANDS, ...BODY, 'thighRight', 'thighLeft', UNDER_HER_FEET]),
    scripts: {
      // laughSND is also the name of the laugh in the victory dance, so a laugh left over from
      // there falls silent when this figure starts. It is hushed again on LAST before the jump
      // back, so that it does not run on into the next round.
      0: () => hush('laughSND'),
      [MERRY]: () => sound('LaughSound', 'laughSND'),
      [LAST](me) {
        hush('laughSND');
        me.gotoAndPlay(1);
      },
    },
  },
  /** What the mirror shows, and where it stands in the glass. */
  bodyBabynormalapplylipstickcopy2: story([...HANDS, ...BODY]),
  mirrorImage: {
    frames: LAST + 1,
    parts: [{
      of: 'bodyBabynormalapplylipstickcopy2',
      x: MIRROR.handle + 3,
      y: y + 12,
      scale: .25,
      turn: -8,
      mirror: true,
      follow: 0,
      once: true,
    }],
  },
});
