/** What the whole game remembers: one record that the controller and the clips' frame scripts share. */
import type { Clip } from '../kit/clip.ts';
import { playSound, type Sound, type SoundId, stopSound } from '../shell/sounds.ts';
import type { LevelStage } from './stages.ts';

/** Flags and counts that every new game, and Replay, set back. */
const atStart = () => ({
  /** The level-up pop-up is due or up: the level's own clock stands still. */
  levelupDone: false,
  /** Ticks that the level's last figure has stood at "happy". */
  timeCounter1: 0,
  /** The title's settings fold-out is open. */
  setting_open: false,

  /** What the pointer carries, and the prop that it was taken from. */
  dragObject: null as Clip | null,
  targetObject: null as Clip | null,
  /** The cursor hand may follow the pointer. */
  showHand: true,
  /** Keeps the shop's tool-tip away. */
  isClickable: false,

  /** The level has just begun: its first action is still to come. */
  canShow: false,
  /** Counts ticks for the first action and for Pimsy's bubble. */
  orderWait: 0,
  startHint: false,
  /** Ticks until Pimsy looks around in the shop, or until the curtain opens. */
  startCount: 0,
  /** The curtain has closed and waits to open again. */
  interval: false,

  /** Pimsy's bubble has been asked for and is not up yet. */
  hintBubble: false,
  /** Pimsy's bubble, or the friends', has been up since the last answer. */
  pimsyHintCalled: false,
  frndHintCalled: false,
  /** Ticks since Pimsy, or the waiting friend, last did something. */
  responseTime: 0,
  frndresponseTime: 0,

  /** While true, no new demand is drawn. */
  busy: true,
  currentDemand: null as string | null,
  /** Finished demands of levels 1, 3 and 4. */
  totalToyCount: 0,
  totalToyCount1: 0,
  totalToyCount2: 0,

  btnCome: false,
  useStapler: false,
  scissorCount: 0,
  glueCount: 0,
  neckDone: false,
  earringDone: false,
  bracletDone: false,
  laylaActDone: false,

  /** How often a looping clip has played. It starts again from 0 when it hands over to the next state. */
  remoteCount: 0,
  talkCount: 0,
  hurrayCount: 0,
  laughCount: 0,
  watchCount: 0,
  thinkCount: 0,
  actionCount: 0,
  swingCount: 0,
  danceCount: 0,
  eatCount: 0,
  clapCount: 0,
  curtainCount: 0,
  sleepCount: 0,
  trunkCount: 0,
});

/** What only the way back to the title screen sets back. */
const atFirstLevel = () => ({
  /** 1 to 4, and 5 once the last level is done. */
  currentLevel: 1,
  /** The level on stage. Its folder knows it by its full type, see its cast.ts. */
  currentStep: null as LevelStage | null,
  /** The Pimsy and the friend who wait for an answer and grow impatient. */
  currentBaby: null as Clip | null,
  currentFriend: null as Clip | null,
});

export const game = {
  /** Every screen and level stands on it. */
  root: null! as Clip,
  maxLevel: 4,
  ...atStart(),
  ...atFirstLevel(),
  /** The demands of this level that are still to be drawn. */
  orderArray: [] as string[],
};

export const resetScore = (): void => void Object.assign(game, atStart());
export const resetS = (): void => void Object.assign(game, atFirstLevel());

type Music = 'ingame1MSC' | 'ingame2MSC' | 'ingame3MSC' | 'ingame4MSC' | 'winMSC' | 'welcomeMSC';
type PimsysVoice = 'watchSND' | 'crySND' | 'clapSND' | 'laughSND' | 'sobbingSND' | 'tenseSND' | 'eatSND' | 'talkSND' | 'hurraySND'
  | 'yesSND' | 'danceSND';
type MothersVoice = 'momlaughSND' | 'momlaugh' | 'momnoSND';
type HomeAndShop = 'peacockSND' | 'highlightSND' | 'remoteSND' | 'apperSND' | 'apearSND' | 'aperSND' | 'appearSND' | 'swipeSND'
  | 'elephantSND' | 'lionSND' | 'mallSND';
type Crafting = 'cutSND' | 'staplerSND' | 'glueSND' | 'presspSND' | 'dollcrySND' | 'dolldrinkSND' | 'rabbitCatchSND' | 'pimsycatchSND'
  | 'ringSND';
type Morning = 'combSND' | 'drinkSND' | 'dryerSND';
type Theatre = 'jungleSND' | 'rainSND' | 'thunderSND' | 'audienceSND' | 'cheerSND' | 'pimsyDaigSND';
type FriendsVoice = 'laylaTensedSND' | 'laylasobbingSND' | 'laylalaughSND' | 'layDiagSND' | 'kangarooSND' | 'jasTensedSND' | 'jasSobbingSND'
  | 'jaslaughSND' | 'jasDiagSND' | 'FlamingoSND' | 'miaTensedSND' | 'miaSobbingSND' | 'miadiagSND' | 'eagleSND' | 'akitoTensedSND'
  | 'akitoSobbingSND' | 'disturbSND' | 'jackTensedSND' | 'jackSobbingSND' | 'throwSND' | 'pullropeSND' | 'liamTensedSND' | 'liamSobbingSND'
  | 'liamlaughSND' | 'liamhurtSND' | 'liamscaredSND' | 'gunSND' | 'afraidSND' | 'scaredSND';
export type SoundName = Music | PimsysVoice | MothersVoice | HomeAndShop | Crafting | Morning | Theatre | FriendsVoice;

/**
 * Sounds that some other place may have to stop, by what plays them:
 * `sound('TalkSound', 'talkSND', true)`, and later `hush('talkSND')`.
 */
export const sounds: { [name in SoundName]?: Sound | null } = {};

/** A sound, the name under which it can be stopped, and whether it goes on until then. */
export type Voice = readonly [id: SoundId, name?: SoundName, loop?: true];

export function sound(...[id, name, loop]: Voice): void {
  const playing = playSound(id, loop);
  if (name) sounds[name] = playing;
}

/** The voices of Pimsy's moods. */
export const pimsyMoods: readonly SoundName[] = ['watchSND', 'tenseSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND'];

export function hush(...names: readonly SoundName[]): void {
  for (const name of names) {
    stopSound(sounds[name]);
    sounds[name] = null;
  }
}
