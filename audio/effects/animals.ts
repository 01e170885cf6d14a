/*
 * Makes the cries and jumps of the animals as signals computed from curves. Most calls hand their
 * curves for pitch, voice and mouth to the throat that also speaks, while the eagle's whistle and
 * the kangaroo's jump are built from tones and noise. Curves passed through over are written in
 * shares of the length, so one shape fits a long call and a short one; times in scene and round
 * are seconds. The table at the end sets the calls in order, mostly adds a room, and says how each
 * sound is played.
 */
import { bandpass } from '../engine/filter.ts';
import { white } from '../engine/noise.ts';
import { random } from '../engine/random.ts';
import { loop, once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, loopInRoom, ROOMS } from '../engine/room.ts';
import { glide, line, over, strike, wave } from '../engine/shape.ts';
import { drive, type Event, fade, frames, gain, normalise, round, scene, type Signal } from '../engine/signal.ts';
import { sound, type Timbre } from '../voices/throat.ts';
import { type Formants } from '../voices/tract.ts';
import { puff, thud, tone } from './blocks.ts';

// Roars, trumpets and calls come from the same throat as speech, with another mouth.

const beast: Timbre = {
  open: 0.45,
  bright: 5000,
  husky: 0.35,
  rough: 0.4,
  unsteady: 0.06,
  presence: { from: 2000, amount: 1 },
};
/**
 * Only the presence is kept from the beast; every other setting is replaced. A change to the
 * beast's presence therefore reaches the elephant and the birds too.
 */
const brass: Timbre = { ...beast, open: 0.3, bright: 11000, husky: 0.2, rough: 0.3, unsteady: 0.035 };
const bird: Timbre = { ...beast, open: 0.4, bright: 9000, husky: 0.12, rough: 0.12, unsteady: 0.015 };

/**
 * Five resonances in hertz for each position of the mouth, from low to high. The calls glide from
 * one set to another, which is heard as the mouth opening and closing.
 */
const MUZZLE = { closed: [300, 700, 1650, 2500, 3400], open: [680, 1250, 2050, 2800, 3700] } satisfies Mouth;
const TRUNK = { slack: [620, 1450, 2500, 3600, 4900], raised: [900, 1900, 3000, 4300, 5600] } satisfies Mouth;
const BEAK = {
  thin: [1500, 2600, 4200, 6000, 8000],
  wide: [1250, 2100, 3900, 6000, 8000],
  round: [900, 1500, 3600, 5600, 7800],
} satisfies Mouth;

type Mouth = Record<string, Formants>;

/** Swells, bursts open and dies in a growl. */
function roar(seconds: number): Signal {
  // For the lion's 1.9 seconds, the highest pitch of 190 at 0.4 comes after 0.76 seconds.
  const voice = sound({
    seconds,
    pitch: over(seconds, { 0: 95, 0.17: 175, 0.4: 190, 0.7: 125, 1: 66 }),
    voice: over(seconds, { 0: 0, 0.02: 0.5, 0.2: 1, 0.55: 0.95, 1: 0 }),
    breath: over(seconds, { 0: 0.2, 0.2: 0.9, 0.6: 0.9, 1: 0 }),
    mouth: over<Formants>(seconds, { 0: MUZZLE.closed, 0.2: MUZZLE.open, 0.6: MUZZLE.open, 1: MUZZLE.closed }),
    timbre: beast,
    tremble: { rate: 23, depth: 0.05 },
    seed: 40,
  });
  // Levelled before it is driven, so the amount of growl doesn't depend on how loud the voice came
  // out.
  return drive(normalise(voice), 1.6);
}

/** Lips flutter first, then the horn speaks. */
function trumpet(seconds: number, top: number): Signal {
  // Pitch is given in parts of the top note: a top of 600 over 1.25 seconds starts at 270, reaches
  // 600 after half a second and ends at 336.
  const voice = sound({
    seconds,
    pitch: over(seconds, { 0: top * 0.45, 0.07: top * 0.62, 0.2: top * 0.9, 0.4: top, 0.75: top * 0.94, 1: top * 0.56 }),
    voice: over(seconds, { 0: 0, 0.03: 0.7, 0.14: 0.8, 0.2: 1, 0.77: 1, 1: 0 }),
    breath: over(seconds, { 0: 0.4, 0.2: 0.3, 1: 0.1 }),
    mouth: over<Formants>(seconds, { 0: TRUNK.slack, 0.2: TRUNK.raised, 0.75: TRUNK.raised, 1: TRUNK.slack }),
    timbre: brass,
    tremble: { rate: 31, depth: 0.03, after: 0.15 },
    seed: 41,
  });
  // At the start the loudness dips as far as 0.64, 27 times a second. The dips shrink quickly and
  // are below 0.02 after 0.6 seconds, when the horn sounds steady.
  const flutter = (time: number) => 1 - 0.18 * Math.exp(-time / 0.2) * (1 + wave(27, time));
  return drive(normalise(gain(voice, flutter)), 2);
}

/** The peacock's "ee-AAW": up with a jump, down with a sigh. */
const mew = (seed: number): Signal =>
  sound({
    seconds: 0.75,
    pitch: over(0.75, { 0: 560, 0.16: 700, 0.45: 1010, 0.67: 960, 1: 630 }),
    voice: over(0.75, { 0: 0, 0.05: 0.6, 0.4: 1, 0.73: 0.9, 1: 0 }),
    mouth: over<Formants>(0.75, { 0: BEAK.thin, 0.27: BEAK.thin, 0.56: BEAK.wide, 1: BEAK.round }),
    timbre: bird,
    tremble: { rate: 11, depth: 0.012 },
    seed,
  });

