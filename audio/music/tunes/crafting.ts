/*
 * Describes one looping tune as data, which music() turns into a recipe. Its three sections have
 * eight bars of four beats, so a round lasts 96 beats, or 45 seconds at 128 beats a minute.
 * Strings are read as written-out melodies, while patterns take their notes from the section's
 * chords; a player left out of a section rests.
 */
import { bass, beat, broken } from '../accompaniment.ts';
import { type Sounds } from '../../engine/recipe.ts';
import { music } from '../tune.ts';

/**
 * Eight bars for the outer sections. The seventh is shared: its first two beats are Am, the last
 * two D7, so the banjo's "..2...3." plucks one note from each. Written melodies don't follow a
 * change here; they must be altered by hand.
 */
const WORK = 'G C D7 G G Am Am,D7 G';

/**
 * Each bar must add up to four beats, or melody() throws. Lengths carry over bar lines, so the
 * fifth bar says "/4" again after the eighths before it. A quarter with "'" sounds for 0.45 of a
 * beat but still takes up a whole one.
 */
const TIPTOE = `g3/4' d3' g3' d3' | c3/4' g3' e3' g3' | d3/4' a3' f#3' a3' | g3/4' d3' g3/8' f#3' e3' d3' |
                g3/4' d3' g3' d3' | a3/4' e3' c3' e3' | a3/4' e3' d3' f#3' | g3/4' d3' r/8 d3' e3' f#3'`;

/** Level 2: small hands at work. The marimba knocks twice and laughs, the bassoon tiptoes below. G major. */
export const sounds: Sounds = {
  IngameSound2: music({
    beatsPerMinute: 128,
    beatsPerBar: 4,
    echo: 30,
    band: {
      marimba: { plays: 'marimba', level: 0, side: -0.2 },
      bassoon: { plays: 'bassoon', level: 4, side: 0.2 },
      oboe: { plays: 'oboe', level: 2, side: 0.1 },
      banjo: { plays: 'banjo', level: -8, side: 0.35 },
      bass: { plays: 'bass', level: 0 },
      tick: { plays: 'highBlock', level: -14 },
      tock: { plays: 'lowBlock', level: -13 },
      shaker: { plays: 'shaker', level: -16 },
    },
    sections: [
      {
        chords: WORK,
        marimba: `d5/8 d5 g5/4 d5/8 d5 b4/4 | e5/8 e5 g5/4 e5/8 e5 c5/4 | d5/8 f#5 a5 f#5 c6 a5 f#5 d5 | b5/4' g5' d5' r |
                  d5/8 d5 g5/4 d5/8 d5 b4/4 | e5/8 e5 a5/4 e5/8 e5 c5/4 | c5/8 e5 a5 g5 f#5 e5 d5 f#5 | g5/4' d5/8 b4 g4/4' r`,
        bassoon: TIPTOE,
        banjo: broken('..2...3.', 62, 1),
        tick: beat('x...x...'),
        tock: beat('..x...x.|..x...x.|..x...x.|..x...xx'),
      },
      // The sewing machine runs, and somebody sings to it.
      {
        chords: 'Em B7 Em Am D7 G A7 D7',
        oboe: `g5/2 f#5/4 e5 | d#5/2 b4 | e5/2 g5/4 b5 | a5/2 e5 |
               a5/2 f#5/4 d5 | g5/2 d5 | c#5/4 e5 g5 e5 | f#5/4 a5 d5 r`,
        marimba: `p e4/8 g4 b4 g4 e4 g4 b4 g4 | d#4 f#4 b4 f#4 d#4 f#4 b4 f#4 | e4 g4 b4 g4 e4 g4 b4 g4 | e4 a4 c5 a4 e4 a4 c5 a4 |
                  f#4 a4 c5 a4 f#4 a4 c5 a4 | g4 b4 d5 b4 g4 b4 d5 b4 | g4 a4 c#5 a4 g4 a4 c#5 a4 | f#4 a4 c5 a4 mf f#4 a4 c5 c#5`,
        bass: bass('1...5...|1...5.3.', 40),
        shaker: beat('xoxoxoxo'),
        tock: beat('....x...'),
      },
      {
        chords: WORK,
        marimba: `d5/8 d5 g5/4 d5/8 d5 b4/4 | e5/8 e5 g5/4 e5/8 e5 c5/4 | d5/8 f#5 a5 f#5 c6 a5 f#5 d5 | b5/4' g5' d5' r |
                  g5/8 g5 b5/4 g5/8 g5 d5/4 | a5/8 a5 c6/4 a5/8 a5 e5/4 | c6/8 b5 a5 g5 f#5 e5 d5 f#5 | g5/4' d5/8 b4 g4/4' r`,
        oboe: `p b4/1 | c5 | a4/2 c5 | b4/4 r/4 r/8 d5 f#5 a5 |
               b4/1 | c5 | c5/2 a4 | b4/4' r/2.`,
        bassoon: TIPTOE,
        bass: bass('1...5...', 40),
        banjo: broken('.1.3.2.3', 62, 1),
        tick: beat('x...x...'),
        tock: beat('..x...x.|..x..xx.'),
        shaker: beat('xoxoxoxo'),
      },
    ],
  }),
};
