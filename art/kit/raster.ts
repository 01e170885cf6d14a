/** SVG to pixels. */
import { renderAsync, Resvg } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';

const font = { loadSystemFonts: false };

/**
 * The renderer breaks off when something blurred lies wholly outside the picture.
 * So it is given a sheet on which everything lies, and the picture is cut out of that.
 */
export async function raster(svg: string, scale = 1): Promise<Sharp> {
  const [, width, height] = /width="([\d.]+)" height="([\d.]+)"/.exec(svg)!.map(Number) as [number, number, number];
  const all = new Resvg(svg, { font }).getBBox() ?? { x: 0, y: 0, width, height };
  const left = Math.max(0, Math.ceil(-all.x));
  const top = Math.max(0, Math.ceil(-all.y));
  const wide = left + Math.max(width, Math.ceil(all.x + all.width));
  const high = top + Math.max(height, Math.ceil(all.y + all.height));
  if (wide * high * scale * scale > 1e8) throw new Error(`The drawing reaches too far beyond its picture of ${width} by ${height}`);
  const sheet = svg.replace(
    /<svg [^>]*>/,
    `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${high}" viewBox="${-left} ${-top} ${wide} ${high}">`,
  );
  const drawn = await renderAsync(sheet, { font, fitTo: { mode: 'zoom', value: scale } });
  const cut = await sharp(drawn.asPng())
    .extract({ left: left * scale, top: top * scale, width: Math.round(width * scale), height: Math.round(height * scale) })
    .raw().toBuffer({ resolveWithObject: true });
  return sharp(cut.data, { raw: cut.info });
}
