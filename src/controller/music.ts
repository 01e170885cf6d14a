/** Music for each screen and level, and the player's sound switch. */
import { flags, updateVolume } from '../shell/flags.ts';
import { playSound } from '../shell/sounds.ts';
import { game, hush, pimsyMoods, sounds } from './state.ts';

const LEVEL_MUSIC = [
  ['IngameSound1', 'ingame1MSC'],
  ['IngameSound2', 'ingame2MSC'],
  ['IngameSound3', 'ingame3MSC'],
  ['IngameSound4', 'ingame4MSC'],
] as const;

/** The voices of figures that have been left, or that the level-up pop-up covers. */
export function stopAllSounds(): void {
  hush(...pimsyMoods, 'audienceSND', 'cheerSND', 'jungleSND');
}

export function stopOtherMusic(): void {
  hush('ingame1MSC', 'ingame2MSC', 'ingame3MSC', 'ingame4MSC', 'winMSC', 'welcomeMSC', 'laughSND');
}

/** The music of the present level. */
export function bgSound(): void {
  const [id, name] = LEVEL_MUSIC[game.currentLevel - 1]!;
  const music = playSound(id, true);
  music.volume = 0.7;
  sounds[name] = music;
}

export function titleMusic(): void {
  stopOtherMusic();
  sounds.welcomeMSC = playSound('WelcomeSound', true);
}

export function winMusic(): void {
  stopOtherMusic();
  sounds.winMSC = playSound('WinSound', true);
}

export function toggleSound(): void {
  flags.isSound = !flags.isSound;
  updateVolume();
}
