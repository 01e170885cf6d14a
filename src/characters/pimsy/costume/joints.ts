/** How Pimsy leans and lifts her arms in her costume. */
import { stances } from '../stance.ts';
import { COSTUME } from './bodies.ts';

export const { stance, stand } = stances(
  COSTUME, ['lids', 'eyes', 'mouth', 'face', 'earringLeft', 'earringRight'], ['necklace', 'dress', 'skirt'],
);
