/** A friend's state clip: one body a state, the hit area over them and the shadow under them. */
import type { HitArea } from '../../../controller/stages.ts';
import { hush, type SoundName } from '../../../controller/state.ts';
import type { Place, Span } from '../../../kit/definition.ts';
import type { Drawn } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { stateClip } from '../../../library/states.ts';

interface Special {
  /** The voice that goes on. Every other state silences both. */
  keeps?: 'tense' | 'sobbing' | 'both';
  /** Another place for the hit area or the shadow, or none at all. */
  hit?: Place | false;
  shadow?: Place | false;
}

/** A state without a body shows nothing, takes no presses and silences nobody. */
type FriendState = readonly [label: string, body?: ClipName | Drawn, special?: Special];

interface Friend {
  voices: { tense: SoundName; sobbing: SoundName };
  hit?: Place & { name: HitArea };
  shadow?: Drawn;
  /** Where the bodies stand that have no place of their own. */
  place?: Omit<Drawn, 'of'>;
}

export function friendStates({ voices, hit, shadow, place }: Friend, states: readonly FriendState[]) {
  const silenced = ({ keeps }: Special) => (['tense', 'sobbing'] as const).filter((mood) => keeps !== mood && keeps !== 'both');
  const following = (part: Drawn, which: 'hit' | 'shadow'): Drawn => ({
    ...part,
    on: states.flatMap(([, body, special], frame): Span[] => (body && special?.[which] !== false ? [[frame, frame]] : [])),
    jump: Object.fromEntries(states.flatMap(([, , special], frame) => (frame ? [[frame, special?.[which] || 'rest']] : []))),
  });
  return stateClip(
    states.map(([label, body, special = {}]) => [
      label,
      typeof body === 'string' ? { of: body, ...place } : body,
      body && (() => hush(...silenced(special).map((mood) => voices[mood]))),
    ]),
    { over: hit && [following({ of: 'hit', ...hit }, 'hit')], under: shadow && [following(shadow, 'shadow')] },
  );
}
