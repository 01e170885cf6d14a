/**
 * Pimsy from the front while she gets ready: one figure, by her mood and by what she wears so far.
 *
 *   dressed('tense', 'band')
 *   act(RIG, { ...look('normal', 'lids', { eyes: ['Eyefrontblinkup'] }), frames: 80, poses })
 */
import { type Body, body, type Figure, type Sway, type Worn } from '../../characters/figure.ts';
import { COSTUME, stand as standInCostume } from '../../characters/pimsy/costume/figure.ts';
import { FRONT, SWAYS } from '../../characters/pimsy/front.ts';
import { MOUTH } from '../../characters/pimsy/mouths.ts';
import { stances } from '../../characters/pimsy/stance.ts';
import type { ClipDefinition } from '../../kit/definition.ts';
import { CLOSED } from '../../library/blink.ts';
import type { Drawn } from '../../library/define.ts';
import type { ClipName, SymbolName } from '../../library/names.ts';
import { letPressesThrough } from '../../library/props.ts';

/** Her hands rest on the wide skirt: so many degrees outwards from hanging down. */
const AT_EASE = 16;
const { fan: _fan, legs: _legs, shoeLeft: _shoeLeft, shoeRight: _shoeRight, ...costume } = COSTUME.parts;
const hanging = { ...costume, forearmRight: FRONT.parts.forearmRight };
const spread = standInCostume({ left: [0, AT_EASE], right: [0, AT_EASE] });
const atEase = (part: (typeof HANDS)[number]) => ({ ...hanging[part], ...spread[part] });

const RIG_HEAD = ['lids', 'eyes', 'mouth', 'face', 'hair', 'earringLeft', 'earringRight'] as const;

/** Wearing everything. Her jewels have the names by which the close-up hides those that she hasn't been given yet. */
export const RIG = {
  parts: {
    ...costume,
    necklace: { ...costume.necklace, name: 'neck' },
    earringLeft: { ...costume.earringLeft, name: 'ering1' },
    earringRight: { ...costume.earringRight, name: 'ering2' },
    /** Level with the other shoulder, as the close-up needs it. */
    armLeft: { ...costume.armLeft, x: -35, y: 35.5, scale: [1, 1.01], turn: 38.5 },
    handLeft: atEase('handLeft'),
    handRight: atEase('handRight'),
    forearmLeft: atEase('forearmLeft'),
    forearmRight: atEase('forearmRight'),
    hair: { ...costume.face, of: 'Babyface1ponycopy2' },
  },
  head: RIG_HEAD,
  neck: COSTUME.neck,
  longHair: { ...COSTUME.longHair, heads: [...COSTUME.longHair.heads, 'uncombedHead', 'Babyface1ponycopy3a'] },
} satisfies Figure<string>;

/** How she leans and lifts her arms, from that pose. */
export const { stance, stand } = stances(RIG, RIG_HEAD, ['necklace', 'dress', 'skirt']);

export type RigPart = keyof typeof RIG.parts;
type Rest = NonNullable<Body<RigPart>['rest']>;
type Layer = RigPart | Worn<RigPart>;

/** In the order of her morning. The dress takes the robe's place; all else she keeps. */
const STEPS = ['robe', 'dress', 'combed', 'band', 'lids', 'lips', 'necklace', 'earrings', 'bracelet', 'paint'] as const;
export type Step = (typeof STEPS)[number];

interface Feeling extends Pick<Body<RigPart>, 'beat' | 'sway'> {
  /** One clip for both eyes, or one for each; the clip with eye shadow; and the one that has the butterflies too. */
  eyes: readonly ClipName[];
  shaded: ClipName;
  painted: ClipName;
  mouth: Partial<Drawn>;
}

const CALM: Feeling = { eyes: ['Eyefrontblink'], shaded: 'shadedEyes', painted: 'Eyefrontblinkcopy2', mouth: { frame: MOUTH.closed } };
const RISING: Sway<RigPart> = { ...SWAYS.rising, necklace: 1.2, skirt: { y: -.7, scale: [1, 1.01] } };

/** Her arms lift a little with each breath. */
const BREATHING = stance({ left: [1.5, 3], right: [2, 4] });

const MOODS = {
  still: CALM,
  /** Her head sways. */
  normal: { ...CALM, sway: { ...SWAYS.calm, ...BREATHING, necklace: .5, earringLeft: { turn: -9 }, earringRight: { turn: -9 } } },
  /** She only breathes. */
  calm: { ...CALM, sway: { ...RISING, ...BREATHING } },
  watch: { eyes: ['Babyst4happy'], shaded: 'shadedEyes', painted: 'Babyst4happycopy', mouth: { frame: MOUTH.laughing }, sway: RISING },
  tense: {
    eyes: ['Babyst4tense_Rightside_T2', 'Babyst4tense_Leftside_T1'],
    shaded: 'shadedEyesTense',
    painted: 'Babyst4tense_Rightside_T2_Wid_De',
    mouth: { frame: MOUTH.tense },
    sway: RISING,
  },
  sobbing: {
    eyes: ['EyefrontblinkRightside_sobbing'],
    shaded: 'shadedEyesSobbing',
    painted: 'Babycrysobing__Rightside_Wid_De',
    mouth: { frame: MOUTH.tense, scale: [1.014, 1.036] },
    beat: [9, 18],
    sway: { ...SWAYS.sobbing, necklace: 2.4, skirt: { y: -1, scale: [1, 1.02] } },
  },
  laugh: {
    ...CALM,
    mouth: { frame: MOUTH.laughing, scale: [.966, .801] },
    beat: [5, 10],
    sway: { ...SWAYS.laughing, mouth: { scale: [.966, .97] }, necklace: 2, skirt: { y: -1, scale: [1, 1.02] } },
  },
} satisfies Record<string, Feeling>;

