/** Drawing helpers: smooth shapes from points, and the paints that make them soft. */

/** A point; 'c' makes it a corner. */
export type Point = readonly [x: number, y: number, corner?: 'c' | undefined];
export type Round = readonly [x: number, y: number, radius: number];
export type Box = readonly [x: number, y: number, width: number, height: number];
/** A colour, or its place between 0 and 1, the colour and how opaque it is. */
export type Stop = string | readonly [offset: number, colour: string, opacity?: number];
/** The four near tones of one cloth: light, base, shade, deep edge. */
export interface Cloth {
  hi: string;
  a: string;
  b: string;
  d: string;
}

/** The tones of a gradient across a cloth; its deep tone is for the rim. */
export const tonesOf = (cloth: Cloth): string[] => [cloth.hi, cloth.a, cloth.b];

export const radians = (degrees: number): number => degrees * Math.PI / 180;

/** A number as SVG wants it: short. */
export const short = (value: number | string): number => +(+value).toFixed(2);

/** The way from one point to another: its direction, one long, and its length. */
function way([x0, y0]: Point, [x1, y1]: Point): { dx: number; dy: number; long: number } {
  const long = Math.hypot(x1 - x0, y1 - y0) || 1e-6;
  return { dx: (x1 - x0) / long, dy: (y1 - y0) / long, long };
}

/** A smooth path through points; `round` is the length of its handles. */
export function smooth(points: readonly Point[], closed = true, round = .36): string {
  const count = points.length;
  const at = (i: number) => points[closed ? (i + count) % count : Math.max(0, Math.min(count - 1, i))];
  const tangent = (i: number) => way(at(i - 1), at(i + 1));
  const [startX, startY] = at(0);
  const curves = Array.from({ length: closed ? count : count - 1 }, (_, i) => {
    const [[x0, y0, fromCorner], [x1, y1, toCorner]] = [at(i), at(i + 1)];
    const straight = way(at(i), at(i + 1));
    const { long } = straight;
    const from = fromCorner ? straight : tangent(i);
    const to = toCorner ? straight : tangent(i + 1);
    const handles = [x0 + from.dx * long * round, y0 + from.dy * long * round, x1 - to.dx * long * round, y1 - to.dy * long * round];
    return `C${[...handles, x1, y1].map(short).join(' ')}`;
  });
  return `M${short(startX)} ${short(startY)}${curves.join('')}${closed ? 'Z' : ''}`;
}

/** The points seen in a mirror at x = 0; `side` 1 leaves them as they are. */
export const flip = (points: readonly Point[], side = -1): Point[] => points.map(([x, y, corner]) => [x * side, y, corner]);

/** A closed shape that is its own mirror image, from the points of its right half, top to bottom. */
export const symmetric = (right: readonly Point[], round?: number): string =>
  smooth([...right, ...flip(right).reverse().filter(([x]) => Math.abs(x) > .01)], true, round);

export const ellipse = (cx: number, cy: number, rx: number, ry = rx): string =>
  `M${short(cx - rx)} ${short(cy)}A${short(rx)} ${short(ry)} 0 1 1 ${short(cx + rx)} ${short(cy)}` +
  `A${short(rx)} ${short(ry)} 0 1 1 ${short(cx - rx)} ${short(cy)}Z`;

/** The points of a scalloped edge from x0 to x1 along y(x): `count` bows that hang down by `dip`. */
export function scallop(x0: number, x1: number, count: number, y: (x: number) => number, dip: number): Point[] {
  const points: Point[] = [];
  for (let i = 0; i < count; i++) {
    const left = x0 + (x1 - x0) * i / count;
    const right = x0 + (x1 - x0) * (i + 1) / count;
    const at = (along: number, hang: number): Point => [left + (right - left) * along, y(left + (right - left) * along) + dip * hang];
    points.push([left, y(left), 'c'], at(.28, .85), at(.5, 1), at(.72, .85));
  }
  return [...points, [x1, y(x1), 'c']];
}

/** Half the width of a limb, or its two sides. */
export type Width = number | readonly [left: number, right: number];
export const sides = (width: Width): readonly [left: number, right: number] => typeof width === 'number' ? [width, width] : width;

/** A limb from its upper joint at 0,0 down to the lower joint at 0,`long`; widths at even stations. */
export function limbPath(long: number, widths: readonly Width[], bend = 0): string {
  const last = widths.length - 1;
  const stations = widths.map(sides).map(([left, right], i) => {
    const [x, y] = [bend * Math.sin(Math.PI * i / last), long * i / last];
    return { left: [x - left, y] as Point, right: [x + right, y] as Point, cap: (left + right) / 2 };
  });
  const [lefts, rights] = [stations.map(({ left }) => left), stations.map(({ right }) => right)];
  return smooth([[0, -stations[0].cap], ...rights, [0, long + stations[last].cap], ...lefts.reverse()]);
}

