import { once, refrain, type Sounds } from '../engine/recipe.ts';
import { inRoom, ROOMS } from '../engine/room.ts';
import { addInto, scene, type Signal, silence } from '../engine/signal.ts';
import { chime } from './bells.ts';
import { type Partial, ping, puff, thud } from './blocks.ts';

const conga = (hertz: number): Signal => {
  const skin: Partial[] = [[hertz, 1, 70], [hertz * 1.59, 0.4, 35], [hertz * 2.3, 0.15, 20]];
  return scene(0.35, [0, ping(skin, 0.35)], [0, puff({ from: 700, to: 4000, decay: 0.004 }), 0.4]);
};

const tambourine = (seed: number): Signal => {
  const jingles: Partial[] = [[5200, 0.3, 40], [6700, 0.25, 50], [8300, 0.15, 30]];
  return scene(0.3, [0, ping(jingles, 0.3), 0.5], [0, puff({ from: 4500, to: 10000, attack: 0.004, decay: 0.025, seed }), 0.8]);
};

export const sounds: Sounds = {
  // Four beats of drums, one for each turn of the dance. No notes, since some tune always plays beside it.
  DanceSound: refrain(() => {
    const beat = 10 / 24;
    const out = silence(4 * beat);
    const low = conga(165);
    const high = conga(248);
    for (const [at, drum, level] of [[0, low, 1], [0.75, high, 0.6], [1, high, 0.9], [1.5, low, 0.8], [2, low, 1], [2.5, high, 0.7], [2.75, high, 0.6], [3, high, 1], [3.5, low, 0.7]] as const) {
      addInto(out, drum, at * beat, level);
    }
    for (let k = 0; k < 8; k++) addInto(out, tambourine(k), k * (beat / 2), k % 2 ? 0.55 : 0.3);
    return addInto(out, thud(90, 0.05), 0, 0.6);
  }, { loudness: -20 }),

  LevelUpSound: once(() => {
    const run = chime('marimba', 'c5 e5 g5 c6 . g5 c6 e6', 0.11, 1);
    const shine = chime('glockenspiel', '. . . g5 . . . c6', 0.11, 1.6);
    return inRoom(scene(2.6, [0, run], [0, shine, 0.35], [0.77, chime('marimba', 'c5', 0.1), 0.6]), ROOMS.stage);
  }),

  // "Oh, never mind": down three steps and half a smile up.
  LoseSound: once(() => inRoom(chime('marimba', 'g5 . e5 . c5 . . d5 e5', 0.15, 0.8), ROOMS.home)),
};
