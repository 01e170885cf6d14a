/** Jake in the first act: he comes in, asks after Pimsy, roars, thinks, and calls the friends to her rescue. */
import type { Change } from '../../../characters/figure.ts';
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform, through } from '../../../characters/puppet/perform.ts';
import type { Clips } from '../../../controller/stages.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import type { Clip } from '../../../kit/clip.ts';
import type { Span } from '../../../kit/definition.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { inSpans, repeated } from '../../../library/keys.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { askAt } from '../asking.ts';
import { finish, handOver, send, step4 } from '../cast.ts';
import { face, saying } from '../friends/talk.ts';
import { crouch, DROOPING, JAKE, type JakeLook, type JakeStance, LEFT_PAW, LIPS, PROUD, RIGHT_PAW, standing } from './rig.ts';
import { bounding, type Run, runningIn } from './running.ts';

/**
 * Builds Jake's moving bodies for the first act and passes the play on at their ends. Small
 * functions turn a number or two into a stance, through and repeated string stances into keys, and
 * perform makes the clip. The scripts hand over to another state by its label, ask for something
 * with askAt, or send the other friends into states of their own. Since labels link the clips, a
 * sound started in one may be silenced in another.
 */
const TO_THE_FRIENDS = face('gr_new_boyseejas');
/** With Pimsy gone, his resting mouth hardly smiles. */
const EARNEST: JakeStance = { mouth: { wide: -.15, tall: -.55 } };
const WORRIED = face('jakesWorriedEyes', LIPS.sad);
const LOOKING_ABOUT = face('gr_new_boy_aye');
/**
 * Each paw has its own numbering: the claws are frame 3 at the left and 5 at the right.
 */
const CLAWS: JakeLook = { handLeft: { frame: LEFT_PAW.claws }, handRight: { frame: RIGHT_PAW.claws } };

/** His own open mouth laughs: he asks with Jas's. */
const ASKING_LIPS: Change = { of: 'j_lip_sadcopy', frame: 1 };
/**
 * The asking mouth is another clip, so the way back must name the sheet as well as the frame. The
 * call to rescue stays on one sheet and gets by with bare frames.
 */
const SAD_LIPS: Change = { of: 'gr_new_boy_lips', frame: LIPS.sad };

/**
 * Both speeches open with these spans and add their own from frame 58 on.
 */
const FIRST_WORDS: readonly Span[] = [[15, 20], [27, 39], [46, 51]];
/**
 * Shared by rallying and pondering, so the right arm rests while he passes from thought to speech.
 */
const ON_HIP: JakeStance = { armRight: -58, forearmRight: 72, handRight: 20 };

/** Both paws out: where can she be? */
const asking = (lift: number): JakeStance => ({
  body: -3,
  head: -4 - lift / 5,
  ...bothArms(42 + lift / 2, 52 + lift, 14),
  tail: lift,
});
/** His fist goes up and down. */
const rallying = (lift: number): JakeStance => ({
  ...ON_HIP,
  body: -2,
  head: lift / 9 - 2,
  armLeft: 44 + lift,
  forearmLeft: 78 - lift * .8,
  tail: lift / 3,
});
/**
 * A tap of 9 takes the forearm from 156 to 147 and the head from -3 to -6. The call to rescue
 * starts from this stance with an empty mouth entry, which drops the slant given here.
 */
const pondering = (tap: number): JakeStance => ({
  ...ON_HIP,
  head: -3 - tap / 3,
  armLeft: 52,
  forearmLeft: 156 - tap,
  handLeft: 12,
  mouth: { x: 7, turn: 10, wide: -.25, tall: -.6 },
  tail: tap,
});

/**
 * Upper arm and forearm share 122 degrees: paws at 72 leave 50 for the forearms, so higher arms
 * are straighter.
 */
const pouncing = (knees: number, lean: number, paws: number): JakeStance => ({
  ...crouch(knees, lean),
  head: lean,
  ...bothArms(paws, 122 - paws, 28),
  tail: 16 + knees / 2,
});
/**
 * Only the lean differs between the keys of the roar: he rocks through -4, -7, -2, -5 and 0 while
 * knees, paws and mouth hold.
 */
