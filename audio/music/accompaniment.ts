import { type Chord, nearest, voicing } from './harmony.ts';
import { type Note } from './midi.ts';
import { accent } from './notation.ts';

/** Plays along with the chords of a section. */
export type Pattern = (bars: Chord[][], beatsPerBar: number) => Note[];

interface Step {
  sign: string;
  beat: number;
  beats: number;
  chord: Chord;
  force: number;
}

/**
 * Patterns are drawn a bar at a time, each sign an equal part of the bar: "." rests, "-" holds the note before.
 * With "|" between them several bars take turns.
 */
function steps(pattern: string, bars: Chord[][], beatsPerBar: number): Step[] {
  const drawn = pattern.split('|').map((bar) => bar.replace(/\s/g, ''));
  return bars.flatMap((chords, index) => {
    const signs = drawn[index % drawn.length];
    const beats = beatsPerBar / signs.length;
    return [...signs].flatMap((sign, k): Step[] => {
      if (sign === '.' || sign === '-') return [];
      let held = 1;
      while (signs[k + held] === '-') held++;
      const chord = chords[Math.floor((k / signs.length) * chords.length)];
      return [
        {
          sign,
          beat: index * beatsPerBar + k * beats,
          beats: held * beats,
          chord,
          force: accent(k * beats, beatsPerBar),
        },
      ];
    });
  });
}

/** The bass walks on the chord's own steps: 1 is its lowest note, then 3, 5, 6, 7 and 8 above the root. */
export const bass = (pattern: string, centre = 43): Pattern => (bars, beatsPerBar) =>
  steps(pattern, bars, beatsPerBar).map(({ sign, chord, ...step }) => {
    const low = nearest(chord.root, centre);
    const [, third, fifth, seventh = 12] = chord.tones;
    const above: Record<string, number> = { 3: third, 5: fifth, 6: 9, 7: seventh, 8: 12 };
    const pitch = sign === '1' ? nearest(chord.bass, centre) : low + above[sign];
    return { ...step, pitch, beats: step.beats * 0.9 };
  });

/** Whole chords, with smooth steps from one to the next: "x" is plain, "X" stronger, "o" softer. */
export const chords = (pattern: string, centre = 64, length = 0.9): Pattern => (bars, beatsPerBar) => {
  let hand: number[] = [];
  return steps(pattern, bars, beatsPerBar).flatMap(({ sign, chord, beat, beats, force }) => {
    hand = voicing(chord, hand, centre);
    // Fingers never land quite together.
    return hand.map((pitch, k) => ({
      beat: beat + k * 0.012,
      beats: beats * length,
      pitch,
      force: force * STRENGTH[sign],
    }));
  });
};

/** The chord's notes one by one: 1 to 3 from low to high, 4 to 6 the same an octave higher. */
export const broken = (pattern: string, centre = 64, ring = 1.6): Pattern => (bars, beatsPerBar) => {
  let hand: number[] = [];
  return steps(pattern, bars, beatsPerBar).map(({ sign, chord, ...step }) => {
    hand = voicing(chord, hand, centre);
    const index = Number(sign) - 1;
    return { ...step, pitch: hand[index % 3] + (index > 2 ? 12 : 0), beats: step.beats * ring };
  });
};

/** A drum: "x" is plain, "X" stronger, "o" softer. */
export const beat = (pattern: string): Pattern => (bars, beatsPerBar) =>
  steps(pattern, bars, beatsPerBar).map(({ sign, beat, force }) => ({
    beat,
    beats: 0.2,
    pitch: 0,
    force: force * STRENGTH[sign],
  }));

const STRENGTH: Record<string, number> = { x: 1, X: 1.2, o: 0.72 };
