/** The feather that Pimsy makes: three paper cups pressed flat, cut to drops, glued to an eye, laid on a fringe. */
import { ellipse, type Point, smooth } from '../../kit/curves.ts';
import { type Draw, single } from '../../kit/cut.ts';
import { type Cloth, faint, group, type Ink, place } from '../../kit/ink.ts';
import { rounded } from '../../kit/outlines.ts';
import { BRIGHT } from '../../kit/paints.ts';
import { even, shape, solid, stroke } from '../../kit/solid.ts';

/* ---------- the paper cup: an open mouth over a pleated wall, 42 wide ---------- */

const PLEATS = 12;
/** A point on the mouth's front edge, from left, 0, to right, 1. */
const rim = (along: number): Point => [-Math.cos(Math.PI * along) * 21, -9 + Math.sin(Math.PI * along) * 7];
const base = (along: number): Point => [-Math.cos(Math.PI * along) * 14, 12 + Math.sin(Math.PI * along) * 4.6];
const steps = Array.from({ length: PLEATS + 1 }, (_, i) => i / PLEATS);

function wall(ink: Ink, paper: Cloth): string {
  const outline = smooth([...steps.map(rim), [14, 12, 'c'], ...steps.map(base).reverse().slice(1, -1), [-14, 12, 'c']], true, .3);
  const pleats = steps.map((along, i) => {
    const [[topX, topY], [footX, footY]] = [rim(along), base(along)];
    const line: Point[] = [[topX, topY], [(topX * 1.02 + footX) / 2, (topY + footY) / 2], [footX, footY]];
    return stroke(ink, line, 3, i % 2 ? '#fff' : paper.deep, { opacity: i % 2 ? .55 : .5, blur: .5 });
  });
  return solid(ink, outline, paper, { edgeWidth: 5 }, pleats.join(''));
}

/** Seen from above: a crimped edge, folds that run to the middle. Pressed flat, nothing else is left of the cup. */
function mouth(ink: Ink, paper: Cloth, inside: readonly string[]): string {
  const edge = Array.from({ length: 30 }, (_, i): Point => {
    const angle = i / 15 * Math.PI;
    const reach = i % 2 ? 1.05 : .97;
    return [Math.cos(angle) * 21 * reach, Math.sin(angle) * 9 * reach];
  });
  const folds = edge.map(([x, y], i) =>
    stroke(ink, [[x * .62, y * .62], [x * .8, y * .8], [x, y]], 2, i % 2 ? '#fff' : paper.deep, { opacity: i % 2 ? .6 : .4, blur: .4 })
  ).join('');
  return solid(
    ink,
    smooth(edge, true, .3),
    { light: paper.light, base: paper.light, shade: paper.base, deep: paper.shade },
    { sheen: 0 },
    folds,
  ) +
    ink.soft(ellipse(0, .4, 14.6, 5.6), {
      fill: ink.linear(0, -6, 0, 6, inside),
      edge: { colour: paper.deep, width: 3, blur: 1.2, opacity: .45, drop: 1.4 },
    });
}

const cup = (paper: Cloth): Draw => (ink) =>
  wall(ink, paper) + group(mouth(ink, paper, [paper.deep, paper.shade, paper.base]), place(0, -9, 0, 1, .82));
const flat = (paper: Cloth): Draw => (ink) => mouth(ink, paper, [paper.shade, paper.base, paper.light]);
const openMouth = (paper: Cloth): Draw => (ink) => mouth(ink, paper, [paper.deep, paper.shade, paper.base]);

/* ---------- the drops, lying with their points to the left, and the eye that they make ---------- */

const CRIMPS = 18;
/** Round the drop's belly from above to below, where the cup's crimped edge is left. */
const CRIMPED = Array.from({ length: CRIMPS + 1 }, (_, i): Point => {
  const angle = (i / CRIMPS - .5) * Math.PI * 1.25;
  const reach = i % 2 ? 1.02 : .94;
  return [14 + Math.cos(angle) * 23.5 * reach, Math.sin(angle) * 21 * reach];
});

/** Flat paper, with the cup's pleats still in it. */
function drop(paper: Cloth): Draw {
  const outline = smooth([[-38, 0, 'c'], [-23, -7.5], [-9, -14.5], ...CRIMPED, [-9, 14.5], [-23, 7.5]]);
  return (ink) => {
    const pleats = CRIMPED.map(([x, y], i) => {
      const [colour, opacity] = i % 2 ? ['#fff', .36] : [paper.deep, .24];
      return stroke(ink, [[x * .35 - 8, y * .25], [x * .7, y * .62], [x, y]], 2.6, colour, { opacity, blur: .4 });
    });
    const fill = ink.linear(-38, -10, 38, 10, [paper.light, paper.base, paper.base, paper.shade]);
    return solid(ink, outline, paper, { edgeWidth: 4, edgeOpacity: .7, sheen: 0, fill }, pleats.join(''));
  };
}

