/**
 * Pimsy on her chair. A body tells how she sits and where her wrists are on a few frames; she eases from one to the
 * next, and her arms follow:
 *
 *   seated({ frames: 30, moves: { 10: { bow: 12, left: OVER_CUP }, 20: {}, 29: AT_REST }, left: { 0: HANDS.flat } })
 */
import { act, type Change, type Figure, type Pose, type Worn } from '../../../characters/figure.ts';
import { standing } from '../../../characters/joints.ts';
import { FRONT, type FrontPart } from '../../../characters/pimsy/front.ts';
import { type Arm, type Hand, reach } from '../../../characters/reach.ts';
import type { ClipDefinition, Place } from '../../../kit/definition.ts';
import { outline } from '../../../kit/drawing.ts';
import type { Drawn } from '../../../library/define.ts';
import { bothScales, turned } from '../../../library/geometry.ts';
import type { SymbolName } from '../../../library/names.ts';
import { EYES, type Gaze, PAIRS } from './eyes.ts';
import { type Grip, HANDS } from './hands.ts';
import { TABLE } from './table.ts';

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
export type Moves = Readonly<Record<number, Partial<Posture>>>;
/** By the frame from which it is seen. */
export type Changes<T> = Readonly<Record<number, T>>;

export const MOUTH = { tense: 0, closed: 1, laughing: 7, open: 8, round: 16 } as const;

export interface Seated extends Pick<ClipDefinition, 'labels' | 'scripts'> {
  frames: number;
  moves: Moves;
  left?: Changes<Grip>;
  right?: Changes<Grip>;
  /** The frame on which she is done with her tool: it fades out of her left hand, on its way back to its place. */
  putsAway?: number;
  eyes?: Changes<Gaze>;
  mouth?: Changes<number>;
  /** What lies on the table, under her hands. With it the body draws the table; without it the state clip does, over her. */
  lying?: readonly Drawn[];
  /** What lies in her hands without being a part of their drawings. */
  held?: readonly Worn<FrontPart>[];
  front?: readonly Drawn[];
}

