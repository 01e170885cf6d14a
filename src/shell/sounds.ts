/** The two functions through which the whole game sounds. */
import type { SoundId } from '../../audio/families.ts';
import { player, type Sound } from '../kit/sound.ts';

export type { Sound, SoundId };

/** Once, or over and over until it is stopped. */
export const playSound = (id: SoundId, loop = false): Sound => player.play(id, loop);

export const stopSound = (sound: Sound | null | undefined): void => sound?.stop();
