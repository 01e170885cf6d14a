/** Pimsy in her own dress, between the costumes: what her acts in the shop have in common. */
import { FRONT } from '../../../characters/pimsy/front.ts';
import { stances } from '../../../characters/pimsy/stance.ts';

export const { stand } = stances(FRONT, ['eyeLeft', 'mouth', 'face'], ['dress', 'torso']);

/** Both eyes are one clip here. */
export const BODY = ['eyeLeft', 'mouth', 'face', 'dress', 'torso'] as const;
export const LEGS = ['footLeft', 'footRight', 'legLeft', 'legRight'] as const;
