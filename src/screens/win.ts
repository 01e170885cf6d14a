/** The happy end: Pimsy dances in the theatre, and her friends with her. */
import { type ClipPart, define, type Drawn, picture } from '../library/define.ts';
import { screenLinkBar } from '../library/link-bar.ts';

/** The valance is one half and its mirror image; the left half lies in front. */
const valance: ClipPart[] = [
  { of: 'Birthdaybackgroundcurten', x: 199.4, y: 81, scale: [1.198, .988], mirror: true },
  { of: 'Bgcurten2', x: 186.5, y: 63.7, scale: [1.198, 1.063], mirror: true, pivot: [-.1, 0] },
  { of: 'Birthdaybackgroundcurten', x: 607.3, y: 81, scale: [1.198, .988], pivot: [.1, 0] },
  { of: 'Bgcurten2', x: 620.9, y: 63.7, scale: [1.198, 1.063], pivot: [.1, 0] },
];

const drapes: ClipPart[] = [
  { of: 'bgcurtens0101', x: 885.1, y: 254.3, scale: [.906, 2.085] },
  { of: 'bgcurtens0101', x: -100.4, y: 254.3, scale: [.906, 2.085] },
];

const shadow = (x: number, y: number, scale: number): Drawn => ({ of: 'shadow000', x, y, scale });

/** Far enough apart that no face is covered while they sway. Mia flies above them. */
const cast: ClipPart[] = [
  { of: 'gfgfwin', name: 'winbaby', x: 378, y: 334, scale: .48, pivot: [131.1, 249.1] }, // Pimsy
  { of: 'Japni_readRecyclecheer', x: 651, y: 330, scale: .55, mirror: true }, // Akito
  { of: 'L_handsup', x: 516, y: 354, scale: .56 }, // Layla
  { of: 'vinanormalFLYINGcopy2', x: 562, y: 190, scale: .52, turn: -8 }, // Mia
  { of: 'mc_new_bay_liondance', x: 286, y: 264, scale: .72, mirror: true }, // Jake
  { of: 'J_normaloneleg', x: 142, y: 342, scale: .549, mirror: true }, // Jas
  shadow(376, 443, .64),
  shadow(649, 397, .54),
  shadow(514, 429, .56),
  shadow(253, 423, .56),
  shadow(146, 416, .46),
];

/** The sheet of confetti repeats itself after so many points, and falls that far in so many frames. */
export const CONFETTI = { repeat: 460, frames: 144 };
const fluttering = Array.from({ length: CONFETTI.frames }, (_, frame) => {
  const fallen = frame / CONFETTI.frames;
  return { x: -32 + 9 * Math.sin(6 * Math.PI * fallen), y: CONFETTI.repeat * (fallen - 1) };
});

define({
  Birthdaybackgroundcurten: picture('dthdgd', { x: -173, y: -89, scale: 1.116 }),
  Bgcurten2: picture('fghfghf', { x: -181, y: -66, scale: [.999, .991] }),
  fallingConfetti: { frames: CONFETTI.frames, parts: [{ of: 'Bitmap47', jump: fluttering }] },
  winrain: { frames: 5, parts: [{ of: 'fallingConfetti' }] },
  YouWin: {
    parts: [
      ...screenLinkBar,
      { of: 'you_winNew', x: 71.6, y: 73.8, scale: .495 },
      { of: 'Symbol117', name: 'BtnPlayAgain', x: 728.1, y: 429.7 },
      { of: '_522' }, // the foreground
      ...cast,
      { of: 'winrain' }, // behind the dancers, so that it never lies on a face
      ...valance,
      ...drapes,
      { of: '_521', x: -8, y: -4.8, scale: 1.02 }, // the theatre
    ],
  },
});
