/*
 * Filters a signal into a new array, carrying two stores from sample to sample. The three exports
 * share one loop, which works out low and band and derives high from them. The stores start at
 * zero on every call, so a signal filtered in pieces would not join up.
 */
import { clamp } from './shape.ts';
import { SAMPLE_RATE, type Signal } from './signal.ts';

type Hertz = number | ((time: number) => number);
type Kind = 'low' | 'high' | 'band';

/** Keeps what lies below, above or around a frequency, which may move over time. */
export const lowpass = (signal: Signal, hertz: Hertz, q = 0.7) => filter(signal, 'low', hertz, q);
export const highpass = (signal: Signal, hertz: Hertz, q = 0.7) => filter(signal, 'high', hertz, q);
export const bandpass = (signal: Signal, hertz: Hertz, q = 1) => filter(signal, 'band', hertz, q);

/** A state variable filter: stays stable while its frequency moves. */
function filter(signal: Signal, kind: Kind, hertz: Hertz, q: number): Signal {
  const out = new Float32Array(signal.length);
  const damping = 1 / q;
  let store1 = 0;
  let store2 = 0;
  let a1 = 0;
  let a2 = 0;
  let a3 = 0;
  const tune = (frequency: number) => {
    // Kept below half the sample rate, where the tangent would run off to infinity.
    const g = Math.tan((Math.PI * clamp(frequency, 10, SAMPLE_RATE * 0.45)) / SAMPLE_RATE);
    a1 = 1 / (1 + g * (g + damping));
    a2 = g * a1;
    a3 = g * a2;
  };
  if (typeof hertz === 'number') tune(hertz);
  for (let i = 0; i < signal.length; i++) {
    // A moving frequency is read every 16 samples, about 0.36 ms, starting with the first, so the
    // coefficients are set before use.
    if (typeof hertz === 'function' && i % 16 === 0) tune(hertz(i / SAMPLE_RATE));
    const rest = signal[i] - store2;
    const band = a1 * store1 + a2 * rest;
    const low = store2 + a2 * store1 + a3 * rest;
    store1 = 2 * band - store1;
    store2 = 2 * low - store2;
    // The raw band peaks at q, so damping brings its centre back to 1.
    out[i] = kind === 'low' ? low : kind === 'band' ? band * damping : signal[i] - damping * band - low;
  }
  return out;
}
