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

const minus = (a: Point, b: Point): [number, number] => [a[0] - b[0], a[1] - b[1]];
const length = (v: readonly [number, number]): number => Math.hypot(v[0], v[1]) || 1e-6;

/** A smooth path through points; `round` is the length of its handles. */
export function smooth(points: readonly Point[], closed = true, round = .36): string {
  const count = points.length;
  const at = (i: number) => points[closed ? (i + count) % count : Math.max(0, Math.min(count - 1, i))];
  const tangent = (i: number) => {
    const d = minus(at(i + 1), at(i - 1));
    const l = length(d);
    return [d[0] / l, d[1] / l] as const;
  };
  let path = `M${short(at(0)[0])} ${short(at(0)[1])}`;
  const end = closed ? count : count - 1;
  for (let i = 0; i < end; i++) {
    const a = at(i);
    const b = at(i + 1);
    const l = length(minus(b, a));
    const straight = [(b[0] - a[0]) / l, (b[1] - a[1]) / l] as const;
    const from = a[2] === 'c' || (!closed && i === 0) ? straight : tangent(i);
    const to = b[2] === 'c' || (!closed && i === count - 2) ? straight : tangent(i + 1);
    path += `C${short(a[0] + from[0] * l * round)} ${short(a[1] + from[1] * l * round)} ` +
      `${short(b[0] - to[0] * l * round)} ${short(b[1] - to[1] * l * round)} ${short(b[0])} ${short(b[1])}`;
  }
  return path + (closed ? 'Z' : '');
}

/** The points seen in a mirror at x = 0; `side` 1 leaves them as they are. */
export const flip = (points: readonly Point[], side = -1): Point[] => points.map((p) => [p[0] * side, p[1], p[2]]);

/** A closed shape that is its own mirror image, from the points of its right half, top to bottom. */
export const symmetric = (right: readonly Point[], round?: number): string =>
  smooth([...right, ...flip(right).reverse().filter((p) => Math.abs(p[0]) > .01)], true, round);

export const ellipse = (cx: number, cy: number, rx: number, ry = rx): string =>
  `M${short(cx - rx)} ${short(cy)}A${short(rx)} ${short(ry)} 0 1 1 ${short(cx + rx)} ${short(cy)}` +
  `A${short(rx)} ${short(ry)} 0 1 1 ${short(cx - rx)} ${short(cy)}Z`;

/** The points of a scalloped edge from x0 to x1 along y(x): `count` bows that hang down by `dip`. */
export function scallop(x0: number, x1: number, count: number, y: (x: number) => number, dip: number): Point[] {
  const points: Point[] = [];
  for (let i = 0; i < count; i++) {
    const a = x0 + (x1 - x0) * i / count;
    const b = x0 + (x1 - x0) * (i + 1) / count;
    const at = (t: number, hang: number): Point => [a + (b - a) * t, y(a + (b - a) * t) + dip * hang];
    points.push([a, y(a), 'c'], at(.28, .85), at(.5, 1), at(.72, .85));
  }
  return [...points, [x1, y(x1), 'c']];
}

/** Half the width of a limb, or its two sides. */
export type Width = number | readonly [left: number, right: number];
export const sides = (width: Width): readonly [number, number] => typeof width === 'number' ? [width, width] : width;

/** A limb from its upper joint at 0,0 down to the lower joint at 0,`long`; widths at even stations. */
export function limbPath(long: number, widths: readonly Width[], bend = 0): string {
  const w = widths.map(sides);
  const last = w.length - 1;
  const left: Point[] = [];
  const right: Point[] = [];
  w.forEach(([l, r], i) => {
    const x = bend * Math.sin(Math.PI * i / last);
    left.push([x - l, long * i / last]);
    right.push([x + r, long * i / last]);
  });
  const cap = ([l, r]: readonly [number, number]) => (l + r) / 2;
  return smooth([[0, -cap(w[0])], ...right, [0, long + cap(w[last])], ...left.reverse()]);
}

/** A brush stroke along points; `width` says how wide it is from 0 (start) to 1 (end). */
export function taper(points: readonly Point[], width: (t: number) => number, steps = 24): string {
  const last = points.length - 1;
  const at = (i: number) => points[Math.max(0, Math.min(last, i))];
  const between = (a: number, b: number, c: number, d: number, t: number) =>
    .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
  const line: Point[] = [];
  for (let s = 0; s <= steps; s++) {
    const u = s / steps * last;
    const i = Math.min(last - 1, Math.floor(u));
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    line.push([between(a[0], b[0], c[0], d[0], u - i), between(a[1], b[1], c[1], d[1], u - i)]);
  }
  const left: Point[] = [];
  const right: Point[] = [];
  line.forEach((p, i) => {
    const d = minus(line[Math.min(steps, i + 1)], line[Math.max(0, i - 1)]);
    const l = length(d);
    const w = width(i / steps) / 2;
    left.push([p[0] - d[1] / l * w, p[1] + d[0] / l * w]);
    right.push([p[0] + d[1] / l * w, p[1] - d[0] / l * w]);
  });
  const cap = (i: number, j: number): Point => {
    const d = minus(line[i], line[j]);
    const l = length(d);
    const w = Math.max(.15, width(i ? 1 : 0) / 2);
    return [line[i][0] + d[0] / l * w, line[i][1] + d[1] / l * w];
  };
  return smooth([cap(0, 1), ...left, cap(steps, steps - 1), ...right.reverse()], true, .33);
}

/** A width for `taper`: thin, thick, thin. */
export const lens = (thick = 1) => (t: number): number => thick * Math.sin(Math.PI * Math.min(1, Math.max(0, t))) ** .8;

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

  radial(cx: number, cy: number, r: number, stops: readonly Stop[], transform = ''): string {
    const inner = this.stops(stops);
    return `url(#${
      this.define(
        `r${[cx, cy, r, transform]}${inner}`,
        (id) =>
          `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${short(cx)}" cy="${short(cy)}" r="${short(r)}"${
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