/** A Catmull-Rom spline: the value so far along between the middle two of four. */
const spline = ([before, from, to, after]: readonly number[], along: number): number =>
  .5 * (2 * from + (to - before) * along + (2 * before - 5 * from + 4 * to - after) * along * along +
    (3 * from - before - 3 * to + after) * along * along * along);

/** A brush stroke along points; `width` says how wide it is from 0 (start) to 1 (end). */
export function taper(points: readonly Point[], width: (along: number) => number, steps = 24): string {
  const last = points.length - 1;
  const line = Array.from({ length: steps + 1 }, (_, step): Point => {
    const along = step / steps * last;
    const piece = Math.min(last - 1, Math.floor(along));
    const near = [-1, 0, 1, 2].map((ahead) => points[Math.max(0, Math.min(last, piece + ahead))]);
    return [spline(near.map(([x]) => x), along - piece), spline(near.map(([, y]) => y), along - piece)];
  });
  const bank = (side: number) =>
    line.map(([x, y], step): Point => {
      const { dx, dy } = way(line[Math.max(0, step - 1)], line[Math.min(steps, step + 1)]);
      const out = side * width(step / steps) / 2;
      return [x - dy * out, y + dx * out];
    });
  const cap = (end: number, inner: number): Point => {
    const [x, y] = line[end];
    const { dx, dy } = way(line[inner], line[end]);
    const out = Math.max(.15, width(end / steps) / 2);
    return [x + dx * out, y + dy * out];
  };
  return smooth([cap(0, 1), ...bank(1), cap(steps, steps - 1), ...bank(-1).reverse()], true, .33);
}

/** A width for `taper`: thin, thick, thin. */
export const lens = (thick = 1) => (along: number): number => thick * Math.sin(Math.PI * Math.min(1, Math.max(0, along))) ** .8;

/** Rim and light of a soft shape. */
export interface Soft {
  fill: string;
  /** Inner rim: colour, width, blur, opacity, shift down. */
  edge?: string;
  ew?: number;
  eb?: number;
  eo?: number;
  dy?: number;
  /** Light on the upper edge: the same. */
  hi?: string;
  hw?: number;
  hb?: number;
  ho?: number;
  hy?: number;
}

/** The paints of one drawing: gradients, blurs, clips and masks, each defined once. */
export class Ink {
  private readonly made = new Map<string, { id: string; svg: string }>();

  private define(key: string, make: (id: string) => string): string {
    let entry = this.made.get(key);
    if (!entry) {
      // The id is taken before the content is made, for content may define more.
      entry = { id: `p${this.made.size + 1}`, svg: '' };
      this.made.set(key, entry);
      entry.svg = make(entry.id);
    }
    return entry.id;
  }

  private stops(stops: readonly Stop[]): string {
    return stops.map((stop, i) => {
      const [offset, colour, opacity] = typeof stop === 'string' ? [i / (stops.length - 1), stop] : stop;
      return `<stop offset="${short(offset)}" stop-color="${colour}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`;
    }).join('');
  }

