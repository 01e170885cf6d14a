import { bass, broken, chords } from '../accompaniment.ts';
import { type Sounds } from '../../engine/recipe.ts';
import { music } from '../tune.ts';

/** The title: a waltz that opens its arms, a little wider each time. F major. */
export const sounds: Sounds = {
  WelcomeSound: music({
    beatsPerMinute: 120,
    beatsPerBar: 3,
    echo: 50,
    band: {
      celesta: { plays: 'celesta', level: 0, side: -0.15 },
      flute: { plays: 'flute', level: 0, side: 0.2 },
      guitar: { plays: 'guitar', level: -9, side: 0.35 },
      harp: { plays: 'harp', level: -10, side: -0.4 },
      strings: { plays: 'strings', level: -15 },
      bass: { plays: 'bass', level: -2 },
    },
    sections: [
      {
        chords: 'F Dm Gm C7 F Dm C7 F',
        celesta: `c5/4 a5/4. g5/8 | f5/2 d5/4 | d5/4 bb5/4. a5/8 | g5/2 e5/4 |
                  c5/4 c6/4. bb5/8 | a5/4 g5 f5 | g5/4. d5/8 e5/4 | f5/2 r/4`,
        guitar: chords('.xo'),
        bass: bass('1--|1--|1--|1-5'),
      },
      {
        chords: 'F Dm Gm C7 F Dm C7 F7',
        celesta: `c5/4 a5/4. g5/8 | f5/2 d5/4 | d5/4 bb5/4. a5/8 | g5/2 e5/4 |
                  c5/4 c6/4. bb5/8 | a5/4 g5 f5 | g5/4 bb5 e5 | f5/2 r/4`,
        flute: `p a4/2. | a4 | bb4 | c5/2 bb4/4 |
                a4/2. | d5 | bb4 | mp a4/4 c5 eb5`,
        guitar: chords('.xo'),
        harp: broken('1.2.3.|4.3.2.'),
        bass: bass('1--|1-5'),
      },
      {
        chords: 'Bb F Gm Dm Bb F/A G7 C7',
        flute: `f5/2 d5/4 | c5/2 f5/4 | bb5/2 g5/4 | a5/2 f5/4 |
                d5/4 f5 bb5 | a5/2 c6/4 | b5/2 g5/4 | c6/4 bb5 g5`,
        harp: broken('123432'),
        strings: chords('x-----', 60, 1),
        bass: bass('1--'),
      },
      {
        chords: 'F Dm Gm C7 F C7 F C7',
        celesta: `c5/4 a5/4. g5/8 | f5/2 d5/4 | d5/4 bb5/4. a5/8 | g5/2 e5/4 |
                  c5/4 c6/4. bb5/8 | g5/4. d5/8 e5/4 | f5/2. | r/4 g4 bb4`,
        flute: `p r/4 f5/4. e5/8 | d5/2 a4/4 | r/4 g5/4. f5/8 | e5/2 c5/4 |
                r/4 a5/4. g5/8 | e5/4. bb4/8 c5/4 | a4/2. | r/2.`,
        guitar: chords('.xo'),
        harp: broken('1.2.3.|4.3.2.'),
        strings: chords('x-----', 60, 1),
        bass: bass('1--|1-5'),
      },
    ],
  }),
};