/** The flamingo's short call through the nose. */
const honk = (seconds: number, hertz: number): Signal =>
  sound({
    seconds,
    pitch: over(seconds, { 0: hertz * 0.85, 0.3: hertz * 1.08, 1: hertz * 0.85 }),
    voice: over(seconds, { 0: 0, 0.08: 1, 0.7: 0.8, 1: 0 }),
    mouth: over<Formants>(seconds, { 0: BEAK.round, 0.4: BEAK.wide, 1: BEAK.round }),
    timbre: { ...bird, open: 0.35, rough: 0.35, unsteady: 0.03, husky: 0.2 },
    tremble: { rate: 38, depth: 0.03 },
    seed: hertz,
  });

/** The eagle's thin, falling whistle. */
function whistle(seconds: number, hertz: number): Signal {
  // For 2050 hertz over 0.62 seconds: from 1640 up to 2255 after 0.155 seconds, then down to 1476.
  const pitch = glide(over(seconds, { 0: hertz * 0.8, 0.25: hertz * 1.1, 1: hertz * 0.72 }));
  const loudness = line(over(seconds, { 0: 0, 0.03: 1, 0.5: 0.9, 1: 0 }));
  const shrill = (time: number) => pitch(time) * (1 + 0.012 * wave(62, time));
  // The hiss stays around the given pitch while the tone slides, but shares its loudness curve so
  // that both fade together.
  const air = gain(bandpass(white(seconds, random(hertz)), hertz, 3), loudness);
  return scene(seconds, [0, tone(seconds, shrill, loudness, [0.3, 0.1])], [0, air, 0.4]);
}

/** A jump like a jew's harp, "boi-oing", and the feet that land. */
function boing(hertz: number): Signal {
  const wobble = (time: number) => 1 + 0.16 * wave(17, time) * Math.exp(-time / 0.12);
  const rising = (time: number) => hertz * (1 + 0.9 * time) * wobble(time);
  const spring = fade(tone(0.34, rising, strike(0.1, 0.002), [0.8, 0.7, 0.6, 0.5, 0.4]), 0, 0.08);
  // The twang comes from this filter, which sweeps between 500 and 1400 hertz 11 times a second
  // and brings out one overtone after another. It needs the strong overtones of the spring to work
  // on.
  const mouth = bandpass(spring, (time) => 950 + 450 * wave(11, time), 2);
  const dust = puff({ from: 500, to: 3000, attack: 0.004, decay: 0.02 });
  return scene(0.4, [0, spring, 0.3], [0, mouth], [0, thud(120, 0.03), 0.3], [0, dust, 0.15]);
}

export const sounds: Sounds = {
  LionSound: refrain(() => inRoom(roar(1.9), { ...ROOMS.stage, wet: 0.1 }, 0.35)),

  ElephantSound: refrain(() => {
    // The second call starts a quarter of a second after the first ends, lower and softer, and is
    // over at 2.3 seconds.
    const calls = scene(2.6, [0, trumpet(1.25, 600)], [1.5, trumpet(0.8, 520), 0.8]);
    return inRoom(calls, ROOMS.stage, 0.5);
  }),

  // Akito's trunk tickles the sleeping hunter: a sniff and a wet little toot.
  DisturbSound: once(() => {
    // An attack longer than the decay makes the air swell like a breath drawn in, where the usual
    // short attack would give a puff.
    const sniff = puff({ from: 700, to: 3500, attack: 0.06, decay: 0.03 });
    return scene(0.56, [0, sniff, 0.5], [0.1, trumpet(0.42, 430), 0.8]);
  }),

  PeacockSound: once(() => inRoom(scene(1.6, [0, mew(50)], [0.84, mew(51), 0.85]), ROOMS.outdoors, 0.5), {
    loudness: -20,
  }),

  // Honks in pairs, one pair with each hop of the flamingo dance.
  FlamingoSound: loop(
    () => {
      const hop = frames(22);
      // Within a hop the honks start at 0.05 and 0.26 seconds, with 0.04 of rest between them. The
      // second is higher, 519 hertz after 440.
      const pairs = [440, 470, 425].flatMap((hertz, k): Event[] => [
        [k * hop + 0.05, honk(0.17, hertz), 0.9],
        [k * hop + 0.26, honk(0.21, hertz * 1.18)],
      ]);
      // Lasts exactly three hops, one for each pitch, so the honks stay with the dance each time
      // the loop comes round.
      return loopInRoom(round(3 * hop, ...pairs), { ...ROOMS.stage, wet: 0.12 });
    },
    { kilobits: 64 },
  ),

  // Softer than the other animals: whistles lie where the ear is keenest.
  EagleSound: refrain(
    () => {
      // Four short whistles follow the long one, starting at 0.74, 0.91, 1.08 and 1.25 seconds.
      // Each is 70 hertz lower and a little softer than the one before.
      const short = [0, 1, 2, 3].map((k): Event => [0.74 + k * 0.17, whistle(0.12, 1950 - 70 * k), 0.8 - 0.1 * k]);
      return inRoom(scene(1.9, [0, whistle(0.62, 2050)], ...short), ROOMS.outdoors, 0.6);
    },
    { loudness: -21 },
  ),

  // Three jumps while Layla hugs her toy.
  KangarooSound: loop(() => round(frames(32), [0, boing(210)], [0.42, boing(232), 0.9], [0.84, boing(254), 0.95]), {
    kilobits: 64,
    loudness: -18,
  }),
};
