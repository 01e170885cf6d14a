/** Eyes and brows. */
import { flip, lens, type Point, short, smooth, taper } from './curves.ts';
import { group, type Ink, part, place } from './ink.ts';
import { SKIN, type Skin } from './skin.ts';
import { brush, outline, shape } from './solid.ts';

/**
 * Draws eyes and brows as SVG text. For an eye, the settings are completed first; then eyeball,
 * iris, lid shadow and, if it has come down, the upper lid are stacked within the opening, and the
 * lashes go on top. The lash line is built in one way for a fully raised lid and in another for a
 * lowered one. Shapes are computed around the eye's middle with y growing downward, and `side`
 * mirrors them.
 */
export interface Iris {
  rim: string;
  dark: string;
  base: string;
  light: string;
}

export const IRIS = {
  brown: { rim: '#3a1a0e', dark: '#7a3f1e', base: '#d08a48', light: '#ffc37a' },
  dark: { rim: '#1f1013', dark: '#43252a', base: '#7d4a44', light: '#b98068' },
  blue: { rim: '#173a6b', dark: '#2a72bf', base: '#5fb8ee', light: '#b4ecff' },
  green: { rim: '#1d4a33', dark: '#33885a', base: '#7cc777', light: '#d6f3a6' },
  amber: { rim: '#4a2208', dark: '#a2591a', base: '#eda53a', light: '#ffe08a' },
  hazel: { rim: '#39331a', dark: '#77702f', base: '#b8ae58', light: '#eee6a0' },
};

export interface EyeLook {
  /** Half the opening's width, its height above and below the middle. */
  wide?: number;
  up?: number;
  down?: number;
  /** The iris: its colours, half its width and height, and where it looks. */
  iris?: Iris;
  irisWide?: number;
  /**
   * Left out, it becomes 1.14 times `irisWide`.
   */
  irisHigh?: number;
  /**
   * An offset that `side` does not mirror, so the same value sends both eyes the same way.
   */
  look?: Point;
  /** The lashes: their colour, how many stand at the outer corner and how long, and how thick their line is. */
  lash?: string;
  lashes?: number;
  /**
   * Scales the lashes of an open eye only; a lowered lid ignores it.
   */
  lashLength?: number;
  thick?: number;
  /** How far the upper lid has come down, 0 to 1. */
  lid?: number;

  skin?: Pick<Skin, 'base' | 'shade' | 'deep' | 'rim'>;
  tilt?: number;
}

const USUAL = {
  wide: 23,
  up: 23.5,
  down: 20.5,
  iris: IRIS.brown,
  irisWide: 18.8,
  look: [0, -.6],
  lash: '#43221a',
  lashes: 2,
  lashLength: 1,
  thick: 5,
  lid: 0,

  skin: SKIN.peach,
  tilt: 4,
} satisfies EyeLook;
type Eye = Required<EyeLook>;

/**
 * One eye. `side` 1 is the eye on the picture's left, with its outer corner at the left, -1 its mirror image;
 * only the lights in the iris are never mirrored.
 */
export function eye(ink: Ink, id: string, [x, y]: Point, side: number, look: EyeLook = {}): string {
  // `look` is spread last, so a given `irisHigh` beats the derived one (18.8 * 1.14 = 21.43 by
  // default). A key present but undefined would also overwrite its default, so leave it out
  // instead.
  const settings: Eye = { ...USUAL, irisHigh: (look.irisWide ?? USUAL.irisWide) * 1.14, ...look };
  return part(id, open(ink, id, settings, side), place(x, y, side * settings.tilt));
}

