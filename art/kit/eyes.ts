/** Eyes and brows. */
import { flip, group, type Ink, lens, part, place, type Point, short, smooth, taper } from './ink.ts';
import { SKIN, type Skin } from './skin.ts';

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
  mode?: 'shut';
  /** Half the opening's width, its height above and below the middle. */
  w?: number;
  hu?: number;
  hl?: number;
  /** The iris: its colours, half its width and height, and where it looks. */
  iris?: Iris;
  ir?: number;
  iry?: number;
  look?: Point;
  /** The lashes: their colour, how many stand at the outer corner and how long, and how thick their line is. */
  lash?: string;
  lashes?: number;
  ll?: number;
  thick?: number;
  /** How far the upper lid has come down, 0 to 1, and how much it hangs in the middle. */
  lid?: number;
  droop?: number;
  skin?: Pick<Skin, 'base' | 'sh' | 'deep' | 'rim'>;
  tilt?: number;
}

const USUAL = {
  w: 23,
  hu: 23.5,
  hl: 20.5,
  iris: IRIS.brown,
  ir: 18.8,
  look: [0, -.6],
  lash: '#43221a',
  lashes: 2,
  ll: 1,
  thick: 5,
  lid: 0,
  droop: 0,
  skin: SKIN.peach,
  tilt: 4,
} satisfies EyeLook;
type Eye = Required<Omit<EyeLook, 'mode'>>;

/**
 * One eye. `side` 1 is the eye on the picture's left, with its outer corner at the left, -1 its mirror image;
 * only the lights in the iris are never mirrored.
 */
export function eye(ink: Ink, id: string, x: number, y: number, side: number, { mode, ...look }: EyeLook = {}): string {
  const settings: Eye = { ...USUAL, iry: (look.ir ?? USUAL.ir) * 1.14, ...look };
  return part(id, mode === 'shut' ? shut(settings, side) : open(ink, id, settings, side), place(x, y, side * settings.tilt));
}

const brushed = (points: readonly Point[], width: (along: number) => number, steps: number, colour: string, more = ''): string =>
  `<path d="${taper(points, width, steps)}" fill="${colour}"${more}/>`;

function shut({ w, lash, lashes }: Eye, side: number): string {
  const line: Point[] = [[-w + 1, 3], [-w * .55, 10.48], [0, 13], [w * .55, 10.48], [w - 1, 3]];
  const lashLines = [[-w * .92, 7, -w - 5, 12], [-w * .62, 9.94, -w * .62 - 5.5, 18]].slice(0, lashes);
  return brushed(flip(line, side), (along) => 2 + 3 * Math.sin(Math.PI * along), 20, lash) +
    lashLines.map(([x0, y0, x1, y1]) =>
      brushed([[x0 * side, y0], [((x0 + x1) / 2) * side, (y0 + y1) / 2 + .8], [x1 * side, y1]], (along) => 3.2 * (1 - along) + .5, 6, lash)
    ).join('');
}

function open(ink: Ink, id: string, settings: Eye, side: number): string {
  const { w, hu, hl, skin } = settings;
  /** A point on the opening's edge; angles run from the inner corner over the top. */
  const edge = (angle: number): Point => {
    const [across, up] = [Math.cos(angle), Math.sin(angle)];
    return [side * w * Math.sign(across) * Math.abs(across) ** .94, up > 0 ? -hu * up ** .9 : hl * (-up) ** .92];
  };
  const around = Array.from({ length: 24 }, (_, i) => edge((i / 24) * 2 * Math.PI + .0001));
  const opening = smooth(around, true, .34);
  const underLid = smooth([
    ...around.slice(1, 12).map(([x, y]): Point => [x * 1.05, y + 1]),
    [-side * w * 1.2, -hu * 1.5],
    [side * w * 1.2, -hu * 1.5],
  ]);
  const ball = `<path d="${opening}" fill="${ink.linear(0, -hu, 0, hl, [[0, '#e6e6f2'], [.4, '#ffffff'], [1, '#ffffff']])}"/>` +
    part(id + '-iris', iris(ink, settings)) +
    `<path d="${underLid}" fill="none" stroke="#3a1f38" stroke-width="${short((8 * w) / 23)}" opacity=".3" filter="${
      ink.blur(short((2.2 * w) / 23))
    }"/>`;
  const [lid, lashes] = settings.lid > 0 ? lowered(ink, settings, side, opening) : ['', raised(settings, side, edge)];
  const lowerLid = Array.from({ length: 9 }, (_, i) => edge(Math.PI + .5 + ((Math.PI - 1) * i) / 8));
  return ink.inside(opening, ball + lid) + lashes + brushed(lowerLid, lens(1.7), 16, skin.deep, ' opacity=".75"');
}

