/** How Pimsy leans and lifts her arms from the front, whatever she wears: everything turns about its joints. */
import type { Drawn } from '../../library/define.ts';
import type { Figure, Sway } from '../figure.ts';
import { type Bend, bent, standing } from '../joints.ts';

const NECK = [0, 26.5] as const;
const HIPS = [0, 150] as const;
const ARM = {
  left: { elbow: [-63.9, 71.6], shoulder: [-34.9, 30.2], below: ['forearmLeft', 'handLeft'], all: ['forearmLeft', 'handLeft', 'armLeft'] },
  right: {
    elbow: [61.7, 71.6],
    shoulder: [35.8, 36.5],
    below: ['forearmRight', 'handRight'],
    all: ['forearmRight', 'handRight', 'armRight'],
  },
} as const;
type ArmPart = (typeof ARM)['left' | 'right']['all'][number];

interface Stance {
  /** What is left out stays as it is. Degrees, clockwise: the head about the neck, and everything above the legs about the hips. */
  head?: number;
  lean?: number;
  /** Outwards and up: the upper arm about the shoulder, the forearm about the elbow. */
  left?: readonly [arm: number, forearm: number];
  right?: readonly [arm: number, forearm: number];
}

/** The stances of a figure, with what turns along with the head and what else leans above the legs. */
export function stances<Name extends string>(
  figure: Figure<Name | ArmPart>,
  head: readonly NoInfer<Name>[],
  body: readonly NoInfer<Name>[],
) {
  const arm = (side: 'left' | 'right', outwards: 1 | -1, [upper, lower]: readonly [number, number]): Bend<ArmPart>[] => [
    [ARM[side].below, ARM[side].elbow, lower * outwards],
    [ARM[side].all, ARM[side].shoulder, upper * outwards],
  ];
  const bends = ({ head: nod, lean, left, right }: Stance): Bend<Name | ArmPart>[] => [
    ...(left ? arm('left', 1, left) : []),
    ...(right ? arm('right', -1, right) : []),
    ...(nod === undefined && lean === undefined ? [] : [[head, NECK, (nod ?? 0) - (lean ?? 0)]] as const),
    ...(lean === undefined ? [] : [[[...head, ...ARM.left.all, ...ARM.right.all, ...body], HIPS, lean]] as const),
  ];
  return {
    /** On the way from where she stands at rest. */
    stance: (pose: Stance): Sway<Name | ArmPart> => bent(figure, ...bends(pose)),
    /** As places of their own, for bodies that start like this. */
    stand: (pose: Stance): { readonly [part in Name | ArmPart]?: Partial<Drawn> } => standing(figure, ...bends(pose)),
  };
}
