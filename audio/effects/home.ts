import { lowpass, highpass } from '../engine/filter.ts';
import { pink } from '../engine/noise.ts';
import { random } from '../engine/random.ts';
import { loop, once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { ease, hill, line } from '../engine/shape.ts';
import { addInto, draw, gain, scene, type Signal, silence } from '../engine/signal.ts';
import { creak, latch, type Partial, ping, puff, steady, thud, tone, whoosh } from './blocks.ts';

const TAU = 2 * Math.PI;

/** Two small bells and the hammer between them. */
function oldPhone(): Signal {
  const left: Partial[] = [[1180, 0.6, 90], [2960, 0.2, 40], [4420, 0.08, 25]];
  const right: Partial[] = [[1490, 0.6, 90], [3740, 0.16, 40]];
  const out = silence(2.4);
  for (const start of [0, 1]) {
    for (let k = 0; k < 15; k++) addInto(out, ping(k % 2 ? right : left, 0.4), start + k / 22);
  }
  return out;
}

/** One "beep" of a small speaker. */
function beep(hertz: number, seconds = 0.09): Signal {
  const loudness = (time: number) => ease(time / 0.006) * ease((seconds - time) / 0.03);
  return tone(seconds, () => hertz, loudness, [0, 0.12]);
}

/** Fifteen teeth run through the hair, slower at the end. */
function combStroke(): Signal {
  const out = silence(0.85);
  for (let k = 0; k < 26; k++) {
    const tooth = ping([[1500 + 45 * k, 1, 5], [2900 + 80 * k, 0.5, 3], [5200, 0.2, 2]], 0.04);
    addInto(out, tooth, 0.68 * Math.pow(k / 26, 0.85), 0.3 + 0.5 * Math.sin((Math.PI * (k + 1)) / 28));
  }
  const hair = whoosh(0.8, (time) => 2600 + 1400 * time, hill(0.8), { narrow: 0.8, seed: 95 });
  return addInto(out, hair, 0, 0.6);
}

const wooden = (signal: Signal) => inRoom(signal, ROOMS.home);

export const sounds: Sounds = {
  DoorOpen: once(() => {
    const hinge = gain(creak(0.55, line([[0, 38], [0.3, 85], [0.55, 55]])), hill(0.55));
    const air = whoosh(0.5, () => 700, hill(0.5));
    return wooden(scene(0.85, [0, latch(1), 0.8], [0.07, latch(2), 0.5], [0.14, hinge, 0.55], [0.14, air, 0.15]));
  }),
  DoorClose: once(() => {
    const slam = scene(0.5, [0, thud(110, 0.07)], [0, puff({ from: 100, to: 1500, decay: 0.02, seed: 7 }), 0.8], [0.015, latch(3), 0.6], [0.07, latch(4), 0.3]);
    const air = whoosh(0.16, (time) => 400 + 2500 * time, (time) => (time / 0.16) ** 1.5);
    return wooden(scene(0.7, [0, air, 0.8], [0.15, slam]));
  }),
  DrawerSound: once(() => {
    const slide = whoosh(0.42, (time) => 450 + 900 * time, (time) => hill(0.42)(time) * (0.7 + 0.3 * Math.sin(TAU * 31 * time)));
    return wooden(scene(0.7, [0, slide, 1.6], [0.4, thud(140, 0.04)], [0.4, latch(5), 0.3]));
  }),

  // A steady stream of warm air over a small motor.
  DryerSound: loop(() => {
    const air = steady((seconds) => highpass(lowpass(pink(seconds, random(90)), 4800), 180), 3);
    const motor = draw(3, (time) => Math.sin(TAU * 232 * time) + 0.5 * Math.sin(TAU * 464 * time) + 0.35 * Math.sin(TAU * 696 * time) + 0.2 * Math.sin(TAU * 1624 * time));
    const turning = (time: number) => 0.1 * (1 + 0.12 * Math.sin(TAU * 5 * time));
    return addInto(gain(motor, turning), air, 0, 1.3);
  }, { loudness: -22 }),

  CombSound: once(combStroke, { loudness: -20 }),
  RingSound: refrain(() => inRoom(oldPhone(), ROOMS.nursery, 0.1)),
  RemoteSound: once(() => scene(0.32, [0, puff({ from: 1500, to: 6000, decay: 0.003 }), 0.4], [0.01, beep(1318.5), 0.7], [0.12, beep(1760), 0.7]), { loudness: -20 }),

  // The card slides through, and the machine says yes.
  SwipeSound: once(() => {
    const slide = whoosh(0.26, (time) => 700 * Math.pow(6, time / 0.2), hill(0.26, 1.5), { narrow: 1.3, seed: 110 });
    return scene(0.85, [0, slide, 2], [0.25, latch(6), 0.3], [0.42, beep(1174.7, 0.1), 0.4], [0.55, beep(1568, 0.18), 0.45]);
  }),
};
