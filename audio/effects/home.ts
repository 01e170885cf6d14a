/*
 * Renders doors, a drawer, a comb and small household machines from shared building blocks.
 * Sliding and scraping parts are mostly noise shaped by a curve over time, and knocks or beeps are
 * timed against the moment when that movement ends. Wooden things pass through the home room,
 * which adds 0.45 s of echo; the once recipe later trims what can't be heard.
 */
import { highpass, lowpass } from '../engine/filter.ts';
import { pink } from '../engine/noise.ts';
import { random } from '../engine/random.ts';
import { loop, once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { hill, line, wave } from '../engine/shape.ts';
import { addInto, draw, gain, scene, type Signal, silence } from '../engine/signal.ts';
import { creak, latch, type Partial, ping, puff, steady, thud, tone, whoosh } from './blocks.ts';

/** Two small bells and the hammer between them, twice for a second. */
function oldPhone(): Signal {
  const left: Partial[] = [[1180, 0.6, 90], [2960, 0.2, 40], [4420, 0.08, 25]];
  const right: Partial[] = [[1490, 0.6, 90], [3740, 0.16, 40]];
  const out = silence(2.4);
  for (const start of [0, 1]) {
    // Hits are 1/22 s apart but last 0.4 s, so they ring into each other. The last hit of a burst
    // falls at 14/22 = 0.64 s, which leaves a short rest before the next burst at 1 s.
    for (let k = 0; k < 15; k++) addInto(out, ping(k % 2 ? right : left, 0.4), start + k / 22);
  }
  return out;
}

/** The voice of a small machine. */
const beep = (hertz: number, seconds = 0.09): Signal =>
  tone(seconds, () => hertz, line({ 0: 0, 0.005: 1, [seconds - 0.03]: 1, [seconds]: 0 }), [0, 0.12]);

const wooden = (signal: Signal) => inRoom(signal, ROOMS.home);

export const sounds: Sounds = {
  DoorOpen: once(() => {
    const hinge = gain(creak(0.55, line({ 0: 38, 0.3: 85, 0.55: 55 })), hill(0.55));
    const air = whoosh(0.5, () => 700, hill(0.5));
    return wooden(scene(0.85, [0, latch(1), 0.8], [0.07, latch(2), 0.5], [0.14, hinge, 0.55], [0.14, air, 0.15]));
  }),

  DoorClose: once(() => {
    // The air swells to full level exactly at 0.15 s, where the thud and the wood come in and
    // cover its sudden stop. Move one of these times and the others must follow.
    const air = whoosh(0.15, (time) => 400 + 2500 * time, (time) => (time / 0.15) ** 1.5);
    const wood = puff({ from: 250, to: 2000, decay: 0.025 });
    return wooden(
      scene(
        0.7,
        [0, air, 0.8],
        [0.15, thud(125, 0.05), 0.6],
        [0.15, wood],
        [0.165, latch(3), 0.6],
        [0.22, latch(4), 0.3],
      ),
    );
  }),

  DrawerSound: once(() => {
    // The wave shakes the level between 0.4 and 1 times the hill, 31 times a second.
    const rattling = (time: number) => hill(0.42)(time) * (0.7 + 0.3 * wave(31, time));
    const slide = whoosh(0.42, (time) => 450 + 900 * time, rattling);
    return wooden(scene(0.7, [0, slide, 1.6], [0.4, thud(140, 0.04)], [0.4, latch(5), 0.3]));
  }),

  // A steady stream of warm air over a small motor.
  DryerSound: loop(
    () => {
      const air = steady((seconds) => highpass(lowpass(pink(seconds, random(90)), 4800), 180), 3);
      // Each frequency here, and the 5 Hz flutter below, makes a whole number of swings in 3 s
      // (232 * 3 = 696), so the loop closes without a tick. A new length or pitch must keep that.
      const hum = (time: number) => wave(232, time) + wave(464, time) / 2 + wave(696, time) / 3 + wave(1624, time) / 5;
      return addInto(draw(3, (time) => 0.1 * hum(time) * (1 + 0.12 * wave(5, time))), air, 0, 1.3);
    },
    { loudness: -22 },
  ),

  // The teeth run through the hair, slower at the end.
  CombSound: once(
    () => {
      const out = scene(0.85, [0, whoosh(0.8, (time) => 2600 + 1400 * time, hill(0.8), { narrow: 0.8 }), 0.6]);
      const teeth = 26;
      for (let k = 0; k < teeth; k++) {
        const tooth = ping([[1500 + 45 * k, 1, 5], [2900 + 80 * k, 0.5, 3], [5200, 0.2, 2]], 0.04);
        // The hill works in any unit, here in teeth: the level goes from 0.3 at the first tooth to
        // 0.8 at the thirteenth step and down again.
        addInto(out, tooth, 0.68 * Math.pow(k / teeth, 0.85), 0.3 + 0.5 * hill(teeth)(k));
      }
      return out;
    },
    { loudness: -20, kilobits: 96 },
  ),

  RingSound: refrain(() => inRoom(oldPhone(), ROOMS.nursery, 0.1)),

  RemoteSound: once(
    () => {
      const button = puff({ from: 1500, to: 6000, decay: 0.003 });
      return scene(0.32, [0, button, 0.4], [0.01, beep(1318.5), 0.7], [0.12, beep(1760), 0.7]);
    },
    { loudness: -20 },
  ),

  // The card slides through, and the machine says yes.
  SwipeSound: once(() => {
    // A rise by ratio: 700 at the start, 4200 at 0.2 s and about 7200 at the end, by when the hill
    // has faded it out.
    const slide = whoosh(0.26, (time) => 700 * Math.pow(6, time / 0.2), hill(0.26, 1.5));
    return scene(0.85, [0, slide, 2], [0.25, latch(6), 0.3], [0.42, beep(1174.7), 0.4], [0.55, beep(1568, 0.18), 0.45]);
  }),
};
