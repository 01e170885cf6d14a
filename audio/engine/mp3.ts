import { createMp3Encoder } from 'wasm-media-encoders';
import { SAMPLE_RATE, type Signal } from './signal.ts';

const FRAME = 1152;
/** Samples that the encoder puts before the sound. */
const ENCODER_DELAY = 576;

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

/** An MP3 that decodes to exactly the samples given: no gap in loops, no delay before taps. */
export async function encodeMp3(channels: Signal[], kilobits: number): Promise<Uint8Array> {
  const lame = await (encoder ??= createMp3Encoder());
  // Left to itself the encoder would lower the sample rate at low bitrates.
  const settings = {
    sampleRate: SAMPLE_RATE,
    outputSampleRate: SAMPLE_RATE,
    channels: channels.length,
    bitrate: kilobits,
  };
  lame.configure(settings as unknown as Parameters<typeof lame.configure>[0]);

  const chunks: Uint8Array[] = [];
  const step = FRAME * 40;
  for (let at = 0; at < channels[0].length; at += step) {
    const piece = channels.map((c) => c.subarray(at, at + step)) as [Float32Array, Float32Array];
    chunks.push(lame.encode(piece).slice()); // the encoder uses its buffer again
  }
  chunks.push(lame.finalize().slice());
  return withLengths(Buffer.concat(chunks), channels[0].length);
}

const BITRATES = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

/**
 * Puts a silent "Info" frame in front, which tells the decoder how many samples to drop at both
 * ends. Its layout is the one that LAME writes for constant bitrates.
 */
function withLengths(mp3: Uint8Array, samples: number): Uint8Array {
  const kilobits = BITRATES[mp3[2] >> 4];
  const mono = mp3[3] >> 6 === 3;
  const size = Math.floor((144000 * kilobits) / SAMPLE_RATE);

  let frames = 0;
  for (let at = 0; mp3[at] === 0xff; at += size + ((mp3[at + 2] >> 1) & 1)) frames++;
  const padding = frames * FRAME - samples - ENCODER_DELAY;

  const info = Buffer.alloc(size);
  info.set(mp3.subarray(0, 4));
  info[1] |= 1; // no checksum
  info[2] &= ~2; // no padding byte

  const tag = 4 + (mono ? 17 : 32);
  info.write('Info', tag);
  info.writeUInt32BE(0b1111, tag + 4); // frames, bytes, seek table and quality follow
  info.writeUInt32BE(frames, tag + 8);
  info.writeUInt32BE(mp3.length + size, tag + 12);
  for (let percent = 0; percent < 100; percent++) info[tag + 16 + percent] = Math.floor(percent * 2.56);
  info.writeUInt32BE(50, tag + 116);

  const lame = tag + 120;
  info.write('LAME3.100', lame);
  info[lame + 9] = 1; // constant bitrate
  info[lame + 10] = 170; // lowpass in units of 100 Hz
  info[lame + 20] = Math.min(255, kilobits);
  info.writeUIntBE((ENCODER_DELAY << 12) | padding, lame + 21, 3);
  info.writeUInt32BE(mp3.length + size, lame + 28);
  info.writeUInt16BE(checksum(info.subarray(0, lame + 34)), lame + 34);
  return Buffer.concat([info, mp3]);
}

function checksum(bytes: Uint8Array): number {
  let sum = 0;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = sum & 1 ? (sum >>> 1) ^ 0xa001 : sum >>> 1;
  }
  return sum;
}
