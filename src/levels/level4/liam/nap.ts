/** Liam in the second act: he takes a nap by the cage, and squirms when Akito's trunk tickles him. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform, through } from '../../../characters/puppet/perform.ts';
import { game, sound } from '../../../controller/state.ts';
import type { Clip } from '../../../kit/clip.ts';
import { draw } from '../../../kit/drawing.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { inSpans, repeated } from '../../../library/keys.ts';
import { handOver, send, showOHint, step4 } from '../cast.ts';
import { face, saying } from '../friends/talk.ts';
import { shown } from './parts.ts';
import { during, LIAM, type LiamStance, LIPS, ON_GUARD, RESTING } from './rig.ts';

/**
 * The letter is 14 wide and 16 high with the origin in its middle, so it grows and turns about its
 * own centre.
 */
const Z = 'M-7 -8H7L-7 8H7';
/**
 * The same path is stroked twice; the wider white line leaves a rim of 2.25 on either side of the
 * coloured one.
 */
const SNORE = draw({ d: Z, stroke: '#fff', width: 8.5 }, { d: Z, stroke: '#6a5acd', width: 4 });
/** Each rises into the place of the next, so that the row goes on without end. */
const snores = (from: number, to: number) =>
  [0, 1, 2].map((nth): Drawn => {
    // A stage may be a fraction. At 0 the letter is invisible, at 1 it stands at 39, -169 with
    // scale .9 and full alpha, and past 2 it fades until it is gone at 3.
    const at = (stage: number) => ({
      x: 30 + 9 * stage,
      y: -142 - 27 * stage,
      scale: .6 + .3 * stage,
      alpha: Math.min(1, stage, 3 - stage),
    });
    // The glide stops at .95 and not at 1, because the jump back to the first frame makes the last
    // step. From 16 to 35 are 19 frames of .05 each, so the next frame shows the following letter
    // at just the stage where this one would be.
    return { of: SNORE, turn: 10, ...at(nth), on: [from, to], glide: { [from]: at(nth), [to]: at(nth + .95) } };
  });
/**
 * Frame 6 is where the rhythm of LIAM_FACE closes the lids. If that rhythm is changed, this frame
 * must be changed with it.
 */
const EYES_SHUT = { of: 'Boy_eyen', frame: 6 } as const;
/** The pass of his sleep at whose end the story goes on. He sleeps on after it. */
const SOUND_ASLEEP = 4;

/**
 * The sign of the lean picks the side: 3 turns the body by 3 and the head by 4.8, while both arms
 * go up alike.
 */
const stretching = (lean: number): LiamStance => ({
  body: { y: -7, turn: lean, tall: .04 },
  head: lean * 1.6,
  ...bothArms(112, 16, 30),
  mouth: { wide: .45, tall: .5 },
});
/**
 * The zero for the mouth must come after the spread, since ON_GUARD brings a smirk with it. The
 * body follows the head by a quarter: a head at 6 turns it by 1.5.
 */
const drowsy = (head: number): LiamStance => ({ ...ON_GUARD, mouth: 0, body: { y: 3, turn: head / 4 }, head: { turn: head, y: 4 } });

/** His standing legs, as they swing out from under him. */
const legs = (sunk: number) => ({
  legLeft: { y: 60 * sunk, turn: 2 + 36 * sunk, tall: -.42 * sunk },
  legRight: { y: 60 * sunk, turn: -2 - 36 * sunk, tall: -.42 * sunk },
  restingLeft: { y: 60 * sunk },
  restingRight: { y: 60 * sunk },
});
/**
 * From 0, breathed out, to 1, breathed in: the body rises from 52 to 49 and widens by .05, the
 * forearm goes from -92 to -98, and the mouth opens from -.35 to 0 across.
 */
const snoring = (deep: number): LiamStance => ({
  ...RESTING.rest,
  body: { y: 52 - 3 * deep, turn: 1, wide: .05 * deep },
  head: { turn: 7 - 3 * deep, y: 7 - 3 * deep },
  forearmLeft: -92 - 6 * deep,
  mouth: { wide: -.35 + .35 * deep, tall: -.5 + .45 * deep },
});
/** He shrinks from the trunk and kicks. */
const squirming = (side: number): LiamStance => ({
  ...RESTING.rest,
  body: { y: 50, turn: -3 + 1.2 * side },
  head: { turn: 1 + 2 * side, y: 5 },
  ...bothArms(34 + 6 * side, -130),
  restingLeft: { y: 60, turn: 4 * side },
  restingRight: { y: 57 + 3 * side, turn: -8 + 8 * side },
});

/** Where the stretches of his nap begin: he lands on the floor, breathes in and out, or is tickled for one swing of the trunk. */
const NAP = { lands: 7, asleep: 16, tickled: 37, frames: 63 };
/** Shown by himself, he has no stage around him. */
const stateOf = (friend: 'jake2' | 'akito2') => game.currentStep && step4()[friend].currentLabel;
/**
 * Without a current step stateOf gives something falsy, so the comparison fails and he simply
 * sleeps on.
 */
const isTickled = (): boolean => stateOf('akito2') === 'movetrunk';
/**
 * Closes both loops. After a breath or a swing he goes to frame 37 if the trunk is moving at that
 * moment, and otherwise back to 16.
 */