/** Any blinking eyes, held. */
export const OPEN = { frame: 0 } as const;
export const SHUT = { frame: CLOSED[0] } as const;

export type Mood = keyof typeof MOODS;

/** What a body has that its mood and its step don't tell. */
interface Own {
  eyes?: readonly ClipName[];
  rest?: Rest;
  /** Before the whole figure: a brush, hearts. */
  front?: readonly Worn<RigPart>[];
  /** On her face, under eyes and mouth. */
  onSkin?: readonly Drawn[];
  /** Her hands come before her head. */
  raised?: true;
  /** Once in the dress she mostly sits, and her legs swing by themselves: only this body brings its own. */
  withLegs?: true;
}

/** Each piece of a sleeve stands where the limb does that it covers. */
function robe(rest: Rest): Layer[] {
  const over = (limb: RigPart, of: ClipName): Layer => ({ ...RIG.parts[limb], ...rest[limb], of, frame: undefined, with: limb });
  return [
    over('forearmLeft', 'gr_towel_hand_r2'),
    over('forearmRight', 'gr_towel_hand_l2'),
    'handLeft',
    'handRight',
    over('forearmLeft', 'gr_towel_hand_r'),
    over('forearmRight', 'gr_towel_hand_l'),
    'dress',
    over('armLeft', 'gr_towel_arm_r'),
    over('armRight', 'gr_towel_arm_l'),
    'forearmLeft',
    'forearmRight',
    { of: 'swimdress2112', x: 0, y: 145.9 },
    // Only seen in the robe's neck.
    { ...FRONT.parts.torso, x: -3, scale: [.95, 1.051] },
    'footLeft',
    'footRight',
    FRONT.parts.legLeft,
    FRONT.parts.legRight,
  ];
}

const HANDS = ['handLeft', 'handRight', 'forearmLeft', 'forearmRight'] as const;
const DRESS = ['skirt', 'dress', 'armLeft', 'armRight'] as const;
export const LEGS = ['shinLeft', 'shinRight', 'footLeft', 'footRight', 'thighLeft', 'thighRight'] as const;

/** Her parts, front first, and how they differ from the figure: for `body` and `act`. */
export function look(
  mood: Mood,
  step: Step,
  { front = [], onSkin = [], raised, withLegs, ...own }: Own = {},
): { layers: Layer[]; rest: Rest } {
  const has = (thing: Step): boolean => STEPS.indexOf(step) >= STEPS.indexOf(thing);
  const given = (thing: Step, ...parts: RigPart[]): RigPart[] => (has(thing) ? parts : []);
  const feeling: Feeling = MOODS[mood];
  const [eyes, otherEye] = own.eyes ?? (has('paint') ? [feeling.painted] : has('lids') ? [feeling.shaded] : feeling.eyes);
  const rest = merged(
    { eyes: { of: eyes }, mouth: feeling.mouth },
    has('dress') ? {} : { dress: { of: 'sleepingdress02' } },
    has('band') ? {} : { face: has('combed') ? { of: 'Babyface1ponycopy' } : { of: 'uncombedHead', name: 'head', frame: undefined } },
    has('lips') ? {} : { mouth: { of: FRONT.parts.mouth.of } },
    has('bracelet') ? { forearmRight: { of: 'handcopy5', name: 'hnd', frame: undefined } } : {},
    own.rest ?? {},
  );
  return {
    rest,
    layers: [
      ...front,
      ...(raised ? HANDS : []),
      'eyes',
      ...(otherEye ? [{ ...RIG.parts.eyes, of: otherEye, with: 'head' } as const] : []),
      'mouth',
      ...(step === 'combed' ? ['hair'] as const : []),
      ...given('earrings', 'earringLeft', 'earringRight'),
      ...onSkin.map((part) => ({ ...part, with: 'head' }) as const),
      'face',
      ...given('necklace', 'necklace'),
      ...(has('dress') ? [...(raised ? [] : HANDS), ...DRESS, ...(withLegs ? LEGS : [])] : robe(rest)),
    ],
  };
}

function merged(...changes: readonly Rest[]): Rest {
  const all: Partial<Record<string, Partial<Drawn>>> = {};
  for (const [part, change] of changes.flatMap((rest) => Object.entries(rest))) all[part] = { ...all[part], ...change };
  return all;
}

/** A looping body. What `sway` names moves so instead of as the mood has it. */
export function dressed(mood: Mood, step: Step, own: Own & Pick<Feeling, 'beat' | 'sway'> = {}): ClipDefinition<SymbolName> {
  const { beat, sway }: Feeling = MOODS[mood];
  return {
    ...body(RIG, { ...look(mood, step, own), beat: own.beat ?? beat, sway: own.sway ? { ...sway, ...own.sway } : sway }),
    ...(mood === 'watch' && { scripts: { 24: letPressesThrough } }),
  };
}
