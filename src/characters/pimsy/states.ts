/** Pimsy's state clips: one body a state, her hit area over them and her shadow under them. */
import { hush, pimsyMoods, type SoundName } from '../../controller/state.ts';
import type { Frames, Place, Script } from '../../kit/definition.ts';
import type { Drawn } from '../../library/define.ts';
import type { ClipName } from '../../library/names.ts';
import { stateClip } from '../../library/states.ts';

/** Silences every mood of hers but the state's own. */
export function hushBut(own?: SoundName): Script {
  const others = pimsyMoods.filter((mood) => mood !== own);
  return () => hush(...others);
}

/** A state without a body shows nothing and silences nobody. A body that scripts reach into is given with its name. */
export type PimsyState = readonly [label: string, body?: ClipName | Drawn, sound?: SoundName];

interface Frame {
  /** The frames on which she can be pressed, and that show her shadow; all of them when left out. */
  pressed?: Frames;
  shaded?: Frames;
  /** Where both are, if not as at home. */
  hit?: Place;
  shadow?: Place & { of: 'Bitmap4' | '_32' | '_328' };
  /** For bodies that bring none. */
  legs?: Drawn;
}

const placed = (body: ClipName | Drawn): Drawn => ({ x: -2.4, y: -55.2, ...(typeof body === 'string' ? { of: body } : body) });

export const pimsyStates = (states: readonly PimsyState[], { pressed, shaded, hit, shadow, legs }: Frame = {}) =>
  stateClip(
    states.map(([label, body, own]) => [label, body && placed(body), body && hushBut(own)]),
    {
      over: [{ of: 'hit', name: 'pimsyhit', x: -8.9, y: -44.6, scale: [1.006, .873], pivot: [-.2, 0], ...hit, on: pressed }],
      under: [...(legs ? [placed(legs)] : []), { of: 'Bitmap4', x: -75.5, y: 139, ...shadow, on: shaded }],
    },
  );
