/** Pictures side by side with their names, to look at. */
import sharp, { type OverlayOptions } from 'sharp';
import { raster } from './raster.ts';

interface Shown {
  name: string;
  svg: string;
}

export async function contactSheet(shown: readonly Shown[], { scale = 1, back = '#cfe3ee', width = 1500 } = {}): Promise<Buffer> {
  const GAP = 12;
  const LINE = 15;
  const layers: OverlayOptions[] = [];
  let [x, y, row, right] = [GAP, GAP, 0, 0];
  for (const { name, svg } of shown) {
    const { data, info } = await (await raster(svg, scale)).png().toBuffer({ resolveWithObject: true });
    // A cell is at least 7 units wide per letter of the name: a 20-letter name under a picture 100
    // wide takes 140.
    const wide = Math.max(info.width, name.length * 7);
    // The x > GAP test keeps a picture wider than the sheet from leaving an empty row above it;
    // the sheet grows to hold it instead.
    if (x > GAP && x + wide + GAP > width) [x, y, row] = [GAP, y + row + LINE + GAP, 0];
    const text = `<text y="11" font-size="11" font-family="monospace" fill="#234">${name}</text>`;
    const label = `<svg xmlns="http://www.w3.org/2000/svg" width="${wide + 20}" height="${LINE}">${text}</svg>`;
    layers.push({ input: Buffer.from(label), left: x, top: y }, { input: data, left: x, top: y + LINE });
    x += wide + GAP;
    row = Math.max(row, info.height);
    right = Math.max(right, x);
  }
  // The last row was never added to y, so its height and label line are counted here.
  return sharp({ create: { width: right + 20, height: y + row + LINE + GAP, channels: 4, background: back } }).composite(layers).png()
    .toBuffer();
}