const roaring = (lean: number): JakeStance => ({ ...pouncing(14, lean, 72), mouth: { wide: .14, tall: .16 } });

/** On one leg, the paw of that side high. */
function stepping(side: -1 | 1): JakeStance {
  // The raised side counts 1 and the other 0, so the extra terms vanish on the standing side. With
  // side -1 the left arm goes to 38 + 50 = 88 and the left thigh to 42, while the right arm stays
  // at -38 and the right leg straight.
  const [left, right] = side < 0 ? [1, 0] : [0, 1];
  return {
    body: { turn: -side * 5, y: -4 },
    head: -side * 4,
    armLeft: 38 + left * 50,
    forearmLeft: 70 - left * 36,
    handLeft: 28,
    armRight: -38 - right * 50,
    forearmRight: -70 + right * 36,
    handRight: -28,
    thighLeft: { turn: left * 42, y: left * -8 },
    shinLeft: left * -50,
    thighRight: { turn: right * -42, y: right * -8 },
    shinRight: right * 50,
    tail: 27 - side * 12,
  };
}
/**
 * The first, middle and last key of the dance, so that it can start over without a jump.
 */
const BETWEEN_STEPS = pouncing(22, 0, 52);

/**
 * bounding and runningIn both get this run, which keeps his hops and his way in step. It ends on
 * frame 10, just before the script of Symbol217 on frame 11.
 */
const WAY_IN: Run = { from: -322, during: [0, 10], hops: 2, ease: .58 };

/** Shown by himself, he has no stage around him. */
const isApplauded = () => game.currentStep && step4().jas5.currentLabel === 'clap';

