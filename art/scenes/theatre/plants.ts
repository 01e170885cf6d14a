/** What grows in the painted jungle. */
import { ellipse, type Point, type Round, smooth } from '../../kit/curves.ts';
import { type Cloth, group, type Ink, place } from '../../kit/ink.ts';
import { dot, leaf, solid, stroke } from '../../kit/solid.ts';

/** From far to near, the greens grow darker. */
export const FAR: Cloth = { light: '#bdedc2', base: '#92dab4', shade: '#78c9ac', deep: '#4fa89c' };
export const MIDDLE: Cloth = { light: '#a9e4a6', base: '#7dd0a0', shade: '#5cba96', deep: '#38958a' };
export const NEAR: Cloth = { light: '#7fd68c', base: '#45b57e', shade: '#2b9673', deep: '#176a5c' };
export const DEEP: Cloth = { light: '#4fbd94', base: '#28987f', shade: '#1a7a70', deep: '#0f5556' };
export const GRASS: Cloth = { light: '#d3f29c', base: '#a2dc78', shade: '#74c26a', deep: '#3a8a56' };
export const PINK: Cloth = { light: '#ffd0e0', base: '#ff8fb6', shade: '#f2629a', deep: '#c23672' };
/**
 * The flower function recognises this very object, so a copy with the same colours would be
 * treated as another cloth.
 */
export const YELLOW: Cloth = { light: '#fff6c0', base: '#ffdc68', shade: '#fbb93e', deep: '#cf8220' };

/** A crown or a bush: a ball with a scalloped rim, and a few light leaves in it. */
function foliage(ink: Ink, cloth: Cloth, [x, y, radius]: Round): string {
  // A point on a circle flattened to .74 of its height. The x is added to the angle, so bushes at
  // different places are turned differently, yet each draws the same every time.
  const around = (along: number, out: number): Point => [
    x + Math.cos(along * 2 * Math.PI + x) * radius * out,
    y + Math.sin(along * 2 * Math.PI + x) * radius * out * .74,
  ];
  const lobes = 11;
  // Each lobe is a sharp corner at .9 of the radius followed by two points at 1.01, which bulge
  // out between this corner and the next. Eleven lobes give 33 points, and the first corner is not
  // repeated at the end.
  const rim = Array.from({ length: lobes }, (_, i): Point[] => {
    const [cornerX, cornerY] = around(i / lobes, .9);
    return [[cornerX, cornerY, 'c'], around((i + .25) / lobes, 1.01), around((i + .75) / lobes, 1.01)];
  });
  const lights = [[-.42, -.22], [.02, -.42], [.4, -.16], [-.04, .02]].map(([across, down]) => {
    const [atX, atY, half] = [x + across * radius, y + down * radius, radius * .12];
    return stroke(ink, [[atX - half, atY], [atX, atY + half * .6], [atX + half, atY]], radius * .06, cloth.light, { opacity: .7, blur: 0 });
  });
  return solid(ink, smooth(rim.flat()), cloth, { sheen: .3, edgeOpacity: .36 }, lights.join(''));
}
/**
 * Crowns later in the list cover the earlier ones.
 */
export const thicket = (ink: Ink, cloth: Cloth, crowns: readonly Round[]): string =>
  crowns.map((crown) => foliage(ink, cloth, crown)).join('');

/**
 * Five petals, 72 degrees apart, turned further by x so that flowers differ. The heart is yellow,
 * except on a yellow flower, where it is orange to stand out.
 */
export const flower = (ink: Ink, cloth: Cloth, [x, y, radius]: Round): string =>
  [0, 72, 144, 216, 288].map((turn) =>
    group(solid(ink, ellipse(0, -radius * .56, radius * .38, radius * .48), cloth), place(x, y, turn + x))
  ).join('') + dot(x, y, radius * .26, cloth === YELLOW ? '#f5853a' : YELLOW.base);

/**
 * The upright blade comes last, in front of the others. With the default length it is 18 long and
 * the side blades 14.4.
 */
export const tuft = (ink: Ink, x: number, y: number, long = 18): string =>
  [-34, 34, 0].map((turn) => leaf(ink, { x, y, turn, long: long * (turn ? .8 : 1), wide: long * .36, paint: GRASS })).join('');
