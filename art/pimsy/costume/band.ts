/** The hair band: three tiers of tulle that stand up behind a violet ribbon. */
import { type Point, radians, smooth, taper } from '../../kit/curves.ts';
import { strand } from '../../kit/hair.ts';
import { group, type Ink, part, place } from '../../kit/ink.ts';
import { dot, even, shape } from '../../kit/solid.ts';
import { featherEye } from './feathers.ts';

const MIDDLE = -86;
const REACH = 90;
const RIBBON = 96;

/** A point on the arc above the head: degrees from the top, distance from its middle. */
const on = (degrees: number, radius: number): [x: number, y: number] => {
  // Measured from the top, so the sine gives x and the cosine y: at radius 96, 0 degrees is 0,
  // -182 and 90 degrees is 96, -86.
  const angle = radians(degrees);
  return [Math.sin(angle) * radius, MIDDLE - Math.cos(angle) * radius];
};

/** Towards the ears the tulle gets lower. */
const height = (degrees: number, high: number): number => RIBBON + (high - RIBBON) * (1 - .5 * Math.abs(degrees / REACH) ** 4);

/**
 * `high` is the radius at the top. At the ears half of what rises above the ribbon is left: 139
 * becomes 96 + 43 * .5 = 117.5.
 */
function tier(ink: Ink, high: number, bows: number, colour: string, fold: string): string {
  const edge: Point[] = [];
  const step = (2 * REACH) / bows;
  for (let i = 0; i < bows; i++) {
    // One scallop, as shares of its width and of a dip of 8. It begins in a sharp notch and is
    // highest at .5; its end is left out, being the start of the next.
    for (const [along, dip] of [[0, 1], [.14, .42], [.32, .06], [.5, 0], [.68, .06], [.86, .42]] as const) {
      const degrees = -REACH + step * (i + along);
      const [x, y] = on(degrees, height(degrees, high) - dip * 8);
      edge.push([x, y, along === 0 ? 'c' : undefined]);
    }
  }
  // The last scallop has no next one, so its closing notch is added here.
  edge.push([...on(REACH, height(REACH, high) - 8), 'c']);
  // Back along the ribbon in steps of 18 degrees, with corners at both ends. At 3 inside the
  // ribbon's middle line, this edge is hidden once the ribbon is painted.
  for (let i = 0; i <= 10; i++) edge.push([...on(REACH - (i * REACH) / 5, RIBBON - 3), i % 10 ? undefined : 'c']);
  const path = smooth(edge);
  const folds = Array.from({ length: bows * 2 }, (_, i) => {
    const degrees = -REACH + (step / 2) * (i + .5);
    const top = height(degrees, high);
    return strand([on(degrees, RIBBON), on(degrees * 1.01, (RIBBON + top) / 2), on(degrees * 1.02, top)], 4.4, fold, .5);
  }).join('');
  // The folds ignore the dips and would stick out at the notches; clipping cuts them off, along
  // with the outer half of the white line.
  return shape(path, colour) +
    ink.inside(
      path,
      `<g filter="${ink.blur(1)}">${folds}</g><path d="${path}" fill="none" stroke="#fff" stroke-width="2.4" opacity=".55"/>`,
    );
}

const arc = (radius: number, to: number): Point[] => Array.from({ length: 19 }, (_, i) => on(-to + (i * to) / 9, radius));

/** `aside`: by how many degrees the middle has moved, on a turned head. */
export function band(ink: Ink, aside = 0): string {
  // The high power keeps the ribbon close to 12 wide for most of its length and narrows it to 7
  // just at the ends.
  const ribbon = taper(arc(RIBBON, REACH + 3), (along) => 12 - 5 * Math.abs(2 * along - 1) ** 8, 40);
  const pearl = dot(0, 0, 4, ink.radial(-1, -1.4, 5, ['#fff6c8', '#ffd257', '#d98a1e']));
  // The highest tier comes first, so that the lower ones leave its rim showing. `aside` moves the
  // feather eye fully and the pearls by .8 of it; tulle and ribbon stay.
  return tier(ink, 139, 11, '#9a83f5', '#4b2fb8') + tier(ink, 127, 12, '#5b9cf6', '#1f56c0') + tier(ink, 114, 14, '#7fd3ff', '#2a86d8') +
    ink.soft(
      ribbon,
      { fill: ink.linear(0, -186, 0, -80, ['#7a5cff', '#3a2fb4']), edge: { colour: '#20186e', width: 4, blur: 1.5, opacity: .6 } },
      even(arc(RIBBON + 2.5, REACH - 2), 2, '#b9b2ff', { opacity: .7, steps: 40 }),
    ) +
    part('band-eye', featherEye(ink, ...on(aside, RIBBON + 6), aside, 1.5)) +
    [-70, -47, -24, 24, 47, 70].map((degrees) => group(pearl, place(...on(degrees + aside * .8, RIBBON)))).join('');
}
