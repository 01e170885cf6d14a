/** Layla's own act: she says what she is, hugs her baby and laughs. Later her clapping ends the first act of the play. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform } from '../../../characters/puppet/perform.ts';
import type { Stance } from '../../../characters/puppet/rig.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { fleeting } from '../../../library/fleeting.ts';
import { repeated } from '../../../library/keys.ts';
import { askAt } from '../asking.ts';
import { finish, send, showOHint } from '../cast.ts';
import { CURTAIN } from '../curtain.ts';
import { saying } from '../friends/talk.ts';
import { hopping } from './bodies.ts';
import { LAUGHING_EYES } from './face.ts';
import { ears, LAYLA, type LaylaPart, PAW, paws, WITH_LOOSE_BABY } from './rig.ts';

/** One paw at her pouch, the other out to the audience. */
const presenting = (lively: number): Stance<LaylaPart> => ({
  head: -5 + 4 * lively,
  armLeft: 14 + 8 * lively,
  forearmLeft: 50 + 14 * lively,
  armRight: 20,
  forearmRight: 14 + 6 * lively,
  tail: -7 * lively,
});

/** With her paws before her chest, as a kangaroo leaps. */
const TUCKED = { armLeft: -6, forearmLeft: 84, handLeft: -50, armRight: 14, forearmRight: 40, handRight: -30 };
const LEAP = { 2: hopping(-11, TUCKED), 6: hopping(24, TUCKED), 10: hopping(44, TUCKED), 14: hopping(20, TUCKED) };

const LOOKING_DOWN = { of: 'laylaeyecopy', frame: 0 } as const;
const TAKING_HOLD: Stance<LaylaPart> = { head: -6, armLeft: -4, forearmLeft: -66, armRight: 28, forearmRight: 20, baby: { y: -4 } };
const LIFTING: Stance<LaylaPart> = {
  head: -6,
  armLeft: 4,
  forearmLeft: -104,
  armRight: 40,
  forearmRight: 46,
  baby: { x: -12, y: -28, turn: -18 },
};

/** Cheek to cheek, rocked to one side or the other. */
const cuddling = (rock: number): Stance<LaylaPart> => ({
  body: 3.4 * rock,
  head: { turn: -11 + rock, y: 1 },
  baby: { x: -54, y: -40, turn: -26, wide: .34, tall: .34 },
  ...ears(12 + 8 * rock),
  armLeft: 20,
  forearmLeft: -62,
  handLeft: -50,
  armRight: 80,
  forearmRight: 6,
  tail: -10 - 4 * rock,
});

/** It rises from the baby to this place, and fades. */
const heart = (from: number, x: number, y: number): Drawn => fleeting({ of: 'Mc_Baloon11', x: -84, y: 0, scale: 0 }, [from, from + 17], {
  11: { x, y, scale: .24, turn: -14, ease: 1 },
  17: { y: y - 14, alpha: 0 },
});

const BOUNCE: Stance<LaylaPart> = { body: { y: -5 }, head: { turn: 5, y: -1 }, mouth: { wide: .11 }, tail: -8, ...ears(10) };

define({
  L_sayiam: {
    ...perform(LAYLA, {
      frames: 100,
      moves: { 10: presenting(0), 24: presenting(1), 38: presenting(0), 50: presenting(1), ...repeated(2, 16, LEAP, 58), 93: LEAP[2] },
      looks: { mouth: { 11: { of: 'j_lip_diloge' }, 99: { of: 'jmouth' } } },
      front: [saying('iAmKangaroo', { x: -62, y: -256, scale: .8, mirror: true, grows: [0, 10], until: 99 })],
    }),
    scripts: {
      99: finish(({ clickkang }) => {
        askAt('laylaOnStage', 'h_kangaroo');
        clickkang.mouseEnabled = true;
        send({ layla2: 'normal' });
      }),
    },
  },
  /** Out of the pouch and back into it, where her next body has the baby. */
  L_normallovingkangaroo: {
    ...perform(LAYLA, {
      frames: 32,
      layers: WITH_LOOSE_BABY,
      show: { ...paws(PAW.holding), body: { of: 'jbodycopy2' }, eyes: LOOKING_DOWN },
      moves: {
        0: TAKING_HOLD,
        4: LIFTING,
        8: cuddling(0),
        12: cuddling(-1),
        18: cuddling(1),
        23: cuddling(0),
        27: LIFTING,
        31: TAKING_HOLD,
      },
      looks: { eyes: { 8: LAUGHING_EYES, 23: LOOKING_DOWN } },
    }),
    scripts: counted({
      count: 'actionCount',
      times: 3,
      from: 0,
      to: 31,
      ends: () => hush('kangarooSND'),
      then() {
        sound('LaylaHappy', 'laylalaughSND');
        game.laughCount = 0;
        send({ layla2: 'laugh' });
      },
    }),
  },
  /** In time with the hug, whose last frame is the first of its next pass. */
  risingHearts: { frames: 31, parts: [heart(7, -112, -76), heart(13, -142, -30)] },
  L_normallaugh: {
    ...perform(LAYLA, {
      frames: 9,
      show: { eyes: LAUGHING_EYES },
      // She holds her belly, where her paws have just put the baby.
      stance: { head: { turn: -1, y: 3 }, armLeft: 38, forearmLeft: -50, armRight: -12, forearmRight: 38 },
      moves: { 4: { ...BOUNCE, ...bothArms(10, -8) } },
    }),
    scripts: counted({
      count: 'laughCount',
      times: 3,
      from: 0,
      to: 8,
      then() {
        hush('laylalaughSND');
        showOHint('goback');
        send({ layla2: 'normal' });
      },
    }),
  },
  /** Four clap, and she counts for all. */
  L_clapp: {
    ...perform(LAYLA, {
      frames: 12,
      show: { ...paws(PAW.clapLeft, PAW.clapRight), eyes: { of: 'laylasMerryEyes' } },
      // Out before her, clear of the baby's face.
      stance: { armLeft: 62, forearmLeft: 56, handLeft: 10, armRight: 52, forearmRight: 78, handRight: 26 },
      moves: { 5: { armLeft: -34, forearmLeft: 110, handLeft: -14, armRight: 34, forearmRight: -58, handRight: 20, ...BOUNCE } },
    }),
    scripts: counted({
      count: 'clapCount',
      times: 4,
      from: 0,
      to: 11,
      then() {
        hush('clapSND');
        send({ jas5: 'normal', akito4: 'normal', mia2: 'normal', layla5: 'normal', curtain: CURTAIN.closing });
      },
    }),
  },
});
