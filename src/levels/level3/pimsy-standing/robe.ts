/** The bathrobe from the front. The pieces of a sleeve are laid out on the limbs that they cover, and so are alike for both arms. */
import { define, picture } from '../../../library/define.ts';

const upperSleeve = picture('_279', { y: 2, scale: [.6, .56], centred: true });
const lowerSleeve = picture('_280', { y: -21, scale: [.66, .42], centred: true });
const cuff = picture('_281', { y: -3, scale: [.74, .4], centred: true });

define({
  sleepingdress02: picture('_278', { y: 38, scale: [.72, .69], centred: true }),
  /** The frill below it. */
  swimdress2112: picture('_282', { y: 23, scale: [.84, .672], centred: true }),
  gr_towel_arm_l: upperSleeve,
  gr_towel_arm_r: upperSleeve,
  gr_towel_hand_l: lowerSleeve,
  gr_towel_hand_r: lowerSleeve,
  gr_towel_hand_l2: cuff,
  gr_towel_hand_r2: cuff,
});
