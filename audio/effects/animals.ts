import { random } from '../engine/random.ts';
import { loop, once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, loopInRoom, ROOMS } from '../engine/room.ts';
import { glide, line, strike } from '../engine/shape.ts';
import { drive, fade, gain, normalise, round, scene, type Signal } from '../engine/signal.ts';
import { bandpass } from '../engine/filter.ts';
import { white } from '../engine/noise.ts';
import { sound, type Timbre } from '../voices/throat.ts';
import { type Formants } from '../voices/tract.ts';
import { puff, thud, tone } from './blocks.ts';

// Roars, trumpets and calls come from the same throat as speech, with another mouth.

const beast: Timbre = { open: 0.45, bright: 5000, husky: 0.35, rough: 0.4, unsteady: 0.06, presence: { from: 2000, amount: 1 } };

const MUZZLE: Record<'closed' | 'half' | 'wide', Formants> = {
  closed: [300, 700, 1650, 2500, 3400],
  half: [420, 850, 1750, 2600, 3500],
  wide: [680, 1250, 2050, 2800, 3700],
};

/** Swells, bursts open and dies in a growl. */
function roar(seconds: number, seed: number): Signal {
  const at = (part: number) => part * seconds;
  const voice = sound({
    seconds,
    pitch: [[0, 95], [at(0.17), 175], [at(0.4), 190], [at(0.7), 125], [seconds, 66]],
    voice: [[0, 0], [0.03, 0.5], [at(0.2), 1], [at(0.55), 0.95], [seconds, 0]],
    breath: [[0, 0.2], [at(0.2), 0.9], [at(0.6), 0.9], [seconds, 0]],
    mouth: [[0, MUZZLE.closed], [at(0.2), MUZZLE.wide], [at(0.55), MUZZLE.wide], [at(0.85), MUZZLE.half], [seconds, MUZZLE.closed]],
    timbre: beast,
    tremble: { rate: 23, depth: 0.05 },
    seed,
  });
  return drive(normalise(voice), 1.6);
}

const TRUNK: Record<'slack' | 'raised', Formants> = { slack: [620, 1450, 2500, 3600, 4900], raised: [900, 1900, 3000, 4300, 5600] };
const brass: Timbre = { open: 0.3, bright: 11000, husky: 0.2, rough: 0.3, unsteady: 0.035, presence: { from: 2500, amount: 1.2 } };

/** Lips flutter first, then the horn speaks. */
function trumpet(seconds: number, top: number, seed: number): Signal {
  const at = (part: number) => part * seconds;
  const voice = sound({
    seconds,
    pitch: [[0, top * 0.45], [at(0.07), top * 0.62], [at(0.2), top * 0.9], [at(0.4), top], [at(0.75), top * 0.94], [seconds, top * 0.56]],
    voice: [[0, 0], [0.03, 0.7], [at(0.14), 0.8], [at(0.2), 1], [at(0.77), 1], [seconds, 0]],
    breath: [[0, 0.4], [at(0.2), 0.3], [seconds, 0.1]],
    mouth: [[0, TRUNK.slack], [at(0.2), TRUNK.raised], [at(0.75), TRUNK.raised], [seconds, TRUNK.slack]],
    timbre: brass,
    tremble: { rate: 31, depth: 0.03, after: 0.15 },
    seed,
  });
  const flutter = (time: number) => 1 - 0.35 * Math.exp(-time / 0.2) * (0.5 + 0.5 * Math.sin(2 * Math.PI * 27 * time));
  return drive(normalise(gain(voice, flutter)), 2);
}

const BEAK: Record<'thin' | 'wide' | 'round', Formants> = {
  thin: [1500, 2600, 4200, 6000, 8000],
  wide: [1250, 2100, 3900, 6000, 8000],
  round: [900, 1500, 3600, 5600, 7800],
};
const bird: Timbre = { open: 0.4, bright: 9000, husky: 0.12, rough: 0.12, unsteady: 0.015, presence: { from: 3000, amount: 1 } };

/** The peacock's "ee-AAW": up with a jump, down with a sigh. */
const peacock = (seed: number): Signal =>
  sound({
    seconds: 0.75,
    pitch: [[0, 560], [0.12, 700], [0.34, 1010], [0.5, 960], [0.75, 630]],
    voice: [[0, 0], [0.04, 0.6], [0.3, 1], [0.55, 0.9], [0.75, 0]],
    mouth: [[0, BEAK.thin], [0.2, BEAK.thin], [0.42, BEAK.wide], [0.75, BEAK.round]],
    timbre: bird,
    tremble: { rate: 11, depth: 0.012 },
    seed,
  });