export function iris(
  ink: Ink,
  { iris: { rim, dark, base, light }, ir, iry, look: [x, y] }: Pick<Eye, 'iris' | 'ir' | 'iry' | 'look'>,
): string {
  const oval = (cx: number, cy: number, rx: number, ry: number, look: string): string =>
    `<ellipse cx="${short(ir * cx)}" cy="${short(iry * cy)}" rx="${short(ir * rx)}" ry="${short(iry * ry)}" ${look}/>`;
  return group(
    oval(0, 0, 1, 1, `fill="${ink.linear(0, -iry, 0, iry, [[0, rim], [.42, dark], [.8, base], [1, base]])}"`) +
      oval(0, .42, .66, .46, `fill="${ink.oval(0, iry * .5, ir * .7, iry * .5, [[0, light, .95], [1, light, 0]])}"`) +
      `<ellipse rx="${short(ir - .8)}" ry="${short(iry - .8)}" fill="none" stroke="${rim}" stroke-width="1.8" opacity=".55"/>` +
      `<ellipse cy="-.5" rx="${short(ir * .47)}" ry="${short(iry * .5)}" fill="${rim}"/>` +
      `<ellipse cy="-.5" rx="${short(ir * .4)}" ry="${short(iry * .42)}" fill="#150a0a" opacity=".75"/>` +
      oval(-.36, -.42, .34, .33, 'fill="#fff"') +
      `<circle cx="${short(ir * .42)}" cy="${short(iry * .4)}" r="${short(ir * .17)}" fill="#fff" opacity=".9"/>`,
    place(x, y),
  );
}

/** The upper lid on its way down, and the lashes along its edge. */
function lowered(
  ink: Ink,
  { w, hu, hl, lid, droop, skin, lash, lashes, thick }: Eye,
  side: number,
  opening: string,
): [lid: string, lashes: string] {
  const y = -hu + (hu + hl) * lid;
  const edge = flip([
    [-w - 6, y + 3 - droop],
    [-w * .5, y - 1 + droop * .6],
    [0, y - 2 + droop],
    [w * .5, y - .5 + droop * .6],
    [w + 6, y + 2 - droop],
  ], side);
  const cover = [...edge, [side * (w + 6), -hu - 12] as const, [side * (-w - 6), -hu - 12] as const]
    .map(([across, down], i): Point => (i === 0 || i > 3 ? [across, down, 'c'] : [across, down]));
  const tone = skin.rim || skin.base;
  const reach = w * Math.sqrt(Math.max(0, 1 - (y / (y < 0 ? hu : hl)) ** 2));
  const line = flip([
    [-reach - 2.5, y + 3.5 - droop],
    [-reach * .5, y - .6 + droop * .6],
    [0, y - 1.6 + droop],
    [reach * .5, y - .2 + droop * .6],
    [reach + .5, y + 2.2 - droop],
  ], side);
  const corner: Point[] = [[(-reach - 1) * side, y + 2], [(-reach - 5) * side, y + 3], [(-reach - 9) * side, y + 1.5]];
  return [
    `<path d="${smooth(cover)}" fill="${ink.linear(0, -hu - 2, 0, y + 1, [[0, tone], [.62, tone], [1, skin.sh]])}"/>`,
    `<path d="${opening}" fill="none" stroke="${skin.deep}" stroke-width="1.4" opacity=".22"/>` +
    brushed(line, (along) => (thick + .6) * (1 - .75 * along) + .8, 20, lash) +
    (lashes ? brushed(corner, (along) => 4.4 * (1 - along) + .4, 8, lash) : ''),
  ];
}

/** The lash line of an open eye, thickest toward the outer corner, where single lashes stand out. */
function raised({ w, hu, lash, lashes, ll, thick }: Eye, side: number, edge: (angle: number) => Point): string {
  const outside: Point[] = [];
  const inside: Point[] = [];
  for (let i = 0; i <= 18; i++) {
    const along = i / 18;
    const [x, y] = edge(.06 + Math.PI * along);
    const [awayX, awayY] = [x / (w * w), y / (hu * hu)];
    const long = Math.hypot(awayX, awayY) || 1;
    const out = .2 + thick * Math.sin(Math.PI * along ** 1.3) ** .8;
    const back = .8 * Math.sin(Math.PI * along) ** .5;
    outside.push([x + (awayX / long) * out, y + (awayY / long) * out]);
    inside.push([x - (awayX / long) * back, y - (awayY / long) * back]);
  }
  const single = [[.3, 9, 6.5, 4.4], [.72, 6.5, 8.5, 4], [1.1, 4, 9, 3.4]].slice(0, lashes).map(([angle, dx, dy, width]) => {
    const [cornerX, cornerY] = edge(Math.PI - angle);
    const [x, y] = [cornerX - side * 1.6, cornerY - 1];
    return brushed(
      [[x, y], [x - side * dx * .55 * ll, y - dy * .32 * ll], [x - side * dx * ll, y - dy * ll]],
      (along) => width * (1 - along) + .3,
      8,
      lash,
    );
  });
  return `<path d="${smooth([...outside, ...inside.reverse()], true, .33)}" fill="${lash}"/>` + single.join('');
}

export interface BrowLook {
  w?: number;
  col?: string;
  th?: number;
  arch?: number;
  rot?: number;
}
export function brow(id: string, x: number, y: number, side: number, look: BrowLook = {}) {
  const { w = 12, col = '#7a4529', th = 3.2, arch = 2.6, rot = 0 } = look;
  const line = flip([[-w, 2.6], [-w * .5, -arch * .55], [0, -arch], [w * .5, -arch * .8], [w, .2]], side);
  return part(
    id,
    `<path d="${taper(line, (along) => .6 + th * Math.sin(Math.PI * (.1 + .8 * along)) ** .8, 18)}" fill="${col}"/>`,
    place(x, y, rot * side),
  );
}
