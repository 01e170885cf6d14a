/** The bunny: its parts, how it stands, and how it hops out of the room. */
import { hanging } from '../../../characters/puppet/bones.ts';
import { perform } from '../../../characters/puppet/perform.ts';
import type { Bone, Rig, Stance } from '../../../characters/puppet/rig.ts';
import { circle, outline } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { boxed } from '../../../library/fitted.ts';
import { shownOn } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { stateClip } from '../../../library/states.ts';
import { finish, send } from '../cast.ts';
import { BUNNY_BOXES } from './boxes.ts';

/**
 * `shown` gives a part that can still be spread and altered, `only` a whole definition ready for
 * `define`.
 */
const { shown, only } = boxed(BUNNY_BOXES);

/** About its own middle. */
const blinking = (pupil: Drawn, browTurn: number) => ({
  frames: 40,
  parts: [
    ...shownOn([[0, 3], [7, 39]], { ...pupil, x: (pupil.x ?? 0) - .8, mask: { of: outline(circle(0, 0, 12.6)) } }, shown('_313')),
    { ...shown('_314'), y: -28, turn: browTurn },
    { ...shown('_315'), on: [4, 6] } satisfies Drawn,
  ],
});

// The pose sheets are filled just at the frames that `BONES` asks for, such as frame 2 of the
// mouth, so a bone with another frame needs a picture added here. The eyes come in two sets: one
// takes the pupil's picture directly, the other through `Symbol16` and `Symbol17`. Those two carry
// no x of their own, which is why `blinking` falls back to 0 before it shifts the pupil by .8.
define({
  Mc_Rabbit_face: only('_250'),
  Mc_Rabbit_ear: only('_257'),
  Mc_rabbit_arm: only('_253'),
  Mc_Rabbit_teal: only('_255'),
  Mc_Rabbit_lip: poseSheet(9, { 2: shown('_256') }),
  Mc_Rabbit_frontleg: poseSheet(4, { 1: shown('_258'), 2: shown('_252') }),
  Mc_Rabbit_body: poseSheet(3, { 1: shown('_251') }),
  Mc_Rabbit_back_leg: poseSheet(3, { 1: shown('_254') }),
  Symbol17: only('_312'),
  Symbol16: only('_312'),
  Mc_Rabbit_eyes__SIDER: blinking(shown('_312'), -6),
  Mc_Rabbit_eyes__SIDEL: blinking(shown('_312'), 10),
  Mc_Rabbit_eyes__Rightside: blinking({ of: 'Symbol17' }, -6),
  Mc_Rabbit_eyes__Leftside: blinking({ of: 'Symbol16' }, 10),
  shadow000a: picture('_32', { x: -60, y: 86, scale: [.564, .5] }),
});

/**
 * Head and mouth take the same joint, so a change here moves both.
 */
const NECK = [0, 22] as const;

/** Front first. `whole` carries all; the legs stay on the floor when the body dips. */
const BONES = {
  pawNear: hanging('Mc_Rabbit_frontleg', 'armNear', [19, 72], { frame: 2 }),
  armNear: hanging('Mc_rabbit_arm', 'body', [19, 46]),
  legNear: hanging('Mc_Rabbit_back_leg', 'whole', [14, 104], { frame: 1 }),
  earNear: hanging('Mc_Rabbit_ear', 'head', [22, -70], { size: 1.04 }),
  mouth: { of: 'Mc_Rabbit_lip', frame: 2, on: 'head', joint: NECK },
  eyeNear: hanging('Mc_Rabbit_eyes__Leftside', 'head', [10, -24]),
  eyeFar: hanging('Mc_Rabbit_eyes__Rightside', 'head', [-35, -25], { size: [.72, .92] }),
  head: { of: 'Mc_Rabbit_face', on: 'body', joint: NECK },
  earFar: hanging('Mc_Rabbit_ear', 'head', [-14, -68], { size: .95, mirror: true }),
  body: { of: 'Mc_Rabbit_body', frame: 1, on: 'whole', joint: [0, 104] },
  legFar: hanging('Mc_Rabbit_back_leg', 'whole', [-14, 101], { frame: 1 }),
  tail: { of: 'Mc_Rabbit_teal', on: 'body', joint: [34, 88] },
  pawFar: hanging('Mc_Rabbit_frontleg', 'armFar', [-25, 70], { frame: 1 }),
  armFar: hanging('Mc_rabbit_arm', 'body', [-25, 44]),
  whole: { of: 'Mc_Rabbit_body', joint: [0, 104] },
} satisfies Record<string, Bone>;
/**
 * Taken from the keys of `BONES`, so a pose that names a part the bunny lacks does not compile.
 */
