/** Her moods before her hair is done. Those in the dress are her moods on the stool as well. */
import { act, together } from '../../../characters/figure.ts';
import { BEAMING } from '../../../characters/pimsy/beaming.ts';
import { CLAP, CRY, CRYING_EYES } from '../../../characters/pimsy/front.ts';
import { type FrontEyes, frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { HEARTS } from '../../../characters/pimsy/hearts.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { define } from '../../../library/define.ts';
import { gesture } from '../gesture.ts';
import { dressed, LEGS, look, RIG, type Step } from '../rig.ts';

/**
 * Shared by three clips: one with both eyes and two with a single eye each. The robe's sobbing
 * body needs both single ones together to have a full pair.
 */
const SOBBING: FrontEyes = { frames: 25, worried: true, nudge: true, sink: [.8, 1], tears: true };

define({
  Babyst4happy: frontEyes({
    frames: 73,
    glance: [[-1.4, -3.9, -2.2, -.9, 1.6, 2.8, 2, 0], [-2.2, -4.2, -2.2, -.2, .8, 5.1, 1.8, -.2]],
    nudge: true,
  }),
  Babycrysobing__Rightside: frontEyes(SOBBING),
  Babycrysobing__Rightsidecopy: frontEyes({ ...SOBBING, only: 'left' }),
  Babycrysobing__Leftside: frontEyes({ ...SOBBING, only: 'right' }),
});

/** A sleeve needs the straight forearm, so here it is only turned up. */
const crying = (step: Step) =>
  act(RIG, {
    ...CRY,
    ...look('still', step, { rest: { ...CRY.rest, eyes: CRYING_EYES, forearmLeft: { turn: -178 }, forearmRight: { turn: 178 } } }),
  });

/**
 * Takes eyeLeft out of the clapping rest pose and keeps everything else; the poses in this file
 * set her eyes through the one entry `eyes`.
 */
const { eyeLeft: _eyes, ...clapping } = CLAP.rest;

/** The dress is on: she spreads her arms, beams, and swishes the skirt from side to side. */
const SWISHED = 40;
/**
 * Used for both arms. The empty poses at 0 and 40 bring them back to rest, so the twirl ends where
 * it began.
 */
const SPREADING = {
  0: {},
  8: { arm: 36, forearm: 52, tilt: 6 },
  18: { arm: 24, forearm: 32, tilt: -6 },
  28: { arm: 34, forearm: 48, tilt: 4 },
  [SWISHED]: {},
};
/**
 * The skirt shifts against its turn and gets shorter by half of what it gains in width: swish(-6,
 * .06) gives x 4.2, turn -6 and scale [1.06, .97]. Zeros put it back to its plain shape.
 */
const swish = (turn: number, flare: number) => ({ skirt: { x: -turn * .7, turn, scale: [1 + flare, 1 - flare / 2] } } as const);
/**
 * The arms and the skirt have keys on the same frames, 8, 18, 28 and 40, so the three sets go
 * through `together`; in a plain spread the last one would replace the others.
 */
const TWIRL = act(RIG, {
  ...look('still', 'dress', { raised: true, rest: { eyes: BEAMING, mouth: { frame: MOUTH.laughing } } }),
  frames: SWISHED + 1,
  poses: together(gesture('left', SPREADING), gesture('right', SPREADING), {
    8: swish(-6, .06),
    18: swish(6, .05),
    28: swish(-4, .03),
    [SWISHED]: swish(0, 0),
  }),
});

// The twirl's parts last from frame 0 to 39, and frame 40 shows the normal body in their place, so
// the two are not drawn over each other. Stopping there keeps the twirl from starting again.
define({
  standingLegs: { parts: LEGS.map((part) => RIG.parts[part]) },
  twirlingInTheDress: {
    frames: SWISHED + 1,
    scripts: { [SWISHED]: (me) => me.stop() },
    parts: [...TWIRL.parts.map((part) => ({ ...part, on: [0, SWISHED - 1] as const })), { of: 'bodyBabynormalOPHcopy', on: SWISHED }],
  },
});

// The clip names and the moods don't match word for word: the "happy" bodies take the mood
// "watch", and the "watchtense" ones take "tense". Crying has its own builder because it lays the
// dressed look over CRY, with CRY's rest pose merged in by hand.
define({
  bodyBabynormalrobe: dressed('normal', 'robe'),
  bodyBabyhappyrobe: dressed('watch', 'robe', { eyes: ['Eyefrontblink'] }),
  bodyBabywatchtenserobe: dressed('tense', 'robe'),
  bodyBabysobbingrobe: dressed('sobbing', 'robe', { eyes: ['Babycrysobing__Rightsidecopy', 'Babycrysobing__Leftside'] }),
  bodyBabycryrobe: crying('robe'),
  bodyBabylaughrobe: dressed('laugh', 'robe'),

  bodyBabynormalOPHcopy: dressed('normal', 'dress'),
  bodyBabyhappyOPHcopy: dressed('watch', 'dress'),
  bodyBabywatchtenseOPHcopy: dressed('tense', 'dress'),
  bodyBabysobbingOPHcopy: dressed('sobbing', 'dress'),
  bodyBabycryOPHcopy: crying('dress'),
  bodyBabylaughOPHcopy: dressed('laugh', 'dress'),
  bodyBabylaughfinalOPHcopy: dressed('laugh', 'dress', { front: HEARTS }),
  bodyBabyclapingOPHcopy: dressed('still', 'dress', { rest: clapping, beat: CLAP.beat, sway: CLAP.sway }),
});
