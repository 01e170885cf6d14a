/** Blur and colour changes on pixels, done by hand since not every browser's canvas has filters. */
import type { Filter } from './definition.ts';

/**
 * Reads the whole canvas into one array, changes it there and writes it back over what was drawn.
 * The blur comes first, and the colour matrices work on its result.
 */
export function applyFilter(context: CanvasRenderingContext2D, filter: Filter, fineness: number): void {
  const { width, height } = context.canvas;
  const image = context.getImageData(0, 0, width, height);
  const { data } = image;
  if (filter.blur) {
    const [across, down, passes = 1] = filter.blur;
    for (let pass = 0; pass < passes; pass++) {
      // Along the rows, neighbours lie 4 bytes apart and lines width * 4; the next call swaps the
      // two and so runs down the columns. With `across` 10 and a fineness of 1.5 the radius is
      // round(7.5) = 8.
      boxBlur(data, width, height, Math.round((across * fineness) / 2), 4, width * 4);
      boxBlur(data, height, width, Math.round((down * fineness) / 2), width * 4, 4);
    }
  }
  for (const matrix of colourMatrices(filter)) recolour(data, matrix);
  context.putImageData(image, 0, 0);
}

/** Averages each pixel with `radius` neighbours on both sides, weighted by alpha so that edges don't darken. */
function boxBlur(data: Uint8ClampedArray, length: number, lines: number, radius: number, step: number, stride: number): void {
  if (radius < 1) return;
  // A copy of the line, colours multiplied by alpha: `data` is overwritten as the window moves on,
  // and later pixels still need the old values.
  const line = new Float32Array(length * 4);
  const window = 2 * radius + 1;
  for (let l = 0; l < lines; l++) {
    const start = l * stride;
    for (let i = 0; i < length; i++) {
      const p = start + i * step;
      const alpha = data[p + 3]!;
      line[i * 4] = data[p]! * alpha;
      line[i * 4 + 1] = data[p + 1]! * alpha;
      line[i * 4 + 2] = data[p + 2]! * alpha;
      line[i * 4 + 3] = alpha;
    }
    let r = 0, g = 0, b = 0, a = 0;
    const add = (i: number, sign: number): void => {
      // Places beyond the ends add nothing, yet the divisor stays `window`, so alpha fades towards
      // the canvas edge.
      if (i < 0 || i >= length) return;
      r += sign * line[i * 4]!;
      g += sign * line[i * 4 + 1]!;
      b += sign * line[i * 4 + 2]!;
      a += sign * line[i * 4 + 3]!;
    };
    // Gathers all but the last pixel of the first window: with radius 2 these are -2 to 1, and the
    // loop below adds 2 before it writes pixel 0.
    for (let i = -radius; i < radius; i++) add(i, 1);
    for (let i = 0; i < length; i++) {
      add(i + radius, 1);
      const p = start + i * step;
      // Dividing by the alpha sum undoes the weighting. For opaque red between two clear pixels
      // and radius 1, red is 65025 / 255 = 255, while alpha becomes 255 / 3 = 85.
      if (a > 0.5) {
        data[p] = r / a;
        data[p + 1] = g / a;
        data[p + 2] = b / a;
      }
      data[p + 3] = a / window;
      add(i - radius, -1);
    }
  }
}

/** Rows for red, green, blue and alpha: a factor for each of the four and an offset. */
type ColourMatrix = readonly (readonly [number, number, number, number, number])[];

const RED = 0.213, GREEN = 0.715, BLUE = 0.072;

/**
 * The list is in the order of application, and a setting that is 0 or absent adds no step.
 */
function colourMatrices({ hue, saturation, brightness, contrast, colour }: Filter): ColourMatrix[] {
  const steps: ColourMatrix[] = [];
  const alpha = [0, 0, 0, 1, 0] as const;
  if (brightness) steps.push([[1, 0, 0, 0, brightness], [0, 1, 0, 0, brightness], [0, 0, 1, 0, brightness], alpha]);
  if (contrast) {
    // A contrast of 50 gives k = 2 and o = -127.5, one of -100 gives k = 0 and o = 127.5; the
    // middle value 127.5 stays put in both.
    const k = contrast > 0 ? 1 + (contrast / 100) * 2 : 1 + contrast / 100;
    const o = 127.5 * (1 - k);
    steps.push([[k, 0, 0, 0, o], [0, k, 0, 0, o], [0, 0, k, 0, o], alpha]);
  }
  if (saturation) {
    // At -100, s is 0 and the three rows are alike, which leaves grey; at 50 it is 2.5. Each row's
    // factors sum to 1, so greys don't change.
    const s = 1 + (saturation > 0 ? 3 * saturation : saturation) / 100;
    const [r, g, b] = [RED * (1 - s), GREEN * (1 - s), BLUE * (1 - s)];
    steps.push([[r + s, g, b, 0, 0], [r, g + s, b, 0, 0], [r, g, b + s, 0, 0], alpha]);
  }
  if (hue) {
    const c = Math.cos((hue * Math.PI) / 180);
    const s = Math.sin((hue * Math.PI) / 180);
    steps.push([
      [RED + c * (1 - RED) - s * RED, GREEN - c * GREEN - s * GREEN, BLUE - c * BLUE + s * (1 - BLUE), 0, 0],
      [RED - c * RED + s * 0.143, GREEN + c * (1 - GREEN) + s * 0.14, BLUE - c * BLUE - s * 0.283, 0, 0],
      [RED - c * RED - s * (1 - RED), GREEN - c * GREEN + s * GREEN, BLUE + c * (1 - BLUE) + s * BLUE, 0, 0],
      alpha,
    ]);
  }
  if (colour) {
    const [r, g, b, a] = colour.multiply;
    const [or, og, ob, oa] = colour.add ?? [0, 0, 0, 0];
    steps.push([[r, 0, 0, 0, or], [0, g, 0, 0, og], [0, 0, b, 0, ob], [0, 0, 0, a, oa]]);
  }
  return steps;
}

function recolour(data: Uint8ClampedArray, rows: ColourMatrix): void {
  for (let i = 0; i < data.length; i += 4) {
    const r = data[i]!, g = data[i + 1]!, b = data[i + 2]!, a = data[i + 3]!;
    // A clear pixel stays clear, even where an offset would raise its alpha.
    if (a === 0) continue;
    for (let n = 0; n < 4; n++) {
      const row = rows[n]!;
      // The array rounds and limits each result to 0 to 255, so what one matrix cuts off is lost
      // to the next.
      data[i + n] = row[0] * r + row[1] * g + row[2] * b + row[3] * a + row[4];
    }
  }
}
