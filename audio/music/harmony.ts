import { noteNumber } from './pitch.ts';

/** A chord as distances in semitones above its root. */
export interface Chord {
  name: string;
  /** 0 is C. */
  root: number;
  tones: number[];
  /** The lowest note, if it isn't the root, as in "C/G" */
  bass: number;
}

const QUALITIES: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  6: [0, 4, 7, 9],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  dim: [0, 3, 6, 9],
  sus4: [0, 5, 7],
};

const root = (name: string) => noteNumber(`${name.toLowerCase()}0`) % 12;

function chord(name: string): Chord {
  const match = /^([A-G][#b]?)(maj7|m7|m|6|7|dim|sus4|)(?:\/([A-G][#b]?))?$/.exec(name);
  if (!match) throw new Error(`"${name}" is no chord`);
  const [, letter, quality, bass] = match;
  const low = root(letter);
  return { name, root: low, tones: QUALITIES[quality], bass: bass ? root(bass) : low };
}

/** "C Am Dm,G7 C": one word a bar, with a comma where the bar has two chords. */
export const chart = (text: string): Chord[][] =>
  text
    .trim()
    .split(/\s+/)
    .map((bar) => bar.split(',').map(chord));

/** The note of this name (0 is C) that lies nearest to another. */
export function nearest(name: number, to: number): number {
  const up = (((name - to) % 12) + 12) % 12;
  return up > 6 ? to + up - 12 : to + up;
}

/**
 * Three notes that sound the chord, moved as little as possible from the ones before, as a pianist's hand would.
 * Of four tones the root is left to the bass.
 */
export function voicing({ root: low, tones }: Chord, before: number[], centre: number): number[] {
  const names = (tones.length > 3 ? tones.slice(1) : tones).map((tone) => (low + tone) % 12);
  let best: number[] = [];
  let least = Infinity;
  for (let start = centre - 9; start <= centre + 3; start++) {
    if (!names.includes(start % 12)) continue;
    const hand = [start];
    for (let note = start + 1; hand.length < 3; note++) if (names.includes(note % 12)) hand.push(note);
    const moved = before.reduce((sum, note, k) => sum + Math.abs(note - hand[k]), 0);
    const astray = Math.abs(hand[1] - centre);
    if (moved + astray < least) {
      least = moved + astray;
      best = hand;
    }
  }
  return best;
}
