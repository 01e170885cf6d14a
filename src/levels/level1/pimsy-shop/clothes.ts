/** The elephant and the lion costume, in the pieces that Pimsy's bodies move. */
import type { ClipDefinition } from '../../../kit/definition.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import type { ClipName, SymbolName } from '../../../library/names.ts';
import { poseSheet } from '../../../library/sheets.ts';

/** Some bodies have names of their own for the same piece. */
const same = (names: readonly ClipName[], clip: ClipDefinition<SymbolName>) =>
  define(Object.fromEntries(names.map((name) => [name, clip])));

/** The elephant's sleeves lie over her bare forearms, hang from the elbow and end at the wrist. */
const SLEEVE: readonly Drawn[] = [
  { of: '_103', x: -15.7, y: -40, scale: .549 },
  { of: '_104', x: -13.5, y: -26.8, scale: [.448, .497], skew: [-3.5, -1.7] },
];
same(['handcopy2', 'handcopy2_2'], { frames: 8, parts: SLEEVE });
same(['handcopy', 'handcopy_1'], { parts: SLEEVE });
same(['babyhandele2', 'babyhandele2_1'], picture('_101', { x: -16.4, y: -31, scale: .669 }));
same(['Babyhandele1', 'Babyhandele1_1'], picture('_102', { x: -15.3, y: -36.7, scale: .668 }));
same(['sund', 'sund_1'], picture('_99', { x: -25.5, y: -6, scale: .67 }));

/** The lion's. */
same(['handcopy3', 'handcopy3_1', 'handcopy4', 'handcopy4_1'], {
  frames: 8,
  parts: [{ of: '_108', x: -14.6, y: -40, scale: [.56, .61] }, { of: '_104', x: -12.9, y: -24.4, scale: [.407, .456], skew: [-4, 0] }],
});
same(['swimdress01copy4', 'swimdress01copy4_1'], picture('_106', { x: -58, y: -42.8, scale: .74 }));

/** Her own dress is off: nothing of it shows under a costume. */
same(['swimdress01copy3', 'swimdress01copy3_1'], { parts: [] });

/** The hands that look out of the sleeves. */
same(['c_finger', 'c_fingercopy2'], poseSheet(18, { 0: { of: '_9', centred: true, scale: .537, mirror: true, turn: 20.5 } }));

/** Her face in the elephant's hood, and in the lion's mane. */
const FACE: Drawn = { of: '_98', x: -97.8, y: -90.5, scale: .851 };
same(
  ['Babyface1copy', 'Babyface1copy2', 'Babyface1copy2_1'],
  poseSheet(2, {
    0: [{ of: '_96', x: -155.9, y: -106.5 }, FACE],
    1: [{ of: '_97', x: -129.5, y: -102.9 }, FACE],
  }),
);

define({
  /** Her bare neck and chest, inside the lion's suit. */
  c_body: picture('c_body_1'),
  c_bodycopy: picture('_100', { x: -49.4, y: -22.3, scale: .65 }),
  eleleg: picture('_105', { x: -46.2, y: -72, scale: .65 }),

  babyhand02copy2: picture('_107', { x: -15.1, y: -32, scale: .56 }),
  Babyhand01copy2: picture('_107', { x: 17.6, y: -33, scale: [.585, .575], mirror: true }),
  legtiger: { parts: [{ of: '_109', x: -62.5, y: -71.1, scale: .776 }, { of: '_109', x: 63, y: -72.3, scale: .776, mirror: true }] },

  Babymouth01: poseSheet(16, { 7: { of: '_91', centred: true, scale: .669 } }),
  Babymouth01copy: poseSheet(16, { 1: { of: '_80', centred: true, scale: .443 } }),
  /** Points at what she wants. */
  c_fingercopy_1: { frames: 18, ...picture('_112', { centred: true, scale: .55 }) },
});
