/** Pimsy's daydream: a cloud of thought that rises from her head at the lower right. */
import { ellipse } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { group, type Ink } from '../../kit/ink.ts';
import { heart, star } from '../../kit/outlines.ts';
import { shape } from '../../kit/solid.ts';

function thought(ink: Ink): string {
  // The circles are joined into a single path. Painted one by one, the half-clear shadow below
  // would grow darker wherever two of them overlap.
  const puffs = ([
    [58, 58, 46],
    [106, 40, 38],
    [158, 36, 36],
    [206, 50, 40],
    [236, 88, 40],
    [214, 128, 38],
    [164, 140, 38],
    [108, 138, 38],
    [58, 118, 44],
    [140, 90, 72],
    [90, 88, 60],
    [190, 90, 56],
  ] as const).map(([x, y, radius]) => ellipse(x, y, radius)).join('');
  const drops = ellipse(258, 158, 15, 12) + ellipse(282, 180, 10, 8) + ellipse(298, 196, 6.4, 5);
  // The pale cloud shrinks about 140, 90, the middle of the largest puff: 140 * .96 + 5.6 is 140
  // again. That leaves a lilac rim all round. The drops would slide off their places under this
  // scale, so they get smaller ellipses of their own.
  return group(shape(puffs + drops, '#5b43b0', .3, ink.blur(3)), 'translate(0 3)') + shape(puffs + drops, '#b79af2') +
    group(shape(puffs, ink.radial(130, 86, 150, ['#fffdf2', '#fff4dc', '#f3e2ff'])), 'translate(5.6 3.6) scale(.96)') +
    shape(ellipse(257, 157, 11, 8.4) + ellipse(281.4, 179.4, 6.8, 5) + ellipse(297.6, 195.6, 3.6, 2.6), '#fff6ea') +
    ink.glow(130, 84, 96, 70, '#ffe58a', .55) +
    ([[40, 60, 8], [62, 128, 6], [214, 54, 8], [232, 100, 6], [196, 128, 7]] as const).map(([x, y, radius]) =>
      shape(star(x, y, radius), '#ffc93f', .9)
    ).join('') +
    shape(heart(216, 84, 7) + heart(46, 96, 6), '#ff8fb4', .85);
}

single({ _29: [thought, [0, -3, 313, 210]] });
