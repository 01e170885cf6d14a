/** Tulle: a bundle of strips, and the skirt that they become. */
import { cut, single } from '../../kit/cut.ts';
import { group, type Ink, part, place, type Point, smooth, taper } from '../../kit/ink.ts';
import { box, BRIGHT, cast, outline, rounded, solid, stroke } from '../../kit/solid.ts';

function tulle(ink: Ink) {
  // three sheer layers gathered by a ribbon, fanned at both ends
  const wing = (s: number, R: number, k: number, c: readonly string[]) => {
    const pts: Point[] = [[0, -7, 'c']];
    const m = 6;
    for (let i = 0; i <= m; i++) {
      const a = (-52 + (104 * i) / m) / 57.3;
      const r = R * (1 - ((.1 * Math.abs(i - m / 2)) / m) * 2);
      pts.push([s * Math.cos(a) * r, Math.sin(a) * r * k, 'c']);
      if (i < m) {
        const b = (-52 + (104 * (i + .5)) / m) / 57.3;
        pts.push([s * Math.cos(b) * (r + 6), Math.sin(b) * (r + 6) * k]);
      }
    }
    pts.push([0, 7, 'c']);
    const d = smooth(pts, true, .3);
    const f = [-40, -22, -6, 10, 26, 42]
      .map((a, i) =>
        stroke(
          ink,
          [
            [s * 4, 0],
            [s * Math.cos(a / 57.3) * R * .5, Math.sin(a / 57.3) * R * .5 * k],
            [s * Math.cos(a / 57.3) * R, Math.sin(a / 57.3) * R * k],
          ],
          5,
          i % 2 ? '#fff' : '#1f6fd0',
          i % 2 ? .75 : .36,
          1,
        )
      )
      .join('');
    return (
      `<g opacity=".82">` +
      ink.soft(d, { fill: ink.linear(0, 0, s * R, 0, c), edge: '#2a62c8', ew: 5, eb: 2, eo: .45 }, f) +
      `<path d="${d}" fill="none" stroke="#fff" stroke-width="2" opacity=".55"/></g>`
    );
  };
  const all = (s: number) => wing(s, 48, .78, ['#3f82f5', '#58c8ff', '#a6efff']) + wing(s, 39, .66, ['#4a6cf0', '#6fd6ff', '#c9fbff']);
  return part(
    'tulle',
    group(all(-1) + all(1) + solid(ink, box(-7, -10, 14, 20, 5), BRIGHT.violet), 'translate(146 384) rotate(-8)'),
  );
}

const SKIRT = { middle: 194.5, waist: 66, hem: 184 };

/** A tutu laid flat, in three tiers that flare from the waistband. */
function skirt(ink: Ink): string {
  /** `across` runs from -1 to 1, `down` from the waist, 0, to the hem, 1. */
  const at = (across: number, down: number, corner?: 'c'): Point => [
    SKIRT.middle + Math.sin(across * 1.15) / Math.sin(1.15) * (SKIRT.waist + (SKIRT.hem - SKIRT.waist) * down ** .72),
    24 + down * 136 - across * across * (8 + down * 44),
    corner,
  ];
  const tier = (length: number, frills: number, tones: readonly string[]) => {
    const across = (frill: number): number => 2 * frill / frills - 1;
    const edge = Array.from({ length: frills }, (_, i): Point[] => [
      at(across(i), length - .03, 'c'),
      at(across(i + .22), length + .035),
      at(across(i + .5), length + .06),
      at(across(i + .78), length + .035),
    ]).flat();
    const path = smooth(
      [at(-1, 0, 'c'), at(-1, length / 2), ...edge, at(1, length - .03, 'c'), at(1, length / 2), at(1, 0, 'c'), at(0, 0)],
      true,
      .3,
    );
    const fold = (frill: number, colour: string, opacity: number) =>
      stroke(ink, [.04, length / 2, length + .04].map((down) => at(across(frill), down)), 8, colour, opacity, 2);
    const folds = Array.from({ length: frills }, (_, i) => fold(i, '#2a55c8', .32) + fold(i + .5, '#fff', .42)).join('');
    const fill = ink.linear(0, 14, 0, 30 + length * 136, tones);
    return cast(ink, path, 0, 4, 2.6, .3, '#2a3a9a') + ink.soft(path, { fill, edge: '#2a4fb8', ew: 6, eb: 3, eo: .3 }, folds) +
      outline(path, '#fff', 2.2, .7);
  };
  const band = taper([-1.3, -.5, 0, .5, 1.3].map((across) => at(across, 0)), () => 19, 24);
  return tier(1, 11, ['#3f6ef2', '#4f8df7', '#5fb0ff']) + tier(.62, 10, ['#3f8cf5', '#5cbcff', '#8fdcff']) +
    tier(.32, 9, ['#6cc4ff', '#9fe6ff', '#d5fbff']) + solid(ink, band, BRIGHT.violet, { ew: 6 });
}

/** Strips, and an arrow round to the skirt. */
const turnIntoSkirt = (ink: Ink): string =>
  [-26, -9, 9, 26].map((turn) =>
    group(
      solid(ink, smooth([[-7, 0], [-11, -40], [-9, -62], [0, -66], [9, -62], [11, -40], [7, 0]]), {
        hi: '#d5fbff',
        a: '#7fd4ff',
        b: '#4a8cf2',
        d: '#2450a8',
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
cut(tulle, { _260: { box: [103, 326, 86, 116], turn: 82, size: [144, 194] } });
