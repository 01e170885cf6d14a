import { loop, once, type Sounds } from '../engine/recipe.ts';
import { inRoom, loopInRoom, ROOMS } from '../engine/room.ts';
import { hill, strike } from '../engine/shape.ts';
import { type Event, round, scene, type Signal } from '../engine/signal.ts';
import { bell, chime } from './bells.ts';
import { puff, thud, tone, whoosh } from './blocks.ts';

const plop = (from: number, to: number, decay: number): Signal =>
  tone(decay * 7, (time) => to + (from - to) * Math.exp(-time / 0.006), strike(decay), [0.15]);

/** Buttons, hints and small wonders. Chimes keep to G, A and D, which suit the music of every level. */
export const sounds: Sounds = {
  ClickSound: once(
    () => scene(0.14, [0, plop(1250, 620, 0.018)], [0, puff({ from: 2500, to: 8000, decay: 0.002 }), 0.2]),
    { loudness: -21 },
  ),
  MouseOverButton: once(() => plop(900, 740, 0.012), { loudness: -26 }),
  DropSound: once(() => scene(0.3, [0, thud(160, 0.03), 0.5], [0, plop(700, 400, 0.03), 0.8]), { loudness: -20 }),

  // Somebody walks in: a breeze lifts three notes.
  AppearSound: once(() => {
    const breeze = whoosh(0.35, (time) => 500 + 5000 * time, hill(0.35, 1.5));
    return inRoom(
      scene(
        0.95,
        [0, breeze, 0.5],
        [0.01, chime('marimba', 'd5 g5 a5 d6', 0.085, 0.5)],
        [0.265, bell('musicBox', 'd6'), 0.35],
      ),
      ROOMS.home,
      0.3,
    );
  }),
  pimsyappear: once(() => inRoom(chime('musicBox', 'g5 a5 d6 g6', 0.09, 0.8), ROOMS.home)),
  bubbleappear: once(() => scene(0.3, [0, plop(320, 620, 0.03)], [0.07, plop(460, 880, 0.03), 0.8]), { loudness: -21 }),
  GlowSound: once(() => inRoom(chime('glockenspiel', 'g5 a5 d6 a5 d6 g6', 0.07, 1), { ...ROOMS.stage, wet: 0.2 }), {
    loudness: -21,
  }),

  // Goes on until the arrow is tapped, so it asks softly and leaves long rests.
  HighlightSound: loop(
    () => {
      const glint: Event[] = [
        [0, bell('musicBox', 'g5'), 0.7],
        [0.16, bell('musicBox', 'd6'), 0.8],
        [0.32, bell('musicBox', 'a5'), 0.5],
      ];
      return loopInRoom(round(2.5, ...glint), ROOMS.home);
    },
    { kilobits: 64, loudness: -24 },
  ),
};
