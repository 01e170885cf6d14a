/*
 * Plays short tunes and a drum pattern by laying hits on an even grid of steps. Drum rhythms are
 * strings with one character for each step, looked up in a table of levels; the tunes go through
 * chime and then a room.
 */
import { once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { addInto, frames, scene, type Signal, silence } from '../engine/signal.ts';
import { chime } from './bells.ts';
import { type Partial, ping, puff, thud } from './blocks.ts';

const conga = (hertz: number): Signal => {
  const skin: Partial[] = [[hertz, 1, 60], [hertz * 1.59, 0.7, 40], [hertz * 2.3, 0.4, 25], [hertz * 3.1, 0.2, 15]];
  return scene(0.35, [0, ping(skin, 0.35)], [0, puff({ from: 700, to: 4000, decay: 0.004 }), 0.4]);
};

const tambourine = scene(
  0.3,
  [0, ping([[5200, 0.3, 40], [6700, 0.25, 50], [8300, 0.15, 30]]), 0.4],
  [0, puff({ from: 4500, to: 10000, attack: 0.004, decay: 0.025 }), 0.6],
);

/**
 * Any other character compiles too, because the keys are plain strings, but its level would be
 * undefined.
 */
const LEVELS: Record<string, number> = { '.': 0, o: 0.5, x: 0.8, X: 1 };

export const sounds: Sounds = {
  // Four beats of drums, one for each turn of the dance. No notes, since some tune always plays beside it.
  DanceSound: refrain(
    () => {
      const out = silence(frames(40));
      // Sixteen steps of 2.5 frames fill the 40 frames exactly, so each rhythm needs 16
      // characters; four of them make a beat.
      const drum = (sound: Signal, rhythm: string) => [...rhythm].forEach((hit, k) => addInto(out, sound, frames(k * 2.5), LEVELS[hit]));
      drum(thud(110, 0.035), 'o.......o.......');
      drum(conga(262), 'X.....x.X.....x.');
      drum(conga(392), '...ox.....xoX...');
      drum(tambourine, 'o.x.o.x.o.x.o.x.');
      return out;
    },
    { loudness: -20 },
  ),

  LevelUpSound: once(() => {
    const run = chime('marimba', 'c5 e5 g5 c6 . g5 c6 e6', 0.11, 1);
    const shine = chime('glockenspiel', '. . . g5 . . . c6', 0.11, 1.6);
    // The low c5 at 0.77 s is seven steps of 0.11, so it lands together with the last note of both
    // runs.
    return inRoom(scene(2.6, [0, run], [0, shine, 0.35], [0.77, chime('marimba', 'c5', 0.1), 0.6]), ROOMS.stage);
  }),

  // "Oh, never mind": down three steps and half a smile up.
  LoseSound: once(() => inRoom(chime('marimba', 'g5 . e5 . c5 . . d5 e5', 0.15, 0.8), ROOMS.home)),
};
