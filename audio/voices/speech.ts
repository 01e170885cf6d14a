import { type Point } from '../engine/shape.ts';
import { type Signal } from '../engine/signal.ts';
import { type Speaker } from './speaker.ts';
import { sound } from './throat.ts';
import { type Formants, type Phone } from './tract.ts';

/** How a character feels changes every syllable. */
export interface Mood {
  /** Semitones above the calm voice */
  higher?: number;
  /** 1.2 is a fifth faster. */
  faster?: number;
  /** Smiling lips */
  smile?: boolean;
  /** A shaking voice, 0 to 1 */
  shaky?: number;
  /** Breath beside the tone, 0 to 1 */
  breathy?: number;
}

export const MOODS = {
  happy: { higher: 1, faster: 1.08, smile: true },
  proud: { higher: 1, smile: true },
  sad: { faster: 0.85, shaky: 0.6, breathy: 0.15 },
  cross: { shaky: 0.3 },
  scared: { higher: 2, faster: 1.1, shaky: 1, breathy: 0.25 },
} satisfies Record<string, Mood>;

interface Syllable {
  consonant: string;
  vowel: Phone;
  /** Parts of a plain syllable */
  length: number;
  semitones: number;
  /** The pitch at the end, against that of the syllable */
  ending: number;
  pause: number;
}

/**
 * Wordless speech from syllables, as in "hu ra:+7 ye::+5!".
 * A syllable is a consonant (m n w y b d g h, or none), a vowel (a e i o u ə, or a hummed m or n), a ":" for
 * each half length more, and semitones up or down. "?" lets it rise, "!" lets it fall, "," rests after it.
 */
export function say(speaker: Speaker, text: string, mood: Mood = {}): Signal {
  const plain = 0.19 / (speaker.pace * (mood.faster ?? 1));
  const phone = (name: Phone): Formants => speaker.tract[mood.smile && name === 'a' ? 'â' : name];

  const pitch: Point[] = [];
  const voice: Point[] = [[0, 0]];
  const breath: Point[] = [[0, 0]];
  const mouth: Point<Formants>[] = [];
  let time = 0.01;

  const syllables = text.trim().split(/\s+/).map(read);
  syllables.forEach((syllable, index) => {
    const { consonant, vowel } = syllable;
    const isHummed = /[mnwy]/.test(consonant);
    const closed = consonant === '' ? 0.01 : consonant === 'h' ? 0.05 : isHummed ? 0.07 : 0.055;
    const opening = /[wy]/.test(consonant) ? 0.11 : 0.055;
    const opened = time + closed;
    const end = time + Math.max(plain * syllable.length, closed + opening + 0.03);
    const isLast = index === syllables.length - 1 || syllable.pause > 0;

    const hertz = speaker.pitch * semitones((mood.higher ?? 0) + syllable.semitones * speaker.melody);
    // Within a phrase the voice slides from note to note while the mouth is closed.
    const isFirst = index === 0 || syllables[index - 1].pause > 0;
    pitch.push([isFirst ? time : time + Math.max(closed, 0.07), hertz * 0.96]);
    pitch.push([opened + 0.03 + (end - opened) * 0.35, hertz * 1.05], [end, hertz * syllable.ending]);

    if (consonant && consonant !== 'h')
      mouth.push([time, phone(consonant as Phone)], [opened, phone(consonant as Phone)]);
    else mouth.push([time, phone(vowel)]);
    mouth.push([opened + opening, phone(vowel)], [end - 0.015, phone(vowel)]);

    const hum = consonant === 'h' ? 0 : isHummed ? 0.5 : 0.14;
    if (consonant) voice.push([time + 0.012, hum], [opened - 0.002, hum]);
    const stress = syllable.length > 1 ? 1 : 0.82;
    const lull = isLast ? 0 : syllables[index + 1].consonant === '' ? 0.75 : 0.4;
    voice.push([opened + 0.02, stress], [opened + (end - opened) * 0.5, stress * 0.95], [end - 0.01, lull]);

    if (consonant === 'h') breath.push([time, 0], [time + 0.02, 0.7], [opened + 0.02, mood.breathy ?? 0]);
    else if (consonant && !isHummed)
      breath.push([opened - 0.004, 0], [opened, 0.9], [opened + 0.014, mood.breathy ?? 0]);
    else breath.push([opened, mood.breathy ?? 0]);
    breath.push([end - 0.01, isLast ? 0 : (mood.breathy ?? 0)]);

    time = end + syllable.pause / speaker.pace;
    if (syllable.pause) voice.push([time, 0]);
  });

  const shaky = mood.shaky ?? 0;
  return sound({
    seconds: time + 0.04,
    pitch,
    voice,
    breath,
    mouth,
    timbre: speaker.timbre,
    tremble: { rate: 5 + 2.5 * shaky, depth: 0.012 + 0.025 * shaky },
    seed: seedOf(text),
  });
}

const semitones = (count: number) => Math.pow(2, count / 12);

const SYLLABLE = /^([mnwybdgh]?)([aâeiouəmn])(:*)([+-]\d+)?([?!]?)(,*)$/;

function read(token: string): Syllable {
  const match = SYLLABLE.exec(token);
  if (!match) throw new Error(`"${token}" is no syllable`);
  const [, consonant, vowel, longer, up, tone, rest] = match;
  return {
    consonant,
    vowel: vowel as Phone,
    length: 1 + longer.length / 2,
    semitones: Number(up ?? 0),
    ending: tone === '?' ? 1.3 : tone === '!' ? 0.72 : 0.93,
    pause: rest.length * 0.12,
  };
}

/** Each phrase gets its own small unevenness, and the same one in every build. */
const seedOf = (text: string) => [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
