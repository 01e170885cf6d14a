/** What grows in the painted jungle. */
import { type Cloth, ellipse, group, type Ink, place, type Point, type Round, smooth } from '../../kit/ink.ts';
import { dot, leaf, solid, stroke } from '../../kit/solid.ts';

/** From far to near, the greens grow darker. */
export const FAR: Cloth = { hi: '#bdedc2', a: '#92dab4', b: '#78c9ac', d: '#4fa89c' };
export const MIDDLE: Cloth = { hi: '#a9e4a6', a: '#7dd0a0', b: '#5cba96', d: '#38958a' };
export const NEAR: Cloth = { hi: '#7fd68c', a: '#45b57e', b: '#2b9673', d: '#176a5c' };
export const DEEP: Cloth = { hi: '#4fbd94', a: '#28987f', b: '#1a7a70', d: '#0f5556' };
export const GRASS: Cloth = { hi: '#d3f29c', a: '#a2dc78', b: '#74c26a', d: '#3a8a56' };
export const PINK: Cloth = { hi: '#ffd0e0', a: '#ff8fb6', b: '#f2629a', d: '#c23672' };
export const YELLOW: Cloth = { hi: '#fff6c0', a: '#ffdc68', b: '#fbb93e', d: '#cf8220' };

/** A crown or a bush: a ball with a scalloped rim, and a few light leaves in it. */
function foliage(ink: Ink, cloth: Cloth, [x, y, radius]: Round): string {
  const around = (along: number, out: number): Point => [
    x + Math.cos(along * 2 * Math.PI + x) * radius * out,
    y + Math.sin(along * 2 * Math.PI + x) * radius * out * .74,
  ];
  const lobes = 11;
  const rim = Array.from({ length: lobes }, (_, i): Point[] => {
    const [cornerX, cornerY] = around(i / lobes, .9);
    return [[cornerX, cornerY, 'c'], around((i + .25) / lobes, 1.01), around((i + .75) / lobes, 1.01)];
  });
  const lights = [[-.42, -.22], [.02, -.42], [.4, -.16], [-.04, .02]].map(([across, down]) => {
    const [atX, atY, half] = [x + across * radius, y + down * radius, radius * .12];
    return stroke(ink, [[atX - half, atY], [atX, atY + half * .6], [atX + half, atY]], radius * .06, cloth.hi, .7, 0);
  });
  return solid(ink, smooth(rim.flat()), cloth, { rim: .3, eo: .36 }, lights.join(''));
}
export const thicket = (ink: Ink, cloth: Cloth, crowns: readonly Round[]): string =>
  crowns.map((crown) => foliage(ink, cloth, crown)).join('');

export const flower = (ink: Ink, cloth: Cloth, [x, y, radius]: Round): string =>
  [0, 72, 144, 216, 288].map((turn) =>
    group(solid(ink, ellipse(0, -radius * .56, radius * .38, radius * .48), cloth), place(x, y, turn + x))
  ).join('') + dot(x, y, radius * .26, cloth === YELLOW ? '#f5853a' : YELLOW.a);

export const tuft = (ink: Ink, x: number, y: number, long = 18): string =>
  [-34, 34, 0].map((turn) => leaf(ink, x, y, turn, long * (turn ? .8 : 1), long * .36, GRASS)).join('');
