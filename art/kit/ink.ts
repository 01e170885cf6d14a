export type Box = readonly [x: number, y: number, width: number, height: number];
/** A colour, or its place between 0 and 1, the colour and how opaque it is. */
import { short } from './curves.ts';
export type Stop = string | readonly [offset: number, colour: string, opacity?: number];
/** The four near tones of one cloth; the deep one is for its edge. */
export interface Cloth {
  light: string;
  base: string;
  shade: string;
  deep: string;
}

/** The tones of a gradient across a cloth; its deep tone is for the rim. */
export const tonesOf = (cloth: Cloth): string[] => [cloth.light, cloth.base, cloth.shade];

/** A blurred line along the inside of a shape. */
interface Rim {
  colour: string;
  width?: number;
  blur?: number;
  opacity?: number;
  /** How far it is shifted down. */
  drop?: number;
}

export interface Soft {
  fill: string;
  /** Dark, and heaviest below. */
  edge?: Rim;
  /** The light on the upper edge. */
  sheen?: Rim;
}

const EDGE = { width: 12, blur: 4, opacity: .55, drop: -3 };
const SHEEN = { width: 6, blur: 3, opacity: .5, drop: 4 };

/** The line along which a gradient runs. */
const between = (x1: number, y1: number, x2: number, y2: number): string =>
  `gradientUnits="userSpaceOnUse" x1="${short(x1)}" y1="${short(y1)}" x2="${short(x2)}" y2="${short(y2)}"`;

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

  private url(key: string, make: (id: string) => string): string {
    return `url(#${this.define(key, make)})`;
  }

  linear(x1: number, y1: number, x2: number, y2: number, stops: readonly Stop[]): string {
    const inner = this.stops(stops);
    const line = between(x1, y1, x2, y2);
    return this.url(`l${[x1, y1, x2, y2]}${inner}`, (id) => `<linearGradient id="${id}" ${line}>${inner}</linearGradient>`);
  }

  radial(cx: number, cy: number, radius: number, stops: readonly Stop[], transform = ''): string {
    const inner = this.stops(stops);
    const circle = `gradientUnits="userSpaceOnUse" cx="${short(cx)}" cy="${short(cy)}" r="${short(radius)}"`;
    const shaped = circle + (transform && ` gradientTransform="${transform}"`);
    return this.url(`r${[cx, cy, radius, transform]}${inner}`, (id) => `<radialGradient id="${id}" ${shaped}>${inner}</radialGradient>`);
  }

  /** A radial gradient in the shape of an ellipse. */
  oval(cx: number, cy: number, rx: number, ry: number, stops: readonly Stop[]): string {
    return this.radial(0, 0, 1, stops, `translate(${short(cx)} ${short(cy)}) scale(${short(rx)} ${short(ry)})`);
  }

  blur(deviation: number): string {
    const blurring = `<feGaussianBlur stdDeviation="${deviation}"/>`;
    return this.url(`b${deviation}`, (id) => `<filter id="${id}" x="-60%" y="-60%" width="220%" height="220%">${blurring}</filter>`);
  }

  /** All of it blurred together. */
  blurred(inner: string, deviation: number): string {
    return `<g filter="${this.blur(deviation)}">${inner}</g>`;
  }

  clip(path: string, transform = ''): string {
    const shape = `<path d="${path}"${transform && ` transform="${transform}"`}/>`;
    return this.url(`c${shape}`, (id) => `<clipPath id="${id}">${shape}</clipPath>`);
  }

  /** With its hue turned by degrees and its saturation raised by per cent, as a clip's filter does it. */
  recoloured(inner: string, hue: number, saturation = 0): string {
    const steps = `<feColorMatrix type="saturate" values="${1 + saturation * .03}"/><feColorMatrix type="hueRotate" values="${hue}"/>`;
    const filter = this.define(`h${steps}`, (id) => `<filter id="${id}" color-interpolation-filters="sRGB">${steps}</filter>`);
    return `<g filter="url(#${filter})">${inner}</g>`;
  }

  /** A mask from nothing at the first point to everything at the second: one piece melts into the piece beneath it. */
  melt(x0: number, y0: number, x1: number, y1: number): string {
    const stops = '<stop offset="0" stop-color="#000"/><stop offset="1" stop-color="#fff"/>';
    const area = 'x="-300" y="-300" width="600" height="900"';
    const mask = (id: string): string =>
      `<linearGradient id="${id}g" ${between(x0, y0, x1, y1)}>${stops}</linearGradient>` +
      `<mask id="${id}" maskUnits="userSpaceOnUse" ${area}><rect ${area} fill="url(#${id}g)"/></mask>`;
    return this.url(`m${[x0, y0, x1, y1]}`, mask);
  }

  /** The same straight down. */
  fade(y0: number, y1: number): string {
    return this.melt(0, y0, 0, y1);
  }

  /** A drawing under that mask: clear at the first height and solid at the second, so that no joint shows. */
  faded([clear, solid]: readonly [number, number], inner: string): string {
    return `<g mask="${this.fade(clear, solid)}">${inner}</g>`;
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
  soft(path: string, { fill, edge, sheen }: Soft, inner = ''): string {
    const rim = ({ colour, width, blur, opacity, drop }: Required<Rim>): string => {
      const line = `fill="none" stroke="${colour}" stroke-width="${width}" opacity="${opacity}"`;
      return `<path d="${path}" transform="translate(0 ${drop})" ${line} filter="${this.blur(blur)}"/>`;
    };
    const rims = (edge ? rim({ ...EDGE, ...edge }) : '') + (sheen ? rim({ ...SHEEN, ...sheen }) : '');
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

/** As in a mirror at x = 0. */
export const mirrored = (inner: string): string => group(inner, 'scale(-1 1)');
export const withMirrorImage = (half: string): string => half + mirrored(half);
/** Drawn once for the left, -1, and once for the right, 1. */
export const bothSides = (draw: (side: number) => string): string => draw(-1) + draw(1);

/** Over to the other side of the stage, as in a mirror. */
export const opposite = (inner: string): string => group(inner, 'translate(800 0) scale(-1 1)');
export const onBothSides = (left: string): string => left + opposite(left);

export const place = (x: number, y: number, turn = 0, scaleX = 1, scaleY = scaleX): string =>
  `translate(${short(x)} ${short(y)})` + (turn ? ` rotate(${short(turn)})` : '') +
  (scaleX !== 1 || scaleY !== 1 ? ` scale(${short(scaleX)} ${short(scaleY)})` : '');
