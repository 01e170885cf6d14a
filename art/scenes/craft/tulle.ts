/** Tulle: a bundle of strips, and the skirt that they become. */
import { type Point, radians, smooth, taper } from '../../kit/curves.ts';
import { cut, single } from '../../kit/cut.ts';
import { faint, group, type Ink, place } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { BRIGHT } from '../../kit/paints.ts';
import { cast, outline, solid, stroke } from '../../kit/solid.ts';

interface Layer {
  /**
   * How far the layer extends from the origin, before the frills add their 6.
   */
  reach: number;
  /** Its height, as a share of a round one's. */
  high: number;
  /**
   * From the gathered middle to the outer edge.
   */
  tones: readonly string[];
}

/**
 * The wider layer stands first, for they are painted in this order and the smaller one must lie on
 * top.
 */
const LAYERS: readonly Layer[] = [
  { reach: 48, high: .78, tones: ['#3f82f5', '#58c8ff', '#a6efff'] },
  { reach: 39, high: .66, tones: ['#4a6cf0', '#6fd6ff', '#c9fbff'] },
];

/** One sheer layer, fanned out to one side of the origin. */
function wing(ink: Ink, side: number, { reach, high, tones }: Layer): string {
  const frills = 6;
  // Polar coordinates: 0 degrees points straight out to the side and positive ones turn downwards.
  // `high` flattens the height only, and `side` mirrors x only.
  const at = (degrees: number, out: number, corner?: 'c'): Point => {
    const angle = radians(degrees);
    return [side * Math.cos(angle) * out, Math.sin(angle) * out * high, corner];
  };
  // Each step gives a sharp notch and a rounded tip 6 further out, from -52 to 52 degrees. The
  // reach shrinks to nine tenths at both ends: 48 at the middle, 43.2 at the first notch. The last
  // step is there for its notch alone; its tip would lie beyond 52 degrees, so `slice` drops it
  // and 13 points remain.
  const edge = Array.from({ length: frills + 1 }, (_, i) => {
    const out = reach * (1 - .2 * Math.abs(i / frills - .5));
    return [at(104 * i / frills - 52, out, 'c'), at(104 * (i + .5) / frills - 52, out + 6)];
  }).flat().slice(0, -1);
  const path = smooth([[0, -7, 'c'], ...edge, [0, 7, 'c']], true, .3);
  // Dark and white folds take turns, and none lies on the outermost edge.
  const folds = [-40, -22, -6, 10, 26, 42].map((degrees, i) => {
    const line: Point[] = [[side * 4, 0], at(degrees, reach / 2), at(degrees, reach)];
    return i % 2 ? stroke(ink, line, 5, '#fff', { opacity: .75, blur: 1 }) : stroke(ink, line, 5, '#1f6fd0', { opacity: .36, blur: 1 });
  });
  const look = { fill: ink.linear(0, 0, side * reach, 0, tones), edge: { colour: '#2a62c8', width: 5, blur: 2, opacity: .45 } };
  // Fades cloth, folds and white edge together, so that they do not show through one another
  // within a layer, while the layer beneath still does.
  return faint(ink.soft(path, look, folds.join('')) + outline(path, '#fff', 2, { opacity: .55 }), .82);
}

/** Gathered by a ribbon. */
function bundle(ink: Ink): string {
  const wings = [-1, 1].flatMap((side) => LAYERS.map((layer) => wing(ink, side, layer)));
  // The ribbon comes last and hides where the wings meet. The point 146, 384 is also the centre of
  // the box in the `cut` call below: 103 + 86 / 2 and 326 + 116 / 2.
  return group(wings.join('') + solid(ink, box(-7, -10, 14, 20, 5), BRIGHT.violet), place(146, 384, -8));
}

/**
 * `waist` and `hem` are half widths, measured from the middle: at the hem the skirt spans 10.5 to
 * 378.5.
 */
const SKIRT = { middle: 194.5, waist: 66, hem: 184 };

