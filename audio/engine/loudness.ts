import { gain, peakOf, SAMPLE_RATE, samplesIn, type Signal } from './signal.ts';

/** Loudness as the ear weighs it (ITU-R BS.1770, in LUFS), pauses left out. */
export function loudness(channels: Signal[]): number {
  const weighted = channels.map(weigh);
  const length = weighted[0].length;
  const block = Math.min(length, samplesIn(0.4));
  const powers: number[] = [];
  for (let start = 0; start + block <= length; start += samplesIn(0.1)) {
    let power = 0;
    for (const channel of weighted) {
      for (let i = start; i < start + block; i++) power += channel[i] * channel[i];
    }
    powers.push(power / block);
  }
  const audible = powers.filter((p) => lufs(p) > -70);
  const gate = lufs(mean(audible)) - 10;
  return lufs(mean(audible.filter((p) => lufs(p) > gate)));
}

const lufs = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12);
const mean = (list: number[]) => list.reduce((sum, x) => sum + x, 0) / (list.length || 1);

/** The standard's two filters for 44.1 kHz: the head's lift of the treble, and less bass. */
function weigh(signal: Signal): Signal {
  if (SAMPLE_RATE !== 44100) throw new Error('the loudness filters are for 44.1 kHz');
  const lifted = biquad(signal, [1.53084123, -2.65097999, 1.16907907], [-1.66365511, 0.71259542]);
  return biquad(lifted, [1, -2, 1], [-1.98916967, 0.98919903]);
}

function biquad(signal: Signal, [b0, b1, b2]: number[], [a1, a2]: number[]): Signal {
  let x1 = 0;
  let x2 = 0;
  let y1 = 0;
  let y2 = 0;
  return signal.map((x) => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = y;
    return y;
  });
}

const PEAK_LIMIT = 0.84;
const highest = (channels: Signal[]) => Math.max(...channels.map(peakOf));

/** Brings a sound to the wanted loudness; peaks over the limit are rounded off, not cut. */
export function level(channels: Signal[], target: number): Signal[] {
  let out = channels;
  // Rounding peaks takes some loudness away again, so come closer in a few steps.
  for (let step = 0; step < 4; step++) {
    const missing = target - loudness(out);
    if (Math.abs(missing) < 0.1 && highest(out) <= PEAK_LIMIT) break;
    const louder = out.map((c) => gain(c, Math.pow(10, missing / 20)));
    out = highest(louder) > PEAK_LIMIT ? louder.map((c) => c.map(round)) : louder;
  }
  return out;
}

const KNEE = 0.6 * PEAK_LIMIT;

function round(value: number): number {
  const size = Math.abs(value);
  if (size <= KNEE) return value;
  return Math.sign(value) * (KNEE + (PEAK_LIMIT - KNEE) * Math.tanh((size - KNEE) / (PEAK_LIMIT - KNEE)));
}
