/*
 * Makes the mother's two sounds, a laugh and a spoken refusal, each built from her speaker
 * settings and then placed in the same home room.
 */
import { once, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { laugh } from './feelings.ts';
import { mother } from './speaker.ts';
import { say } from './speech.ts';

export const sounds: Sounds = {
  MomLaugh: once(() => inRoom(laugh(mother, { count: 7, rate: 4.6, rise: 1.32, vowels: ['a', 'a', 'ə'], seed: 31 }), ROOMS.home, 0.2)),

  // A friendly but firm "mm-mm", and why not.
  MomNoSound: once(() => inRoom(say(mother, 'mə+3 mə:-1!, nə:+3 na:-1!, wi+1 o+2 ni:+5 bi+3 gu bi:+4 go-3!'), ROOMS.home, 0.2)),
};
