/** Vector drawings: outlines filled or stroked with plain colours, gradients or a picture. */
import { aroundPath, type Box, noBox, union } from './box.ts';
import { canvases } from './canvases.ts';
import { images, type Picture } from './images.ts';

export type Stops = readonly (readonly [at: number, colour: string])[];

export type Paint =
  | string
  | { linear: readonly [x0: number, y0: number, x1: number, y1: number]; stops: Stops }
  | { radial: readonly [x0: number, y0: number, r0: number, x1: number, y1: number, r1: number]; stops: Stops }
  | { picture: string; at?: readonly [a: number, b: number, c: number, d: number, tx: number, ty: number] };

export interface Outline {
  /** An SVG path. */
  d: string;
  fill?: Paint;
  stroke?: Paint;
  width?: number;
  /** The stroke is one canvas pixel wide, whatever the scale. */
  hairline?: true;
  alpha?: number;
}

/** A colour whose alpha is below a hundredth. */
const FAINT = /^rgba\(.*[, ]0?\.00\d*\)$/;

export class Drawing {
  private readonly paths: (Path2D | undefined)[] = [];
  private readonly paints = new Map<Paint, CanvasGradient | CanvasPattern | string>();

  private around: Box | undefined;
  /** A hit area is not, and needs no painting. */
  readonly isSeen: boolean;

  constructor(readonly outlines: readonly Outline[]) {
    this.isSeen = outlines.some(({ fill, stroke }) => stroke !== undefined || typeof fill !== 'string' || !FAINT.test(fill));
  }

  /** Nothing is drawn outside of it. */
  get box(): Box {
    return (this.around ??= this.outlines.map(({ d, stroke, width = 1 }) => aroundPath(d, stroke ? width / 2 : 0)).reduce(union, noBox()));
  }

  path(index: number): Path2D {
    return (this.paths[index] ??= new Path2D(this.outlines[index]!.d));
  }

  /** Draws with the context's present transform. `alpha` is that of everything around. */
  paint(context: CanvasRenderingContext2D, alpha: number): void {
    for (let i = 0; i < this.outlines.length; i++) {
      const outline = this.outlines[i]!;
      context.globalAlpha = alpha * (outline.alpha ?? 1);
      if (outline.fill !== undefined) {
        context.fillStyle = this.style(context, outline.fill);
        context.fill(this.path(i));
      }
      if (outline.stroke !== undefined) {
        context.strokeStyle = this.style(context, outline.stroke);
        if (outline.hairline) strokeHairline(context, this.path(i));
        else {
          context.lineWidth = outline.width ?? 1;
          context.lineJoin = context.lineCap = 'round';
          context.stroke(this.path(i));
        }
      }
    }
  }

  /** Whether anything of alpha above 0 is drawn at the point, however faint. */
  hit(x: number, y: number): boolean {
    const { left, top, right, bottom } = this.box;
    if (x < left || x > right || y < top || y > bottom) return false;
    const pad = sketchpad();
    return this.outlines.some((outline, i) => {
      const { fill, stroke, alpha } = outline;
      if (alpha === 0) return false;
      if (fill !== undefined && pad.isPointInPath(this.path(i), x, y) && (typeof fill === 'string' || this.fillsAt(i, fill, x, y)))
        return true;
      if (stroke === undefined) return false;
      pad.lineWidth = outline.hairline ? 1 : outline.width ?? 1;
      pad.lineJoin = pad.lineCap = 'round';
      return pad.isPointInStroke(this.path(i), x, y);
    });
  }

  /** Gradients and pictures can be clear in places: one pixel is drawn to see. */
  private fillsAt(i: number, fill: Paint, x: number, y: number): boolean {
    const pad = sketchpad();
    pad.clearRect(0, 0, 1, 1);
    pad.save();
    pad.translate(0.5 - x, 0.5 - y);
    pad.fillStyle = this.style(pad, fill);
    pad.fill(this.path(i));
    pad.restore();
    return pad.getImageData(0, 0, 1, 1).data[3]! > 0;
  }

  private style(context: CanvasRenderingContext2D, paint: Paint): CanvasGradient | CanvasPattern | string {
    if (typeof paint === 'string') return paint;
    let style = this.paints.get(paint);
    if (!style) {
      style = makeStyle(context, paint);
      this.paints.set(paint, style);
    }
    return style;
  }
}

/** A drawing of one outline, or of several, front last. */
export const draw = (...outlines: Outline[]): Drawing => new Drawing(outlines);

/** An outline that is only used to clip. */
export const outline = (d: string): Drawing => new Drawing([{ d, fill: '#000' }]);

function makeStyle(context: CanvasRenderingContext2D, paint: Exclude<Paint, string>): CanvasGradient | CanvasPattern | string {
  if ('picture' in paint) {
    const picture: Picture | undefined = images[paint.picture];
    const pattern = picture && context.createPattern(picture as CanvasImageSource, 'repeat');
    if (!pattern) return 'transparent';
    if (paint.at) {
      const [a, b, c, d, e, f] = paint.at;
      pattern.setTransform({ a, b, c, d, e, f });
    }
    return pattern;
  }
  const gradient = 'linear' in paint ? context.createLinearGradient(...paint.linear) : context.createRadialGradient(...paint.radial);
  for (const [at, colour] of paint.stops) gradient.addColorStop(at, colour);
  return gradient;
}

/** The path goes to the canvas first, so that nothing stretches the line. */
function strokeHairline(context: CanvasRenderingContext2D, path: Path2D): void {
  const onCanvas = new Path2D();
  onCanvas.addPath(path, context.getTransform());
  context.save();
  context.resetTransform();
  context.lineWidth = 1;
  context.stroke(onCanvas);
  context.restore();
}

let pad: CanvasRenderingContext2D | undefined;

/** One pixel that is never seen, to ask what a drawing covers. */
const sketchpad = (): CanvasRenderingContext2D => (pad ??= canvases.make(1, 1).getContext('2d')!);

/** A rectangle as a path, for pads and hit areas. */
export const rectangle = (x: number, y: number, width: number, height: number): string => `M${x} ${y}h${width}v${height}h${-width}Z`;

export const circle = (x: number, y: number, radius: number): string =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;
