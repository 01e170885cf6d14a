/** How Pimsy sits at her table and where her wrists are; her joints follow from that. */
import type { Figure, Pose } from '../../../characters/figure.ts';
import { standing } from '../../../characters/joints.ts';
import { FRONT, type FrontPart } from '../../../characters/pimsy/front.ts';
import { type Arm, type Hand, reach } from '../../../characters/reach.ts';
import type { Place } from '../../../kit/definition.ts';
import { turned } from '../../../library/geometry.ts';
import { inBetweens, type Keys, mixAll, softly } from '../../../library/keys.ts';

export interface Posture {
  /** How far her shoulders sink as she bends over the table. */
  bow: number;
  /** Degrees, clockwise: her body about the hips, and her head. */
  lean: number;
  tilt: number;
  /** The wrists on the picture's left and right. Unturned, the fingers point down. */
  left: Hand;
  right: Hand;
}

/** As her moods have her: upright, both hands on the table's edge. */
export const AT_REST: Posture = { bow: 0, lean: 0, tilt: 0, left: { x: -58, y: 105, turn: 9 }, right: { x: 56.3, y: 105, turn: -9 } };

/** By frame. What a move leaves out stays as it was, so an empty one holds still. */
export type Moves = Keys<Partial<Posture>>;

/* Joints. */

const HIPS = [0, 150] as const;
const ARM = { upper: 39.5, lower: 33.5, wrist: [0, 0] } as const;
const ARMS = {
  Left: { ...ARM, shoulder: [-40.4, 39.2], side: -1 },
  Right: { ...ARM, shoulder: [38.2, 39.2], side: 1 },
} satisfies Record<string, Arm>;
/** An arm whose hand is near its shoulder comes towards us: it looks shorter, down to this share, and its elbow stays in. */
const FORESHORTENED = .78;
const EASY_REACH = 67;
const SHOULDER_GIVES = 7;
/** A hand that is less than this below its shoulder is a raised one. */
const RAISED = 12;
/** From joint to joint in the pictures of her limbs. */
const DRAWN = { armLeft: 35.9, armRight: 37.1, forearm: 38 };

const { armLeft, armRight, forearmLeft, forearmRight } = FRONT.parts;
export const SEATED: Figure<FrontPart> = {
  ...FRONT,
  parts: {
    ...FRONT.parts,
    armLeft: { ...armLeft, pivot: [.7, -17.4] },
    armRight: { ...armRight, pivot: [-.7, -18] },
    forearmLeft: { ...forearmLeft, pivot: [1, -26.4] },
    forearmRight: { ...forearmRight, pivot: [1, -26.4] },
  },
};

type Places = { [part in FrontPart]?: Place };
const HEAD = ['eyeLeft', 'eyeRight', 'mouth', 'face'] as const;
/** Bent forward, her head sinks further than her shoulders, and her eyes further than her chin. */
const SINKS = { dress: 1, torso: 1, face: 1.25, mouth: 1.32, eyeLeft: 1.38, eyeRight: 1.38 };

/** A shoulder follows a hand that reaches far, which also keeps the top of the stretched arm in its sleeve. */
function shoulderOf({ shoulder }: Arm, { bow, lean }: Pick<Posture, 'bow' | 'lean'>, hand: Hand): [x: number, y: number] {
  const [x, upright] = turned(shoulder, HIPS, lean);
  const y = upright + bow;
  const way = Math.hypot(hand.x - x, hand.y - y);
  const share = Math.max(0, Math.min(SHOULDER_GIVES, (way - EASY_REACH) / 2)) / way;
  return [x + (hand.x - x) * share, y + (hand.y - y) * share];
}

function placesOf({ bow, lean, tilt, left, right }: Posture): Places {
  const upright = standing(SEATED, [HEAD, FRONT.neck, tilt - lean], [[...HEAD, 'dress', 'torso'], HIPS, lean]);
  const places: Places = {};
  for (const [name, share] of Object.entries(SINKS) as [FrontPart, number][]) {
    const { x, y, turn } = upright[name]!;
    places[name] = { x, y: y! + bow * share, turn };
  }
  for (const [side, hand] of [['Left', left], ['Right', right]] as const) {
    const [x, y] = shoulderOf(ARMS[side], { bow, lean }, hand);
    const seen = Math.max(FORESHORTENED, Math.min(1, Math.hypot(hand.x - x, hand.y - y) / EASY_REACH));
    // At work her elbows stay out, or they would snap from side to side.
    const akimbo = hand.y > y + RAISED;
    const { upper, lower } = reach({ ...ARMS[side], upper: ARM.upper * seen, lower: ARM.lower * seen, shoulder: [x, y], akimbo }, hand);
    const stretch = Math.hypot(lower.x! - x, lower.y! - y) / ARM.upper;
    places[`arm${side}`] = { ...upper, scale: [1, (stretch * ARM.upper) / DRAWN[`arm${side}`]] };
    // Counted from the hand's turn, so that a raised forearm doesn't spin round at straight up.
    const turn = lower.turn + 360 * Math.round((hand.turn - lower.turn) / 360);
    places[`forearm${side}`] = { ...lower, turn, scale: [1, (stretch * ARM.lower) / DRAWN.forearm] };
    places[`hand${side}`] = hand;
  }
  return places;
}

/* From move to move. */

/** She is posed anew every so many frames, so that her joints stay closed on the way. */
const STEP = 2;

function between(from: Posture, to: Posture, time: number): Posture {
  const share = softly(time);
  const hand = (side: 'left' | 'right'): Hand => mixAll(from[side], to[side], share, ['x', 'y', 'turn']);
  return { ...mixAll(from, to, share, ['bow', 'lean', 'tilt']), left: hand('left'), right: hand('right') };
}

export const posesOf = (moves: Moves): Record<number, Pose<FrontPart>> =>
  Object.fromEntries(inBetweens(AT_REST, moves, between, STEP).map(([frame, posture]) => [frame, { to: placesOf(posture) }]));
