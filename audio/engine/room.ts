import { join, SAMPLE_RATE, samplesIn, type Signal } from './signal.ts';

interface Room {
  /** Seconds until the echo has died away. */
  ring: number;
  /** 1 is a living room. */
  size: number;
  /** Walls swallow what lies above this many hertz. */
  dull: number;
  wet: number;
}

export const ROOMS = {
  nursery: { ring: 0.3, size: 0.5, dull: 4000, wet: 0.07 },
  home: { ring: 0.45, size: 0.75, dull: 5000, wet: 0.12 },
  stage: { ring: 0.9, size: 1.1, dull: 4500, wet: 0.16 },
  outdoors: { ring: 1.3, size: 1.4, dull: 4500, wet: 0.18 },
  hall: { ring: 1.8, size: 1.9, dull: 2500, wet: 0.5 },
  sky: { ring: 2.2, size: 1.8, dull: 900, wet: 0.3 },
} satisfies Record<string, Room>;

/** Eight echoes of different lengths, each fed back into all others. */
const ECHOES = [1031, 1327, 1523, 1801, 2053, 2311, 2539, 2803];

export function inRoom(signal: Signal, room: Room, tail = room.ring): Signal {
  const lengths = ECHOES.map((n) => Math.round(n * room.size));
  const lines = lengths.map((n) => new Float32Array(n));
  const losses = lengths.map((n) => Math.pow(10, (-3 * n) / (room.ring * SAMPLE_RATE)));
  const heads = lengths.map(() => 0);
  const echoes = lengths.map(() => 0);
  const dulling = 1 - Math.exp((-2 * Math.PI * room.dull) / SAMPLE_RATE);
  const delay = samplesIn(0.008);

  const out = new Float32Array(signal.length + samplesIn(tail));
  for (let i = 0; i < out.length; i++) {
    const input = signal[i - delay] ?? 0;
    let sum = 0;
    let heard = 0;
    for (let k = 0; k < 8; k++) {
      echoes[k] += dulling * (lines[k][heads[k]] * losses[k] - echoes[k]);
      sum += echoes[k];
      heard += k % 2 ? -echoes[k] : echoes[k];
    }
    for (let k = 0; k < 8; k++) {
      lines[k][heads[k]] = (k & 2 ? -0.5 : 0.5) * input + echoes[k] - sum / 4;
      heads[k] = (heads[k] + 1) % lengths[k];
    }
    out[i] = (signal[i] ?? 0) + heard * room.wet;
  }
  return out;
}

/** For loops: the second of two rounds, which already carries the first one's echo. */
export const loopInRoom = (loop: Signal, room: Room): Signal => inRoom(join(loop, loop), room, 0).slice(loop.length);
