/** The display at the shop's left edge: three steps under an awning, for the fans, the tulle and the hair bands. Drawn on the stage. */
import { FANS, FURNITURE } from '../../../src/levels/level1/shop.ts';
import { ellipse, type Point, short } from '../../kit/curves.ts';
import { cut, single } from '../../kit/cut.ts';
import { type Cloth, group, type Ink, place } from '../../kit/ink.ts';
import { box, rounded, star } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { placed } from '../../kit/placed.ts';
import { pool, shape, solid } from '../../kit/solid.ts';
import { gilded } from '../shared/gold.ts';
import { FLAPS, WOOD } from './paint.ts';
import '../../../src/levels/level1/goods.ts';

/** It stands a little askew, so its edges run toward a point of their own. */
const VANISHING = { x: 357, y: 82 };
const NEAR = -20;
const DEEP = '#b8648a';

/** The point at `x` of the edge that ends in this far corner. */
const along = ([farX, farY]: Point, x: number): [x: number, y: number] => [
  x,
  VANISHING.y + ((farY - VANISHING.y) * (x - VANISHING.x)) / (farX - VANISHING.x),
];
/** What lies between two edges, from their far corners to beyond the stage. */
const between = ([x0, y0]: Point, [x1, y1]: Point, near = NEAR): string =>
  rounded([along([x0, y0], near), [x0, y0], [x1, y1], along([x1, y1], near)], 2);
const lower = ([x, y]: Point, by: number): Point => [x, y + by];

/** The far corner of each step's front edge, and where its back edge meets the step above. */
const STEPS = [
  { corner: [176, 202], back: 72, foot: 280 },
  { corner: [181, 264], back: 124, foot: 340 },
  { corner: [188, 332], back: 134, foot: 358 },
] as const;

function step(ink: Ink, { corner, back, foot }: (typeof STEPS)[number]): string {
  const [x, y] = corner;
  const side = between([x - 2, y], [x - 2, foot]);
  const top = between([back, y], corner);
  return ink.soft(
    side,
    { fill: ink.linear(NEAR, 0, x, 0, ['#ffdbe6', '#ffcddd', '#f7b9d0']), edge: { colour: DEEP, width: 6, blur: 2.6, opacity: .3 } },
    shape(between(corner, lower(corner, 12)), DEEP, .35, ink.blur(3)),
  ) +
    shape(top, DEEP, .4, ink.blur(4)) +
    ink.soft(top, {
      fill: ink.linear(0, y, 0, y + 90, ['#fff0ea', '#fffaf4']),
      edge: { colour: '#d79a88', width: 5, blur: 2.4, opacity: .3, drop: 2 },
    }) +
    solid(ink, between(lower(corner, -1), lower(corner, 5)), WOOD, { edgeWidth: 3, fill: WOOD.base });
}

/** The wall behind the fans, the post at its far end, and the awning over them. */
function canopy(ink: Ink): string {
  const eaves: Point = [184, 110];
  const flaps = Array.from({ length: 8 }, (_, flap) => {
    const [[farX, farY], [nearX, nearY]] = [flap, flap + 1].map((edge) => along(eaves, 182 - edge * (20 + edge * .7)));
    const long = 20 + flap * 1.6;
    const [dx, dy] = [short(nearX - farX), short(nearY - farY)];
    const outline = `M${farX} ${farY}v${long * .5}c0 ${long * .66} ${dx} ${long * .8} ${dx} ${dy}V${short(nearY)}Z`;
    const { tones, edge } = flap % 2 ? FLAPS.white : { tones: ['#ffbdd6', '#ff97c0'], edge: '#c24e86' };
    return ink.soft(outline, {
      fill: ink.linear(0, farY, 0, nearY + long, tones),
      edge: { colour: edge, width: 4, blur: 1.8, opacity: .42 },
    });
  });
  return ink.soft(
    between([174, 108], [174, 260]),
    { fill: ink.linear(0, 110, 0, 250, ['#ffdcd8', '#ffeee2', '#ffe2dc']), edge: { colour: DEEP, width: 8, blur: 4, opacity: .25 } },
    ink.glow(96, 190, 90, 50, '#fffbea', .9) + shape(between(eaves, lower(eaves, 26)), DEEP, .25, ink.blur(5)),
  ) +
    solid(ink, box(168, 104, 8, 102, 3), PAINT.cream, { side: true, edgeWidth: 3 }) + flaps.join('') +
    solid(ink, between([188, 99], [188, 112]), WOOD, {
      edgeWidth: 4,
      fill: ink.linear(90, 106, 93, 128, [WOOD.light, WOOD.base, WOOD.shade]),
    });
}

/** A reel of ribbon, standing on x, y. Only for show, so it stays pale. */
const reel = (ink: Ink, [x, y]: Point, size: number, ribbon: Cloth): string =>
  group(
    pool(ink, 0, 1, 17, 6, { opacity: .4, colour: DEEP }) + solid(ink, ellipse(0, -1, 12, 4), WOOD) +
      solid(ink, box(-9, -19, 18, 19, 4), ribbon, { side: true }) + solid(ink, ellipse(0, -19, 12, 4), WOOD) +
      shape(ellipse(0, -19.4, 3, 1.1), WOOD.deep, .7),
    place(x, y, 0, size),
  );

function steps(ink: Ink): string {
  const [fans, tulle, bands] = STEPS.map((one) => step(ink, one));
  const fanShadows = FANS.map(({ x = 0, y = 0 }) => pool(ink, x, y + 19, 48, 7, { opacity: .5, colour: DEEP })).join('');
  const stars = [164, 138, 108].map((x, index) => {
    const [, y] = along([186, 348], x);
    return gilded(ink, star(x, y, 5.5 + index), { top: y - 8, bottom: y + 8, edgeWidth: 2.4, edgeBlur: 1 });
  }).join('');
  return canopy(ink) + fans + fanShadows + tulle + reel(ink, [150, 275], .8, PAINT.mint) + reel(ink, [58, 336], 1.1, PAINT.lilac) +
    reel(ink, [30, 362], 1.25, PAINT.sun) + bands + stars;
}

/** A low golden rail along the edge of the last step. */
function rail(ink: Ink): string {
  const { corner } = STEPS.at(-1)!;
  const post = (x: number) => {
    const [, foot] = along(corner, x);
    const [, top] = along(lower(corner, -11), x);
    return solid(ink, box(x - 1.4, top, 2.8, foot - top + 1, 1.4), WOOD, { side: true }) +
      gilded(ink, ellipse(x, top, 3), { top: top - 3, bottom: top + 3, edgeWidth: 2, edgeBlur: .8 });
  };
  return shape(between([185, 323], [185, 325.6], 60), WOOD.shade) + [184, 164, 138, 108, 74].map(post).join('');
}

single({ _142: [steps, FURNITURE.steps] });
cut(rail, { _141: { at: [FURNITURE.rail, ...placed('rpart6', '_141')], size: [380, 440] } });