const sleepOn = (me: Clip): void => me.gotoAndPlay(isTickled() ? NAP.tickled : NAP.asleep);

/**
 * Runs on the frames of the breath, so a tickle breaks in at once. The frames of the squirming do
 * not call it, so a swing that has begun plays to its end.
 */
function noticeTheTrunk(me: Clip): void {
  if (isTickled()) me.gotoAndPlay(NAP.tickled);
}

/**
 * Falling, breathing and squirming lie on one timeline, and the scripts of dozingLiam jump between
 * them. The stretches begin and end with snoring(0), which hides the jumps. RESTING has no
 * standing legs, so they are added to the layers and shown up to frame 6; at 7 the resting legs
 * take over, at the same depth of 60.
 */
const napping = perform(RESTING, {
  ...through(RESTING, NAP.frames, {
    0: { ...ON_GUARD, body: 0, head: 0, ...legs(0) },
    3: { body: { y: -6 }, head: -3, ...bothArms(64, 10), ...legs(0) },
    [NAP.lands]: { body: { y: 56, wide: .08 }, head: { y: 6 }, ...bothArms(88, 24), ...legs(1) },
    10: { body: { y: 47 }, head: -2, ...bothArms(46, -20), restingLeft: { y: 54, turn: 10 }, restingRight: { y: 54, turn: -10 } },
    [NAP.asleep]: snoring(0),
    [NAP.asleep + 10]: snoring(1),
    [NAP.tickled]: snoring(0),
    [NAP.tickled + 7]: snoring(0),
    ...repeated(2, 6, { 0: squirming(-1), 3: squirming(1) }, NAP.tickled + 10),
    [NAP.frames - 1]: snoring(0),
  }),
  layers: [...RESTING.layers, 'legLeft', 'legRight'],
  show: {
    ...face('Boy_eyencopy2', LIPS.shut),
    ...during([0, NAP.lands - 1], ['legLeft', 'legRight']),
    ...during([NAP.lands, NAP.frames - 1], ['restingLeft', 'restingRight']),
  },
  looks: {
    eyes: { [NAP.lands]: EYES_SHUT, [NAP.tickled + 9]: { of: 'liamsMerryEyes' }, [NAP.tickled + 22]: EYES_SHUT },
    mouth: { [NAP.asleep]: LIPS.round, [NAP.tickled + 9]: LIPS.laughing, [NAP.tickled + 22]: LIPS.round },
  },
  front: snores(NAP.asleep, NAP.tickled - 2),
});

// The sleepy talk loops from 64 to 99, and both ends have the pose drowsy(0), so the repeat does
// not show.
define({
  Mc_boy_sayletsrest: {
    ...perform(LIAM, {
      ...through(LIAM, 100, {
        0: ON_GUARD,
        6: drowsy(-4),
        15: stretching(-3),
        26: stretching(3),
        37: drowsy(-3),
        50: drowsy(6),
        64: drowsy(0),
        82: drowsy(7),
        99: drowsy(0),
      }),
      show: face('Boy_eyencopy2', LIPS.shut),
      looks: {
        mouth: inSpans([[11, 34], [41, 47], [55, 61], [69, 75], [84, 90]], LIPS.wide, LIPS.shut),
        eyes: { 11: EYES_SHUT, 33: { of: 'Boy_eyencopy2' } },
      },
      front: [saying('soTired', { x: 64, y: -224, scale: .8, grows: [4, 14], until: 99, looped: true, small: 1 })],
    }),
    labels: { continuetalk: 64 },
    scripts: counted({
      count: 'talkCount',
      times: 2,
      from: 64,
      to: 99,
      // After the second pass the hint appears and he goes back to standing on guard, which has
      // the stance that the talk began with.
      then() {
        showOHint('h_asksleep');
        handOver('Expnormalnet');
      },
    }),
  },

  dozingLiam: {
    ...napping,
    parts: [...napping.parts, { ...shown('Bitmap35'), alpha: .4, glide: { [NAP.lands]: { alpha: 1 } } }],
    scripts: {
      // He is on the floor already when he nods off again.
      0: (me) => me.gotoAndPlay(stateOf('jake2') === 'Expnormalthrow' ? NAP.asleep : 1),
      ...repeated(NAP.tickled - NAP.asleep, 1, { 0: noticeTheTrunk }, NAP.asleep),
      [NAP.tickled - 1]: sleepOn,
      [NAP.frames - 1]: sleepOn,
    },
  },
  Mc_boy_liamsleep: {
    frames: 20,
    parts: [{ of: 'dozingLiam' }],
    scripts: {
      // Counts passes of this clip of 20 frames, not breaths: dozingLiam inside it runs on a
      // timeline of its own. The count is set back to 0 in waking.ts when he nods off again.
      0: () => void game.sleepCount++,
      19() {
        // Equality lets the story go on once. The count keeps rising while he sleeps, and 5 or 6
        // do nothing.
        if (game.sleepCount !== SOUND_ASLEEP) return;
        // If Jake is on the stage already, this is a later nap: the hint for the trunk is enough,
        // and leaving here keeps the two from being sent in again.
        if (step4().jake2.currentLabel !== 'blank') return showOHint('h_trunk');
        sound('AppearSound', 'apperSND');
        send({ jake2: 'comein1', akito2: 'comein' });
      },
    },
  },
});