/** The upper lid on its way down, and the lashes along its edge. */
function lowered(ink: Ink, settings: Eye, side: number, opening: string): [lid: string, lashes: string] {
  const { wide, up, down, lid, skin, lash, lashes, thick } = settings;
  // The height of the lid's edge: with the usual sizes, lid 0 gives -23.5, .5 gives -1.5 and 1
  // gives 20.5.
  const y = -up + (up + down) * lid;
  const edge: Point[] = [[-wide - 6, y + 3, 'c'], [-wide * .5, y - 1], [0, y - 2], [wide * .5, y - .5], [wide + 6, y + 2, 'c']];
  // The cover reaches well past the opening at the top and sides; open() puts it inside the
  // opening, which trims it.
  const cover = flip([...edge, [wide + 6, -up - 12, 'c'], [-wide - 6, -up - 12, 'c']], side);
  const tone = skin.rim ?? skin.base;
  // Half the opening's width at height y, taken from an ellipse, so the lash line shortens as the
  // lid sinks: at lid .75, y is 9.5 and the reach about 20.4 of 23. The max keeps a lid outside 0
  // to 1 from giving the root of a negative number.
  const reach = wide * Math.sqrt(Math.max(0, 1 - (y / (y < 0 ? up : down)) ** 2));
  const line = flip([[-reach - 2.5, y + 3.5], [-reach * .5, y - .6], [0, y - 1.6], [reach * .5, y - .2], [reach + .5, y + 2.2]], side);
  const corner = flip([[-reach - 1, y + 2], [-reach - 5, y + 3], [-reach - 9, y + 1.5]], side);
  return [
    shape(smooth(cover), ink.linear(0, -up - 2, 0, y + 1, [[0, tone], [.62, tone], [1, skin.shade]])),
    outline(opening, skin.deep, 1.4, { opacity: .22 }) +
    brush(line, (along) => (thick + .6) * (1 - .75 * along) + .8, lash, { steps: 20 }) +
    (lashes ? brush(corner, (along) => 4.4 * (1 - along) + .4, lash, { steps: 8 }) : ''),
  ];
}

function open(ink: Ink, id: string, settings: Eye, side: number): string {
  const { wide, up, down, skin } = settings;
  /** A point on the opening's edge; angles run from the inner corner over the top. */
  const edge = (angle: number): Point => {
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    // Powers just below 1 make the opening a little fuller than an ellipse. They are taken of
    // non-negative values, with the sign put back after, because a fractional power of a negative
    // number is NaN.
    return [side * wide * Math.sign(cos) * Math.abs(cos) ** .94, sin > 0 ? -up * sin ** .9 : down * (-sin) ** .92];
  };
  const around = Array.from({ length: 24 }, (_, i) => edge((i / 24) * 2 * Math.PI + .0001));
  const opening = smooth(around, true, .34);
  // Points 1 to 11 are the upper edge without its corners. The path returns far above the eye, so
  // only the stroke along the lid shows inside the opening, as a blurred shadow on the eyeball.
  const underLid = smooth([
    ...around.slice(1, 12).map(([x, y]): Point => [x * 1.05, y + 1]),
    [-side * wide * 1.2, -up * 1.5],
    [side * wide * 1.2, -up * 1.5],
  ]);
  const haze = ink.blur(short((2.2 * wide) / 23));
  const ball = shape(opening, ink.linear(0, -up, 0, down, [[0, '#e6e6f2'], [.4, '#ffffff'], [1, '#ffffff']])) +
    part(id + '-iris', iris(ink, settings)) +
    `<path d="${underLid}" fill="none" stroke="#3a1f38" stroke-width="${short((8 * wide) / 23)}" opacity=".3" filter="${haze}"/>`;
  // The lid is painted within the opening, but the lashes are kept apart from it because they must
  // stick out beyond the edge.
  const [lid, lashes] = settings.lid > 0 ? lowered(ink, settings, side, opening) : ['', raised(settings, side, edge)];
  // Nine points along the lower edge, stopping half a radian short of either corner.
  const lowerLid = Array.from({ length: 9 }, (_, i) => edge(Math.PI + .5 + ((Math.PI - 1) * i) / 8));
  return ink.inside(opening, ball + lid) + lashes + brush(lowerLid, lens(1.7), skin.deep, { opacity: .75, steps: 16 });
}

