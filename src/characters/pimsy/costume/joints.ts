/** The joints of Pimsy in her costume, and how she leans and lifts her arms about them. */
import type { Sway } from '../../figure.ts';
import { bent, standing, type Bend } from '../../joints.ts';
import { COSTUME, type CostumePart } from './bodies.ts';

const NECK = [0, 26.5] as const;
const HIPS = [0, 150] as const;
const HEAD = ['lids', 'eyes', 'mouth', 'face', 'earringLeft', 'earringRight'] as const;
const ARM = {
  left: { elbow: [-63.9, 71.6], shoulder: [-34.9, 30.2], below: ['forearmLeft', 'handLeft'], all: ['forearmLeft', 'handLeft', 'armLeft'] },
  right: { elbow: [61.7, 71.6], shoulder: [35.8, 36.5], below: ['forearmRight', 'handRight'], all: ['forearmRight', 'handRight', 'armRight'] },
} as const;
const UPPER = [...HEAD, ...ARM.left.all, ...ARM.right.all, 'necklace', 'dress', 'skirt'] as const;

export interface Stance {
  /** Degrees, clockwise: the head about the neck, and everything above the legs about the hips. */
  head?: number;
  lean?: number;
  /** Outwards and up: the upper arm about the shoulder, the forearm about the elbow. */
  left?: readonly [arm: number, forearm: number];
  right?: readonly [arm: number, forearm: number];
}

function bends({ head = 0, lean = 0, left = [0, 0], right = [0, 0] }: Stance): Bend<CostumePart>[] {
  const arm = (side: 'left' | 'right', [upper, lower]: readonly [number, number], outwards: 1 | -1): Bend<CostumePart>[] => [
    [ARM[side].below, ARM[side].elbow, lower * outwards], [ARM[side].all, ARM[side].shoulder, upper * outwards],
  ];
  return [...arm('left', left, 1), ...arm('right', right, -1), [HEAD, NECK, head - lean], [UPPER, HIPS, lean]];
}

/** On the way from where she stands at rest. */
export const stance = (pose: Stance): Sway<CostumePart> => bent(COSTUME, ...bends(pose));

/** As places of their own, for bodies that start like this. */
export const stand = (pose: Stance) => standing(COSTUME, ...bends(pose));
