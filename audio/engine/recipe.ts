import { level } from './loudness.ts';
import { fade, join, peakOf, SAMPLE_RATE, samplesIn, type Signal } from './signal.ts';

/** How one sound is made. Families of sounds are tables from sound id to recipe. */
export interface Recipe {
  render: () => Signal | Signal[] | Promise<Signal[]>;
  kind: 'once' | 'loop' | 'refrain';
  /** LUFS */
  loudness: number;
  kilobits: number;
}

export type Sounds = Record<string, Recipe>;

/** Where a player that repeats the sound turns back, in seconds. */
export interface Loop {
  start: number;
  length: number;
}

type Render = Recipe['render'];
type Options = Partial<Pick<Recipe, 'loudness' | 'kilobits'>>;

/** Plays through: starts at once and ends in silence. */
export const once = (render: Render, options: Options = {}): Recipe => ({
  render,
  kind: 'once',
  loudness: -18,
  kilobits: 64,
  ...options,
});

/** Never pauses: its end flows into its start, as rain does. */
export const loop = (render: Render, options: Options = {}): Recipe => ({
  render,
  kind: 'loop',
  loudness: -20,
  kilobits: 96,
  ...options,
});

/** Starts at once and ends in silence, and may also be repeated, as a laugh may. */
export const refrain = (render: Render, options: Options = {}): Recipe => ({
  ...once(render, options),
  kind: 'refrain',
});

/** Seconds of a loop's own end and start around it, so that any decoder's cut falls outside. */
const LAP = 0.1;

/** Runs a recipe and brings the sound into the form that players need. */
export async function prepare(recipe: Recipe): Promise<{ channels: Signal[]; loop?: Loop }> {
  const made = await recipe.render();
  const channels = Array.isArray(made) ? made : [made];
  const length = channels[0].length / SAMPLE_RATE;
  const soften = (signal: Signal) => fade(signal, 0.001, 0.03);

  switch (recipe.kind) {
    case 'loop':
      // Only such lengths are whole samples at both common rates; others would tick at the seam.
      if (Math.abs(Math.round(length * 300) - length * 300) > 1e-6) throw new Error(`${length} s do not loop cleanly`);
      return { channels: level(channels, recipe.loudness).map(withLap), loop: { start: LAP, length } };
    case 'refrain':
      return { channels: level(channels.map(soften), recipe.loudness), loop: { start: 0, length } };
    case 'once':
      return { channels: level(trim(channels).map(soften), recipe.loudness) };
  }
}

const withLap = (signal: Signal): Signal => {
  const lap = samplesIn(LAP);
  return join(signal.subarray(signal.length - lap), signal, signal.subarray(0, lap));
};

/** Cuts what can't be heard off both ends. */
function trim(channels: Signal[]): Signal[] {
  const loudest = Math.max(...channels.map(peakOf));
  const isHeard = (at: number, floor: number) => channels.some((c) => Math.abs(c[at]) > loudest * floor);
  let first = 0;
  let end = channels[0].length;
  while (first < end && !isHeard(first, 0.01)) first++;
  while (end > first && !isHeard(end - 1, 0.001)) end--;
  return channels.map((c) => c.slice(Math.max(0, first - samplesIn(0.002)), end + samplesIn(0.03)));
}
