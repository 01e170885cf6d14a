/** What lies over and under Pimsy where she stands and where she sits: her hit area, her legs and her shadow. */
import { type PimsyState, pimsyStates } from '../../characters/pimsy/states.ts';
import type { Play, Span } from '../../kit/definition.ts';
import type { Drawn } from '../../library/define.ts';

/** Wherever she has a body. */
const present = (states: readonly PimsyState[]) => {
  const frames = states.flatMap(([, body], frame): Span[] => (body ? [[frame, frame]] : []));
  return { pressed: frames, shaded: frames };
};

export const onFloor = (states: readonly PimsyState[], legs?: Drawn) =>
  pimsyStates(states, {
    ...present(states),
    hit: { x: -4, y: -40, scale: [1.1, 1.2] },
    shadow: { of: '_32', x: -71.7, y: 142, scale: .7 },
    legs,
  });

/** She is too sad to swing her legs while she sobs or cries. */
const swinging = ([, , sound]: PimsyState): Play => (sound === 'sobbingSND' || sound === 'crySND' ? { frame: 0 } : { free: true });

export const onStool = (states: readonly PimsyState[]) =>
  pimsyStates(states, {
    ...present(states),
    hit: { x: -4.8, y: -31.4, scale: [1.1, 1.08] },
    shadow: { of: '_328', x: -81.1, y: 70.7, scale: [.843, .6] },
    legs: { of: 'danglingLegs', on: present(states).shaded, jump: { ...states.map(swinging) } },
  });