/** A tutu laid flat, in three tiers that flare from the waistband. */
function skirt(ink: Ink): string {
  /** `across` runs from -1 to 1, `down` from the waist, 0, to the hem, 1. */
  const at = (across: number, down: number, corner?: 'c'): Point => [
    SKIRT.middle + Math.sin(across * 1.15) / Math.sin(1.15) * (SKIRT.waist + (SKIRT.hem - SKIRT.waist) * down ** .72),
    24 + down * 136 - across * across * (8 + down * 44),
    corner,
  ];
  // `length` is the share of the full skirt that the tier covers. It must stay well above .03: a
  // negative `down` raised to .72 gives NaN and spoils the path.
  const tier = (length: number, frills: number, tones: readonly string[]) => {
    // Turns a frill's number into -1 to 1. Halves are allowed: with 10 frills, 2.5 gives -.5.
    const across = (frill: number): number => 2 * frill / frills - 1;
    // Each frill is a notch, a rise, a tip at its middle and a fall. The notch that closes the
    // last one is not in here; the path adds it at across 1.
    const edge = Array.from({ length: frills }, (_, i): Point[] => [
      at(across(i), length - .03, 'c'),
      at(across(i + .22), length + .035),
      at(across(i + .5), length + .06),
      at(across(i + .78), length + .035),
    ]).flat();
    // Down the left side, along the hem, up the right side and back through the middle of the
    // waist, which hangs 8 lower than its ends.
    const path = smooth(
      [at(-1, 0, 'c'), at(-1, length / 2), ...edge, at(1, length - .03, 'c'), at(1, length / 2), at(1, 0, 'c'), at(0, 0)],
      true,
      .3,
    );
    const fold = (frill: number, colour: string, opacity: number) =>
      stroke(ink, [.04, length / 2, length + .04].map((down) => at(across(frill), down)), 8, colour, { opacity, blur: 2 });
    // Blue lines run to the notches and white ones to the tips, so light and shade follow the
    // frills.
    const folds = Array.from({ length: frills }, (_, i) => fold(i, '#2a55c8', .32) + fold(i + .5, '#fff', .42)).join('');
    // The end depends on the length, so a short tier also passes through all its tones: .32 ends
    // at about 73.5 and 1 at 166.
    const fill = ink.linear(0, 14, 0, 30 + length * 136, tones);
    return cast(ink, path, { dx: 0, dy: 4, blur: 2.6, opacity: .3, colour: '#2a3a9a' }) +
      ink.soft(path, { fill, edge: { colour: '#2a4fb8', width: 6, blur: 3, opacity: .3 } }, folds) +
      outline(path, '#fff', 2.2, { opacity: .7 });
  };
  // Goes past across 1 to 1.3, so the band sticks out about 6 beyond the cloth on each side.
  const band = taper([-1.3, -.5, 0, .5, 1.3].map((across) => at(across, 0)), () => 19, 24);
  // The longest tier is painted first and each shorter one over it. The band follows, to cover the
  // tops of all three. Differing frill counts keep the notches from lining up throughout.
  return tier(1, 11, ['#3f6ef2', '#4f8df7', '#5fb0ff']) + tier(.62, 10, ['#3f8cf5', '#5cbcff', '#8fdcff']) +
    tier(.32, 9, ['#6cc4ff', '#9fe6ff', '#d5fbff']) + solid(ink, band, BRIGHT.violet, { edgeWidth: 6 });
}

/** Strips, and an arrow round to the skirt. */
const turnIntoSkirt = (ink: Ink): string =>
  [-26, -9, 9, 26].map((turn) =>
    group(
      solid(ink, smooth([[-7, 0], [-11, -40], [-9, -62], [0, -66], [9, -62], [11, -40], [7, 0]]), {
        light: '#d5fbff',
        base: '#7fd4ff',
        shade: '#4a8cf2',
        deep: '#2450a8',
      }),
      place(44, 34, 180 + turn * .7, .9),
    )
  ).join('') +
  group(skirt(ink), place(92, 38, 0, .335, .4)) +
  outline('M58 16C84 0 118 4 138 20', '#fff', 12) + outline('M58 16C84 0 118 4 138 20', '#ff8a1f', 7) +
  solid(ink, rounded([[128, 26], [148, 8], [152, 34]], 3), BRIGHT.gold);

single({
  _197: skirt,
  _194: [skirt, [0, 0, 389, 176]],
  _191: [turnIntoSkirt, null, [224, 112]],
});
cut(bundle, { _260: { box: [103, 326, 86, 116], turn: 82, size: [144, 194] } });
