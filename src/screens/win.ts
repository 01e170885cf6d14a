/** The happy end: Pimsy dances in the theatre, and her friends with her. */
import { type ClipPart, define, picture } from '../library/define.ts';
import { screenLinkBar } from '../library/link-bar.ts';

/** The valance is one half and its mirror image; the left half lies in front. */
const valance: ClipPart[] = [
  { of: 'Birthdaybackgroundcurten', x: 199.4, y: 81, scale: [1.198, 0.988], mirror: true },
  { of: 'Bgcurten2', x: 186.5, y: 63.7, scale: [1.198, 1.063], mirror: true, pivot: [-0.1, 0] },
  { of: 'Birthdaybackgroundcurten', x: 607.3, y: 81, scale: [1.198, 0.988], pivot: [0.1, 0] },
  { of: 'Bgcurten2', x: 620.9, y: 63.7, scale: [1.198, 1.063], pivot: [0.1, 0] },
];

const drapes: ClipPart[] = [
  { of: 'bgcurtens0101', x: 885.1, y: 254.3, scale: [0.906, 2.085] },
  { of: 'bgcurtens0101', x: -100.4, y: 254.3, scale: [0.906, 2.085] },
];

const cast: ClipPart[] = [
  { of: 'Japni_readRecyclecheer', x: 644.1, y: 350.4, scale: 0.578, mirror: true },
  { of: 'L_handsup', x: 547.5, y: 330.2, scale: 0.549 },
  { of: '_32', x: 607.1, y: 407.5, scale: [0.352, 0.321] },
  { of: '_32', x: 516.3, y: 395.2, scale: [0.238, 0.217] },
  { of: 'gfgfwin', name: 'winbaby', x: 368.7, y: 346.5, scale: 0.512, pivot: [131.1, 249.1] },
  { of: '_32', x: 336.2, y: 454, scale: [0.366, 0.334] },
  { of: 'vinanormalFLYINGcopy2', x: 474, y: 321, scale: 0.462 },
  { of: 'mc_new_bay_liondance', x: 281, y: 244, scale: 0.76, mirror: true },
  { of: '_32', x: 214, y: 400, scale: [0.32, 0.28] },
  { of: 'J_normaloneleg', x: 156.3, y: 343.3, scale: 0.549, mirror: true },
  { of: '_32', x: 140.1, y: 407.3, scale: [0.252, 0.249] },
];

define({
  Birthdaybackgroundcurten: picture('dthdgd', { x: -173, y: -89, scale: 1.116 }),
  Bgcurten2: picture('fghfghf', { x: -181, y: -66, scale: [0.999, 0.991] }),
  bgcurtens0101: picture('_506', { x: -178, y: -121.9, scale: 0.91 }),
  /** Confetti, flickering between two heights. */
  winrain: { frames: 5, parts: [{ of: 'Bitmap47', x: -360.2, y: -505.3, jump: { 2: { y: -376.7 }, 4: 'rest' } }] },
  YouWin: {
    parts: [
      ...screenLinkBar,
      { of: 'you_winNew', x: 71.6, y: 73.8, scale: 0.495 },
      { of: 'Symbol117', name: 'BtnPlayAgain', x: 728.1, y: 429.7 },
      { of: '_522' },
      { of: 'winrain', x: 304.4, y: 104 },
      ...valance,
      ...drapes,
      ...cast,
      { of: '_521', x: -8, y: -4.8, scale: 1.02 },
    ],
  },
});
