import { between, random } from '../engine/random.ts';
import { over, type Point } from '../engine/shape.ts';
import { gain, join, type Signal, silence } from '../engine/signal.ts';
import { type Speaker } from './speaker.ts';
import { say } from './speech.ts';
import { sound } from './throat.ts';
import { type Formants, type Phone } from './tract.ts';

interface Laugh {
  /** How many times "ha" */
  count: number;
  /** Times a second */
  rate?: number;
  /** Top of the arch that the laugh makes, against its start */
  rise?: number;
  /** Each "ha" against the one before */
  fading?: number;
  vowels?: Phone[];
  /** Starts higher or lower than the calm voice */
  pitch?: number;
  seed?: number;
}

/** Each "ha" is breath, then a tone that jumps up and falls; together they make an arch. */
export function laugh(speaker: Speaker, options: Laugh): Signal {
  const { count, rate = 5, rise = 1.35, fading = 0.9, vowels = ['â', 'â', 'a', 'ə'], seed = 3 } = options;
  const base = speaker.pitch * (options.pitch ?? 1);
  const chance = random(seed);
  const pitch: Point[] = [];
  const voice: Point[] = [[0, 0]];
  const breath: Point[] = [[0, 0]];
  const mouth: Point<Formants>[] = [];
  let time = 0.005;

  for (let i = 0; i < count; i++) {
    const part = i / Math.max(1, count - 1);
    const slot = (between(chance, 0.92, 1.08) * (1 + 0.025 * i)) / rate;
    const loud = Math.pow(fading, i) * between(chance, 0.9, 1.1);
    const arch = 1 + (rise - 1) * Math.sin(Math.PI * Math.min(1, part * 0.9 + 0.18));
    const hertz = base * arch * between(chance, 0.95, 1.05);
    const vowel = speaker.tract[vowels[Math.min(vowels.length - 1, Math.floor(part * vowels.length))]];
    const tone = time + slot * 0.36;
    const end = time + slot;

    breath.push(
      [time, 0],
      [time + 0.02, 0.8 * loud],
      [tone - 0.01, 0.64 * loud],
      [tone + 0.03, 0.12 * loud],
      [end - 0.01, 0],
    );
    voice.push([tone - slot * 0.09, 0], [tone + 0.02, loud], [tone + slot * 0.22, loud * 0.85], [end - slot * 0.07, 0]);
    pitch.push([tone - slot * 0.1, hertz * 0.95], [tone + 0.03, hertz * 1.12], [end - slot * 0.08, hertz * 0.78]);
    mouth.push([time, vowel], [tone + 0.05, vowel], [end - slot * 0.1, speaker.tract.ə]);
    time = end;
  }
  const timbre = { ...speaker.timbre, open: speaker.timbre.open + 0.04, bright: speaker.timbre.bright * 1.2 };
  return sound({ seconds: time + 0.03, pitch, voice, breath, mouth, timbre, seed });
}

/** Breath drawn in, with a small squeak: after laughing and between sobs, or in fright. */
export function gasp(speaker: Speaker, seconds: number, pitch = 1.6): Signal {
  const hertz = speaker.pitch * pitch;
  return sound({
    seconds,
    pitch: over(seconds, { 0: hertz * 0.85, 0.7: hertz * 1.15, 1: hertz }),
    voice: over(seconds, { 0: 0, 0.3: 0.1, 0.75: 0.16, 1: 0 }),
    breath: over(seconds, { 0: 0, 0.55: 0.75, 1: 0 }),
    mouth: over(seconds, { 0: speaker.tract.ə, 1: speaker.tract.e }),
    timbre: { ...speaker.timbre, open: 0.8, bright: 3500 },
    seed: 5,
  });
}

/** "Waa-ha", a stuttering breath, and a small dying "hə hə hə". */
export const sob = (speaker: Speaker, wail = 'wa:+5 ha+2!', whimper = 'hə+2 hə+1 hə:-2!'): Signal =>
  join(
    say(speaker, wail, { shaky: 0.8, breathy: 0.1 }),
    gain(gasp(speaker, 0.14, 1.5), 0.6),
    silence(0.03),
    gain(say(speaker, whimper, { shaky: 0.8, breathy: 0.2 }), 0.75),
    gain(gasp(speaker, 0.22, 1.7), 0.7),
  );

/** A long cry that swells and sinks. */
export function wail(speaker: Speaker, seconds: number, pitch = 1.3, seed = 4): Signal {
  const hertz = speaker.pitch * pitch;
  const { a, e, â, ə } = speaker.tract;
  return sound({
    seconds,
    pitch: over(seconds, { 0: hertz * 0.75, 0.12: hertz * 1.1, 0.5: hertz * 1.2, 0.85: hertz, 1: hertz * 0.7 }),
    voice: over(seconds, { 0: 0, 0.06: 0.9, 0.7: 1, 1: 0 }),
    breath: over(seconds, { 0: 0.1, 0.8: 0.1, 1: 0 }),
    mouth: over(seconds, { 0: e, 0.12: â, 0.8: a, 1: ə }),
    timbre: { ...speaker.timbre, rough: speaker.timbre.rough + 0.1, unsteady: 0.02, open: 0.55, bright: 8500 },
    tremble: { rate: 7, depth: 0.03, after: 0.15 },
    seed,
  });
}