const honk = (seconds: number, hertz: number, seed: number): Signal =>
  sound({
    seconds,
    pitch: [[0, hertz * 0.85], [seconds * 0.3, hertz * 1.08], [seconds, hertz * 0.85]],
    voice: [[0, 0], [0.015, 1], [seconds * 0.7, 0.8], [seconds, 0]],
    mouth: [[0, BEAK.round], [seconds * 0.4, BEAK.wide], [seconds, BEAK.round]],
    timbre: { ...bird, open: 0.35, rough: 0.35, unsteady: 0.03, husky: 0.2 },
    tremble: { rate: 38, depth: 0.03 },
    seed,
  });

/** The eagle's thin, falling whistle. */
function whistle(seconds: number, hertz: number, seed: number): Signal {
  const pitch = glide([[0, hertz * 0.8], [seconds * 0.25, hertz * 1.1], [seconds, hertz * 0.72]]);
  const loudness = line([[0, 0], [0.008, 1], [seconds * 0.5, 0.9], [seconds, 0]]);
  const call = tone(seconds, (time) => pitch(time) * (1 + 0.012 * Math.sin(2 * Math.PI * 62 * time)), loudness, [0.3, 0.1]);
  const air = gain(bandpass(white(seconds, random(seed)), hertz, 3), loudness);
  return scene(seconds, [0, call], [0, air, 0.4]);
}

/** A spring of a jump, and the feet that land. */
function boing(hertz: number, seed: number): Signal {
  const wobble = (time: number) => hertz * (1 + 0.9 * time) * (1 + 0.16 * Math.sin(2 * Math.PI * 17 * time) * Math.exp(-time / 0.12));
  const spring = fade(tone(0.34, wobble, strike(0.09, 0.002), [0.3, 0.1]), 0, 0.08);
  return scene(0.4, [0, spring, 0.8], [0, thud(95, 0.035), 0.6], [0, puff({ from: 500, to: 3000, attack: 0.004, decay: 0.02, seed }), 0.15]);
}

const frames = (count: number) => count / 24;

export const sounds: Sounds = {
  LionSound: refrain(() => inRoom(roar(1.9, 40), { ...ROOMS.stage, wet: 0.1 }, 0.35)),

  ElephantSound: refrain(() => inRoom(scene(2.6, [0, trumpet(1.25, 600, 41)], [1.5, trumpet(0.8, 520, 42), 0.8]), ROOMS.stage, 0.5)),

  // Akito's trunk tickles the sleeping hunter: a short, wet little toot.
  DisturbSound: once(() => {
    const sniff = puff({ from: 700, to: 3500, attack: 0.06, decay: 0.03, seed: 44 });
    return scene(0.56, [0, sniff, 0.5], [0.1, trumpet(0.42, 430, 43), 0.8]);
  }),

  PeacockSound: once(() => inRoom(scene(1.6, [0, peacock(50)], [0.84, peacock(51), 0.85]), ROOMS.outdoors, 0.5)),

  // Honks in pairs, one pair with each hop of the flamingo dance.
  FlamingoSound: loop(
    () => {
      const hop = frames(22);
      const pairs = [440, 470, 425].flatMap((hertz, k): [number, Signal, number][] => [
        [k * hop + 0.05, honk(0.17, hertz, 60 + k), 0.9],
        [k * hop + 0.26, honk(0.21, hertz * 1.18, 70 + k), 1],
      ]);
      return loopInRoom(round(3 * hop, ...pairs), { ...ROOMS.stage, wet: 0.12 });
    },
    { kilobits: 64 },
  ),

  EagleSound: refrain(() => {
    const cries = [0, 1, 2, 3].map((k): [number, Signal, number] => [0.74 + k * 0.17, whistle(0.12, 2250 - 80 * k, 2 + k), 0.8 - 0.1 * k]);
    return inRoom(scene(1.9, [0, whistle(0.62, 2400, 1)], ...cries), ROOMS.outdoors, 0.6);
  }),

  // Lasts as long as Layla's hug.
  KangarooSound: loop(
    () => round(frames(32), [0, boing(210, 3)], [0.42, boing(232, 4), 0.9], [0.84, boing(254, 5), 0.95]),
    { kilobits: 64, loudness: -18 },
  ),
};

