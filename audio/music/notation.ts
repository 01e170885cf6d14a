import { type Note } from './midi.ts';
import { noteNumber } from './pitch.ts';

/**
 * Reads a melody as musicians write it: "e5/8 g5 r a5/4. | c6/2 ...".
 * The length, as a part of a whole note, holds until another is given; a dot after it makes it half as long again.
 * "r" rests, "+" joins notes that sound together, "'" cuts a note short, and p, mp, mf and f say how loud it goes on.
 */
export function melody(text: string, beatsPerBar: number): Note[] {
  const notes: Note[] = [];
  let beat = 0;
  let beats = 1;
  let strength = DYNAMICS.mf;
  text.split('|').forEach((bar, index) => {
    const start = index * beatsPerBar;
    for (const token of bar.trim().split(/\s+/)) {
      if (token in DYNAMICS) {
        strength = DYNAMICS[token];
        continue;
      }
      const match = /^(r|[a-g][a-g#b\d+]*)(?:\/(\d+)(\.?))?('?)$/.exec(token);
      if (!match) throw new Error(`bar ${index + 1}: "${token}" is no note`);
      const [, names, part, dot, short] = match;
      if (part) beats = (4 / Number(part)) * (dot ? 1.5 : 1);
      if (names !== 'r') {
        for (const pitch of names.split('+').map(noteNumber)) {
          // Players lean into the high notes of a phrase.
          const force = strength * (accent(beat - start, beatsPerBar) + (pitch - 72) * 0.004);
          notes.push({ beat, beats: beats * (short ? 0.45 : 0.94), pitch, force });
        }
      }
      beat += beats;
    }
    if (Math.abs(beat - start - beatsPerBar) > 1e-6)
      throw new Error(`bar ${index + 1} has ${beat - start} beats: ${bar.trim()}`);
  });
  return notes;
}

const DYNAMICS: Record<string, number> = { p: 0.65, mp: 0.8, mf: 1, f: 1.12 };

/** The first beat leads, the middle of the bar follows, and what falls between beats is lightest. */
export function accent(beat: number, beatsPerBar: number): number {
  if (beat === 0) return 0.88;
  if (beat === beatsPerBar / 2) return 0.82;
  return Number.isInteger(beat) ? 0.78 : 0.7;
}
