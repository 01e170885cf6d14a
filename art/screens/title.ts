/** Title screen: the dressing room, the game's name and the buttons. */
import { single } from '../kit/cut.ts';
import { type Cloth, ellipse, group, type Ink, part, place, type Point, short, smooth, taper } from '../kit/ink.ts';
import { box, cast, even, ground, leaf, PAINT, rounded, solid } from '../kit/solid.ts';
import { featherEye } from '../pimsy/costume/feathers.ts';
import { GOLD } from './words.ts';

/* ---------- the name, 435 x 166: climbs to the right ---------- */
type Letter = readonly [letter: string, x: number, y: number, turn: number, size: number];
/** Letters as the middle lines of thick tubes: foot of the letter at y 0. */
const LETTERS: Record<string, string> = {
  V: 'M0 -98C13 -64 23 -40 35 -13C47 -40 57 -64 70 -98',
  e: 'M9 -36L57 -42C57 -56 47 -64 33 -64C17 -64 6 -52 6 -37C6 -20 18 -10.5 34 -10.5C44 -10.5 52 -14 57 -20',
  l: 'M0 -99V-27C0 -16 5 -10.5 14 -10.5',
  m: 'M0 -61V-10.5M0 -42C2 -56 10 -63.5 20 -63.5C32 -63.5 36 -55 36 -44V-10.5M36 -42C38 -56 46 -63.5 56 -63.5C68 -63.5 72 -55 72 -44V-10.5',
  o: ellipse(27, -37, 25, 27),
  r: 'M0 -61V-10.5M0 -38C3 -55 14 -64 30 -61',
  a: 'M52 -37A26 26.5 0 1 1 0 -37A26 26.5 0 1 1 52 -37M52 -61V-26C52 -16 56 -11 64 -10.5',
};

const NAME: readonly Letter[] = [
  ['V', 45, 138, -13, .92],
  ['e', 110, 126, -11, .77],
  ['l', 169, 113, -11, .77],
  ['m', 196, 108, -12, .77],
  ['o', 261, 95, -11, .81],
  ['r', 320, 82, -12, .77],
  ['a', 351, 74, -10, .77],
];
function lettering(ink: Ink) {
  const w = (c: string) => (c === 'V' ? 26 : 22);
  const all = (extra: number, paint: string) =>
    NAME.map(([c, x, y, r, k]) =>
      group(
        `<path d="${LETTERS[c]}" fill="${'oea'.includes(c) ? paint : 'none'}" stroke="${paint}" stroke-width="${
          w(c) + extra
        }" stroke-linecap="round" stroke-linejoin="round"/>`,
        place(x, y, r, k),
      )
    ).join('');
  const tube = ([c, x, y, r, k]: Letter) => {
    const d = LETTERS[c];
    const p = (wd: number, s: string, more = '') =>
      `<path d="${d}" fill="none" stroke="${s}" stroke-width="${short(wd)}" stroke-linecap="round" stroke-linejoin="round"${more}/>`;
    const q = w(c);
    if (c === 'o') return group(group(featherEye(ink, 0, 0, 0, 2.95), place(27, -33, 6)), place(x, y, r, k));
    return group(
      p(q, '#d9631a') +
        p(q - 3, ink.linear(0, -104, 0, 0, GOLD), ' transform="translate(0 -1.2)"') +
        p(
          q * .5,
          ink.linear(0, -104, 0, 0, [[0, '#fff', .9], [.5, '#fff7c0', .5], [1, '#fff', .1]]),
          ` filter="${ink.blur(2)}" transform="translate(-1 -3)"`,
        ) +
        p(
          q * .15,
          ink.linear(0, -110, 0, -10, [[0, '#fff', .95], [.6, '#fff', .55], [1, '#fff', 0]]),
          ` transform="translate(${short(-q * .15)} ${short(-q * .22)})"`,
        ),
      place(x, y, r, k),
    );
  };
  return (
    `<g opacity=".45" filter="${ink.blur(5)}" transform="translate(0 8)">${all(28, '#5a2a80')}</g>` +
    all(29, ink.linear(0, 0, 0, 166, ['#ffffff', '#ffffff', '#f2e6ff'])) +
    all(17, ink.linear(0, 10, 0, 160, ['#9a5cf6', '#6f3fd8', '#4f2bb4'])) +
    NAME.map((L, i) => part('letter-' + (i + 1), tube(L))).join('')
  );
}

