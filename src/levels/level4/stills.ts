/** The children standing still, for the bubbles and the pointer. All are in the measure of their drawings, with the mouth at the origin. */
import type { Body } from '../../characters/figure.ts';
import { AT_EASE } from '../../characters/pimsy/costume/bodies.ts';
import { costumeBody, type CostumePart } from '../../characters/pimsy/costume/figure.ts';
import { perform, type Performance } from '../../characters/puppet/perform.ts';
import type { Rig } from '../../characters/puppet/rig.ts';
import type { ClipDefinition } from '../../kit/definition.ts';
import type { Drawn } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';
import { mirrored, within } from '../../library/places.ts';

type Still = ClipDefinition<SymbolName>;

/** Only the eyes move, unless they are held. */
export const still = <Name extends string>(rig: Rig<Name>, show?: Performance<NoInfer<Name>>['show']): Still =>
  perform({ ...rig, stands: { x: 0, y: 0, scale: 1 } }, { show, layers: rig.layers.filter((layer) => layer !== 'shadow') });

export const stillPimsy = (rest?: Body<CostumePart>['rest']): Still => costumeBody({ layers: AT_EASE.layers, rest });

/** Shoulder to shoulder, the first one on the left and in front. Mia, the last, is turned towards the others. */
export const sideBySide = (apart: number, ...friends: readonly Still[]): Still => ({
  parts: friends.flatMap(({ parts }, i) => {
    const middle = (i - (friends.length - 1) / 2) * apart;
    const facing = (part: Drawn): Drawn => (i === friends.length - 1 ? part : mirrored(part));
    return (parts as readonly Drawn[]).map((part) => within({ x: middle }, facing(part)));
  }),
});
