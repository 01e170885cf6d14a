/** Pimsy from the front in her finished costume: her parts at rest. */
import type { Drawn } from '../../../library/define.ts';
import { type Body, body, type Figure } from '../../figure.ts';
import { EYES_AT, FRONT } from '../front.ts';
import { stances } from '../stance.ts';
import { LEGS } from './limbs.ts';

const { handLeft, handRight, forearmLeft, forearmRight, armLeft, armRight, mouth, face } = FRONT.parts;

/** It swings from its stud. */
const EARRING = { scale: .8, pivot: [0, -28] } as const;

export const COSTUME = {
  parts: {
    handLeft,
    handRight,
    forearmLeft,
    mouth: { ...mouth, of: 'paintedMouth' },
    ...LEGS,
    /** The bracelet is on this one. */
    forearmRight: { ...forearmRight, of: 'handcopy5', frame: 0 },
    armLeft: { ...armLeft, of: 'babyhand02copyR3_1' },
    armRight: { ...armRight, of: 'Babyhand01copyl3_1' },
    face: { ...face, of: 'Babyface1copy9_1', frame: 0 },
    eyes: { of: 'Eyefrontblinkcopy2', ...EYES_AT },
    /** A shimmer that stays when she blinks: the green itself is in her eyes' clip. */
    lids: { of: 'eyel', x: -1.4, y: -63.2, alpha: .1 },
    earringLeft: { of: 'earrings', x: -85, y: -13, ...EARRING },
    earringRight: { of: 'earrings', x: 85, y: -13, ...EARRING },
    necklace: { of: 'neckless', x: -.5, y: 42, scale: [.72, .7] },
    dress: { of: 'swimdress01copy2', x: -.1, y: 64.4, scale: .99 },
    skirt: { of: 'tulle1', x: 0, y: 155.1 },
    fan: { of: 'PEFAN', x: 2.6, y: 38.1, scale: 1.615, turn: 2.2 },
    /** Both legs with their shoes. */
    legs: { of: 'LEGBOTHBLUE', x: -4.5, y: 205.8 },
  },
  head: ['lids', 'eyes', 'mouth', 'face', 'earringLeft', 'earringRight'],
  neck: FRONT.neck,
  longHair: { of: 'hairBehind', heads: ['Babyface1copy9_1', 'Babyface1ponycopy'], before: 'fan' },
} satisfies Figure<string>;

export type CostumePart = keyof typeof COSTUME.parts;

/** How she leans and lifts her arms in it. */
export const { stance, stand } = stances(
  COSTUME,
  ['lids', 'eyes', 'mouth', 'face', 'earringLeft', 'earringRight'],
  ['necklace', 'dress', 'skirt'],
);

export const costumeBody = (plan: Body<CostumePart>) => body(COSTUME, plan);

/** Her shadow, for bodies that stand without a state clip. */
export const UNDER_HER_FEET: Drawn = { of: '_32', centred: true, y: 229, scale: [.8, .5] };