/* ---------- joints ---------- */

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
const SEATED: Figure<FrontPart> = {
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

/* ---------- from move to move ---------- */

/** She is posed anew every so many frames, so that her joints stay closed on the way. */
const STEP = 2;

function between(from: Posture, to: Posture, time: number): Posture {
  const share = time * time * (3 - 2 * time);
  const mix = (start: number, end: number): number => start + (end - start) * share;
  const hand = (start: Hand, end: Hand): Hand => ({ x: mix(start.x, end.x), y: mix(start.y, end.y), turn: mix(start.turn, end.turn) });
  return {
    bow: mix(from.bow, to.bow),
    lean: mix(from.lean, to.lean),
    tilt: mix(from.tilt, to.tilt),
    left: hand(from.left, to.left),
    right: hand(from.right, to.right),
  };
}

function posesOf(moves: Moves): Record<number, Pose<FrontPart>> {
  const poses: Record<number, Pose<FrontPart>> = {};
  let [since, before] = [0, AT_REST];
  for (const [key, move] of Object.entries({ 0: {}, ...moves })) {
    const [frame, posture] = [+key, { ...before, ...move }];
    const moving = Object.keys(move).length > 0;
    for (let at = since + STEP; moving && at < frame; at += STEP)
      poses[at] = { to: placesOf(between(before, posture, (at - since) / (frame - since))) } as Pose<FrontPart>;
    poses[frame] = { to: placesOf(posture) } as Pose<FrontPart>;
    [since, before] = [frame, posture];
  }
  return poses;
}

/* ---------- what is seen of her ---------- */

/** Her arms reach over her dress, and yet come out of its sleeves: those are drawn once more. About the dress's middle. */
const SLEEVES = outline('M-62 -44H64L57 -13L50 -10L46 -4L40 -7L35 -2L29 -6L24 -3H-21L-26 -6L-32 -2L-37 -7L-43 -4L-47 -10L-54 -13Z');

function spans<T>(changes: Changes<T>, frames: number): { value: T; on: [number, number] }[] {
  const starts = Object.keys(changes).map(Number);
  return starts.map((from, i) => ({ value: changes[from]!, on: [from, (starts[i + 1] ?? frames) - 1] }));
}

type HandName = Grip['drawnAs'];

function drawn(name: HandName, { drawnAs, slant = 0, ...drawing }: Grip): Worn<FrontPart> {
  const turn = drawnAs === name ? -slant : slant;
  return { ...drawing, with: name, skew: [turn, turn], ...(drawnAs !== name && { mirror: true }) };
}

const hand = (name: HandName, grips: Changes<Grip>, frames: number): Worn<FrontPart>[] =>
  spans({ 0: HANDS.resting, ...grips }, frames).map(({ value: grip, on }) => ({ ...drawn(name, grip), on }));

const FADING = [.75, .5, .25];

const fading = (tool: Grip, from: number): Worn<FrontPart>[] =>
  FADING.map((alpha, i) => ({ ...drawn('handLeft', tool), alpha, on: from + i }));

/** Eyes blink at the start of their loop. A new look begins after that, so that she is seen to look. */
const AFTER_BLINK = 11;
/** In a body of up to so many frames the eyes keep their own clock, or they would never come to blink. */
const SHORT_LOOP = 25;

const gazing = (gazes: Changes<Gaze>, frames: number): Worn<FrontPart>[] =>
  spans(gazes, frames).flatMap(({ value: gaze, on }) => {
    const clock = frames > SHORT_LOOP && { follow: AFTER_BLINK };
    const clips = gaze === 'sobbing' || gaze === 'beaming' ? [PAIRS[gaze]] : EYES[gaze].map((of) => ({ of, ...clock }));
    return clips.map((clip): Worn<FrontPart> => ({ ...FRONT.parts.eyeLeft, ...clip, on, with: 'eyeLeft' }));
  });

/** A thing that has this place while she has this posture, and from then on goes with that hand. */
export function goingWith(side: 'left' | 'right', posture: Posture, thing: Drawn & { x: number; y: number }): Worn<FrontPart> {
  const { x, y, turn = 0, scale, ...drawing } = thing;
  const wrist = posture[side];
  const [[right, down], [across, high]] = [turned([wrist.x - x, wrist.y - y], [0, 0], -turn), bothScales(scale)];
  const slant = turn - wrist.turn;
  return {
    ...drawing,
    scale,
    pivot: [right / across, down / high],
    skew: [slant, slant],
    with: side === 'left' ? 'handLeft' : 'handRight',
  };
}

export function seated(plan: Seated): ClipDefinition<SymbolName> {
  const { frames, left = {}, right = {}, putsAway, eyes = { 0: 'down' }, lying, held = [], front, labels, scripts } = plan;
  const { 0: firstMouth = MOUTH.closed, ...mouth }: Changes<Change & number> = plan.mouth ?? {};
  const poses = posesOf(plan.moves);
  const dressWay = Object.fromEntries(Object.entries(poses).map(([frame, { to }]) => [frame, to!.dress!]));
  const body = act(SEATED, {
    frames,
    poses,
    front,
    layers: [
      ...hand('handLeft', putsAway ? { ...left, [putsAway]: HANDS.resting } : left, frames),
      ...(putsAway ? fading(Object.values(left).at(-1)!, putsAway) : []),
      ...hand('handRight', right, frames),
      ...held,
      'forearmLeft',
      'forearmRight',
      ...gazing(eyes, frames),
      'mouth',
      'face',
      { ...FRONT.parts.dress, with: 'dress', mask: { of: SLEEVES, glide: dressWay } },
      'armLeft',
      'armRight',
      ...(lying ? [...lying, TABLE] : []),
      'dress',
      'torso',
      ...(lying ? [] : ['footRight', 'legRight', 'footLeft', 'legLeft'] as const),
    ],
    rest: { mouth: { frame: firstMouth } },
    looks: { mouth },
  });
  return { ...body, labels, scripts };
}
