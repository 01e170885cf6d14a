/*
 * Lays background loops for rain, jungle and mall. Each starts from a bed of filtered noise or
 * silence and scatters many quiet events over it with addAround, since an event near the end has
 * to carry on at the start. Lengths are whole seconds, which satisfies the check on loops in
 * prepare.
 */
import { highpass, lowpass } from '../engine/filter.ts';
import { pink } from '../engine/noise.ts';
import { between, oneOf, random } from '../engine/random.ts';
import { loop, type Sounds } from '../engine/recipe.ts';
import { inRoom, loopInRoom, ROOMS } from '../engine/room.ts';
import { hill, strike, wave } from '../engine/shape.ts';
import { addAround, gain, normalise, type Signal, silence } from '../engine/signal.ts';
import { mother, type Speaker } from '../voices/speaker.ts';
import { say } from '../voices/speech.ts';
import { chime } from './bells.ts';
import { steady, tone } from './blocks.ts';

/**
 * In LUFS, 6 below the default for loops.
 */
const AMBIENCE = -26;

/** Air that goes round, between two frequencies. */
const air = (seconds: number, from: number, to: number, seed: number) =>
  steady((long) => lowpass(highpass(pink(long, random(seed)), from), to), seconds, 1);

export const sounds: Sounds = {
  RainSound: loop(
    () => {
      const seconds = 6;
      const chance = random(70);
      const out = gain(air(seconds, 600, 6500, 71), 0.55);
      for (let k = 0; k < seconds * 70; k++) {
        // Squaring favours low drops: half of them lie below 1800 Hz, although the range reaches
        // 4500.
        const hertz = 900 + 3600 * chance() ** 2;
        const drop = tone(0.07, (time) => hertz * (1 + 9 * time), strike(between(chance, 0.004, 0.014)));
        addAround(out, drop, chance() * seconds, 0.02 + 0.2 * chance() ** 3);
      }
      return out;
    },
    { loudness: AMBIENCE },
  ),

  // Leaves, crickets and now and then a bird.
  JungleSound: loop(
    () => {
      const seconds = 10;
      const chance = random(140);
      const out = gain(air(seconds, 60, 900, 141), 0.12);
      const chirp = tone(0.03, () => 3950, hill(0.03));
      // Twenty-five groups, one every 0.4 s, fill the 10 s exactly, so the crickets keep their
      // rhythm across the seam.
      for (let k = 0; k < seconds * 2.5; k++) {
        for (let beat = 0; beat < 4; beat++) addAround(out, chirp, k / 2.5 + beat * 0.042, 0.025);
      }
      for (let k = 0; k < 8; k++) {
        const hertz = between(chance, 1500, 2900);
        const slope = chance() > 0.5 ? 2.6 : -2.6;
        const gliding = (time: number) => hertz * (1 + slope * time + 0.05 * wave(28, time));
        const note = inRoom(tone(0.11, gliding, hill(0.11)), ROOMS.outdoors);
        const start = k * 1.25 + chance();
        // The limit is drawn anew at each test, which uses up a random number every time. In
        // practice a bird calls three to five times, as the limit stays below 5.
        for (let call = 0; call < between(chance, 2, 5); call++)
          addAround(out, note, start + call * 0.16, between(chance, 0.05, 0.12));
      }
      return out;
    },
    { loudness: AMBIENCE, kilobits: 64 },
  ),

  // Friendly murmur under a high roof, and a distant chime.
  MallSound: loop(
    () => {
      const seconds = 10;
      const chance = random(150);
      const out = silence(seconds);
      for (let k = 0; k < 26; k++)
        addAround(out, normalise(lowpass(murmur(k), 1900)), chance() * seconds, between(chance, 0.1, 0.3));
      // The chime is added after the hall, so it gets none of the hall's echo.
      return addAround(loopInRoom(out, ROOMS.hall), chime('marimba', 'e5 c5 g5', 0.3), 4, 0.08);
    },
    { loudness: AMBIENCE, kilobits: 64 },
  ),
};

/** A stranger's chat, too far off to understand. */
function murmur(seed: number): Signal {
  // Each stranger has a separate stream, so changing the chat doesn't shift the times and levels
  // that the mall draws.
  const chance = random(1000 + seed);
  const stranger: Speaker = { ...mother, pitch: between(chance, 120, 250) };
  const syllables = Array.from(
    { length: 5 + Math.floor(chance() * 6) },
    () => `${oneOf(chance, 'bdgmnwyh')}${oneOf(chance, 'aeouəi')}+${Math.floor(chance() * 6)}`,
  );
  return say(stranger, syllables.join(' '));
}
