/** Liam in the first act: he comes in, looks for his chance, and fires his cork into the air. */
import { perform, through } from '../../../characters/puppet/perform.ts';
import { figureOf } from '../../../characters/puppet/rig.ts';
import { hush, sound } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { ledInto } from '../../../library/states.ts';
import { askAt } from '../asking.ts';
import { finish, handOver, send } from '../cast.ts';
import { face } from '../friends/talk.ts';
import { BANG, BONK, CAUGHT, corkShot } from './cork.ts';
import { GUN_UP, HUNTER, LEFT_HAND, type LiamLook, type LiamStance, LIPS, MARCHING, PLACE, SLY } from './rig.ts';

/**
 * The forearm keeps its joint because Boy_hand and Boy_handcopy have equal boxes in parts.ts. The
 * trigger frame of the hand sheet is the gun hand of frame 0 with one more picture, so switching
 * between the two leaves the gun where it is.
 */
const GUN_ARM: LiamLook = {
  armLeft: { of: 'Boy_arm1copy2' },
  forearmLeft: { of: 'Boy_handcopy' },
  handLeft: { frame: LEFT_HAND.trigger },
};
/**
 * The thought, the wait and the shot share this look, so his face and gun arm do not change as one
 * clip passes into the next.
 */
const LOOKING_UP: LiamLook = { ...face('Boy_eyenthink', LIPS.shut), ...GUN_ARM };

/** He holds the gun high and looks up past it, with his other fist on his hip. */
const THINKING: LiamStance = {
  body: { turn: 7, y: -2 },
  head: 12,
  mouth: { x: -7, turn: 12, wide: -.25, tall: -.4 },
  armLeft: { turn: 120, x: -9, y: -8 },
  forearmLeft: -6,
  handLeft: 18,
  armRight: -62,
  forearmRight: 76,
  net: -26,
};

/**
 * This pose has two uses: the clip of the shot holds it up to the bang, and the cork's flight is
 * reckoned from it. A change here moves both together.
 */
const FIRING: LiamStance = { body: { turn: 7, y: -3 }, head: 8, armLeft: 96, forearmLeft: 10, handLeft: 30, net: 19 };
/**
 * The hand keeps its 30 degrees from FIRING. The body goes from y -3 to 6 and the net swings from
 * 19 to 44, and the shot then returns to FIRING at frame 17.
 */
const RECOIL: LiamStance = {
  ...FIRING,
  body: { turn: 13, y: 6 },
  head: 12,
  armLeft: 78,
  forearmLeft: 30,
  armRight: -62,
  net: 44,
  legLeft: { y: -9, turn: 18 },
};

/** The frame on which the children take fright. */
const FRIGHT = 25;

/**
 * Poses the whole puppet and takes out the cork alone, so the result is the cork as it sits in the
 * gun in that stance, with the turns of the bones that carry it.
 */
const muzzle = (stance: LiamStance): Drawn => figureOf(HUNTER, stance).parts.cork;

// The thought leads into the wait, which plays its 30 frames three times and hands over to
// 'shoot'; both the entrance and the shot end in 'normal'. The walk reaches its place at frame 14,
// two frames before its script hands over.
define({
  liamenterinscreen: {
    frames: 17,
    parts: [{ of: 'Mc_boy_walking', ...PLACE, x: 240, glide: { 14: { x: PLACE.x } } }],
    scripts: {
      16: finish(() => {
        // Nothing in this clip starts that sound, but his walk is over here, so it has to end
        // here.
        hush('apperSND');
        // The body behind 'normal' has the same stance and look as the walk, GUN_UP and SLY, so he
        // does not jump.
        handOver('normal');
      }),
    },
  },
  Mc_boy_walking: perform(HUNTER, { frames: 17, show: SLY, stance: GUN_UP, moves: MARCHING }),

  liamTakesThought: ledInto('Mc_boy_think', perform(HUNTER, { ...through(HUNTER, 8, { 0: GUN_UP, 7: THINKING }), show: LOOKING_UP })),
  Mc_boy_think: {
    ...perform(HUNTER, {
      frames: 30,
      stance: THINKING,
      show: LOOKING_UP,
      // He rocks the gun and taps his foot.
      moves: {
        8: {},
        12: { legLeft: { y: -6, turn: 7 } },
        16: { head: -7, body: -2, forearmLeft: -16, net: 7 },
        20: { head: -7, body: -2, legLeft: { y: -6, turn: 7 } },
        25: {},
      },
    }),
    scripts: counted({ count: 'thinkCount', times: 3, from: 0, to: 29, then: () => handOver('shoot') }),
  },

  Mc_boy_gunsound: {
    ...perform(HUNTER, {
      ...through(HUNTER, 50, {
        0: THINKING,
        8: FIRING,
        [BANG]: FIRING,
        12: RECOIL,
        17: FIRING,
        25: GUN_UP,
        [BONK]: GUN_UP,
        [BONK + 2]: { ...GUN_UP, body: { y: 5 }, head: { turn: 5, y: 7 }, net: 36 },
        [CAUGHT]: GUN_UP,
        [CAUGHT + 2]: { ...GUN_UP, forearmLeft: 36 },
        49: GUN_UP,
      }),
      show: { ...LOOKING_UP, cork: { on: [[0, BANG - 1], [CAUGHT, 49]] } },
      looks: {
        eyes: {
          4: { of: 'Boy_eyenthink', frame: 0 },
          [BANG]: { of: 'liamsMerryEyes' },
          17: { of: 'Boy_eyenthink', frame: 0 },
          [BONK]: { of: 'liamsMerryEyes' },
          [BONK + 5]: { of: 'Boy_eyencopy' },
        },
        mouth: { [BANG]: LIPS.round, [BONK + 5]: LIPS.smiling, 44: LIPS.shut },
      },
      front: corkShot(muzzle(FIRING), muzzle(GUN_UP)),
    }),
    scripts: {
      // The cork leaves the gun and his eyes and mouth change on this same frame. The poses around
      // it are fixed at 8 and 12, so BANG has to stay between them.
      [BANG]: () => sound('GunSound', 'gunSND'),
      // By now the gun is back in GUN_UP. The cheerful sounds and the shot are hushed before the
      // cries begin, and Liam is not among those sent to 'scare', so his own clip runs on to frame
      // 49.
      [FRIGHT]() {
        hush('danceSND', 'gunSND', 'cheerSND', 'peacockSND');
        sound('AfraidSound', 'afraidSND');
        sound('ScaredSound', 'scaredSND');
        send({ pimsy2: 'scare', layla1: 'scare', jas1: 'scare', akito1: 'scare', mia1: 'scare' });
      },
      49: finish(() => {
        // Both cries were started at FRIGHT, and nothing else in this clip stops them.
        hush('afraidSND', 'scaredSND');
        askAt('liamHunting', 'h_lmaskpimsy', 'flipped');
        handOver('normal');
      }),
    },
  },
});
