/*
 * Builds the single piece WinSound from a band and three eight-bar sections, 96 beats or 40
 * seconds at 144 a minute. The outer sections share their chords and most of their rhythm through
 * constants, and the middle one writes out its own. Steel drums lead at both ends and the trumpet
 * leads in between. Part names in a section, also those that come from the shared object, have to
 * match names in band.
 */
import { bass, beat, chords } from '../accompaniment.ts';
import { type Sounds } from '../../engine/recipe.ts';
import { music } from '../tune.ts';

/**
 * Eight bars, one chord each, and CLAPS is written for just this length. Its claps fall on steps
 * 5, 6 and 7 of bars 2, 4 and 8, where both steel drums have r/2, the second half of the bar.
 * Moving a rest in the tune means moving the claps too, and in the last section also the trumpet
 * and trombone, which join in there.
 */
const DANCE = 'Bb Bb F7 F7 Bb Eb F7 Bb';

// Where the tune stops, everybody claps: cha-cha-cha!
const CLAPS = beat('........|....xxx.|........|....xxx.|........|........|........|....xxx.');

/**
 * Spread last into the first and third sections, so a part of the same name written above the
 * spread would be lost. The middle section doesn't use it: it repeats the guitar, kick, shaker and
 * conga patterns by hand, so a change here doesn't reach it.
 */
const DANCING = {
  guitar: chords('..x...xo', 62, 0.5),
  bass: bass('1--5--8.|1--5--5.'),
  kick: beat('x...x...'),
  clap: CLAPS,
  shaker: beat('xoxoxoxo'),
  bongo: beat('..xo..x.'),
  conga: beat('...x..xx'),
};

/** The win screen: everybody dances and claps to steel drums and brass. Bb major. */
export const sounds: Sounds = {
  WinSound: music({
    beatsPerMinute: 144,
    beatsPerBar: 4,
    band: {
      steelDrum: { plays: 'steelDrum', level: 0, side: -0.2 },
      secondDrum: { plays: 'steelDrum', level: -6, side: 0.25 },
      trumpet: { plays: 'trumpet', level: 2, side: 0.15 },
      trombone: { plays: 'trombone', level: -5, side: -0.3 },
      guitar: { plays: 'steelGuitar', level: -10, side: 0.4 },
      bass: { plays: 'bass', level: 0 },
      kick: { plays: 'kick', level: -16 },
      clap: { plays: 'clap', level: -14 },
      shaker: { plays: 'shaker', level: -15 },
      bongo: { plays: 'highBongo', level: -14 },
      conga: { plays: 'lowConga', level: -13 },
    },
    sections: [
      {
        chords: DANCE,
        steelDrum: `d5/4 d5/8 eb5 r f5 r d5 | f5/4' bb5' r/2 | c5/4 c5/8 d5 r eb5 r c5 | f5/4' a5' r/2 |
                    d5/4 d5/8 eb5 r f5 r g5 | bb5/4. g5 eb5/4 | f5/8 g5 f5 eb5 d5/4 c5 | bb4/4' bb4' r/2`,
        secondDrum: `bb4/4 bb4/8 c5 r d5 r bb4 | d5/4' f5' r/2 | a4/4 a4/8 bb4 r c5 r a4 | c5/4' f5' r/2 |
                     bb4/4 bb4/8 c5 r d5 r eb5 | g5/4. eb5 bb4/4 | a4/4 c5 bb4 a4 | f4/4' f4' r/2`,
        ...DANCING,
      },
      {
        chords: 'Gm Dm Eb Bb Gm C7 F7 F7',
        trumpet: `bb4/4 bb4/8 a4 g4/4 d4 | a4/4 a4/8 g4 f4/4 d4 | g4/4 g4/8 f4 eb4/4 g4 | f4/2 d4/4 r |
                  bb4/4 bb4/8 a4 g4/4 bb4 | c5/4 bb4/8 g4 e4/4 g4 | a4/4. c5 a4/4 | f4/8 g4 a4 c5 eb5/4' r`,
        steelDrum: `mp r/1 | r/2 a5/8 f5 d5/4 | r/1 | r/4 f5/8 bb5 d5/4' r |
                    r/1 | r/2 e5/8 g5 bb5/4 | c5/8 f5 a5 f5 c5/4 a5 | r/2 r/4 f5/4'`,
        trombone: chords('x--x--x.', 53, 0.6),
        guitar: chords('..x...xo', 62, 0.5),
        bass: bass('1--5--8.'),
        kick: beat('x...x...'),
        clap: beat('..x...x.'),
        shaker: beat('xoxoxoxo'),
        conga: beat('...x..xx'),
      },
      {
        chords: DANCE,
        steelDrum: `f d5/4 d5/8 eb5 r f5 r d5 | f5/4' bb5' r/2 | c5/4 c5/8 d5 r eb5 r c5 | f5/4' a5' r/2 |
                    d5/4 d5/8 eb5 r f5 r g5 | bb5/4. c6 bb5/4 | a5/8 bb5 a5 g5 f5/4 eb5 | d5/4' bb5' r/2`,
        secondDrum: `bb4/4 bb4/8 c5 r d5 r bb4 | d5/4' f5' r/2 | a4/4 a4/8 bb4 r c5 r a4 | c5/4' f5' r/2 |
                     bb4/4 bb4/8 c5 r d5 r eb5 | g5/4. eb5 g5/4 | f5/4 c5 a4 c5 | bb4/4' d5' r/2`,
        trumpet: `r/1 | r/2 f4/8' bb4' d5/4' | r/1 | r/2 f4/8' a4' c5/4' |
                  r/1 | r/1 | r/1 | r/2 f4/8' bb4' d5/4'`,
        trombone: chords('x.....x.|....xxx.|x.....x.|....xxx.|x.....x.|x..x..x.|x..x..x.|x.x.xxx.', 53, 0.5),
        ...DANCING,
      },
    ],
  }),
};