/* ---------- the room, 800 x 480 ---------- */
const FLOOR = 306;
const VP = [412, 65];
/** Behind the board of the instructions it is `bare`: nothing may look out from behind. */
export function room(ink: Ink, bare = false) {
  const stripes = [];
  for (let i = 0; i < 12; i++)
    stripes.push(`<rect x="${i * 70 - 14}" y="-10" width="35" height="330" fill="#fff" opacity=".26"/>`);
  const planks = [];
  for (let i = -9; i <= 9; i++) {
    const x0 = VP[0] + i * 46;
    const x1 = VP[0] + ((x0 - VP[0]) * (500 - VP[1])) / (FLOOR - VP[1]);
    planks.push(even([[x0, FLOOR], [(x0 + x1) / 2, (FLOOR + 500) / 2], [x1, 500]], 2.6, '#c9835a', .28));
  }
  const panels = [];
  for (let i = 0; i < 9; i++)
    panels.push(ink.soft(box(12 + i * 92, 246, 76, 40, 9), { fill: '#fff6f0', edge: '#e3a79c', ew: 6, eb: 2.6, eo: .32 }));
  // paper flags on a cord, very pale
  let flags = '';
  const col = ['#ffc9d8', '#ffe3a6', '#cdeadb', '#d9cdf8'];
  for (let k = 0; k < 3; k++) {
    const W = 272;
    const x0 = k * W - 8;
    const at = (t: number): Point => [x0 + t * W, 3 + 34 * 4 * t * (1 - t) * .8];
    const P: Point[] = [];
    for (let i = 0; i <= 10; i++) P.push(at(i / 10));
    for (let i = 0; i < 5; i++) {
      const t = (i + .5) / 5;
      const [x, y] = at(t);
      const r = Math.atan2(34 * 3.2 * (1 - 2 * t), W) * 57.3;
      flags += group(
        ink.soft(rounded([[-20, 0], [20, 0], [0, 38]], 5), { fill: col[(i + k) % 4], edge: '#c98a8a', ew: 5, eb: 2.2, eo: .2 }),
        place(x, y, r),
      );
    }
    flags += even(P, 3, '#fff8f2', .95);
  }
  // a drape at either edge
  const drape = (s: number) =>
    group(
      ink.soft(
        smooth([
          [-20, -20, 'c'],
          [58, -20, 'c'],
          [50, 60],
          [34, 130],
          [16, 196],
          [22, 210],
          [26, 270],
          [30, 330, 'c'],
          [-20, 330, 'c'],
        ]),
        { fill: ink.linear(-10, 0, 56, 0, ['#f4b3c0', '#fbccd4', '#f6b8c5', '#fdd6dc']), edge: '#c96a86', ew: 12, eb: 5, eo: .4 },
        `<g filter="${ink.blur(3)}" opacity=".45">${
          [
            [6, -10, 2, 196],
            [24, -10, 8, 196],
            [42, -10, 14, 196],
            [2, 214, 2, 330],
            [14, 214, 18, 330],
          ]
            .map(
              (q) =>
                `<path d="${
                  taper(
                    [[q[0], q[1]], [q[0] * .7 + q[2] * .3, (q[1] + q[3]) / 2], [q[2], q[3]]],
                    () => 6,
                    10,
                  )
                }" fill="#c96a86"/>`,
            )
            .join('')
        }</g>`,
      ) +
        ink.soft(box(-8, 197, 32, 15, 6), {
          fill: ink.linear(0, 197, 0, 212, ['#fff0b8', '#f0bb52']),
          edge: '#a8640a',
          ew: 4,
          eb: 1.6,
          eo: .45,
        }),
      s > 0 ? '' : 'translate(800 0) scale(-1 1)',
    );
  // a small picture on the wall
  const poster = ink.soft(box(497, 62, 76, 100, 10), {
    fill: ink.linear(0, 62, 0, 162, ['#fffdf8', '#f7dfc6']),
    edge: '#cf9a76',
    ew: 6,
    eb: 2.4,
    eo: .4,
  }) +
    ink.soft(box(506, 71, 58, 82, 5), {
      fill: ink.linear(0, 71, 0, 153, ['#dff3f1', '#cfe4f4']),
      edge: '#7fb0c0',
      ew: 6,
      eb: 2.6,
      eo: .35,
    }) +
    `<g opacity=".62">${
      [-44, -22, 0, 22, 44]
        .map((q) =>
          group(
            ink.soft(
              smooth([[0, 0], [6, -14], [8, -30], [0, -42], [-8, -30], [-6, -14]]),
              { fill: '#8fd4cc', edge: '#4a9aa8', ew: 3, eb: 1.4, eo: .4 },
            ) + `<ellipse cy="-31" rx="4.6" ry="6" fill="#ffe09a"/><ellipse cy="-30" rx="2.4" ry="3.4" fill="#7a9ce0"/>`,
            place(535, 138, q),
          )
        )
        .join('')
    }</g>`;
  const foot = ground(ink, 14, 332, 50, 9, .4, '#a4563c') +
    ground(ink, 786, 332, 50, 9, .4, '#a4563c') +
    (bare ? '' : ground(ink, 218, 318, 112, 9, .4, '#a4563c'));
  return (
    `<rect x="-4" y="-4" width="808" height="320" fill="${ink.linear(0, 0, 0, 310, ['#ffe3d8', '#ffdcd2', '#fbcbc4'])}"/><g filter="${
      ink.blur(1.2)
    }">${stripes.join('')}</g>` +
    `<g opacity=".85">${flags}</g>` +
    ink.glow(390, 190, 330, 220, '#fffbe8', .85) +
    `<rect x="-4" y="236" width="808" height="72" fill="${ink.linear(0, 236, 0, 308, ['#fff3ec', '#ffe9e1'])}"/>` +
    panels.join('') +
    `<rect x="-4" y="230" width="808" height="8" rx="3" fill="${
      ink.linear(0, 230, 0, 238, ['#fffdfa', '#f3cfc6'])
    }"/><rect x="-4" y="296" width="808" height="12" fill="${ink.linear(0, 296, 0, 308, ['#fffaf6', '#eec2b8'])}"/>` +
    `<rect x="-4" y="${FLOOR}" width="808" height="180" fill="${ink.linear(0, FLOOR, 0, 480, ['#eab98d', '#f3c797', '#f7d3a8'])}"/>${
      planks.join('')
    }` +
    `<rect x="-4" y="${FLOOR}" width="808" height="26" fill="${
      ink.linear(0, FLOOR, 0, FLOOR + 26, [
        [0, '#a4563c', .32],
        [1, '#a4563c', 0],
      ])
    }"/>` +
    ink.glow(390, 420, 360, 90, '#fff3d6', .7) +
    (bare ? '' : `<g opacity=".9">${poster}</g>`) +
    foot +
    drape(1) +
    drape(-1) +
    (bare ? '' : rug(ink, 396, 446, 190, 40))
  );
}

