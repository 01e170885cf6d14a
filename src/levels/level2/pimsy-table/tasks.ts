/** What the scripts of all her tasks share. */
import { hush, type SoundName, sounds } from '../../../controller/state.ts';
import type { Script, Span } from '../../../kit/definition.ts';
import { playSound, type SoundId } from '../../../shell/sounds.ts';
import { type Step2, step2 } from '../cast.ts';

/** The last frame: her body stops and hands the story on. */
export const finish = (handOver: (stage: Step2) => void): Script => (me) => {
  me.stop();
  handOver(step2());
};

const sounding = (handle: SoundName, id: SoundId, loop: boolean) => (...spans: readonly Span[]): Record<number, Script> =>
  Object.fromEntries(spans.flatMap(([from, to]) => [[from, () => void (sounds[handle] = playSound(id, loop))], [to, () => hush(handle)]]));

export const snipping = sounding('cutSND', 'CutSound', true);
export const dripping = sounding('glueSND', 'GlueDrop', false);
