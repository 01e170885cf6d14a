/** The work table, and the part of it that stands before Pimsy. */
import { outline, rectangle } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';

/** Only her own end: her mother works on the rest. */
export const TABLE: Drawn = {
  of: 'table_step2',
  x: -168.6,
  y: 399.3,
  scale: 3.831,
  mirror: true,
  mask: { of: outline(rectangle(-90.2, 100, 394, 691)) },
};

define({
  table_step2: { ...picture('_192', { x: -123, y: -77.7, scale: .652 }), scripts: { 0: (me) => me.stop() } },
  bodyBabytable: { frames: 51, parts: [TABLE] },
});
