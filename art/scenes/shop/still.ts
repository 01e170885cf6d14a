/** The whole shop in one picture. The home room opens onto it, and then the real shop takes its place. */
import { type Draw, select, single } from '../../kit/cut.ts';
import { ellipse, group, type Ink, place } from '../../kit/ink.ts';
import { solid } from '../../kit/solid.ts';
import { cashierAtRest } from '../../mother/cashier.ts';
import { band } from '../../pimsy/costume/band.ts';
import { fan } from '../../pimsy/costume/feathers.ts';
import { bracelet, earring } from '../../pimsy/costume/jewels.ts';
import { costumeStandPole } from '../craft.ts';
import { elephantCostume, foldedTop, lionCostume, tulle } from './goods.ts';
import { bangle, BANGLES, necklaceStand, peacockNecklace, preciousNecklace } from './jewels.ts';
import {
  cashDesk,
  doorFrame,
  fitting,
  fittingRail,
  hatBox,
  jewelleryCounter,
  paneLeft,
  paneRight,
  room,
  standPole,
  starSkirt,
  topsDisplay,
} from './room.ts';
import { cardMachine } from './till.ts';

type Placed = readonly [draw: Draw, where?: string];

const FOOT = { hi: '#ffebff', a: '#f6d8ff', b: '#e3c2ff', d: '#9c83fe' };
const foot = (ink: Ink): string => solid(ink, ellipse(0, 4, 34, 12), FOOT) + solid(ink, ellipse(0, 0, 33, 11), FOOT);
const tops = (ink: Ink): string =>
  [37, 0].flatMap((x, pile) => [0, 1, 2, 3].map((i) => group(foldedTop(ink), place(x, 44 - pile * 6 - i * 10.5, 0, .4)))).join('');
/** Her hands lie on the desk. */
const HANDS = ['card-forearm', 'card-hand', 'free-arm', 'free-forearm', 'free-hand'];
const cashier = (ink: Ink): string => select(cashierAtRest(ink), undefined, HANDS);
const cashierHands = (ink: Ink): string => select(cashierAtRest(ink), HANDS);
const BEHIND_DESK = 'translate(252.5 97.3) scale(-.4839 .4839)';

const bangles = (start: number, kinds: readonly (readonly string[])[]): Placed[] =>
  kinds.flatMap((paint, kind) =>
    Array.from(
      { length: [5, 6, 4][kind] },
      (_, i): Placed => [bangle(58, 118, paint), place(start + [0, 33.6, 70.8][kind] + i * [5.6, 5.1, 5.8][kind], 434, 0, .3, .28)],
    )
  );

const PIECES: readonly Placed[] = [
  [room],
  [paneLeft, 'translate(353.6 90) scale(.3437 .419)'],
  [paneRight, 'translate(405.9 90) scale(.3437 .419)'],
  [doorFrame],
  [lionCostume, place(468.5, 69.5, 0, .298)],
  [foot, place(562, 279)],
  [standPole, place(535.6, 166, 0, .59)],
  [elephantCostume, place(592, 147, 0, -.394, .394)],
  [foot, place(634, 285)],
  [costumeStandPole, 'translate(612.6 155) scale(.763) translate(-644.8 -243.8)'],
  [hatBox, place(701.7, 261.7, 0, .494)],
  [topsDisplay],
  [tops, place(661.9, 240.3, 0, .9)],
  [cashier, BEHIND_DESK],
  [cashDesk, place(165, 185, 0, .4866)],
  [cashierHands, BEHIND_DESK],
  [cardMachine, place(301.5, 178.2, 0, -.168, .168)],
  [fitting],
  ...([[129.5, 188.3, .9], [110.6, 198.5, .9], [88.2, 208.4, .9], [60.7, 221.9, 1]] as const)
    .map(([x, y, size]): Placed => [fan, place(x + .7, y + 6 + 13 * size, -4, .272 * size, .254 * size)]),
  [tulle, place(90, 256.5, 0, .495, .461)],
  ...([[133.2, 326], [120.1, 340.7], [105.3, 357.8], [85.9, 379.4], [70, 406.7]] as const)
    .map(([x, y]): Placed => [band, place(x - .6, y + 53, 0, .188, .241)]),
  [fittingRail],
  [starSkirt, place(614.3, 191.8, 0, .498)],
  [jewelleryCounter, place(180.4, 355.6)],
  ...bangles(250.6, [BANGLES.coral, BANGLES.rose, BANGLES.gold]),
  ...bangles(476.6, [BANGLES.mint, BANGLES.blue, BANGLES.gold]),
  ...[382.6, 449.1, 415.9].map((x): Placed => [bracelet, place(x, 450.4, 0, .38)]),
  [peacockNecklace, place(281.4, 367.7, 0, .54)],
  [peacockNecklace, place(292, 358.6, 0, .4)],
  [necklaceStand, place(375, 360.5, 0, .5)],
  [preciousNecklace, place(396, 371, 0, .54)],
  ...[383, 412].flatMap((y) => [482, 498.4, 530, 546.4].map((x): Placed => [earring, place(x, y, 0, .8)])),
];

single({ step2mall: (ink) => PIECES.map(([draw, where]) => group(draw(ink), where)).join('') });