/** Round rug, lying flat. */
function rug(ink: Ink, x: number, y: number, rx: number, ry: number) {
  const e = (q: number) => ellipse(x, y, rx * q, ry * q);
  const ring = (q: number, a: string, b: string) => `<path d="${e(q)}" fill="${ink.linear(0, y - ry, 0, y + ry, [a, b])}"/>`;
  return (
    cast(ink, e(1), 0, 5, 4, .38, '#8a4a36') +
    ink.soft(e(1), { fill: ink.linear(0, y - ry, 0, y + ry, ['#ecdcff', '#d3bcf4']), edge: '#7f5cc4', ew: 6, eb: 2.4, eo: .45 }) +
    ring(.9, '#fffaf6', '#f6eaf2') +
    ring(.72, '#ecdffd', '#e2d0f8') +
    ring(.6, '#fffaf6', '#faf0f4')
  );
}

/* ---------- what stands only here ---------- */
/** Potted plant, 93 x 183. */
function plant(ink: Ink) {
  const dark: Cloth = { hi: '#c3ecd8', a: '#a2dcc2', b: '#7cc9ac', d: '#3d8a78' };
  const light: Cloth = { hi: '#dcf7e6', a: '#bdebd0', b: '#93d8b8', d: '#3d8a78' };
  const leaves = ([
    [-44, 62, 24, dark],
    [44, 62, 24, dark],
    [-24, 92, 26, light],
    [25, 94, 26, dark],
    [-3, 122, 29, light],
    [-60, 44, 20, light],
    [60, 44, 20, light],
  ] as const).map(([turn, long, wide, paint]) => leaf(ink, 46, 130, turn, long, wide, paint));
  const pot = smooth([[18, 126, 'c'], [75, 126, 'c'], [70, 160], [62, 178], [30, 178], [23, 160]]);
  return leaves.join('') + solid(ink, pot, PAINT.rose, { side: true }) + solid(ink, box(13, 118, 67, 16, 8), PAINT.rose);
}

/** Both are always stretched and flattened. */
const slantedShadow = (ink: Ink) => ground(ink, 22, 13, 22, 13, .5, '#a4563c');
/** Denser above, where the feet stand. */
const floorShadow = (ink: Ink) => ground(ink, 99, 31, 98, 30, .42, '#6a3c5a') + ground(ink, 99, 19, 72, 17, .3, '#6a3c5a');

single({ _509: [lettering, [-5, -2, 446, 170]], ftdfy: room, dfgdf: plant, Bitmap2: slantedShadow, _32: floorShadow });
