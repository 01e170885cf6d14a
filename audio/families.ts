/** The files that make sounds. A new one goes here, and its sounds into the list below. */
export const FAMILIES = [
  'music/tunes/welcome',
  'music/tunes/shopping',
  'music/tunes/crafting',
  'music/tunes/morning',
  'music/tunes/theatre',
  'music/tunes/party',
  'music/tunes/afternoon',
  'voices/pimsy',
  'voices/mother',
  'voices/friends',
  'effects/buttons',
  'effects/jingles',
  'effects/home',
  'effects/crafts',
  'effects/toys',
  'effects/animals',
  'effects/adventure',
  'effects/places',
  'effects/crowd',
];

/** Every sound of the game, in the order in which it is loaded. */
export const SOUND_IDS = [
  'AfraidSound', 'AkitoSob', 'AkitoTense', 'AppearSound', 'AudienceSound', 'bubbleappear', 'CheerSound', 'ClapSound',
  'ClickSound', 'CombSound', 'CrySound', 'CutSound', 'DanceSound', 'DisturbSound', 'DollCry', 'DollDrink', 'DoorClose',
  'DoorOpen', 'DrawerSound', 'DrinkSound', 'DropSound', 'DryerSound', 'EagleSound', 'EatSound', 'ElephantSound',
  'FlamingoSound', 'GlowSound', 'GlueDrop', 'GunSound', 'pimsyappear', 'PimsyCatch', 'PimsyDiag', 'HighlightSound',
  'HurraySound', 'IngameSound1', 'IngameSound2', 'IngameSound3', 'IngameSound4', 'IngameSound5', 'JasDiag', 'JasHappy',
  'JasSob', 'JasTense', 'JungleSound', 'KangarooSound', 'LaughSound', 'LaylaDiag', 'LaylaHappy', 'LaylaSob',
  'LaylaTense', 'LevelUpSound', 'LiamHappy', 'LiamHurt', 'LiamScared', 'LionSound', 'LoseSound', 'MallSound',
  'MiaDiag', 'MiaSob', 'MiaTense', 'MomLaugh', 'MomNoSound', 'MouseOverButton', 'NoSound', 'OkSound', 'PeacockSound',
  'PressPaper', 'PullRope', 'RabbitCatch', 'RainSound', 'RingSound', 'RemoteSound', 'ScaredSound', 'SobSound',
  'StaplerSound', 'SwipeSound', 'TalkSound', 'TensedSound', 'ThanksSound', 'ThrowNet', 'ThrowRope', 'ThunderSound',
  'WatchSound', 'WelcomeSound', 'WinSound', 'WowSound', 'YesSound', 'YipeeSound',
] as const;

/**
 * A union of the literal strings above, so an id added to the list joins the type by itself and a
 * misspelled one is refused wherever SoundId is asked for. This rests on "as const": without it
 * the list would be a string[] and SoundId would be just string, which accepts anything. Order and
 * repeats don't change the type. makeFamily doesn't read this list: it takes each id from the keys
 * of a family's sounds and names the mp3 after it, so key and entry must agree to the letter,
 * capitals included, as in "IngameSound2".
 */
export type SoundId = (typeof SOUND_IDS)[number];
