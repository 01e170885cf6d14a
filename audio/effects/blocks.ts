import { bandpass, highpass, lowpass } from '../engine/filter.ts';
import { pink, white } from '../engine/noise.ts';
import { between, random } from '../engine/random.ts';
import { ease, hill, strike, wave } from '../engine/shape.ts';
import { addInto, draw, fade, gain, normalise, SAMPLE_RATE, samplesIn, type Signal, silence } from '../engine/signal.ts';

// Most effects are put together from these few things: something is struck, air moves, a tone slides.

export type Partial = [hertz: number, level: number, milliseconds: number];

/** Struck metal, wood or plastic: a few tones, each dying at its own pace. */
export function ping(partials: Partial[], seconds = 0.3): Signal {
  const out = draw(seconds, (time) => {
    let sum = 0;
    for (const [hertz, level, decay] of partials)
      sum += level * wave(hertz, time) * Math.exp((-time * 1000) / decay);
    return sum * Math.min(1, time / 0.0006);
  });
  return fade(out, 0, 0.01);
}

interface Puff {
  /** Hertz */
  from: number;
  to: number;
  attack?: number;
  decay: number;
  seed?: number;
}

/** A burst of air. */
export function puff({ from, to, attack = 0.0008, decay, seed = 1 }: Puff): Signal {
  const air = white(attack + decay * 6, random(seed));
  return gain(lowpass(highpass(air, from), to), strike(decay, attack));
}

type Curve = (time: number) => number;

/** Air rushing past: a band of noise that moves. */
export const whoosh = (seconds: number, hertz: Curve, loudness: Curve, { narrow = 1.2, seed = 1 } = {}): Signal =>
  gain(bandpass(pink(seconds, random(seed)), hertz, narrow), loudness);

/** A pure tone that slides; overtones make it reedier. */
export function tone(seconds: number, hertz: Curve, loudness: Curve, overtones: number[] = []): Signal {
  let phase = 0;
  return draw(seconds, (time) => {
    phase += hertz(time) / SAMPLE_RATE;
    let value = Math.sin(2 * Math.PI * phase);
    overtones.forEach((level, k) => (value += level * Math.sin(2 * Math.PI * (k + 2) * phase)));
    return value * loudness(time);
  });
}

/** Something soft and heavy lands. A tablet gives back only the overtones, from which the ear guesses the weight. */
export function thud(hertz = 75, decay = 0.06): Signal {
  const falling = (time: number) => hertz * (1 + 1.1 * Math.exp(-time / 0.015));
  return tone(decay * 6, falling, strike(decay, 0.0014), [0.7, 0.6, 0.45, 0.3, 0.2]);
}

/** Wood or rope that sticks and slips: so many jerks a second. */
export function creak(seconds: number, jerks: Curve, seed = 4): Signal {
  const chance = random(seed);
  const slips = silence(seconds);
  let passed = 0;
  let next = 1;
  for (let i = 0; i < slips.length; i++) {
    passed += jerks(i / SAMPLE_RATE) / SAMPLE_RATE;
    if (passed < next) continue;
    slips[i] = between(chance, 0.6, 1);
    next = passed + between(chance, 0.75, 1.25);
  }
  const out = silence(seconds);
  const board = [[430, 12], [980, 12.6], [1730, 12.6], [2650, 7.2]];
  for (const [hertz, level] of board) {
    const bending = (time: number) => hertz * (1 + (0.12 * time) / seconds);
    addInto(out, bandpass(slips, bending, 14), 0, level);
  }
  return normalise(out);
}

/** A small catch snaps in. */
export const latch = (seed = 1): Signal => {
  const out = ping([[1650, 0.5, 8], [2480, 0.4, 6], [3900, 0.25, 4], [620, 0.4, 9]], 0.12);
  return addInto(out, puff({ from: 900, to: 6000, decay: 0.003, seed }), 0, 0.8);
};

/** A swallow: a small upward plop. */
export const gulp = (hertz: number): Signal => tone(0.13, (time) => hertz + 420 * (time / 0.13) ** 2, hill(0.13, 0.8), [0.5, 0.3, 0.15]);

/** Noise that can go round: its end is blended into its start. */
export function steady(make: (seconds: number) => Signal, seconds: number, blend = 0.5): Signal {
  const long = make(seconds + blend);
  const length = samplesIn(seconds);
  const overlap = samplesIn(blend);
  const out = long.slice(0, length);
  for (let i = 0; i < overlap; i++) {
    const angle = (ease(i / overlap) * Math.PI) / 2;
    out[i] = long[i] * Math.sin(angle) + long[i + length] * Math.cos(angle);
  }
  return out;
}
