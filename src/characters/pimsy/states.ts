/** Pimsy's state clips: one body a state, her hit area over them and her shadow under them. */
import { hush, pimsyMoods, type SoundName } from '../../controller/state.ts';
import type { Frames, Place } from '../../kit/definition.ts';
import type { Drawn } from '../../library/define.ts';
import type { ClipName } from '../../library/names.ts';
import { type State, stateClip } from '../../library/states.ts';

/** Where a body stands in a state clip, unless that has a place of its own for it. */
export const BODY_AT = { x: -2.4, y: -55.2 } as const;

/** For state clips that have her bodies at that place. Each state silences every mood of hers but its own. */
export const stateAt = (place: Place) => (...[label, body, own]: PimsyState): State => {
  if (!body) return [label];
  const others = pimsyMoods.filter((mood) => mood !== own);
  return [label, { ...place, ...(typeof body === 'string' ? { of: body } : body) }, () => hush(...others)];
};

/** A state without a body shows nothing and silences nobody. A body that scripts reach into is given with its name. */
export type PimsyState = readonly [label: string, body?: ClipName | Drawn, sound?: SoundName];

/** From the front and in her everyday dress. Every state clip that has these begins with them. */
export const EVERYDAY_MOODS: readonly PimsyState[] = [
  ['normal', 'bodyBabynormal'],
  ['cry', 'bodyBabycry', 'crySND'],
  ['laugh', 'bodyBabylaugh', 'laughSND'],
  ['watch', 'bodyBabyhappy', 'watchSND'],
  ['tense', 'bodyBabywatchtense', 'tenseSND'],
  ['sobbing', 'bodyBabysobbing', 'sobbingSND'],
];

interface Surroundings {
  /** The frames on which she can be pressed, and that show her shadow; all of them when left out. */
  pressed?: Frames;
  shaded?: Frames;
  /** Where both are, if not as at home. */
  hit?: Place;
  shadow?: Place & { of: 'Bitmap4' | '_32' | '_328' };
  /** For bodies that bring none. */
  legs?: Drawn;
}

export const pimsyStates = (states: readonly PimsyState[], { pressed, shaded, hit, shadow, legs }: Surroundings = {}) =>
  stateClip(
    states.map((state) => stateAt(BODY_AT)(...state)),
    {
      over: [{ of: 'hit', name: 'pimsyhit', x: -8.9, y: -44.6, scale: [1.006, .873], pivot: [-.2, 0], ...hit, on: pressed }],
      under: [...(legs ? [{ ...BODY_AT, ...legs }] : []), { of: 'Bitmap4', x: -75.5, y: 139, ...shadow, on: shaded }],
    },
  );
