import { addInto, fade, type Signal, silence } from '../engine/signal.ts';
import { type Partial, ping, puff } from './blocks.ts';
import { hertzOf, noteNumber } from '../music/pitch.ts';

interface Bar {
  /** Ratio to the note, level, seconds of ringing at C5 */
  partials: [ratio: number, level: number, ring: number][];
  knock: { level: number; hertz: number };
}

const BARS = {
  marimba: {
    partials: [[1, 1, 0.16], [3.93, 0.22, 0.045], [9.2, 0.07, 0.013]],
    knock: { level: 0.2, hertz: 900 },
  },
  musicBox: {
    partials: [[1, 1, 0.32], [2, 0.12, 0.17], [3.01, 0.2, 0.13], [6.27, 0.1, 0.05]],
    knock: { level: 0.05, hertz: 4500 },
  },
  glockenspiel: {
    partials: [[1, 1, 0.29], [2.756, 0.22, 0.11], [5.404, 0.08, 0.04]],
    knock: { level: 0.04, hertz: 6000 },
  },
} satisfies Record<string, Bar>;

/** One note on a bar that is struck; higher notes ring shorter. */
export function bell(kind: keyof typeof BARS, note: string): Signal {
  const { partials, knock } = BARS[kind] as Bar;
  const hertz = hertzOf(noteNumber(note));
  const shorter = Math.pow(523 / hertz, 0.6);
  const tones = partials.map(([ratio, level, ring]): Partial => [hertz * ratio, level, ring * shorter * 1000]);
  const out = ping(
    tones.filter(([f]) => f < 15000),
    Math.min(2.5, partials[0][2] * shorter * 7),
  );
  return addInto(out, puff({ from: knock.hertz * 0.7, to: knock.hertz * 1.4, decay: 0.0025 }), 0, knock.level);
}

/** A run of notes, so many seconds apart: "c5 e5 g5". A dot is a rest. */
export function chime(kind: keyof typeof BARS, notes: string, apart: number, ring = 1): Signal {
  const list = notes.split(' ');
  const out = silence(list.length * apart + ring);
  list.forEach((note, k) => note !== '.' && addInto(out, bell(kind, note), k * apart));
  return fade(out, 0, ring / 2);
}
