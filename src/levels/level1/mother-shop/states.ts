/** The mother stands in three places of the shop, in one of them at a time: two sizes of the same state clip. */
import type { Place } from '../../../kit/definition.ts';
import { define } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { stateClip } from '../../../library/states.ts';

/**
 * One table of bodies feeds two state clips that differ in place and size, so a label means the
 * same mood in both. Their order matters, since frames are counted by it.
 */
const BODIES: readonly (readonly [label: string, body: ClipName])[] = [
  ['normal', 'momfrontnormal'],
  ['laugh', 'momfrontlaugh'],
  ['lookdown', 'momfrontlookdown'],
  ['scare', 'momfrontMOMSCARED'],
  ['noneck', 'momfrontsaynoexpensive'],
  ['lookpimsy', 'momlookpimsy'],
  ['removecloths', 'momtalkremovecloths'],
  ['', 'momremovecardformbag'],
  ['removelist', 'momremovelistformbagcopy'],
  ['happy', 'momfrontnormalbaginhand'],
];

/**
 * The ten bodies take frames 0 to 9 and `blank` frame 10, where hit area and shadow are absent.
 * Another body would shift `blank` to 11, and both ranges would have to grow with it.
 */
const inTheShop = (body: Place, hit: Place, shadow: Place) =>
  stateClip(
    [...BODIES.map(([label, of]) => [label, { of, ...body }] as const), ['blank']],
    {
      over: [{ of: 'hit', name: 'mhit', x: .1, y: -19.1, pivot: [-.2, 0], ...hit, on: [0, 9] }],
      under: [{ of: '_32', ...shadow, on: [0, 9] }],
    },
  );

define({
  Momimmall: inTheShop({ x: -.4, y: -.2, scale: 1.249 }, { scale: [.48, .549] }, { x: -33, y: 128.3, scale: [.33, .212] }),
  Symbol238: inTheShop({ x: -.3, y: -4.8, scale: .811 }, { scale: [.278, .347] }, { x: -19, y: 76.8, scale: [.189, .137] }),
});