export function iris(
  ink: Ink,
  { iris: { rim, dark, base, light }, irisWide, irisHigh, look: [x, y] }: Pick<Eye, 'iris' | 'irisWide' | 'irisHigh' | 'look'>,
): string {
  // Centre and radii are shares of the iris's half width and height, so the lights and glow keep
  // their proportions when it is resized.
  const oval = (cx: number, cy: number, rx: number, ry: number, look: string): string =>
    `<ellipse cx="${short(irisWide * cx)}" cy="${short(irisHigh * cy)}" ` +
    `rx="${short(irisWide * rx)}" ry="${short(irisHigh * ry)}" ${look}/>`;
  return group(
    oval(0, 0, 1, 1, `fill="${ink.linear(0, -irisHigh, 0, irisHigh, [[0, rim], [.42, dark], [.8, base], [1, base]])}"`) +
      oval(0, .42, .66, .46, `fill="${ink.oval(0, irisHigh * .5, irisWide * .7, irisHigh * .5, [[0, light, .95], [1, light, 0]])}"`) +
      `<ellipse rx="${short(irisWide - .8)}" ry="${short(irisHigh - .8)}" fill="none" stroke="${rim}" stroke-width="1.8" opacity=".55"/>` +
      `<ellipse cy="-.5" rx="${short(irisWide * .47)}" ry="${short(irisHigh * .5)}" fill="${rim}"/>` +
      `<ellipse cy="-.5" rx="${short(irisWide * .4)}" ry="${short(irisHigh * .42)}" fill="#150a0a" opacity=".75"/>` +
      oval(-.36, -.42, .34, .33, 'fill="#fff"') +
      `<circle cx="${short(irisWide * .42)}" cy="${short(irisHigh * .4)}" r="${short(irisWide * .17)}" fill="#fff" opacity=".9"/>`,
    place(x, y),
  );
}

/** The lash line of an open eye, thickest toward the outer corner, where single lashes stand out. */
function raised({ wide, up, lash, lashes, lashLength, thick }: Eye, side: number, edge: (angle: number) => Point): string {
  const outside: Point[] = [];
  const inside: Point[] = [];
  for (let i = 0; i <= 18; i++) {
    const along = i / 18;
    const [x, y] = edge(.06 + Math.PI * along);
    // The direction square to an ellipse at this point, so that the line thickens straight outward
    // from the edge.
    const [awayX, awayY] = [x / (wide * wide), y / (up * up)];
    const long = Math.hypot(awayX, awayY) || 1;
    // The power 1.3 moves the thickest place from the middle to about .59 of the way to the outer
    // corner, where the usual line stands out by 5.2.
    const out = .2 + thick * Math.sin(Math.PI * along ** 1.3) ** .8;
    const back = .8 * Math.sin(Math.PI * along) ** .5;
    outside.push([x + (awayX / long) * out, y + (awayY / long) * out]);
    inside.push([x - (awayX / long) * back, y - (awayY / long) * back]);
  }
  // Each row holds the angle up from the outer corner, the tip's distance outward and upward, and
  // the width at the root. There are three rows, so a higher `lashes` adds nothing.
  const single = [[.3, 9, 6.5, 4.4], [.72, 6.5, 8.5, 4], [1.1, 4, 9, 3.4]].slice(0, lashes).map(([angle, dx, dy, width]) => {
    const [cornerX, cornerY] = edge(Math.PI - angle);
    const [x, y] = [cornerX - side * 1.6, cornerY - 1];
    return brush(
      [[x, y], [x - side * dx * .55 * lashLength, y - dy * .32 * lashLength], [x - side * dx * lashLength, y - dy * lashLength]],
      (along) => width * (1 - along) + .3,
      lash,
      { steps: 8 },
    );
  });
  return shape(smooth([...outside, ...inside.reverse()], true, .33), lash) + single.join('');
}

export interface BrowLook {
  wide?: number;
  colour?: string;
  thick?: number;
  arch?: number;
  turn?: number;
}
export function brow(id: string, [x, y]: Point, side: number, look: BrowLook = {}) {
  const { wide = 12, colour = '#7a4529', thick = 3.2, arch = 2.6, turn = 0 } = look;
  // Written from the outer end to the inner one for side 1; `arch` is the height of the middle.
  const line = flip([[-wide, 2.6], [-wide * .5, -arch * .55], [0, -arch], [wide * .5, -arch * .8], [wide, .2]], side);
  return part(
    id,
    shape(taper(line, (along) => .6 + thick * Math.sin(Math.PI * (.1 + .8 * along)) ** .8, 18), colour),
    place(x, y, turn * side),
  );
}