  linear(x1: number, y1: number, x2: number, y2: number, stops: readonly Stop[]): string {
    const inner = this.stops(stops);
    return `url(#${
      this.define(
        `l${[x1, y1, x2, y2]}${inner}`,
        (id) =>
          `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${short(x1)}" y1="${short(y1)}" x2="${short(x2)}" y2="${
            short(y2)
          }">${inner}</linearGradient>`,
      )
    })`;
  }

  radial(cx: number, cy: number, radius: number, stops: readonly Stop[], transform = ''): string {
    const inner = this.stops(stops);
    return `url(#${
      this.define(
        `r${[cx, cy, radius, transform]}${inner}`,
        (id) =>
          `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${short(cx)}" cy="${short(cy)}" r="${short(radius)}"${
            transform && ` gradientTransform="${transform}"`
          }>${inner}</radialGradient>`,
      )
    })`;
  }

  /** A radial gradient in the shape of an ellipse. */
  oval(cx: number, cy: number, rx: number, ry: number, stops: readonly Stop[]): string {
    return this.radial(0, 0, 1, stops, `translate(${short(cx)} ${short(cy)}) scale(${short(rx)} ${short(ry)})`);
  }

  blur(deviation: number): string {
    return `url(#${
      this.define(
        `b${deviation}`,
        (id) => `<filter id="${id}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${deviation}"/></filter>`,
      )
    })`;
  }

  /** All of it blurred together. */
  blurred(inner: string, deviation: number): string {
    return `<g filter="${this.blur(deviation)}">${inner}</g>`;
  }

  clip(path: string, transform = ''): string {
    const shape = `<path d="${path}"${transform && ` transform="${transform}"`}/>`;
    return `url(#${this.define(`c${shape}`, (id) => `<clipPath id="${id}">${shape}</clipPath>`)})`;
  }

  /** With its hue turned by degrees and its saturation raised by per cent, as a clip's filter does it. */
  recoloured(inner: string, hue: number, saturation = 0): string {
    const steps = `<feColorMatrix type="saturate" values="${1 + saturation * .03}"/><feColorMatrix type="hueRotate" values="${hue}"/>`;
    const filter = this.define(`h${steps}`, (id) => `<filter id="${id}" color-interpolation-filters="sRGB">${steps}</filter>`);
    return `<g filter="url(#${filter})">${inner}</g>`;
  }

  /** A mask from nothing at the first point to everything at the second: one piece melts into the piece beneath it. */
  melt(x0: number, y0: number, x1: number, y1: number): string {
    return `url(#${
      this.define(
        `m${[x0, y0, x1, y1]}`,
        (id) =>
          `<linearGradient id="${id}g" gradientUnits="userSpaceOnUse" x1="${short(x0)}" y1="${short(y0)}" x2="${short(x1)}" y2="${
            short(y1)
          }"><stop offset="0" stop-color="#000"/><stop offset="1" stop-color="#fff"/></linearGradient>` +
          `<mask id="${id}" maskUnits="userSpaceOnUse" x="-300" y="-300" width="600" height="900"><rect x="-300" y="-300" width="600" height="900" fill="url(#${id}g)"/></mask>`,
      )
    })`;
  }

  /** The same straight down. */
  fade(y0: number, y1: number): string {
    return this.melt(0, y0, 0, y1);
  }

  /** A drawing that is stored once and shown many times. */
  once(key: string, inner: () => string): string {
    return `<use href="#${this.define(`u${key}`, (id) => `<g id="${id}">${inner()}</g>`)}"/>`;
  }

  /** What is drawn shows only inside the path. */
  inside(path: string, inner: string): string {
    return `<g clip-path="${this.clip(path)}">${inner}</g>`;
  }

  /** A soft round shape: paint, a blurred inner rim that is heaviest below, a blurred light above. */
  soft(path: string, look: Soft, inner = ''): string {
    const { fill, edge, ew = 12, eb = 4, eo = .55, dy = -3, hi, hy = 4, hw = 6, hb = 3, ho = .5 } = look;
    let rims = '';
    if (edge)
      rims += `<path d="${path}" transform="translate(0 ${dy})" fill="none" stroke="${edge}" stroke-width="${ew}" opacity="${eo}" filter="${
        this.blur(eb)
      }"/>`;
    if (hi)
      rims += `<path d="${path}" transform="translate(0 ${hy})" fill="none" stroke="${hi}" stroke-width="${hw}" opacity="${ho}" filter="${
        this.blur(hb)
      }"/>`;
    return `<path d="${path}" fill="${fill}"/>` + (rims || inner ? this.inside(path, rims + inner) : '');
  }

  glow(cx: number, cy: number, rx: number, ry: number, colour: string, opacity = .6): string {
    const fill = this.oval(cx, cy, rx, ry, [[0, colour, opacity], [.5, colour, opacity * .55], [1, colour, 0]]);
    return `<ellipse cx="${short(cx)}" cy="${short(cy)}" rx="${short(rx)}" ry="${short(ry)}" fill="${fill}"/>`;
  }

  /** Every definition by its id. */
  definitions(): Map<string, string> {
    return new Map([...this.made.values()].map(({ id, svg }) => [id, svg]));
  }
}

/** A part that a picture can be cut from, by its name. */
export const part = (name: string, inner: string, transform = ''): string =>
  `<g id="${name}"${transform && ` transform="${transform}"`}>${inner}</g>`;

/** The same, put together from pieces, back to front. */
export const whole = (name: string, ...pieces: readonly string[]): string => part(name, pieces.join(''));

export const group = (inner: string, transform = ''): string => `<g${transform && ` transform="${transform}"`}>${inner}</g>`;

/** Seen through, as one sheet. */
export const faint = (inner: string, opacity: number): string => `<g opacity="${opacity}">${inner}</g>`;

/** Over to the other side of the stage, as in a mirror. */
export const opposite = (inner: string): string => group(inner, 'translate(800 0) scale(-1 1)');
export const onBothSides = (left: string): string => left + opposite(left);

export const place = (x: number, y: number, turn = 0, scaleX = 1, scaleY = scaleX): string =>
  `translate(${short(x)} ${short(y)})${turn ? ` rotate(${short(turn)})` : ''}${
    scaleX !== 1 || scaleY !== 1 ? ` scale(${short(scaleX)} ${short(scaleY)})` : ''
  }`;
