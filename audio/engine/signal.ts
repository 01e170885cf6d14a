/** A mono sound as samples from -1 to 1. Everything here is made at one sample rate. */
export type Signal = Float32Array;

export const SAMPLE_RATE = 44100;

export const samplesIn = (seconds: number) => Math.round(seconds * SAMPLE_RATE);
export const silence = (seconds: number): Signal => new Float32Array(samplesIn(seconds));

/** Some sounds keep time with a movement, which is drawn at 24 frames a second. */
export const frames = (count: number) => count / 24;

/** A signal computed from time in seconds. */
export function draw(seconds: number, value: (time: number) => number): Signal {
  const out = silence(seconds);
  for (let i = 0; i < out.length; i++) out[i] = value(i / SAMPLE_RATE);
  return out;
}

/** Multiplies by a number, or by an envelope over time. */
export function gain(signal: Signal, level: number | ((time: number) => number)): Signal {
  return typeof level === 'number' ? signal.map((v) => v * level) : signal.map((v, i) => v * level(i / SAMPLE_RATE));
}

export function peakOf(signal: Signal): number {
  let peak = 0;
  for (const v of signal) peak = Math.max(peak, Math.abs(v));
  return peak;
}

export const normalise = (signal: Signal, peak = 1) => gain(signal, peak / (peakOf(signal) || 1));

export function join(...signals: Signal[]): Signal {
  const out = new Float32Array(signals.reduce((sum, s) => sum + s.length, 0));
  let at = 0;
  for (const s of signals) {
    out.set(s, at);
    at += s.length;
  }
  return out;
}

/** Adds one signal into another; what reaches past the end is dropped. */
export function addInto(target: Signal, signal: Signal, seconds = 0, level = 1): Signal {
  const offset = samplesIn(seconds);
  const end = Math.min(signal.length, target.length - offset);
  for (let i = Math.max(0, -offset); i < end; i++) target[i + offset] += signal[i] * level;
  return target;
}

/** Adds one signal into a loop; what reaches past the end comes round to the start. */
export function addAround(loop: Signal, signal: Signal, seconds = 0, level = 1): Signal {
  const offset = samplesIn(seconds);
  for (let i = 0; i < signal.length; i++) {
    const at = (i + offset) % loop.length;
    loop[at < 0 ? at + loop.length : at] += signal[i] * level;
  }
  return loop;
}

export type Event = [seconds: number, signal: Signal, level?: number];

/** Several sounds, each at its moment and level, in one. */
export function scene(seconds: number, ...events: Event[]): Signal {
  const out = silence(seconds);
  for (const [at, signal, level] of events) addInto(out, signal, at, level);
  return out;
}

/** The same for a loop: tails come round to the start. */
export function round(seconds: number, ...events: Event[]): Signal {
  const out = silence(seconds);
  for (const [at, signal, level] of events) addAround(out, signal, at, level);
  return out;
}

/** Soft overdrive: fills out rough voices. */
export const drive = (signal: Signal, amount: number) => signal.map((v) => Math.tanh(v * amount) / Math.tanh(amount));

export function fade(signal: Signal, fadeIn: number, fadeOut: number): Signal {
  const out = signal.slice();
  const rise = samplesIn(fadeIn);
  const fall = samplesIn(fadeOut);
  for (let i = 0; i < Math.min(rise, out.length); i++) out[i] *= i / rise;
  for (let i = 0; i < Math.min(fall, out.length); i++) out[out.length - 1 - i] *= i / fall;
  return out;
}
