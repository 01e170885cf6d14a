/**
 * Pimsy on her chair. A body tells how she sits and where her wrists are on a few frames; she eases from one to the
 * next, and her arms follow:
 *
 *   seated({ frames: 30, moves: { 10: { bow: 12, left: OVER_CUP }, 20: {}, 29: AT_REST }, left: { 0: HANDS.flat } })
 */
import { act, type Change, type Worn } from '../../../characters/figure.ts';
import { FRONT, type FrontPart } from '../../../characters/pimsy/front.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import type { ClipDefinition } from '../../../kit/definition.ts';
import { outline } from '../../../kit/drawing.ts';
import type { Drawn } from '../../../library/define.ts';
import { fading } from '../../../library/fleeting.ts';
import { bothScales, turned } from '../../../library/geometry.ts';
import { type Keys, spansOf } from '../../../library/keys.ts';
import type { SymbolName } from '../../../library/names.ts';
import { EYES, type Gaze, PAIRS } from './eyes.ts';
import { type Grip, HANDS } from './hands.ts';
import { type Moves, posesOf, type Posture, SEATED } from './posture.ts';
import { TABLE } from './table.ts';

export interface Seated extends Pick<ClipDefinition, 'labels' | 'scripts'> {
  frames: number;
  moves: Moves;
  left?: Keys<Grip>;
  right?: Keys<Grip>;
  /** The frame on which she is done with her tool: it fades out of her left hand, on its way back to its place. */
  putsAway?: number;
  eyes?: Keys<Gaze>;
  mouth?: Keys<number>;
  /** What lies on the table, under her hands. With it the body draws the table; without it the state clip does, over her. */
  lying?: readonly Drawn[];
  /** What lies in her hands without being a part of their drawings. */
  held?: readonly Worn<FrontPart>[];
  front?: readonly Drawn[];
}

/** Her arms reach over her dress, and yet come out of its sleeves: those are drawn once more. About the dress's middle. */
const SLEEVES = outline('M-62 -44H64L57 -13L50 -10L46 -4L40 -7L35 -2L29 -6L24 -3H-21L-26 -6L-32 -2L-37 -7L-43 -4L-47 -10L-54 -13Z');

type HandName = Grip['drawnAs'];

function drawn(name: HandName, { drawnAs, slant = 0, ...drawing }: Grip): Worn<FrontPart> {
  const turn = drawnAs === name ? -slant : slant;
  return { ...drawing, with: name, skew: [turn, turn], ...(drawnAs !== name && { mirror: true }) };
}

const hand = (name: HandName, grips: Keys<Grip>, frames: number): Worn<FrontPart>[] =>
  spansOf({ 0: HANDS.resting, ...grips }, frames).map(({ value: grip, on }) => ({ ...drawn(name, grip), on }));

/** Eyes blink at the start of their loop. A new look begins after that, so that she is seen to look. */
const AFTER_BLINK = 11;
/** In a body of up to so many frames the eyes keep their own clock, or they would never come to blink. */
const SHORT_LOOP = 25;

const gazing = (gazes: Keys<Gaze>, frames: number): Worn<FrontPart>[] =>
  spansOf(gazes, frames).flatMap(({ value: gaze, on }) => {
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
  const { 0: firstMouth = MOUTH.closed, ...mouth }: Keys<Change & number> = plan.mouth ?? {};
  const poses = posesOf(plan.moves);
  const dressWay = Object.fromEntries(Object.entries(poses).map(([frame, { to }]) => [frame, to!.dress!]));
  const body = act(SEATED, {
    frames,
    poses,
    front,
    layers: [
      ...hand('handLeft', putsAway ? { ...left, [putsAway]: HANDS.resting } : left, frames),
      ...(putsAway ? fading(drawn('handLeft', Object.values(left).at(-1)!), putsAway) : []),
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
