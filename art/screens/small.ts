/** Small signs: the crest in the corner and the buttons of the link bar. */
import { single } from '../kit/cut.ts';
import { group, type Ink, place, smooth } from '../kit/ink.ts';
import { box, rounded, shape } from '../kit/solid.ts';

/** A fan of feathers in white, too faint to be taken for one of the things on the stage. */
const crest = (opacity: number) => (): string => {
  const feather = smooth([[0, 0], [7, -26], [8.5, -42], [0, -52], [-8.5, -42], [-7, -26]]);
  const feathers = (paint: string): string => [-72, -48, -24, 0, 24, 48, 72].map((turn) =>
    group(`<path d="${feather}M4-39a4 4.8 0 1 0-8 0a4 4.8 0 1 0 8 0Z" fill="${paint}" fill-rule="evenodd"/>`, place(262, 62, turn))).join('');
  return `<g opacity="${opacity}"><g opacity=".5" transform="translate(0 1.5)">${feathers('#6a4a9a')}</g>${feathers('#fff')}</g>`;
};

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

single({
  lim1: crest(.6), lim1_1: crest(.6), lim2: crest(.95), lim2_1: crest(.95),
  FlowerLogo: flower, FlowerLogo_1: flower,
  Bitmap31: fullScreen(true), Bitmap31copy: fullScreen(true), FullScreen2: fullScreen(false),
  /** The shade behind the level-up panel; the game fades it in. */
  _5656: () => '<rect width="800" height="600" fill="#2b1a4d"/>',
});