export type BunnyPart = keyof typeof BONES;

/**
 * The layers follow the order of the keys in `BONES`, so moving a row there changes what covers
 * what. `whole` names a picture only because a bone has one; it is left out of the layers and
 * serves just to carry the others.
 */
export const BUNNY: Rig<BunnyPart> = {
  stands: { x: 0, y: -14, scale: .81 },
  bones: BONES,
  layers: (Object.keys(BONES) as BunnyPart[]).filter((part) => part !== 'whole'),
  rest: { head: 2, earNear: 12, earFar: -14, armNear: 20, pawNear: 26, armFar: 40, pawFar: 14 },
};

/** Far enough to be out of sight, in the measure of its clip. */
const AWAY = -470;
/**
 * The last frame of the leaving clip, counted from 0. The final pose, the script that ends the
 * clip and the shadow's last key all hang on it.
 */
const GONE = 24;
/** Its first hop brings it this far toward us, round the foot of the stand. */
const FORWARD = 56;

/** Two hops: it crouches, and flies with legs and ears trailing. */
function hopping(): Record<number, Stance<BunnyPart>> {
  // The body's entry is an object because it sinks as well as turns; a bare number is a turn
  // alone.
  const crouched = { body: { y: 9, turn: -6 }, earNear: -8, earFar: -8 };
  const flying = { body: -8, legNear: -38, legFar: -24, earNear: 24, earFar: 28, armNear: 30, armFar: 30, tail: -14 };
  // Dividing by the rig's scale lets AWAY and FORWARD be given in the clip's measure, while
  // `height` stays in the rig's own. The way forward is used up at share .46, where the first hop
  // lands. So at(.23, 90) gives x -108.1 / .81 = -133.5 and y 28 / .81 - 90 = -55.4.
  const at = (share: number, height: number) => ({
    whole: { x: (AWAY * share) / BUNNY.stands.scale, y: Math.min(1, share / .46) * FORWARD / BUNNY.stands.scale - height },
  });
  // On the floor at 3, 13 and the last frame, in the air at 8 and 19. The shadow below has keys at
  // the same three landings, so shift them together.
  return {
    3: { ...crouched, ...at(0, 0) },
    8: { ...flying, ...at(.23, 90) },
    13: { ...crouched, ...at(.46, 0) },
    19: { ...flying, ...at(.76, 90) },
    [GONE]: { ...crouched, ...at(1, 0) },
  };
}

/**
 * Kept apart because the clip below adds a script and a shadow to it. One frame more than GONE, or
 * the frame that bears the script would not exist.
 */
const leaving = perform(BUNNY, { frames: GONE + 1, moves: hopping() });
/** On the edge of the rug, clear of the stand. */
export const BUNNY_AT = { x: 594, y: 320 } as const;
export const BUNNY_SIZE = .563;
/**
 * Shared by the standing bunny, the leaving one and the shadow, so that nothing changes size when
 * the state changes.
 */
const IN_THE_ROOM = { scale: BUNNY_SIZE };

// On its last frame the leaving clip sends `bunny` to `blank`, a state that shows nothing, so the
// hop is not played again. It brings its own moving shadow; the one under the states is therefore
// limited to frame 0, or it would stay behind on the rug. The clip is drawn hopping to the left,
// and `mirror` turns it to the right.
define({
  Mc_rabbitstnd_narmal: perform(BUNNY, {
    frames: 25,
    show: { eyeNear: { of: 'Mc_Rabbit_eyes__SIDEL' }, eyeFar: { of: 'Mc_Rabbit_eyes__SIDER' } },
    moves: { 12: { head: -4.4, earNear: -4, earFar: -3, tail: 8 } },
  }),
  Mc_rabbitstnd_outofscreen: {
    ...leaving,
    scripts: {
      [GONE]: finish(() => send({ bunny: 'blank' })),
    },
    parts: [...leaving.parts, { of: 'shadow000a', jump: { 3: 'rest' }, glide: { 13: { x: AWAY * .46, y: FORWARD }, [GONE]: { x: AWAY } } }],
  },
  Symbol234: stateClip([
    ['normal', { of: 'Mc_rabbitstnd_narmal', ...IN_THE_ROOM }],
    ['goout', { of: 'Mc_rabbitstnd_outofscreen', ...IN_THE_ROOM, mirror: true }],
    ['blank'],
  ], { under: [{ of: 'shadow000a', ...IN_THE_ROOM, on: 0 }] }),
});
