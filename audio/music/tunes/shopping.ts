/*
 * Builds the single piece IngameSound1 from a band of six and three eight-bar sections, 96 beats
 * or 48 seconds at 120 a minute. Clarinet and trombone have written melodies, while piano, bass,
 * snaps and brush follow short patterns. In the first two sections the answering player rests for
 * the odd bars and comes in during the second half of the even ones, so the two rarely overlap. In
 * the third the trombone plays softly under the clarinet instead.
 */
import { bass, beat, chords } from '../accompaniment.ts';
import { type Sounds } from '../../engine/recipe.ts';
import { music } from '../tune.ts';

/**
 * Eight bars for the first and third sections. The comma puts two chords in bar 7, half a bar
 * each, and the clarinet follows: d5/8 f5 a5/4 fills the Dm half, and g5/8 f5 d5 b4 the G7 half.
 * The four-bar bass pattern fits twice, so its closing 1.57 falls in bars 4 and 8.
 */
const STROLL = 'C Am Dm G7 C A7 Dm,G7 C';

/** Level 1: a swinging stroll past the shop windows. The clarinet asks and the trombone answers, then the other way round. C major. */
export const sounds: Sounds = {
  IngameSound1: music({
    beatsPerMinute: 120,
    beatsPerBar: 4,
    swing: 0.64,
    band: {
      clarinet: { plays: 'clarinet', level: 0, side: -0.2 },
      trombone: { plays: 'trombone', level: -1, side: 0.3 },
      piano: { plays: 'piano', level: -11, side: 0.25 },
      bass: { plays: 'bass', level: -4 },
      snaps: { plays: 'rim', level: -12 },
      brush: { plays: 'hat', level: -17 },
    },
    sections: [
      {
        chords: STROLL,
        clarinet: `e5/8' g5' r e5' g5/4 r | a5/8 g5 e5 c5 e5/4 r | f5/8' a5' r f5' a5/4 r | b5/8 a5 g5 f5 d5/4 r |
                   e5/8' g5' r e5' c6/4 r | a5/8 g5 e5 c#5 e5/4 r | d5/8 f5 a5/4 g5/8 f5 d5 b4 | c5/4' e5/8 g5 c5/4' r`,
        trombone: `mp r/1 | r/2 r/4 a4/8 c5 | r/1 | r/2 r/4 g4/8 b4 |
                  r/1 | r/2 r/4 a4/8 c#5 | r/1 | r/2 r/4 g4/4'`,
        piano: chords('.x.x', 62, 0.4),
        bass: bass('1.5.|1.5.|1.5.|1.57'),
        snaps: beat('.x.x'),
        brush: beat('x.xox.xo'),
      },
      {
        chords: 'F F#dim C/G A7 D7 D7 G7 G7',
        trombone: `a4/4. c5/8 a4/4 f4 | a4/4. f#4/8 a4/2 | g4/4. e4/8 g4/4 c4 | e4/4 g4 c#4 e4 |
                  f#4/4. a4/8 f#4/4 d4 | c4/8 d4 f#4 a4 c5/4 a4 | b4/4. g4/8 b4/4 g4 | f4/8 d4 b3 a3 g3/4' r`,
        clarinet: `mp r/1 | r/2 eb5/8' r c5' r | r/1 | r/2 c#5/8 e5 g5/4 |
                   r/1 | r/2 f#5/8' r a5' r | r/1 | r/2 g5/8 f5 d5 b4`,
        piano: chords('x..x..x.|..x..x..', 62, 0.5),
        bass: bass('1358|8531'),
        snaps: beat('.x.x'),
        brush: beat('x.xox.xo'),
      },
      {
        chords: STROLL,
        clarinet: `e5/8' g5' r e5' g5/4 r | a5/8 g5 e5 c5 e5/4 r | f5/8' a5' r f5' a5/4 r | b5/8 a5 g5 f5 d5/4 r |
                   e5/8' g5' r e5' c6/4 b5/8 bb5 | a5/4 g5/8 e5 c#5/4 e5 | f5/8 a5 d5/4 b4/8 d5 g5 b4 | c5/4' g5/8 e5 c5/4' r`,
        trombone: `p g4/4' r c5/4' r | c5/4' r a4/4' r | a4/4' r d5/4' r | d5/4' r b4/4' g4/8 b4 |
                  c5/4' r e5/4' r | c#5/4' r a4/4' r | a4/4' r g4/4' r | e4/4' r g4/4' r`,
        piano: chords('.x.x|.x.xx...', 62, 0.4),
        bass: bass('1.5.|1.5.|1.5.|1.57'),
        snaps: beat('.x.x'),
        brush: beat('x.xox.xo'),
      },
    ],
  }),
};
