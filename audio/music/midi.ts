/** A note as it is played: beats are quarter notes from the start of the tune. */
export interface Note {
  beat: number;
  beats: number;
  /** 60 is middle C. */
  pitch: number;
  /** 0 to 1 */
  force: number;
}

export interface Channel {
  /** 9 is the drum kit. */
  number: number;
  /** General MIDI program, counted from 0 */
  program: number;
  /** Each 0 to 127 */
  volume: number;
  pan: number;
  reverb: number;
  /** Long notes swell and sink. */
  sings?: boolean;
  notes: Note[];
}

const TICKS = 480;
const TEMPO = 0x51;
const END = 0x2f;
const [VOLUME, PAN, EXPRESSION, REVERB, CHORUS] = [7, 10, 11, 91, 93];

/** Writes a standard MIDI file. */
export function midiFile(channels: Channel[], beatsPerMinute: number, beats: number): Uint8Array {
  const micros = Math.round(60e6 / beatsPerMinute);
  // At one moment settings come first, then ends of notes, then starts.
  const events: { tick: number; order: number; bytes: number[] }[] = [
    { tick: 0, order: 0, bytes: [0xff, TEMPO, 3, micros >> 16, (micros >> 8) & 255, micros & 255] },
  ];
  for (const { number, program, volume, pan, reverb, sings, notes } of channels) {
    const set = (...bytes: number[]) => events.push({ tick: 0, order: 1, bytes });
    set(0xc0 | number, program);
    for (const [control, value] of [[VOLUME, volume], [PAN, pan], [REVERB, reverb], [CHORUS, 0]])
      set(0xb0 | number, control, value);
    const express = (beat: number, value: number) =>
      events.push({ tick: Math.round(beat * TICKS), order: 1, bytes: [0xb0 | number, EXPRESSION, Math.round(value)] });
    for (const note of notes) {
      if (sings) swell(note).forEach(([beat, value]) => express(beat, value));
      const start = Math.round(note.beat * TICKS);
      const end = Math.max(start + 10, Math.round((note.beat + note.beats) * TICKS));
      const force = Math.min(127, Math.max(1, Math.round(note.force * 127)));
      events.push({ tick: start, order: 3, bytes: [0x90 | number, note.pitch, force] });
      events.push({ tick: end, order: 2, bytes: [0x80 | number, note.pitch, 0] });
    }
  }
  const last = Math.max(beats * TICKS, ...events.map(({ tick }) => tick));
  events.push({ tick: last, order: 4, bytes: [0xff, END, 0] });
  events.sort((a, b) => a.tick - b.tick || a.order - b.order);

  const track: number[] = [];
  let now = 0;
  for (const event of events) {
    track.push(...variableLength(event.tick - now), ...event.bytes);
    now = event.tick;
  }
  return Uint8Array.from([
    ...text('MThd'),
    ...word(6),
    0,
    0,
    0,
    1,
    TICKS >> 8,
    TICKS & 255,
    ...text('MTrk'),
    ...word(track.length),
    ...track,
  ]);
}

/** How a player's breath shapes one note: steps of time and strength. Short notes are played straight. */
function swell({ beat, beats }: Note): [beat: number, strength: number][] {
  if (beats < 0.9) return [[beat, 118]];
  const depth = Math.min(1, beats / 2) * 26;
  const steps = Math.ceil(beats * 8);
  return Array.from({ length: steps }, (_, k) => [
    beat + (k * beats) / steps,
    127 - depth * (1 - Math.sin(Math.PI * (0.15 + (0.75 * k) / steps))),
  ]);
}

const text = (letters: string) => [...letters].map((letter) => letter.charCodeAt(0));
const word = (n: number) => [n >>> 24, (n >> 16) & 255, (n >> 8) & 255, n & 255];

function variableLength(value: number): number[] {
  const bytes = [value & 127];
  for (let rest = value >> 7; rest > 0; rest >>= 7) bytes.unshift((rest & 127) | 128);
  return bytes;
}
