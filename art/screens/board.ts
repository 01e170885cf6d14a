/** The board for texts: plain paper under a little awning. */
import { single } from '../kit/cut.ts';
import { faint, group, type Ink, place, whole } from '../kit/ink.ts';
import { box } from '../kit/outlines.ts';
import { cast, dot, scallops } from '../kit/solid.ts';
import { fan } from '../pimsy/costume/feathers.ts';
import { SWEET } from './sweets.ts';

/** The stage ends at y 382. */
function board(ink: Ink): string {
  // Reaches from x 66 to 524 and from y 16 to 373. The shadow cast from it lies 8 lower, at 381
  // before its blur, so a taller frame would run past the end of the stage.
  const frame = box(66, 16, 458, 357, 40);
  const violet = {
    fill: ink.linear(0, 8, 0, 373, ['#cfb0ff', '#a57cf5', '#8a5ce0']),
    edge: { colour: SWEET.violet.deep, width: 13, blur: 5, opacity: .5 },
  };
  const paper = {
    fill: ink.linear(0, 26, 0, 358, ['#fffdf6', '#fffaf0', '#fdf1e2']),
    edge: { colour: '#d9a98a', width: 11, blur: 5, opacity: .4, drop: 2 },
  };
  const underTheAwning = cast(ink, box(56, 4, 478, 38, 12), { dx: 0, dy: 7, blur: 4, opacity: .28, colour: '#8a4a86' });
  // Where no words stand.
  const watermark = faint(group(fan(ink), place(295, 357, 0, .37)), .3);
  // Painted around 0, 0 so that one string serves both places: x 87 and 503 are each 208 away from
  // 295, the middle of the frame.
  const stud = faint(dot(0, 2, 11, SWEET.violet.deep), .35) + dot(0, 0, 10.5, ink.radial(-3, -4, 14, ['#fffbe0', '#ffd75e', '#e39a1f']));
  const flaps = [{ tones: ['#ff9cc4', '#f0609e'], edge: '#b93a74' }, { tones: ['#ffffff', '#f1e7ff'], edge: '#a98ad8' }];
  const rod = {
    fill: ink.linear(0, 2, 0, 16, ['#fff0b0', '#ffcf4d', '#eda02a']),
    edge: { colour: '#a8640a', width: 5, blur: 2, opacity: .5 },
  };
  // Later pieces cover earlier ones. The scallops must follow the paper to hang over its upper
  // edge, and the rod comes last to hide where they begin, 4 wider than they are on either side.
  return whole(
    'board',
    cast(ink, frame, { dx: 0, dy: 8, blur: 7, opacity: .35, colour: '#2a1c5c' }),
    ink.soft(frame, violet),
    ink.soft(box(82, 22, 426, 336, 28), paper, underTheAwning + watermark),
    ...[87, 503].map((x) => group(stud, place(x, 349))),
    scallops(ink, [56, 8, 478, 36], 13, flaps),
    ink.soft(box(52, 2, 486, 14, 7), rod),
  );
}

single({ _519: board });
