/** Pimsy before she sits down to work: in the room with her bunny, then at her mother's side. */
import { type SideMood, sideMood } from '../../../characters/pimsy/side-moods.ts';
import { EVERYDAY_MOODS, pimsyStates } from '../../../characters/pimsy/states.ts';
import { define } from '../../../library/define.ts';

/**
 * The dress is the one she wears in the ball game, so it stays the same when the state changes to
 * or from playball.
 */
const inTheRoom = (mood: SideMood) => sideMood(mood, { dress: { of: 'Baby34Dresscopy2' } });

// In Mc_Babystnd1 the rows count from 0, so [0, 6] runs from normal to playball and leaves out
// blank, row 7. A row added before blank needs both spans widened. Most moods name a sound as
// their third item; playball names none, because its clip starts and hushes its own.
define({
  Babystnd34normal: inTheRoom('normal'),
  Babystnd34cry: inTheRoom('cry'),
  Babystnd34laugh: inTheRoom('laugh'),
  Babystnd34watch: inTheRoom('watch'),
  Babystnd34tense: inTheRoom('tense'),
  Babystnd34sobing: inTheRoom('sobbing'),

  Mc_Babystnd1: pimsyStates([
    ['normal', 'Babystnd34normal'],
    ['cry', 'Babystnd34cry', 'crySND'],
    ['laugh', 'Babystnd34laugh', 'laughSND'],
    ['watch', 'Babystnd34watch', 'watchSND'],
    ['tense', 'Babystnd34tense', 'tenseSND'],
    ['sobbing', 'Babystnd34sobing', 'sobbingSND'],
    ['playball', 'Babyplayball'],
    ['blank'],
  ], {
    pressed: [0, 6],
    shaded: [0, 6],
    hit: { x: -7.1, y: -18.2, scale: [1.006, 1.022] },
    shadow: { of: '_32', x: -100.7, y: 153.2, scale: [.736, .592] },
  }),

  Mc_Babystandinginmomside: pimsyStates([
    ...EVERYDAY_MOODS,
    ['blank'],
  ], {
    pressed: [0, 5],
    shaded: [0, 5],
    hit: { x: -1.1, y: -69.1, scale: [1.088, .765] },
    shadow: { of: '_32', x: -70, y: 159.3, scale: [.7, .69] },
  }),
});
