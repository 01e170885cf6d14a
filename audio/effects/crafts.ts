/*
 * Builds the sounds of scissors, a stapler, glue and a crushed paper cup by placing short noises,
 * pings and thuds at chosen times. Nothing is rendered on import: each entry hands a render
 * function to its recipe, and prepare in recipe.ts calls it later. The kind of recipe matters for
 * length, since a loop or refrain keeps its exact duration as the repeat period, while a once
 * sound is trimmed.
 */
import { bandpass } from '../engine/filter.ts';
import { white } from '../engine/noise.ts';
import { between, random } from '../engine/random.ts';
import { loop, once, refrain, type Sounds } from '../engine/recipe.ts';
import { hill, line, strike, wave } from '../engine/shape.ts';
import { addInto, gain, round, scene, type Signal } from '../engine/signal.ts';
import { latch, ping, puff, thud, tone } from './blocks.ts';

/** The blades rub, then meet. */
function snip(seed: number): Signal {
  const closing = line({ 0: 0, 0.03: 1, 0.15: 1, 0.17: 0 });
  // Time also sits inside the frequency, so the rasp speeds up from 70 to 240 swings a second at
  // 0.17 s (70 + 2 * 500 * 0.17), while its level stays between 0.1 and 1.
  const teeth = (time: number) => 0.55 + 0.45 * Math.abs(wave(70 + 500 * time, time));
  const air = bandpass(white(0.17, random(seed)), (time) => 2000 + 13000 * time, 1.4);
  const blades = gain(air, (time) => closing(time) * teeth(time));
  const steel = ping([[2350, 0.5, 22], [3870, 0.4, 14], [6100, 0.15, 8], [1240, 0.5, 9]], 0.18);
  return scene(0.4, [0, blades, 0.6], [0.165, steel], [0.164, puff({ from: 1200, to: 6000, decay: 0.004, seed }), 0.8]);
}

export const sounds: Sounds = {
  // The blades close five frames after the sound starts, and are open again after ten.
  CutSound: loop(() => round(0.84, [0, snip(1)], [0.42, snip(2), 0.9]), { loudness: -20 }),

  StaplerSound: refrain(
    () => {
      const staple = ping([[1480, 0.5, 12], [2350, 0.45, 16], [3810, 0.3, 9], [5200, 0.15, 6]], 0.15);
      const paper = puff({ from: 700, to: 7000, decay: 0.006 });
      return scene(
        0.8,
        [0, latch(5), 0.3],
        [0.05, thud(190, 0.018), 0.6],
        [0.05, staple, 0.9],
        [0.05, paper],
        [0.22, latch(7), 0.4],
      );
    },
    { loudness: -21, kilobits: 96 },
  ),

  // Squeezed out, and "plop".
  GlueDrop: once(() => {
    const squeeze = tone(0.2, (time) => 260 + 910 * (time / 0.2) ** 2, hill(0.2, 0.7), [0.2]);
    // The exponential starts at 1, so the value leaps from 420 to about 736 within 20 ms and then
    // settles towards 920.
    const plop = tone(0.2, (time) => 920 - 500 * Math.exp(-time / 0.02), strike(0.035, 0.002), [0.2]);
    return scene(0.5, [0, squeeze, 0.8], [0.21, plop], [0.21, thud(190, 0.03), 0.4]);
  }),

  // The paper cup crackles, gives way and lies flat.
  PressPaper: once(
    () => {
      const chance = random(140);
      const flat = puff({ from: 300, to: 3000, attack: 0.005, decay: 0.03 });
      const out = scene(0.95, [0.66, thud(150, 0.035), 0.5], [0.66, flat, 0.9]);
      for (let k = 0; k < 46; k++) {
        const crackle = puff({
          from: between(chance, 900, 2600),
          to: between(chance, 4000, 7500),
          decay: between(chance, 0.002, 0.009),
          seed: k,
        });
        const part = k / 46;
        // Crackles start no later than about 0.63 s, before the cup lands flat at 0.66, and they
        // tend to get louder on the way.
        addInto(out, crackle, 0.62 * part + between(chance, 0, 0.02), between(chance, 0.1, 0.7) * (0.6 + 0.4 * part));
      }
      return out;
    },
    { loudness: -21, kilobits: 96 },
  ),
};
