/** The mother's near hand in the scissors and round the glue bottle, and her telephone. */
import '../../src/levels/level2/mother/index.ts';
import { cut } from '../kit/cut.ts';
import { placed } from '../kit/placed.ts';
import { telephone } from '../scenes/home/coffee-table.ts';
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
cut(telephone, { _201: { box: [363.6, 376.2, 19, 27.4], turn: 38 } });
