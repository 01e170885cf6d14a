/** Pimsy's eyes, whole and in the pieces that blink. */
import { HALF, halfOpenEye, openEye, type Opening } from '../../src/characters/pimsy/openings.ts';
import { ellipse, flip, lens, type Point, short, taper } from '../kit/curves.ts';
import { IRIS } from '../kit/eyes.ts';
import { group, type Ink, part, place } from '../kit/ink.ts';
import { shape } from '../kit/solid.ts';
import { hair, skin } from './plain.ts';

const LASH = '#43221a';
const { rim: DARK, dark: DEEP, base: WARM, light: LIGHT } = IRIS.brown;

type Lid = 'open' | 'half' | 'closed';

/**
 * An eye about the middle of its opening. `side` 1 has the outer corner on the picture's left.
 * Its large warm ring belongs to it; the pupil with its lights is a picture of its own that looks about on it.
 */
export function lids(ink: Ink, id: string, opening: Opening, lid: Lid, side = 1): string {
  const { wide, up, down } = opening;
  const stroke = (points: readonly Point[], width: (along: number) => number, colour = LASH, opacity = 1) =>
    shape(taper(flip(points, side), width, 20), colour, opacity);
  const lash = (points: readonly Point[], width: number) => stroke(points, (along) => width * (1 - along) ** .8 + .3);
  const lower: Point[] = [];
  for (let i = 0; i <= 8; i++) {
    const angle = Math.PI * (.14 + .72 * i / 8);
    lower.push([wide * Math.cos(angle), down * Math.sin(angle) + .4]);
  }
  const ball = (path: string, top: number) =>
    shape(path, ink.linear(0, top, 0, down, [[0, '#cdc0d6'], [.3, '#fff'], [1, '#fff']])) +
    ink.inside(
      path,
      ring(ink, wide * .86, down * .96, side * 2, down * .04) +
        `<path d="M${-wide} ${top / 3}A${wide} ${-top} 0 0 1 ${wide} ${top / 3}" fill="none" ` +
        `stroke="#3a1f38" stroke-width="8" opacity=".4" filter="${ink.blur(2)}"/>`,
    ) +
    stroke(lower, lens(1.7), skin.deep, .8);
  // From the inner corner over the top to the outer one.
  const edge = (height: number): Point[] => Array.from({ length: 17 }, (_, i) => {
    const angle = Math.PI * (-.02 + 1.05 * i / 16);
    return [(wide + .8) * Math.cos(angle), -(height + 1.2) * Math.sin(angle)];
  });
  if (lid === 'open') {
    return part(
      id,
      part(`${id}-ball`, ball(openEye(opening), -up)) + stroke(edge(up), (along) => .8 + 5 * Math.sin(Math.PI * along ** 1.35) ** .8) +
        lash([[-wide - .4, -5], [-wide - 4.4, -7.8], [-wide - 8.6, -12.8]], 5) +
        lash([[-wide * .9, -up * .56], [-wide - 2.4, -up * .78], [-wide - 5, -up - 1.6]], 4.4),
    );
  }
  if (lid === 'half') {
    return part(
      id,
      shape(openEye(opening), ink.linear(0, -up, 0, 0, [[0, skin.base], [.5, skin.rim ?? skin.base], [1, skin.shade]])) +
        stroke([[wide * .76, -up * .66], [0, -up * 1.04], [-wide * .76, -up * .66]], lens(1.5), skin.deep, .45) +
        ball(halfOpenEye(opening), -up * HALF) +
        stroke(edge(up * HALF), (along) => 1 + 4.6 * Math.sin(Math.PI * along ** 1.3) ** .8) +
        lash([[-wide - .2, -2], [-wide - 4.6, -3.4], [-wide - 9, -7]], 4.8) +
        lash([[-wide * .86, -5.6], [-wide - 2, -9], [-wide - 5, -13]], 4.2),
    );
  }
  const rim: Point[] = [[wide - .5, 5.6], [wide * .55, 10.6], [0, 12.6], [-wide * .55, 10.8], [-wide - .5, 5]];
  return part(
    id,
    stroke([[wide * .7, -up * .2], [0, -up * .4], [-wide * .7, -up * .2]], lens(1.5), skin.deep, .4) +
      stroke(rim, (along) => 1.6 + 3.4 * Math.sin(Math.PI * (.1 + .76 * along))) +
      lash([[-wide + 1, 6.4], [-wide * 1.16, 8.6], [-wide * 1.32, 7.8]], 4.4) +
      lash([[-wide * .74, 9.8], [-wide * .98, 13.4], [-wide - 4, 15.2]], 4),
  );
}

/** Dark above, bright below, like a chestnut in the sun. */
function ring(ink: Ink, wide: number, high: number, x: number, y: number): string {
  const tones = ink.linear(0, -high, 0, high, [[0, DARK], [.4, DEEP], [.82, WARM], [1, WARM]]);
  const glow = ink.oval(0, high * .54, wide * .72, high * .48, [[0, LIGHT, .95], [1, LIGHT, 0]]);
  return group(
    `<ellipse rx="${short(wide)}" ry="${short(high)}" fill="${tones}"/>` +
      `<ellipse cy="${short(high * .48)}" rx="${short(wide * .7)}" ry="${short(high * .46)}" fill="${glow}"/>` +
      `<ellipse rx="${short(wide - .8)}" ry="${short(high - .8)}" fill="none" stroke="${DARK}" stroke-width="1.7" opacity=".55"/>`,
    place(x, y),
  );
}

/**
 * The pupil, about the middle of its picture, which lies below the middle of the eye: she looks at us, not at the floor.
 * The lights stay at the upper left, whichever eye it is.
 */
export function pupil(ink: Ink, id: string, [x, y, wide, high] = [-5.4, -7.1, 5.7, 5.5]): string {
  return part(
    id,
    shape(ellipse(.2, -3, 11, 10), ink.oval(.2, -3, 11, 10, [[0, DARK, .9], [.6, DARK, .6], [1, DARK, 0]])) +
      `<ellipse cx=".4" cy="-2.8" rx="8.6" ry="9.9" fill="#150a0a"/>` +
      `<ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${high}" fill="#fff"/><circle cx="7.4" cy="5.4" r="3" fill="#fff" opacity=".92"/>`,
  );
}

export const brow = (points: readonly Point[]): string =>
  shape(taper(points, (along) => .7 + 3.6 * Math.sin(Math.PI * (.05 + .9 * along)), 24), hair.base);