// In jakesay the talk is repeated from frame 58 to 89. The two rounds of 24 frames, counted from
// 10, end at 10 + 48 = 58 with asking(0), the stance of frame 89 too, so the jump back doesn't
// show. Move one of these numbers and the others must follow.
define({
  /** He listens calmly until his friends clap for his plan. */
  jakenormalcopy: {
    frames: 20,
    parts: [{ of: 'listeningJake', name: 'mood' }],
    scripts: { 0: (me: Clip & Clips<'mood'>) => me.mood.gotoAndStop(isApplauded() ? 1 : 0) },
  },
  listeningJake: poseSheet(2, { 0: { of: 'heedfulJake' }, 1: { of: 'jakenormal' } }),
  heedfulJake: standing('calm', TO_THE_FRIENDS, { stance: EARNEST }),

  boundingJake: bounding(WAY_IN, EARNEST),
  /** As he has come in. */
  Symbol218: perform(JAKE, { show: LOOKING_ABOUT, stance: EARNEST }),
  Symbol217: {
    frames: 12,
    parts: runningIn('boundingJake', 'Symbol218', WAY_IN),
    scripts: {
      11: finish(({ cage, jake1 }) => {
        // Comes before the check, so the sound stops in either case.
        hush('apperSND');
        // With the cage already on another label, his arrival must not make the friends sad again.
        if (cage.currentLabel !== 'blank') return;
        // Set before send, so that whatever it starts already finds Jake here.
        game.currentFriend = jake1;
        send({ jas1: 'sad', akito1: 'sad', mia1: 'sad', jake1: 'herethere' });
      }),
    },
  },

  /** He looks here and there. */
  mc_new_bay_normalcopy: {
    ...perform(JAKE, {
      frames: 20,
      show: LOOKING_ABOUT,
      stance: EARNEST,
      moves: { 5: { body: -2, head: -4, tail: 8 }, 14: { body: 1.5, head: 3, tail: -4 } },
    }),
    scripts: counted({
      count: 'actionCount',
      times: 2,
      from: 0,
      to: 19,
      then() {
        // This label brings up the picture of the four friends in the bubble, and the hand's
        // target 'friends'.
        askAt('friends', 'h_pickall', 'flipped');
        handOver('normal');
      },
    }),
  },

  jakesay: {
    ...perform(JAKE, {
      ...through(JAKE, 99, {
        0: {},
        9: asking(0),
        ...repeated(2, 24, { 12: asking(16), 24: asking(0) }, 10),
        74: asking(16),
        89: asking(0),
        98: DROOPING,
      }),
      show: { ...WORRIED, handLeft: { frame: LEFT_PAW.talking } },
      looks: { mouth: inSpans([...FIRST_WORDS, [58, 64], [71, 77], [84, 97]], ASKING_LIPS, SAD_LIPS) },
      front: [saying('whereIsThePeacock', { x: -76, y: -44, scale: .66, grows: [8, 15], until: 98 })],
    }),
    labels: { continuetalk: 58 },
    scripts: {
      ...counted({ count: 'talkCount', times: 2, from: 58, to: 89 }),
      98: finish(() => handOver('normal1')),
    },
  },

  jakewatch: {
    ...standing('tense', WORRIED, { frames: 28 }),
    scripts: {
      27: finish(() => {
        // The roar begins on the last frame of his watching; mc_new_bay_lion silences it by the
        // same name, lionSND, on its own last frame.
        sound('LionSound', 'lionSND', true);
        handOver('angry');
      }),
    },
  },

  mc_new_bay_lion: {
    ...perform(JAKE, {
      ...through(JAKE, 36, {
        0: { ...DROOPING, mouth: { tall: -.5 } },
        7: pouncing(30, 3, 44),
        12: roaring(-4),
        17: roaring(-7),
        21: roaring(-2),
        25: roaring(-5),
        29: roaring(0),
        35: { mouth: { tall: -.5 } },
      }),
      show: { ...face('gr_new_boy_ayecopy', LIPS.roaring), ...CLAWS },
    }),
    scripts: {
      35() {
        hush('lionSND');
        // For this label the bubble shows Jas, and the hand points at jasWithFriends.
        askAt('jakeAmongFriends', 'h_jkaskjas');
        handOver('normal');
      },
    },
  },

  jakenormalthink: {
    ...perform(JAKE, {
      ...through(JAKE, 20, { 0: pondering(0), 9: pondering(9), 19: pondering(0) }),
      show: { ...face('gr_new_boythink'), handLeft: { frame: LEFT_PAW.fist } },
    }),
    scripts: counted({ count: 'thinkCount', times: 3, from: 0, to: 19, then: () => handOver('rescuetalk') }),
  },

  jakesayletsrescueher: {
    ...perform(JAKE, {
      ...through(JAKE, 75, {
        0: { ...pondering(0), mouth: {} },
        9: rallying(0),
        ...repeated(3, 19, { 8: rallying(46), 19: rallying(0) }, 9),
        74: PROUD,
      }),
      show: { ...face('jakesBoldEyes'), handLeft: { frame: LEFT_PAW.fist } },
      looks: { mouth: inSpans([...FIRST_WORDS, [58, 73]], LIPS.open, LIPS.shut) },
      front: [saying('letsRescueHer', { x: -62, y: -44, scale: .66, grows: [8, 15], until: 65, small: 1 })],
    }),
    scripts: {
      74: finish(() => {
        sound('ClapSound', 'clapSND', true);
        // isApplauded looks for this very 'clap' on jas5: on its frame 0, jakenormalcopy then
        // changes from the calm listener to jakenormal.
        send({ layla5: 'clap', jas5: 'clap', akito4: 'clap', mia2: 'clap' });
        // Last, so that the 'clap' is already sent when his next state begins.
        handOver('normal');
      }),
    },
  },

  /** At the end of the play, and at the happy end. */
  mc_new_bay_liondance: perform(JAKE, {
    ...through(JAKE, 36, { 0: BETWEEN_STEPS, 9: stepping(-1), 18: BETWEEN_STEPS, 27: stepping(1), 35: BETWEEN_STEPS }),
    show: { ...face('jakesMerryEyes', LIPS.open), ...CLAWS },
  }),
});
