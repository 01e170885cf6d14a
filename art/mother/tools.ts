/** The mother's near hand in the scissors and round the glue bottle, and her telephone. */
import '../../src/levels/level2/mother/index.ts';
import { cut, single } from '../kit/cut.ts';
import type { Ink } from '../kit/ink.ts';
import { box, heart } from '../kit/outlines.ts';
import { TELEPHONE } from '../kit/paints.ts';
import { placed } from '../kit/placed.ts';
import { dot, shape, solid } from '../kit/solid.ts';
import { HANDS } from './hands.ts';
import { inSheet } from './side.ts';

cut(inSheet(HANDS.snipping), {
  _182_1: { hide: ['thumb'], at: placed('mh2copy', '_182_1') },
  _183: { show: ['thumb'], at: placed('mh2copy', '_183') },
});
cut(inSheet(HANDS.soft), {
  _198: { hide: ['thumb'], at: placed('mh2copy3', '_198') },
  _199: { show: ['thumb'], at: placed('mh2copy3', '_199') },
});

/** From its back: the screen lies at her ear. */
const telephone = (ink: Ink): string =>
  solid(ink, box(6, 4, 56, 88, 15), TELEPHONE.side) +
  solid(ink, box(3, 2, 54, 88, 15), TELEPHONE.face) +
  dot(17, 16, 6.6, '#fff') + dot(17, 16, 4.4, '#15317f') + shape(heart(31, 38, 12), '#ff4d7d');

single({ _201: telephone });
