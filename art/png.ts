/**
 * A small PNG in full colour. The format keeps how far each value lies from a guess made of its neighbours;
 * where a value may be a tone off, far fewer such distances occur, and they pack into two thirds.
 */
import { promisify } from 'node:util';
import { deflate, gzipSync } from 'node:zlib';

export interface Pixels {
  data: Uint8Array;
  info: { width: number; height: number; channels: number };
}

const SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex');
const COLOUR_TYPE = { opaque: 2, withAlpha: 6 };
const PAETH = 4;

/** No value is seen more than one step of 255 off; two would show as bands. What is clear stays clear, and nothing else becomes so. */
export async function nearPng(pixels: Pixels): Promise<Buffer> {
  const { width, height, channels } = pixels.info;
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  header.set([8, channels === 4 ? COLOUR_TYPE.withAlpha : COLOUR_TYPE.opaque], 8);
  const packed = await promisify(deflate)(distances(pixels), { level: 9, memLevel: 9 });
  return Buffer.concat([SIGNATURE, chunk('IHDR', header), chunk('IDAT', packed), chunk('IEND', Buffer.alloc(0))]);
}

function distances({ data, info: { width, height, channels } }: Pixels): Uint8Array {
  const row = width * channels;
  const decoded = new Uint8ClampedArray(data.length);
  const rows = new Uint8Array(data.length + height);
  for (let y = 0, at = 0, written = 0; y < height; y++) {
    rows[written++] = PAETH;
    for (let x = 0; x < row; x++, at++) {
      const first = x < channels;
      const guess = paeth(first ? 0 : decoded[at - channels]!, decoded[at - row] ?? 0, first ? 0 : decoded[at - row - channels] ?? 0);
      const alpha = channels === 4 ? data[at - (x % 4) + 3]! : 255;
      const isAlpha = x % channels === 3;
      // The fainter a pixel, the less its colour matters.
      const leeway = isAlpha ? Number(alpha > 1 && alpha < 255) : Math.min(255, Math.floor(255 / alpha));
      const step = 2 * leeway + 1;
      decoded[at] = guess + Math.round((data[at]! - guess) / step) * step;
      rows[written++] = decoded[at]! - guess;
    }
  }
  return rows;
}

/** The format's own guess: the neighbour nearest to what the slope of all three suggests. */
function paeth(left: number, above: number, corner: number): number {
  const [toLeft, toAbove, toCorner] = [Math.abs(above - corner), Math.abs(left - corner), Math.abs(left + above - 2 * corner)];
  return toLeft <= toAbove && toLeft <= toCorner ? left : toAbove <= toCorner ? above : corner;
}

/** A gzip file ends with this checksum and a length; Node has no function for it before 20.15. */
const crc32 = (bytes: Buffer): number => gzipSync(bytes, { level: 0 }).subarray(-8).readUInt32LE();

function chunk(type: string, content: Buffer): Buffer {
  const whole = Buffer.concat([Buffer.alloc(4), Buffer.from(type), content, Buffer.alloc(4)]);
  whole.writeUInt32BE(content.length);
  whole.writeUInt32BE(crc32(whole.subarray(4, -4)), whole.length - 4);
  return whole;
}
