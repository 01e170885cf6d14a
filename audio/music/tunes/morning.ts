/*
 * Builds one piece, IngameSound3, by handing music a tempo, a band and three sections. Each
 * section gives its chords and a part for the players that sound in it, under the same names as in
 * band. Melodies are written out note by note, while harp, guitar, strings, bass and percussion
 * get short patterns. Every melody has eight bars to match the eight chords, so the piece is 24
 * bars of 3 beats: 72 beats, or 40 seconds at 108 a minute.
 */
import { bass, beat, broken, chords } from '../accompaniment.ts';
import { type Sounds } from '../../engine/recipe.ts';
import { music } from '../tune.ts';

/**
 * One chord for each bar, shared by the first and third sections. The melodies above it are fixed
 * notes, so a change of chord here needs both sections' tunes checked by hand. A bar has to add up
 * to six eighths: a4/8 d5 e5 is three, as the length carries on, and f#5/4 a5/8 is the other
 * three.
 */
const SUNRISE = 'D G D A7 D G A7 D';

/** Level 3: the sun comes up. A pan flute skips over harp and strings in a rolling 6/8, counted here as three beats. D major. */
export const sounds: Sounds = {
  IngameSound3: music({
    beatsPerMinute: 108,
    beatsPerBar: 3,
    echo: 60,
    band: {
      panFlute: { plays: 'panFlute', level: 0, side: -0.1 },
      clarinet: { plays: 'clarinet', level: -4, side: 0.3 },
      harp: { plays: 'harp', level: -10, side: -0.35 },
      guitar: { plays: 'steelGuitar', level: -13, side: 0.35 },
      strings: { plays: 'strings', level: -11 },
      bass: { plays: 'bass', level: -2 },
      triangle: { plays: 'triangle', level: -26 },
      shaker: { plays: 'shaker', level: -19 },
    },
    sections: [
      {
        chords: SUNRISE,
        panFlute: `a4/8 d5 e5 f#5/4 a5/8 | b5/4. g5 | a5/4 f#5/8 d5/4 f#5/8 | e5/4. r |
                   a4/8 d5 e5 f#5/4 a5/8 | b5/4 a5/8 g5/4 b5/8 | a5/4 g5/8 e5/4 c#5/8 | d5/4. r`,
        harp: broken('123432'),
        strings: chords('x-----', 62, 1),
        bass: bass('1--5--'),
        triangle: beat('x.....|......'),
      },
      {
        chords: 'G A F#m Bm Em G A7 A7',
        clarinet: `b4/4. d5 | c#5/4. e5 | a4/4. c#5 | b4/4. d5 |
                   b4/4. g4 | b4/4. d5 | c#5/4. e5 | g4/4 a4/8 b4/4 c#5/8`,
        panFlute: `b5/4 a5/8 g5/4 b5/8 | a5/4. e5 | a5/4 f#5/8 c#5/4 f#5/8 | f#5/4. d5 |
                   e5/8 f#5 g5 b5/4 g5/8 | d5/8 e5 g5 b5/4 d6/8 | c#6/4. a5 | e5/4. r`,
        harp: broken('1.3.2.'),
        guitar: chords('x.ox.o', 62, 0.8),
        strings: chords('x-----', 60, 1),
        bass: bass('1--5--|1--8--'),
        shaker: beat('xooxoo'),
      },
      {
        chords: SUNRISE,
        panFlute: `a4/8 d5 e5 f#5/4 a5/8 | b5/4. g5 | a5/4 f#5/8 d5/4 f#5/8 | e5/4 f#5/8 g5/4 e5/8 |
                   a4/8 d5 e5 f#5/4 a5/8 | d6/4 b5/8 g5/4 b5/8 | a5/4 g5/8 e5/4 c#5/8 | d5/4. r`,
        clarinet: `f#4/4. a4 | d5/4. b4 | f#4/4. a4 | c#5/4. g4 |
                   f#4/4. a4 | b4/4. d5 | c#5/4. g4 | f#4/8 a4 d5 f#5 e5 d5`,
        harp: broken('123432'),
        guitar: chords('x.ox.o', 62, 0.8),
        strings: chords('x-----', 62, 1),
        bass: bass('1--5--'),
        shaker: beat('xooxoo'),
        triangle: beat('x.....|......'),
      },
    ],
  }),
};
