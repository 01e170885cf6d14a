import { once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { join, scene, type Signal } from '../engine/signal.ts';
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
  JasDiag: says(jas, 'm+4 m:+7?,,, a:+2 i+1 m mə ma mi:+6 go:+1,, na:+2 do na be:+4 do ba+2 ha::+6 ma:-2!', proud),
  JasHappy: once(() => onStage(laugh(jas, { count: 8, rate: 4.8, rise: 1.45, fading: 0.94, vowels: ['u', 'u', 'ə'], seed: 41 }))),
  JasTense: says(jas, 'm::+3 a::+7 a:-1!', { ...sad, breathy: 0.3 }),
  JasSob: sobs(jas, 'u::+6 u:+2!', 'hu+3 hu+1 hu::-2!'),

  // "I am Bald Eagle, national bird of the United States"
  MiaDiag: says(mia, 'a+2 i m bo:+3 di:+6 go+1,, na:+3 do na be:+2 do yu+3 na:+6 di+2 de de::-1!', proud),
  MiaTense: says(mia, 'm+2 m+5, e:+7 e::+3!', cross),
  MiaSob: sobs(mia, 'i:+4 ya:+2!', 'hi+3 hi+1 hi+3 hi:-2!'),

  // "I am Kangaroo, national animal of Australia"
  LaylaDiag: says(layla, 'a+2 i m ga:+1 gə+4 wu::+8,, na:+1 do na a+5 ni+1 mo do o+2 de::+7 ya:-2!', proud),
  LaylaHappy: once(() => onStage(laugh(layla, { count: 8, rate: 5.6, rise: 1.7, fading: 0.95, vowels: ['o', 'â', 'o', 'â'], seed: 43 }))),
  LaylaTense: says(layla, 'o+0 o+4, o::+6 ə:-1!', cross),
  LaylaSob: sobs(layla, 'wo:+5 o:+1!', 'ho+4 ho-1 ho+3 ho:-2!'),

  AkitoTense: says(akito, 'm:: nu::+4 m:-2!', cross),
  AkitoSob: sobs(akito, 'nu::+5 u:!', 'hm+3 hm+1 hm:-2!'),

  // One "ha" with each of his sways.
  LiamHappy: refrain(() => {
    const ha = (pitch: number, seed: number) => laugh(liam, { count: 2, rate: 4.4, rise: 1.15, fading: 0.85, pitch, vowels: ['a'], seed });
    const sway = 11 / 24;
    return onStage(scene(6 * sway, [0, ha(1.2, 51)], [sway, ha(1.3, 52)], [2 * sway, ha(1.15, 53)], [3 * sway, ha(1.1, 54), 0.8])).slice(0, Math.round(6 * sway * 44100));
  }),
  LiamHurt: says(liam, 'a+4 u::-3!', { faster: 1.1, shaky: 0.3 }),
  LiamScared: once(() => onStage(join(gasp(liam, 0.16, 1.8), say(liam, 'o+5? o:+2?,,, hu:+3 də+1 gu:+6?,', { ...scared, higher: 0 })))),

  // All of them at once when the gun goes off.
  AfraidSound: once(() => {
    const cry = (speaker: Speaker, text: string) => join(gasp(speaker, 0.1, 2), say(speaker, text, scared));
    return onStage(
      scene(1.1, [0, cry(mia, 'i::+1 i:-1!')], [0.03, cry(jas, 'u::+3 a:!'), 0.9], [0.06, cry(layla, 'o:+1 wa:+2!')], [0.02, cry(akito, 'a::+3 u:!')]),
    );
  }),
};

