/** The board for texts: plain paper under a little awning. */
import { single } from '../kit/cut.ts';
import { group, type Ink, place } from '../kit/ink.ts';
import { box, cast, scallops } from '../kit/solid.ts';
import { fan } from '../pimsy/costume/feathers.ts';
import { SWEET } from './sweets.ts';

/** The stage ends at y 382. */
function board(ink: Ink) {
  const out = box(66, 16, 458, 357, 40);
  const pap = box(82, 22, 426, 336, 28);
  const v = SWEET.violet;
  const stud = (x: number, y: number) =>
    group(
      `<circle r="11" cy="2" fill="${v[3]}" opacity=".35"/><circle r="10.5" fill="${
        ink.radial(-3, -4, 14, ['#fffbe0', '#ffd75e', '#e39a1f'])
      }"/>`,
      place(x, y),
    );
  const flaps = [{ tones: ['#ff9cc4', '#f0609e'], edge: '#b93a74' }, { tones: ['#ffffff', '#f1e7ff'], edge: '#a98ad8' }];
  return (
    cast(ink, out, 0, 8, 7, .35, '#2a1c5c') +
    ink.soft(out, { fill: ink.linear(0, 8, 0, 373, ['#cfb0ff', '#a57cf5', '#8a5ce0']), edge: v[3], ew: 13, eb: 5, eo: .5 }) +
    ink.soft(
      pap,
      { fill: ink.linear(0, 26, 0, 358, ['#fffdf6', '#fffaf0', '#fdf1e2']), edge: '#d9a98a', ew: 11, eb: 5, eo: .4, dy: 2 },
      `<g opacity=".28" filter="${ink.blur(4)}" transform="translate(0 7)"><path d="${box(56, 4, 478, 38, 12)}" fill="#8a4a86"/></g>` +
        // Where no words stand.
        `<g opacity=".3">${group(fan(ink), place(295, 357, 0, .37))}</g>`,
    ) +
    stud(87, 349) +
    stud(503, 349) +
    scallops(ink, [56, 8, 478, 36], 13, flaps) +
    ink.soft(box(52, 2, 486, 14, 7), {
      fill: ink.linear(0, 2, 0, 16, ['#fff0b0', '#ffcf4d', '#eda02a']),
      edge: '#a8640a',
      ew: 5,
      eb: 2,
      eo: .5,
    })
  );
}

single({ _519: board });
