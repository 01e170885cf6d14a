/** The card machine on the cash desk. Its clip shows it on one frame only, on which all its parents hold it. */
import { draw } from '../../kit/drawing.ts';
import { type ClipPart, define, picture } from '../../library/define.ts';

const MACHINE: readonly ClipPart[] = [
  { of: '_152', x: -50.1, y: -24.7 },
  { of: 'moneybox', x: -50.1, y: -24.7 },
  { of: draw({ d: 'M-48 27C-40 21 54 21 62 27C54 34 -40 34 -48 27Z', fill: 'rgba(102,0,0,0.302)' }) },
];

define({
  moneybox: picture('_153'),
  Mc_moneymachine: { frames: 50, parts: MACHINE.map((part) => ({ ...part, on: 38 })) },
});
