import { between, type Random, random } from '../engine/random.ts';
import { loop, type Recipe } from '../engine/recipe.ts';
import { type Signal } from '../engine/signal.ts';
import { type Pattern } from './accompaniment.ts';
import { chart } from './harmony.ts';
import { type DrumName, DRUMS, type Instrument, type InstrumentName, INSTRUMENTS } from './instruments.ts';
import { type Channel, midiFile, type Note } from './midi.ts';
import { melody } from './notation.ts';
import { perform } from './soundfont.ts';

interface Player {
  plays: InstrumentName | DrumName;
  /** Decibels against the other players */
  level: number;
  /** -1 is left, 1 is right. */
  side?: number;
}

interface Tune<Band extends string = string> {
  beatsPerMinute: number;
  beatsPerBar: number;
  /** Where the second half of a beat falls: 0.5 is straight, 0.66 is full swing. */
  swing?: number;
  /** 0 to 127 */
  echo?: number;
  band: Record<Band, Player>;
  /** One after the other. A player has a melody or a pattern, or rests. */
  sections: ({ chords: string } & { [player in NoInfer<Band>]?: string | Pattern })[];
}

/** A tune that goes round without a gap. Fewer kilobits would cut off its bells and shakers. */
export const music = <Band extends string>(tune: Tune<Band>): Recipe => loop(() => play(tune as Tune), { kilobits: 80 });

async function play(tune: Tune): Promise<Signal[]> {
  const { notes, beats } = score(tune);
  const seconds = (beats * 60) / tune.beatsPerMinute;

  const channels = Object.entries(tune.band).map(([name, player], index) => {
    const part = lively(notes[name], random(index));
    const again = part.map((note) => ({ ...note, beat: note.beat + beats }));
    return seat(player, index, [...part, ...again], tune.echo ?? 40);
  });
  const both = await perform(midiFile(channels, tune.beatsPerMinute, beats * 2), seconds * 2);
  // The second round starts with the echo of the first, as it should when the tune goes on.
  return both.map((side) => side.slice(side.length / 2));
}

/** Everybody's notes over the whole tune. */
function score(tune: Tune): { notes: Record<string, Note[]>; beats: number } {
  const notes: Record<string, Note[]> = Object.fromEntries(Object.keys(tune.band).map((name) => [name, []]));
  let start = 0;
  for (const { chords, ...parts } of tune.sections) {
    const bars = chart(chords);
    const length = bars.length * tune.beatsPerBar;
    for (const [name, part] of Object.entries(parts)) {
      const played = typeof part === 'string' ? melody(part, tune.beatsPerBar) : part!(bars, tune.beatsPerBar);
      if (played.some((note) => note.beat >= length))
        throw new Error(`${name} plays more than the ${bars.length} bars of its section`);
      notes[name].push(...played.map((note) => swung({ ...note, beat: note.beat + start }, tune.swing ?? 0.5)));
    }
    start += length;
  }
  return { notes, beats: start };
}

function swung(note: Note, swing: number): Note {
  const bend = (at: number) => {
    const beat = Math.floor(at);
    const part = at - beat;
    return beat + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing));
  };
  const beat = bend(note.beat);
  return { ...note, beat, beats: bend(note.beat + note.beats) - beat };
}

/** Nobody plays every note at the very moment and with the very same force. */
const lively = (part: Note[], chance: Random): Note[] =>
  part.map((note) => ({
    ...note,
    beat: note.beat + between(chance, 0, 0.02),
    force: note.force * between(chance, 0.94, 1.06),
  }));

const DRUM_CHANNEL = 9;

/** Both volume and force act on the synthesizer by the square. */
const ratio = (decibels: number) => Math.pow(10, decibels / 40);

function seat({ plays, level, side = 0 }: Player, index: number, notes: Note[], reverb: number): Channel {
  const pan = Math.round(64 + side * 63);
  if (plays in DRUMS) {
    const pitch = DRUMS[plays as DrumName];
    const hits = notes.map((note) => ({ ...note, pitch, force: note.force * ratio(level) }));
    return { number: DRUM_CHANNEL, program: 0, volume: 110, pan: 64, reverb: reverb * 0.7, notes: hits };
  }
  const { program, loudness, sings }: Instrument = INSTRUMENTS[plays as InstrumentName];
  const volume = Math.round(127 * ratio(level - 41 - loudness));
  return {
    number: index < DRUM_CHANNEL ? index : index + 1,
    program,
    volume: Math.min(127, volume),
    pan,
    reverb,
    sings,
    notes,
  };
}
