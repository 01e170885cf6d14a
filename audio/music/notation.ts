import { type Note } from './midi.ts';
import { noteNumber } from './pitch.ts';

/**
 * Reads a melody as musicians write it: "e5/8 g5 r a5/4. | c6/2 ...".
 * The length, as a part of a whole note, holds until another is given; a dot after it makes it half as long again.
 * "r" rests, "+" joins notes that sound together, and "'" cuts a note short.
 */
export function melody(text: string, beatsPerBar: number): Note[] {
  const notes: Note[] = [];
  let beat = 0;
  let beats = 1;
  text.split('|').forEach((bar, index) => {
    const start = index * beatsPerBar;
    for (const token of bar.trim().split(/\s+/)) {
      const match = /^(r|[a-g][a-g#b\d+]*)(?:\/(\d+)(\.?))?('?)$/.exec(token);
      if (!match) throw new Error(`bar ${index + 1}: "${token}" is no note`);
      const [, names, part, dot, short] = match;
      if (part) beats = (4 / Number(part)) * (dot ? 1.5 : 1);
      if (names !== 'r') {
        for (const name of names.split('+')) {
          notes.push({ beat, beats: beats * (short ? 0.45 : 0.94), pitch: noteNumber(name), force: accent(beat - start, beatsPerBar) });
        }
      }
      beat += beats;
    }
    if (Math.abs(beat - start - beatsPerBar) > 1e-6) throw new Error(`bar ${index + 1} has ${beat - start} beats: ${bar.trim()}`);
  });
  return notes;
}

/** The first beat leads, the middle of the bar follows, and what falls between beats is lightest. */
export function accent(beat: number, beatsPerBar: number): number {
  if (beat === 0) return 0.88;
  if (beat === beatsPerBar / 2) return 0.82;
  return Number.isInteger(beat) ? 0.78 : 0.7;
}
