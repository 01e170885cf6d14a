/** Small signs: the crest in the corner, the buttons of the link bar, the hand in place of the pointer. */
import { single } from '../kit/cut.ts';
import { group, type Ink, place, smooth } from '../kit/ink.ts';
import { box, rounded, shape } from '../kit/solid.ts';
import { fan } from '../pimsy/costume/feathers.ts';

/** Pimsy's fan, small, at the right end of its place. */
const crest = (bright: boolean) => (ink: Ink): string =>
  (bright ? ink.glow(282, 40, 40, 30, '#fff6b0', .9) : '') + group(fan(ink), place(282, 58, 0, .21));

function flower(ink: Ink): string {
  const petal = smooth([[0, -40], [44, -70], [42, -122], [0, -138], [-42, -122], [-44, -70]]);
  const petals = [0, 72, 144, 216, 288].map((turn) => group(
    ink.soft(petal, { fill: ink.linear(0, -138, 0, -40, ['#ffc9de', '#ff6aa8']), edge: '#b02a66', ew: 16, eb: 7, eo: .45 }), place(146, 152, turn))).join('');
  return petals + ink.soft(smooth([[146, 104], [194, 152], [146, 200], [98, 152]], true, .4), { fill: ink.radial(136, 138, 60, ['#fff3b0', '#ffcb3a', '#e8981c']), edge: '#a8640a', ew: 12, eb: 5, eo: .5 });
}

/** Four corner arrows: outward to fill the screen, inward to leave it. */
const fullScreen = (outward: boolean) => (ink: Ink): string => {
  const arrow = rounded(outward ? [[0, 0], [26, 0], [17, 9], [26, 18], [18, 26], [9, 17], [0, 26]] : [[26, 26], [0, 26], [9, 17], [0, 8], [8, 0], [17, 9], [26, 0]], 3);
  const corners = [[30, 29, 0], [94, 29, 90], [94, 93, 180], [30, 93, 270]] as const;
  return shape(box(4, 3, 116, 116, 30), ink.linear(0, 3, 0, 119, ['#ffffff', '#e4dcf6'])) +
    ink.soft(box(13, 12, 98, 98, 22), { fill: ink.linear(0, 12, 0, 110, ['#8fdcff', '#35a8ff', '#1c78e8']), edge: '#0d469e', ew: 10, eb: 4, eo: .5 }) +
    corners.map(([x, y, turn]) => group(shape(arrow, '#fff'), place(x, y, turn))).join('');
};

/** An open glove, its palm where the pointer is: what lies under it can be taken. */
function openHand(ink: Ink): string {
  const palm = smooth([[20, 32], [34, 26], [48, 31], [52, 44], [46, 57], [33, 60], [22, 54], [17, 43]]);
  const parts: (readonly [string, string])[] = [
    [box(-5.2, -21, 10.4, 28, 5.2), place(23, 33, -16)], [box(-5.2, -24, 10.4, 30, 5.2), place(32.5, 29, -4)],
    [box(-5.2, -22, 10.4, 28, 5.2), place(42, 31, 9)], [box(-4.8, -18, 9.6, 24, 4.8), place(49.5, 38, 24)],
    [box(-5.4, -17, 10.8, 26, 5.4), place(20, 48, -62)], [palm, ''],
  ];
  const all = (paint: (d: string) => string): string => parts.map(([d, at]) => group(paint(d), at)).join('');
  return all((d) => `<path d="${d}" fill="none" stroke="#4a2fc0" stroke-width="5.5" stroke-linejoin="round"/>`) +
    all((d) => ink.soft(d, { fill: ink.linear(0, -20, 0, 62, ['#ffffff', '#ffffff', '#dcdcfa']), edge: '#7d74cf', ew: d === palm ? 2 : 3.4, eb: 1.3, eo: d === palm ? .28 : .5 }));
}

single({
  lim1: crest(false), lim1_1: crest(false), lim2: crest(true), lim2_1: crest(true),
  FlowerLogo: flower, FlowerLogo_1: flower,
  Bitmap31: fullScreen(true), Bitmap31copy: fullScreen(true), FullScreen2: fullScreen(false),
  _176: openHand,
  /** The shade behind the level-up panel; the game fades it in. */
  _5656: () => '<rect width="800" height="600" fill="#2b1a4d"/>',
});
