/** What lies on the dressing table, and the clothes rack. */
import { cut, single } from '../kit/cut.ts';
import { type Cloth, ellipse, group, type Ink, symmetric } from '../kit/ink.ts';
import { box, BRIGHT, even, PAINT, shape, solid, star } from '../kit/solid.ts';
import { brush, comb, eyeliner, lipstick, palette } from './bedroom.ts';

// They lie aslant on the table; their pictures show them straight.
cut(comb, { _317_: { hide: ['shadow'], box: [566, 192, 68, 16.1], turn: 11 } });
cut(eyeliner, { _355: { box: [582, 206.6, 62, 6.7], turn: 13 } });
cut(palette, { _352: { box: [607.5, 212, 66, 40.4], turn: 9 } });
cut(lipstick, { _353: { box: [677, 221, 13, 31] } });

const standing = { y: 26, pivot: [718.6, 258] } as const;
cut(brush, {
  _320_: { at: { x: -7.6, y: -27, scale: [.316, .342] } },
  _319_: { hide: ['bristles'], at: { x: -7.2, y: -10.5, scale: .36 } },
}, standing);

/** The head of the brush, dipped in green, and the dust that comes off it. */
const GREEN: Cloth = { hi: '#c9ffd8', a: '#4ee39a', b: '#12b377', d: '#07704c' };
const BRISTLES = symmetric([[0, 2], [14, 14], [20, 36], [14, 58], [0, 63]]);
const dipped = (ink: Ink): string =>
  group(solid(ink, BRISTLES, PAINT.rose) + `<g mask="${ink.fade(60, 38)}">${solid(ink, BRISTLES, GREEN)}</g>`, 'translate(32 0)');
const dust = (specks: readonly (readonly [x: number, y: number, size: number])[]) => (): string =>
  specks.map(([x, y, size]) => shape(star(x, y, size, .4, 4), GREEN.a)).join('');

const soft = (path: string) => (ink: Ink): string => shape(path, '#8a4a5a', .34, ink.blur(3));

/** The rack's pole with a hanger on it. */
function hanger(ink: Ink): string {
  return solid(ink, box(70, 22, 10, 236, 5), PAINT.honey, { side: true }) + solid(ink, ellipse(75, 20, 9, 9), PAINT.honey) +
    even([[75, 30], [75, 40], [84, 46], [75, 52]], 5, '#c3cbe4') +
    even([[36, 68], [54, 60], [75, 54], [96, 60], [114, 68]], 11, ink.linear(0, 52, 0, 84, ['#fff0d2', '#d9a062']));
}

single({
  sdttyty: soft(box(5, 5, 235, 47, 16)),
  Bitmap26: soft(box(4, 1, 70, 6, 3)),
  Bitmap27: soft(ellipse(68, 107, 62, 100)),
  _347: [hanger, null, [150, 262]],
  _321_: dipped,
  _322_: dust([[8, 24, 7], [52, 18, 6], [18, 7, 5]]),
  ffyuyut7: dust([[22, 94, 13], [16, 44, 9], [52, 16, 12], [84, 32, 8]]),
  _354: (ink) => solid(ink, box(5, 6, 24, 56, 6), BRIGHT.gold, { side: true }),
});
