import { highpass } from '../engine/filter.ts';
import { random } from '../engine/random.ts';
import { ease, glide, line, type Points, wave } from '../engine/shape.ts';
import { SAMPLE_RATE, type Signal, silence } from '../engine/signal.ts';
import { type Formants } from './tract.ts';

/** What makes two voices on the same note sound like two people, or like a person and a lion. */
export interface Timbre {
  /** Part of each cycle in which the vocal cords are open: 0.4 is pressed, 0.7 is soft. */
  open: number;
  /** Hertz above which the voice grows dull. */
  bright: number;
  /** Breath that mixes into the tone. */
  husky: number;
  /** Every second pulse weaker: 0 is clean, 0.4 growls. */
  rough: number;
  /** Small random wandering of the pitch. */
  unsteady: number;
  /** Lifts what lies above `from` hertz, so that the voice is near. */
  presence: { from: number; amount: number };
}

/** One uninterrupted utterance as curves over time. */
interface Utterance {
  seconds: number;
  /** Hertz */
  pitch: Points;
  /** Loudness of the tone, 0 to 1 */
  voice: Points;
  /** Loudness of the breath, 0 to 1 */
  breath?: Points;
  mouth: Points<Formants>;
  timbre: Timbre;
  /** Trembling: times a second, depth, and when it sets in */
  tremble?: { rate: number; depth: number; after?: number };
  seed?: number;
}

/** The vocal cords are computed this many times per sample, or their sharp edges would ring false. */
const OVERSAMPLING = 4;

/** Vocal cords and breath, sent through the resonances of a moving mouth. */
export function sound(utterance: Utterance): Signal {
  const { timbre, tremble = { rate: 5.5, depth: 0.01 } } = utterance;
  const chance = random(utterance.seed ?? 1);
  const pitchAt = glide(utterance.pitch);
  const voiceAt = line(utterance.voice);
  const breathAt = line(utterance.breath ?? [[0, 0]]);
  const mouth = resonances(utterance.mouth);
  const smoothing = [timbre.bright, 14000, 14000].map(
    (hertz) => 1 - Math.exp((-2 * Math.PI * hertz) / SAMPLE_RATE / OVERSAMPLING),
  );
  const smoothed = [0, 0, 0];

  let phase = 0;
  let cycles = 0;
  let strength = 1;
  let flutter = 0;
  let drift = 0;
  let bend = 1;
  let lastNoise = 0;

  const out = silence(utterance.seconds);
  for (let i = 0; i < out.length; i++) {
    const time = i / SAMPLE_RATE;
    if (i % 32 === 0) mouth.shape(time);
    if (i % 64 === 0) {
      flutter += 0.12 * ((chance() * 2 - 1) * 2.2 - flutter);
      drift += 0.006 * ((chance() * 2 - 1) * 9 - drift);
      const shaking = tremble.depth * ease((time - (tremble.after ?? 0)) / 0.15);
      bend = (1 + timbre.unsteady * (flutter + drift)) * (1 + shaking * wave(tremble.rate, time));
    }

    const step = (pitchAt(time) * bend) / SAMPLE_RATE / OVERSAMPLING;
    let isOpen = false;
    for (let k = 0; k < OVERSAMPLING; k++) {
      phase += step;
      if (phase >= 1) {
        phase -= 1;
        cycles++;
        strength = 1 + (chance() * 2 - 1) * 0.12 - (cycles % 2 ? timbre.rough : 0);
      }
      // The air flows as x² - x³ while the cords are open; what we hear is its change.
      const x = phase / timbre.open;
      isOpen = x < 1;
      let pulse = isOpen ? (2 * x - 3 * x * x) * strength : 0;
      for (let s = 0; s < 3; s++) pulse = smoothed[s] += smoothing[s] * (pulse - smoothed[s]);
    }

    const noise = chance() * 2 - 1;
    const hiss = noise - 0.25 * lastNoise;
    lastNoise = noise;
    const tone = voiceAt(time);
    const air = 0.32 * breathAt(time) + tone * timbre.husky * (isOpen ? 1 : 0.35);
    out[i] = mouth.pass(smoothed[2] * tone + hiss * air);
  }

  const clean = highpass(out, 120);
  const near = highpass(clean, timbre.presence.from, 0.6);
  return clean.map((v, i) => v + near[i] * timbre.presence.amount);
}

/** Five moving resonators in a row, and a sixth that stands for all higher ones. */
function resonances(mouth: Utterance['mouth']) {
  const tracks = [0, 1, 2, 3, 4].map((k) => glide(mouth.map(([time, formants]) => [time, formants[k]])));
  tracks.push(glide(mouth.map(([time, formants]) => [time, formants[4] * 1.27])));
  const poles = tracks.map(() => ({ a: 0, b: 0, c: 0, last: 0, before: 0 }));
  return {
    shape(time: number) {
      poles.forEach((pole, k) => {
        const hertz = tracks[k](time);
        const width = 60 + hertz * (k === 0 ? 0.09 : 0.06);
        pole.c = -Math.exp((-2 * Math.PI * width) / SAMPLE_RATE);
        pole.b = 2 * Math.exp((-Math.PI * width) / SAMPLE_RATE) * Math.cos((2 * Math.PI * hertz) / SAMPLE_RATE);
        pole.a = 1 - pole.b - pole.c;
      });
    },
    pass(input: number): number {
      let value = input;
      for (const pole of poles) {
        value = pole.a * value + pole.b * pole.last + pole.c * pole.before;
        pole.before = pole.last;
        pole.last = value;
      }
      return value;
    },
  };
}
