/** The two functions through which the whole game sounds. */
import { player, type Sound } from '../kit/sound.ts';

export type { Sound };

export const SOUND_IDS = [
  'AfraidSound', 'AkitoSob', 'AkitoTense', 'AppearSound', 'AudienceSound', 'bubbleappear', 'CheerSound', 'ClapSound', 'ClickSound', 'CombSound',
  'CrySound', 'CutSound', 'DanceSound', 'DisturbSound', 'DollCry', 'DollDrink', 'DoorClose', 'DoorOpen', 'DrawerSound', 'DrinkSound', 'DropSound',
  'DryerSound', 'EagleSound', 'EatSound', 'ElephantSound', 'FlamingoSound', 'GlowSound', 'GlueDrop', 'GunSound', 'pimsyappear', 'PimsyCatch',
  'PimsyDiag', 'HighlightSound', 'HurraySound', 'IngameSound1', 'IngameSound2', 'IngameSound3', 'IngameSound4', 'IngameSound5', 'JasDiag',
  'JasHappy', 'JasSob', 'JasTense', 'JungleSound', 'KangarooSound', 'LaughSound', 'LaylaDiag', 'LaylaHappy', 'LaylaSob', 'LaylaTense',
  'LevelUpSound', 'LiamHappy', 'LiamHurt', 'LiamScared', 'LionSound', 'LoseSound', 'MallSound', 'MiaDiag', 'MiaSob', 'MiaTense', 'MomLaugh',
  'MomNoSound', 'MouseOverButton', 'NoSound', 'OkSound', 'PeacockSound', 'PressPaper', 'PullRope', 'RabbitCatch', 'RainSound', 'RingSound',
  'RemoteSound', 'ScaredSound', 'SobSound', 'StaplerSound', 'SwipeSound', 'TalkSound', 'TensedSound', 'ThanksSound', 'ThrowNet', 'ThrowRope',
  'ThunderSound', 'WatchSound', 'WelcomeSound', 'WinSound', 'WowSound', 'YesSound', 'YipeeSound',
] as const;

export type SoundId = (typeof SOUND_IDS)[number];

/** Once, or over and over until it is stopped. */
export const playSound = (id: SoundId, loop = false): Sound => player.play(id, loop);

export const stopSound = (sound: Sound | null | undefined): void => sound?.stop();
