/** The whole shop in one picture. The home room opens onto it, and then the real shop takes its place. */
import '../../../src/levels/level1/index.ts';
import '../../../src/library/index.ts';
import { COUNTER, FITTINGS, ROOM } from '../../../src/levels/level1/shop.ts';
import { single } from '../../kit/cut.ts';
import { still } from '../../kit/still.ts';

single({ step2mall: still([...COUNTER, ...FITTINGS, ...ROOM]) });
