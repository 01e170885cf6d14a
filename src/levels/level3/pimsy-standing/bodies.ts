/** Her moods before her hair is done. Those in the dress are her moods on the stool as well. */
import { act } from '../../../characters/figure.ts';
import { HEARTS } from '../../../characters/pimsy/costume/bodies.ts';
import { type FrontEyes, frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { CLAP, CRY, CRYING_EYES } from '../../../characters/pimsy/front.ts';
import { define } from '../../../library/define.ts';
import { dressed, look, RIG, type Step } from '../rig.ts';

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

const { eyeLeft: _eyes, ...clapping } = CLAP.rest;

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
