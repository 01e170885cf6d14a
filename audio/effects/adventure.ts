import { highpass, lowpass } from '../engine/filter.ts';
import { pink } from '../engine/noise.ts';
import { between, random } from '../engine/random.ts';
import { once, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { glide, hill, line, over, strike, wave } from '../engine/shape.ts';
import { addInto, drive, gain, normalise, scene, silence } from '../engine/signal.ts';
import { creak, puff, thud, tone, whoosh } from './blocks.ts';

/** The hunter's tricks on the stage of the theatre. */
export const sounds: Sounds = {
  // A toy: more "pyoo" than bang.
  GunSound: once(() => {
    const pop = puff({ from: 600, to: 5000, decay: 0.01 });
    const pyoo = tone(0.3, (time) => 320 + 1150 * Math.exp(-time / 0.06), strike(0.07), [0.2, 0.08]);
    return inRoom(scene(0.4, [0, pop, 0.9], [0.003, pyoo, 0.9], [0, thud(200, 0.025), 0.6]), ROOMS.home, 0.15);
  }),

  // Swells through the air and comes down with many small knots.
  ThrowNet: once(() => {
    const chance = random(171);
    const flight = whoosh(0.4, line({ 0: 350, 0.25: 1900, 0.4: 800 }), hill(0.4, 1.5));
    const out = scene(0.62, [0, flight, 2.2], [0.38, thud(130, 0.03), 0.5]);
    for (let k = 0; k < 16; k++) {
      const knot = puff({ from: 500, to: 2800, decay: between(chance, 0.006, 0.012), seed: k });
      addInto(out, knot, 0.36 + between(chance, 0, 0.15), between(chance, 0.1, 0.4));
    }
    return out;
  }),

  // Swung round twice, let go, and it lands.
  ThrowRope: once(() => {
    const swing = (seconds: number, top: number) =>
      whoosh(seconds, glide(over(seconds, { 0: 380, 0.6: top, 1: top / 2 })), hill(seconds, 1.6), { narrow: 2, seed: top });
    const dust = puff({ from: 400, to: 2500, decay: 0.02 });
    return scene(
      1.3,
      [0, swing(0.32, 1300), 2],
      [0.3, swing(0.3, 1500), 2.2],
      [0.58, swing(0.42, 2400), 3],
      [1, thud(170, 0.04), 0.8],
      [1, dust, 0.5],
    );
  }),

  PullRope: once(() => {
    const strain = gain(creak(0.42, line({ 0: 30, 0.3: 90, 0.42: 50 })), hill(0.42, 0.7));
    const jerking = (time: number) => hill(0.42)(time) * (0.6 + 0.4 * wave(17, time));
    const rubbing = whoosh(0.42, line({ 0: 700, 0.42: 2000 }), jerking);
    return scene(0.6, [0, strain, 0.4], [0, rubbing, 1.4], [0.42, thud(140, 0.035), 0.8]);
  }),

  // A crack and a rumble, over as soon as the lightning is.
  ThunderSound: once(() => {
    const chance = random(80);
    const swell = silence(1);
    for (let k = 0; k < 12; k++) {
      const start = k === 0 ? 0 : between(chance, 0.06, 0.56);
      const strength = k === 0 ? 1 : between(chance, 0.3, 0.8);
      addInto(swell, gain(silence(1).fill(strength), strike(between(chance, 0.08, 0.2), 0.015)), start);
    }
    // Small speakers give back little below 300 Hz, so the rumble reaches above it.
    const clouds = highpass(pink(1, random(81)), 150).map((v, i) => v * swell[i]);
    const rumble = drive(normalise(lowpass(clouds, glide({ 0: 2600, 0.25: 1000, 1: 400 }))), 2);
    const crack = puff({ from: 250, to: 3000, attack: 0.012, decay: 0.05 });
    const thunder = inRoom(scene(1, [0, rumble], [0, crack, 0.35]), { ...ROOMS.sky, ring: 1.2 }, 0.05);
    return gain(thunder, line({ 0.6: 1, 1.05: 0 }));
  }),
};
