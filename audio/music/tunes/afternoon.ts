import { bass, beat, chords } from '../accompaniment.ts';
import { type Sounds } from '../../engine/recipe.ts';
import { music } from '../tune.ts';

/** The spare tune: a lazy afternoon in the garden, with thumb piano and ocarina over a bossa nova. Eb major. */
export const sounds: Sounds = {
  IngameSound5: music({
    beatsPerMinute: 96,
    beatsPerBar: 4,
    echo: 50,
    band: {
      kalimba: { plays: 'kalimba', level: 0, side: -0.15 },
      ocarina: { plays: 'ocarina', level: 2, side: 0.2 },
      guitar: { plays: 'guitar', level: -10, side: 0.3 },
      bass: { plays: 'bass', level: -2 },
      rim: { plays: 'rim', level: -17 },
      shaker: { plays: 'shaker', level: -18 },
    },
    sections: [
      {
        chords: 'Ebmaj7 Cm7 Fm7 Bb7 Ebmaj7 Cm7 Fm7,Bb7 Eb6',
        kalimba: `g4/8 bb4 r c5 bb4/4 g4 | eb5/4. d5/8 c5/4 g4 | ab4/8 c5 r eb5 c5/4 ab4 | d5/4. c5/8 bb4/2 |
                  g4/8 bb4 r c5 bb4/4 g4 | eb5/4. f5/8 g5/4 eb5 | f5/4 eb5/8 c5 d5/4 bb4 | eb5/2. r/4`,
        guitar: chords('x..x..x.|..x..x..', 62, 0.8),
        bass: bass('1--55--1', 41),
        rim: beat('x..x..x...x..x..'),
        shaker: beat('xoxoxoxo'),
      },
      {
        chords: 'Abmaj7 Gm7 Fm7 Bb7',
        ocarina: `c5/4. eb5/8 g5/2 | f5/4. d5/8 bb4/2 | ab4/4. c5/8 eb5/4 f5 | d5/2 bb4/4 r`,
        kalimba: `p r/2 ab4/8 c5 eb5 c5 | r/2 bb4/8 d5 f5 d5 | r/2 c5/8 ab4 c5/4 | r/4 f4/8 ab4 bb4 d5 f5/4`,
        guitar: chords('x..x..x.|..x..x..', 62, 0.8),
        bass: bass('1--55--1', 41),
        shaker: beat('xoxoxoxo'),
      },
      {
        chords: 'Ebmaj7 Cm7 Fm7,Bb7 Eb6',
        kalimba: 'g4/8 bb4 r c5 bb4/4 g4 | eb5/4. f5/8 g5/4 eb5 | f5/4 eb5/8 c5 d5/4 f5 | eb5/2. r/4',
        ocarina: 'p bb4/1 | c5/2 eb5 | c5/2 bb4 | g4/2. r/4',
        guitar: chords('x..x..x.|..x..x..', 62, 0.8),
        bass: bass('1--55--1', 41),
        rim: beat('x..x..x...x..x..'),
        shaker: beat('xoxoxoxo'),
      },
    ],
  }),
};
