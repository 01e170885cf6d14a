/*
 * Turns syllable texts, laughs, sobs and small noises into Pimsy's sounds. Each entry hands once,
 * refrain or loop a function that builds its signal. Single phrases go through pimsySays, which
 * adds the nursery room; chatter, sobbing, crying, eating and drinking are returned without that
 * room.
 */
import { gulp, puff } from '../effects/blocks.ts';
import { between, random } from '../engine/random.ts';
import { loop, once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { addInto, type Event, frames, gain, join, normalise, round, scene, type Signal, silence } from '../engine/signal.ts';
import { gasp, laugh, sob, wail } from './feelings.ts';
import { pimsy } from './speaker.ts';
import { type Mood, MOODS, say } from './speech.ts';

const { cross, happy, proud, scared } = MOODS;

const pimsySays = (text: string, mood: Mood = {}) => once(() => indoors(say(pimsy, text, mood)));

const indoors = (signal: Signal) => inRoom(signal, ROOMS.nursery, 0.15);

/** What Pimsy says, feels, eats and drinks. */
export const sounds: Sounds = {
  YesSound: pimsySays('mə+1 ye:+6!', happy),
  NoSound: pimsySays('na+3 na+2 no:-1!'),
  OkSound: pimsySays('o+1 ge+4 ma:+1', happy),
  WowSound: pimsySays('wa+3 wa:+5 wu:+1!', { smile: true }),
  ThanksSound: pimsySays('da+3 ge+5 də+3 ma:!', happy),
  WatchSound: pimsySays('mə+1 ma+5?'),
  YipeeSound: pimsySays('yi+2 bi+4 ya+5 ye:+3!', happy),
  PimsyCatch: pimsySays('hâ+5! hi+9!', { faster: 1.25 }),

  // "I am Peacock, national bird of India"
  PimsyDiag: pimsySays('ya+2 ma+4 bi:+6 go:+1,, na:+3 do+1 na+2 be:+4 do+1 i+5 di:+3 ya:-1!', {
    ...proud,
    faster: 0.8,
  }),

  // Three cheers, one with each of her jumps, and the last is the longest.
  HurraySound: once(() => {
    const cheer = (text: string) => say(pimsy, text, happy);
    // The peaks climb from +5 to +6 to +7 semitones. Two colons give the last "ye" a length of 1 +
    // 2 / 2 = 2, twice that of the others.
    const [low, higher, highest] = ['hu:-1 ya+5 ye:+4', 'hu: ya+6 ye:+5', 'hu:+1 ya+7 ye::+8!'].map(cheer);
    return indoors(scene(3.8, [0, low], [frames(31), higher], [frames(62), highest]));
  }),

  TalkSound: refrain(() => {
    const chatter = [
      'ba+2 ba+4 de+6 gu+1 ma:',
      'wa:+5 di+3 da!',
      'ne+2 mi+5 bo+3 da+1 ye:+6?',
      'ga+3 bu+1 ga+4 me:+2 do!',
      'ya+6 na+4 bi+5 ba::+1!',
    ];
    // The silence also follows the fifth phrase, so the end has the same gap as the joins.
    return join(...chatter.flatMap((phrase) => [say(pimsy, phrase, { smile: true }), silence(0.07)]));
  }),

  LaughSound: refrain(() =>
    indoors(
      join(
        laugh(pimsy, { count: 6 }),
        gasp(pimsy, 0.24, 2),
        laugh(pimsy, { count: 6, rate: 5.5, pitch: 1.12, vowels: ['â', 'e', 'i', 'e'], seed: 8 }),
        gain(say(pimsy, 'hâ:+4!', { breathy: 0.3 }), 0.5),
      ),
    )
  ),

  TensedSound: pimsySays('mə+2 ne:+4 ne:+2 e:!', cross),
  ScaredSound: once(() => indoors(join(gasp(pimsy, 0.12, 2), say(pimsy, 'ma+2 ma+4 ma:+1!', scared)))),
  // Both go on until somebody helps her, so they ask for pity, not for earplugs.
  SobSound: refrain(
    () => join(sob(pimsy), silence(0.3), sob(pimsy, 'ha:+4 wa+2!', 'hə+3 hə+1 hə hə:-2!'), silence(0.45)),
    { loudness: -20 },
  ),
  CrySound: refrain(
    () =>
      join(
        wail(pimsy, 1),
        gasp(pimsy, 0.26, 2.1),
        wail(pimsy, 1.15, 1.36, 5),
        gasp(pimsy, 0.26, 2.1),
        wail(pimsy, 0.9, 1.25, 6),
      ),
    { loudness: -21 },
  ),

  // Chewing with a contented hum, then a swallow.
  EatSound: refrain(() => {
    const chance = random(130);
    const hum = normalise(say(pimsy, 'ma:: mə::+2 ma:: m::+4 m:+1', { faster: 0.95 }), 0.5);
    // The hum's lengths add up to 9.5 syllables of 0.19 / 0.95 = 0.2 seconds. With the 0.05 at its
    // edges that makes 1.95, just when the swallow starts; a slower or longer hum would run into
    // it.
    const meal = scene(2.5, [0, hum], [1.95, gulp(210), 0.6]);
    for (const bite of [0, 0.36, 0.72, 1.08, 1.44]) {
      for (let crumb = 0; crumb < 9; crumb++) {
        const decay = between(chance, 0.004, 0.008);
        // Seeds 0 to 8 return with every bite, but the drawn pitch, decay, moment and level still
        // differ.
        const crunch = puff({ from: between(chance, 900, 1800), to: 5200, decay, seed: crumb });
        // Mixes into meal itself, so the scene has to exist first. The last crumb starts by 1.44 +
        // 0.12 = 1.56, ahead of the swallow.
        addInto(meal, crunch, bite + between(chance, 0, 0.12), between(chance, 0.5, 1.2));
      }
    }
    return meal;
  }),

  // Three sips, twenty frames apart: two gulps and a small sigh each.
  DrinkSound: loop(
    () => {
      const sigh = say(pimsy, 'm:+2', { breathy: 0.4 });
      // Each sip yields three events, and flatMap puts them in one flat list of nine.
      const sips = [195, 210, 200].flatMap((hertz, sip): Event[] => {
        // Frames become seconds here, so that the offsets below can be added. The second gulp is
        // 8% higher: 195 becomes 210.6 hertz.
        const start = frames(sip * 20);
        return [
          [start + 0.1, gulp(hertz), 0.9],
          [start + 0.33, gulp(hertz * 1.08), 0.7],
          [start + 0.55, sigh, 0.12],
        ];
      });
      return round(2.5, ...sips);
    },
    { kilobits: 64 },
  ),
};
