import { once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { frames, join, samplesIn, scene, type Signal } from '../engine/signal.ts';
import { gasp, laugh, sob } from './feelings.ts';
import { akito, jas, layla, liam, mia, type Speaker } from './speaker.ts';
import { type Mood, MOODS, say } from './speech.ts';

const { cross, proud, sad, scared } = MOODS;

const onStage = (signal: Signal) => inRoom(signal, { ...ROOMS.stage, wet: 0.08 }, 0.3);

const says = (speaker: Speaker, text: string, mood: Mood = {}) => once(() => onStage(say(speaker, text, mood)));
const sobs = (speaker: Speaker, wail: string, whimper: string) => once(() => onStage(sob(speaker, wail, whimper)));

/** The children who play the other animals. Each speech follows the words in its bubble. */
export const sounds: Sounds = {
  // She hops for a second first; then "I am Flamingo, national bird of Bahamas".
  JasDiag: says(jas, 'mə+3 ma+6?,,,, ya+2 ma+1 ma+2 mi:+5 go:+1,, na:+3 do+1 na+2 be:+4 do+1 ba+2 ha:+5 ma:!', proud),
  JasHappy: once(() => onStage(laugh(jas, { count: 7, rate: 4.8, rise: 1.2, vowels: ['a', 'a', 'ə'], seed: 41 }))),
  JasTense: says(jas, 'ma:+3 na:+5 ha:+1!', { ...sad, shaky: 0.3 }),
  JasSob: sobs(jas, 'ma:+4 ma+2!', 'hə+3 hə+1 hə:!'),

  // "I am Bald Eagle, national bird of the United States", while she hovers for five seconds
  MiaDiag: says(mia, 'ya+2 ma+1 bo:+3 di:+5 go+1,,, na:+3 do+1 na+2 be:+3 do+1 yu+2 na+5 di+3 de+2 de:-1!', {
    ...proud,
    faster: 0.84,
  }),
  MiaTense: says(mia, 'də+2 de+4 de+5 de:+1!', cross),
  MiaSob: sobs(mia, 'ya:+4 ya+2!', 'he+3 he+1 he+3 he:!'),

  // "I am Kangaroo, national animal of Australia"
  LaylaDiag: says(layla, 'ya+1 ma ga:+1 gə+3 wu:+5,, na:+2 do na+1 ya+4 ni+1 mo do+1 o+2 de:+5 ya:-1!', proud),
  LaylaHappy: once(() => onStage(laugh(layla, { count: 8, rate: 5.6, rise: 1.7, fading: 0.95, vowels: ['o', 'â', 'o', 'â'], seed: 43 }))),
  LaylaTense: says(layla, 'gə+1 go+4 ga:+5 go!', cross),
  LaylaSob: sobs(layla, 'ga:+3 wa+1!', 'ho+3 ho ho+2 ho:-1!'),

  AkitoTense: says(akito, 'na+1 no:+4 na:-2!', cross),
  AkitoSob: sobs(akito, 'na:+4 nu+1!', 'mə+3 mə+1 mə:!'),

  // One "ha" with each of his sways.
  LiamHappy: refrain(() => {
    const ha = (pitch: number, seed: number) => laugh(liam, { count: 2, rate: 4.4, rise: 1.15, fading: 0.85, pitch, vowels: ['a'], seed });
    const sway = frames(11);
    return onStage(
      scene(6 * sway, [0, ha(1.2, 51)], [sway, ha(1.3, 52)], [2 * sway, ha(1.15, 53)], [3 * sway, ha(1.1, 54), 0.8]),
    ).slice(0, samplesIn(6 * sway));
  }),
  LiamHurt: says(liam, 'â:+5 wu-2!', { faster: 1.2 }),
  LiamScared: once(() => onStage(join(gasp(liam, 0.16, 1.8), say(liam, 'wa+5 wo:+2?,,, hə+3 də+1 gu:+5?', { ...scared, higher: 0 })))),

  // All of them at once when the gun goes off.
  AfraidSound: once(() => {
    const cry = (speaker: Speaker, text: string) => join(gasp(speaker, 0.1, 2), say(speaker, text, scared));
    return onStage(
      scene(
        1.1,
        [0, cry(mia, 'ya:+2 ya:!')],
        [0.03, cry(jas, 'ma+4 ma:+2!'), 0.9],
        [0.06, cry(layla, 'ga+2 wa:+3!')],
        [0.02, cry(akito, 'na:+4 na+1!')],
      ),
    );
  }),
};
