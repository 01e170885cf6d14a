/*
 * Makes clapping and cheering out of many small random variations. One seeded stream per sound
 * feeds its claps, cheers, times and levels, so an extra draw anywhere changes what follows it,
 * yet the draws are the same on each render. The applause helper decides when claps fall and
 * leaves the placing to its caller: the one-shot fades them out, the loop adds them around its
 * end. The room comes last, so that all share one echo.
 */
import { bandpass } from '../engine/filter.ts';
import { white } from '../engine/noise.ts';
import { between, oneOf, type Random, random } from '../engine/random.ts';
import { loop, once, type Sounds } from '../engine/recipe.ts';
import { inRoom, loopInRoom, ROOMS } from '../engine/room.ts';
import { ease, strike } from '../engine/shape.ts';
import { addAround, addInto, frames, gain, normalise, scene, type Signal, silence } from '../engine/signal.ts';
import { mother, pimsy, type Speaker } from '../voices/speaker.ts';
import { say } from '../voices/speech.ts';

/** Two hands, never twice the same. */
function clap(chance: Random, hertz = between(chance, 850, 2200)): Signal {
  const palms = gain(bandpass(white(0.08, chance), hertz, 1.6), strike(0.009, 0.0008));
  const fingers = gain(bandpass(white(0.08, chance), hertz * 2.4, 1.2), strike(0.003));
  return normalise(scene(0.09, [0, palms], [0.001, fingers, 0.4]));
}

/** Many people, each at their own pace and distance, put down by the given hand. */
function applause(
  people: number,
  seconds: number,
  chance: Random,
  put: (clap: Signal, at: number, level: number) => void,
) {
  for (let person = 0; person < people; person++) {
    // A whole number of claps, so that a loop closes.
    const count = Math.round(seconds * between(chance, 3.4, 5));
    // Squaring pulls levels down: a draw of 0.5 gives 0.44, so more people sound far away than
    // near.
    const near = 0.25 + 0.75 * chance() ** 2;
    // Less than one clap's spacing, so that people are out of step: with 25 claps in 6 s, the
    // offset stays under 0.24 s.
    const start = (chance() * seconds) / count;
    for (let k = 0; k < count; k++)
      put(clap(chance), start + ((k + between(chance, -0.07, 0.07)) * seconds) / count, near);
  }
}

function hooray(chance: Random): Signal {
  const isChild = chance() > 0.4;
  const voice: Speaker = isChild
    ? { ...pimsy, pitch: between(chance, 280, 390) }
    : { ...mother, pitch: between(chance, 170, 240) };
  const cheers = ['hu+0 ya+6 ye::+5!', 'ya+4 ya+5 ya:+6!', 'wu:+7 wu:+3!', 'ba+3 ba+5 bo:+6!'];
  return normalise(say(voice, oneOf(chance, cheers), { smile: true, faster: between(chance, 0.8, 1.1) }));
}

export const sounds: Sounds = {
  // The curtain opens: a burst of applause that dies down.
  AudienceSound: once(
    () => {
      const chance = random(190);
      const out = silence(3.9);
      // Full level until 1.8 s, half at 2.8 s and silent from 3.8 s.
      const dying = (at: number) => ease((3.8 - at) / 2);
      applause(22, 3.6, chance, (one, at, level) => addInto(out, one, at, level * dying(at)));
      for (let k = 0; k < 9; k++) addInto(out, hooray(chance), between(chance, 0, 1.5), between(chance, 0.25, 0.5));
      return inRoom(out, ROOMS.stage, 0.5);
    },
    { kilobits: 96 },
  ),

  CheerSound: loop(
    () => {
      const chance = random(200);
      const out = silence(6);
      applause(14, 6, chance, (one, at, level) => addAround(out, one, at, level * 0.8));
      // One cheer starts in each slot of 0.3 s, and 20 slots fill the 6 s, so no stretch of the
      // loop is left without one. A late cheer runs past the end and has to come back at the
      // start.
      for (let k = 0; k < 20; k++) addAround(out, hooray(chance), k * 0.3 + chance() * 0.3, between(chance, 0.25, 0.6));
      return loopInRoom(out, ROOMS.stage);
    },
    { loudness: -22 },
  ),

  // Small hands, together with Pimsy's: she claps every eleven frames.
  ClapSound: loop(() => {
    const chance = random(100);
    const out = silence(frames(6 * 11));
    for (let k = 0; k < 6; k++) {
      addAround(out, clap(chance, 1500), frames(k * 11 + 5), 1);
      for (const level of [0.5, 0.4, 0.35]) {
        addAround(out, clap(chance), frames(k * 11 + 5) + between(chance, -0.03, 0.05), level);
        // Halfway to her next clap, 5.5 frames on. In the last round that is frame 65.5 of 66, so
        // these claps can spill over the end.
        addAround(out, clap(chance), frames(k * 11 + 10.5) + between(chance, -0.04, 0.04), level * 0.8);
      }
    }
    return loopInRoom(out, { ...ROOMS.home, wet: 0.1 });
  }),
};