const eye = (ink: Ink): string =>
  drop(BRIGHT.gold)(ink) + group(drop(BRIGHT.aqua)(ink), place(6, .5, 0, .7, .72)) +
  group(drop(BRIGHT.blue)(ink), place(10, .5, 0, .42, .46));

/* ---------- blue paper, cut to a fringe ---------- */

const blueSheet = (ink: Ink): string => solid(ink, rounded([[3, 2], [65, 2], [65, 81], [3, 81]], 2), BRIGHT.blue, { edgeWidth: 8 });

const PALE_BLUE: Cloth = { light: '#a6d8ff', base: '#4fa0f8', shade: '#2a62d8', deep: '#15317f' };

/** A pointed strip that stands on the origin; light and dark ones take turns. */
const barb = (ink: Ink, index: number, long: number, wide: number): string =>
  solid(
    ink,
    smooth([[-wide / 3, 0], [-wide / 2, -long * .6], [0, -long, 'c'], [wide / 2, -long * .6], [wide / 3, 0]]),
    index % 2 ? BRIGHT.blue : PALE_BLUE,
    { edgeFactor: .7 },
  );

/** The same sheet, cut into strips down to its foot. */
const cutPaper = (ink: Ink): string =>
  Array.from({ length: 6 }, (_, i) => group(barb(ink, i, 66, 9), place(10 + i * 9.6, 68, (i - 2.5) * 2))).join('') +
  solid(ink, rounded([[3, 58], [65, 58], [65, 81], [3, 81]], 2), BRIGHT.blue, { edgeWidth: 8 });

/** Barbs round the origin, the outer ones behind: `half` of them on either side of the upright one, `step` degrees apart. */
const fan = (ink: Ink, half: number, step: number, long: number): string =>
  Array.from({ length: 2 * half + 1 }, (_, i) => i - half).sort((one, other) => Math.abs(other) - Math.abs(one)).map((out) =>
    group(barb(ink, out + 1, long * (1 - Math.abs(out * step) / 550), long / 5), place(0, 0, out * step))
  ).join('');

/** The strips spread out. */
const fringe = (ink: Ink): string => group(fan(ink, 7, 12, 61), place(63.5, 62, 0, 1.2, 1));

/** Finished: the eye upright on a round of barbs. */
const feather = (ink: Ink): string =>
  even([[100, 194], [101, 150], [100, 110]], 7, ink.linear(96, 0, 104, 0, ['#fff3cf', '#ffe0a0', '#d9a558'])) +
  group(fan(ink, 13, 10, 88), place(100, 96)) + group(eye(ink), place(100, 92, 90, 1.5));

/** Its woven ground; left and right, top and bottom fit together. */
const weave = (): string => {
  const size = 61;
  const thread = (x: number, width: number, colour: string) => {
    const points = Array.from({ length: 13 }, (_, i): Point => [x + 2.4 * Math.sin(i / 6 * Math.PI), (i - .5) / 11 * size]);
    return even(points, width, colour, { opacity: .7, steps: 40 });
  };
  return shape(`M-2 -2H${size + 2}V${size + 2}H-2Z`, '#2b6fe0') +
    Array.from({ length: 8 }, (_, i) => thread((i - .5) * size / 6, 4.4, '#4fa0f8') + thread((i - .1) * size / 6, 2, '#1d3f9e')).join('');
};

const CUP = [-23.4, -19.8, 46.8, 39.6] as const;
const FLAT = [-22.4, -10.4, 44.8, 20.8] as const;
const DROP = [-39, -22, 78, 44] as const;

single({
  _205: [cup(BRIGHT.gold), CUP],
  _211: [cup(BRIGHT.aqua), CUP],
  _215: [cup(BRIGHT.blue), CUP],
  _207: [flat(BRIGHT.gold), FLAT],
  _212: [flat(BRIGHT.aqua), FLAT],
  _216: [flat(BRIGHT.blue), FLAT],
  Bitmap44: [openMouth(BRIGHT.gold), FLAT],
  Bitmap40: [openMouth(BRIGHT.aqua), FLAT],
  Bitmap43: [(ink) => wall(ink, BRIGHT.gold), [-21.6, -9.6, 43.2, 27]],
  Bitmap41: [(ink) => wall(ink, BRIGHT.aqua), [-21.6, -9.6, 43.2, 27]],
  _208: [drop(BRIGHT.gold), DROP],
  _213: [drop(BRIGHT.aqua), DROP],
  _217: [drop(BRIGHT.blue), DROP],
  _221: [eye, [-39, -24, 78, 48]],
  _219: blueSheet,
  _220: cutPaper,
  _223: fringe,
  Bitmap13: [(ink) => faint(fringe(ink), .4), [0, 0, 127, 70]],
  Untitled1: feather,
  Bitmap14: weave,
  Bitmap18: [feather, [0, 0, 200, 196], [78, 68]],
});
