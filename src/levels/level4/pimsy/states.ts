/** Pimsy in the play: her states in the row at the back and in the finale, in the middle of the stage, and in the open cage. */
import { DANCE_SPOT } from '../../../characters/pimsy/costume/dance.ts';
import { type PimsyState, pimsyStates } from '../../../characters/pimsy/states.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { stateClip } from '../../../library/states.ts';

const MOODS: readonly PimsyState[] = [
  ['normal', 'bodyBabynormalwithshoe'],
  ['watch', 'bodyBabyhappywithshoe', 'watchSND'],
  ['tense', 'bodyBabywatchtenseshoe', 'tenseSND'],
  ['sobbing', 'bodyBabysobbingshoe', 'sobbingSND'],
  ['cry', 'bodyBabycrywithshoe', 'crySND'],
];
/** The dance is drawn about a point of its own, which has to lie where she stands. */
const DANCE: PimsyState = ['dance', { of: 'gfgfcopy', pivot: DANCE_SPOT }];
const shadow = { of: '_32', x: -71.4, y: 144, scale: [.702, .672] } as const;

const IN_THE_CAGE = [
  'bodyBabynormalwithshoe', // she keeps her shoes on when the door opens
  'bodyBabyhappywithfan',
  'bodyBabywatchtensefan',
  'bodyBabysobbingfan',
  'bodyBabylaughwithfan',
  'bodyBabyclapingwithfan',
  'bodyBabylooklionhappy',
] as const satisfies readonly Drawn['of'][];

define({
  Mc_Babystep4: pimsyStates([
    ...MOODS,
    ['happy', 'bodyBabylaughwithfanfinallaugh', 'laughSND'],
    ['finalclap', 'bodyBabyclapingwithfan', 'clapSND'],
    DANCE,
    ['saythanks', 'bodyBabysaystothanks'],
    ['savelife', 'bodyBabysayssaveanimal'],
    ['blank'],
    ['lookleft', 'bodyBabynormalwithshoelooklft'],
    ['', 'bodyBabyhappywithfan'],
  ], { pressed: [0, 9], shaded: [[0, 9], [11, 12]], hit: { x: -4, y: -40, scale: [1.1, 1.2] }, shadow }),

  Mc_Babycentrestage: pimsyStates(
    [...MOODS, DANCE, ['saydiag', 'bodyBabysayiambird'], ['scare', 'bodyBabynormalscarring'], ['blank']],
    { pressed: [0, 7], shaded: [0, 7], hit: { x: -2, y: -40, scale: [1.378, 1.2] }, shadow },
  ),

  Mc_Babyincage: stateClip(IN_THE_CAGE.map((of, frame) => [frame ? '' : 'normal', { of }]), { under: [{ of: 'shadow000', y: 222 }] }),
});
