/** The sounds of her tools, as scripts that start and stop them with each span of frames. */
import { hush, sound, type SoundName } from '../../../controller/state.ts';
import type { Script, Span } from '../../../kit/definition.ts';
import { alternating, type Keys } from '../../../library/keys.ts';
import type { SoundId } from '../../../shell/sounds.ts';

const sounding = (id: SoundId, name: SoundName, loop?: true) => (...spans: readonly Span[]): Keys<Script> =>
  alternating(spans.flat(), () => sound(id, name, loop), () => hush(name));

export const snipping = sounding('CutSound', 'cutSND', true);
export const dripping = sounding('GlueDrop', 'glueSND');
