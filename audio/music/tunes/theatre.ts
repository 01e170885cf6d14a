/*
 * Builds the single piece IngameSound4 from a band of ten and three eight-bar sections, 96 beats
 * or about 53 seconds at 108 a minute. The melody passes from bassoon to horn to clarinet, and the
 * other written parts answer or accompany it. The tuba takes over from the bass in the middle
 * section only. Each section lists just the players it needs, under their names in band.
 */
import { bass, beat, broken, chords } from '../accompaniment.ts';
import { type Sounds } from '../../engine/recipe.ts';
import { music } from '../tune.ts';

/**
 * Shared by the outer sections, whose tune is the same: the clarinet repeats the bassoon's melody
 * exactly one octave higher, so a correction to one belongs in the other too. Bar 7 has two chords
 * of half a bar each: g4/8 f4 e4 d4 goes with Gm and c#4 d4 e4 c#4 with A7. The bassoon's last
 * note in the third section is c#4, a semitone below the d4 that it opened the piece with.
 */
const PROWL = 'Dm Dm Gm A7 Dm Bb Gm,A7 Dm';

/** Level 4: somebody tiptoes through the jungle, and the brave horns come to help. D minor, F major in the middle. */
export const sounds: Sounds = {
  IngameSound4: music({
    beatsPerMinute: 108,
    beatsPerBar: 4,
    echo: 55,
    band: {
      bassoon: { plays: 'bassoon', level: 0, side: -0.2 },
      clarinet: { plays: 'clarinet', level: 1, side: 0.2 },
      horn: { plays: 'horn', level: -1, side: 0.1 },
      harp: { plays: 'harp', level: -11, side: -0.3 },
      strings: { plays: 'strings', level: -5 },
      tuba: { plays: 'tuba', level: -3 },
      bass: { plays: 'bass', level: -2 },
      bongo: { plays: 'highBongo', level: -13 },
      conga: { plays: 'lowConga', level: -19 },
      rattle: { plays: 'maracas', level: -17 },
    },
    sections: [
      {
        chords: PROWL,
        bassoon: `d4/8' r f4' r a4 g#4 a4/4 | f4/8' r d4' r a3/2 | g3/8' r bb3' r d4 c#4 d4/4 | e4/8' r c#4' r a3/2 |
                  d4/8' r f4' r a4 g#4 a4/4 | bb4/4 f4/8' r d4/2 | g4/8 f4 e4 d4 c#4 d4 e4 c#4 | d4/4' a3/8' r d4/4' r`,
        clarinet: `mp r/1 | r/2 a4/8 g#4 a4/4 | r/1 | r/2 e5/8 d5 c#5/4 |
                   r/1 | r/2 f5/8 e5 d5/4 | r/1 | r/2 r/4 d5/8' a4'`,
        bass: bass('1.5.'),
        bongo: beat('..o...xo'),
        conga: beat('x...x...'),
      },
      {
        chords: 'F C Dm Bb F C Gm A7',
        horn: `c4/4. f4/8 a4/2 | g4/4. e4/8 c4/2 | f4/4. e4/8 d4/4 a4 | bb4/2 f4 |
               a4/4. bb4/8 c5/4 a4 | g4/4. a4/8 g4/4 e4 | g4/4 bb4 d5 bb4 | a4/2 c#5`,
        clarinet: `p r/2 c5/8 f5 a5 c5 | r/2 e5/8 g5 c5/4 | r/2 f5/8 a5 f5/4 | r/2 d5/8 f5 bb5/4 |
                   r/2 c5/8 f5 a5 c5 | r/2 e5/8 g5 c5/4 | d5/2 g5 | e5/4 g5 e5/8 g5 a5 e5`,
        strings: chords('x.xxx.xx', 60, 0.6),
        tuba: bass('1.5.', 41),
        harp: broken('1-3-4-3-', 60),
        conga: beat('x..xx...'),
        rattle: beat('xoxoxoxo'),
      },
      {
        chords: PROWL,
        clarinet: `d5/8' r f5' r a5 g#5 a5/4 | f5/8' r d5' r a4/2 | g4/8' r bb4' r d5 c#5 d5/4 | e5/8' r c#5' r a4/2 |
                   d5/8' r f5' r a5 g#5 a5/4 | bb5/4 f5/8' r d5/2 | g5/8 f5 e5 d5 c#5 d5 e5 c#5 | d5/4' a4/8' r d5/4' r`,
        bassoon: `mp d3/4' a3' d3' a3' | d3/4' a3' f3/8 e3 d3/4' | g3/4' d3' g3' d3' | a3/4' e3' a3/8 g3 e3/4' |
                  d3/4' a3' d3' a3' | bb3/4' f3' bb3' f3' | g3/4' d3' a3' e3' | d3/4' a3' r/8 a3' bb3' c#4'`,
        horn: `p f4/1 | a4/2 f4 | bb4/1 | g4/2 c#5 | f4/2 d5 | bb4/2 d5 | bb4/2 a4 | f4/4 r/2.`,
        harp: broken('..3...5.', 64),
        bass: bass('1.5.'),
        bongo: beat('..o...xo|..ox..xx'),
        conga: beat('x...x...'),
        rattle: beat('xoxoxoxo'),
      },
    ],
  }),
};
