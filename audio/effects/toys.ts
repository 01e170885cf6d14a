import { loop, once, refrain, type Sounds } from '../engine/recipe.ts';
import { hill } from '../engine/shape.ts';
import { type Event, frames, round, scene } from '../engine/signal.ts';
import { doll } from '../voices/speaker.ts';
import { say } from '../voices/speech.ts';
import { gulp, puff, thud, tone } from './blocks.ts';

/** The doll and the bunny who plays ball. */
export const sounds: Sounds = {
  // "Mama" and a little toy "waa", again and again until somebody brings milk.
  DollCry: refrain(
    () => {
      const waa = say(doll, 'wa::+3 a::-2!', { shaky: 0.6 });
      return scene(3.3, [0, say(doll, 'ma:+2 ma:-2!'), 0.8], [0.85, waa], [1.75, waa, 0.9]);
    },
    { loudness: -22 },
  ),

  // Two sucks at the bottle with each of her nods.
  DollDrink: loop(
    () => {
      const nod = frames(13);
      const sucks = [0, 1, 2, 3].flatMap((k): Event[] => [
        [k * nod, gulp(330 + 25 * (k % 2)), 0.9],
        [k * nod + 0.2, puff({ from: 1200, to: 4200, attack: 0.03, decay: 0.02, seed: 9 + k }), 0.35],
        [k * nod + 0.28, gulp(390 + 25 * (k % 2)), 0.5],
      ]);
      return round(4 * nod, ...sucks, [2 * nod + 0.3, say(doll, 'm:+2'), 0.1]);
    },
    { kilobits: 64, loudness: -21 },
  ),

  // A soft ball in soft paws, and a squeak of joy.
  RabbitCatch: once(() => {
    const paws = puff({ from: 300, to: 2500, decay: 0.012 });
    const squeak = tone(0.13, (time) => 900 + 5200 * time, hill(0.13), [0.3]);
    return scene(0.36, [0, thud(160, 0.035)], [0, paws, 0.6], [0.1, squeak, 0.45]);
  }),
};
