// Pimsy's eight moods: one head, exchangeable eyes, brows and mouths.
import { type Point, smooth, flip, taper, lens, Ink, part, group, place } from '../kit/ink.ts';
import { type Face, features } from '../kit/heads.ts';
import { sk, headBase } from './plain.ts';

/**
 * `moodHead` reads `tears` itself and hands the whole mood on to `features`. A mood without
 * `tears` gets none.
 */
export interface Mood extends Face { tears?: 'drop' | 'stream' }
export type MoodName =
  'normal' | 'happy' | 'watching' | 'tense' | 'sobbing' | 'crying' | 'laughing' | 'sleepy';

/**
 * The record type demands an entry for each name. The order of the keys matters too, since `moods`
 * lays out its cells in that order.
 */
export const MOODS: Record<MoodName, Mood> = {
  normal: { mouth: 'calm' },
  happy: { mouth: 'smile', mk: 1.34, browY: -5, brow: { arch: 4 }, eyes: { look: [0, -2.6], hl: 17.4 } },
  watching: { mouth: 'wonder', browY: -6, brow: { arch: 4.2 }, eyes: { look: [5, -4], ir: 17.6, hu: 25 } },
  tense: { mouth: 'tense', brow: { rot: -20, arch: 1.6 }, browY: 1, eyes: { look: [-4, 2.5], ir: 16.6, hu: 21.5 } },
  sobbing: {
    mouth: 'sob',
    mk: 1.1,
    brow: { rot: -26, arch: 1.2 },
    browY: 0,
    eyes: { look: [0, 1], wet: 1, hu: 21.5 },
    tears: 'drop',
  },
  crying: { mouth: 'cry', brow: { rot: -26, arch: 1 }, browY: 8, eyes: { mode: 'shut' }, tears: 'stream' },
  laughing: { mouth: 'laugh', mk: 1.04, browY: -5, brow: { arch: 4.4 }, eyes: { mode: 'smile' } },
  sleepy: { mouth: 'yawn', mk: 1, browY: -3, brow: { rot: -12, arch: 2.6 }, eyes: { lid: .7, tilt: -7, look: [0, 6] } },
};
/**
 * The drop is drawn about the origin, tip at y -9, and only then placed, so its gradient and
 * highlight turn and scale along with it.
 */
const tear = (ink: Ink, id: string, x: number, y: number, k: number, r = 0) => {
  const d = smooth([[0, -9, 'c'], [4.2, -1], [5, 4], [0, 8.4], [-5, 4], [-4.2, -1]]);
  return part(
    id,
    ink.soft(d, { fill: ink.linear(0, -9, 0, 8, ['#e9f9ff', '#8fd8ff', '#55b6f5']), edge: '#2f86cc', ew: 2.6, eb: 1, eo: .5 }) +
      `<ellipse cx="-1.6" cy="2.6" rx="1.5" ry="2.2" fill="#fff"/>`,
    place(x, y, r, k),
  );
};
// a stream of tears from under the shut lid over the cheek; s=1 the eye on the picture's left
const stream = (ink: Ink, id: string, s: number) => {
  const c = flip([[0, -2], [-1, 12], [-4, 26], [-9, 39]], s);
  // The width grows from 11 to 17 along the stream, and past t = .74 a quarter-ellipse factor
  // rounds off the end. At t = 1 the factor is sqrt(1 - (.26 / .27)²), about .27, which leaves
  // about 4.6. The floor of .02 keeps the root from going negative should t pass 1.01.
  const d = taper(c, (t) => (11 + 6 * t) * (t > .74 ? Math.sqrt(Math.max(.02, 1 - ((t - .74) / .27) ** 2)) : 1), 30);
  return part(
    id,
    `<g mask="${ink.fade(-4, 12)}">` +
      ink.soft(
        d,
        { fill: ink.linear(0, 0, 0, 46, ['#bfeaff', '#8ed6ff', '#5fbcf7']), edge: '#3b95d8', ew: 3, eb: 1.2, eo: .45 },
        `<path d="${taper(c.map((p): Point => [p[0] - 2.4, p[1] + 3]), lens(3), 14)}" fill="#fff" opacity=".85"/>`,
      ) +
      '</g>',
    place(s * -40, -41),
  );
};
export function moodHead(ink: Ink, k: MoodName) {
  const m = MOODS[k];
  let t = '';
  if (m.tears === 'drop')
    t =
      tear(ink, 'tear-left', -50, -18, 1.3, 5) +
      tear(ink, 'tear-right', 52, -12, 1.45, -5) +
      tear(ink, 'tear-right-2', 46, 7, .8, -6);
  if (m.tears === 'stream')
    t =
      stream(ink, 'tears-left', 1) +
      stream(ink, 'tears-right', -1) +
      tear(ink, 'tear-left', -72, 4, .8, 24) +
      tear(ink, 'tear-right', 72, 4, .8, -24);
  // Sobbing and crying both use the id `tear-left`, which would clash when `moods` puts all heads
  // in one picture; the prefix makes it `sobbing-tear-left` and `crying-tear-left`. The base head
  // stays outside the replacement and keeps its own ids, as it goes through `ink.once` under one
  // key for every mood.
  return part(k, ink.once('head', () => headBase(ink)) + (t + features(ink, sk, m)).replace(/id="([^"]+)"/g, `id="${k}-$1"`));
}
export const W = 300;
export const H = 236;
export function moods(ink: Ink) {
  // Four cells to a row. Laughing has index 6, so it stands in column 2 of row 1, at x 300 * 2 +
  // 150 = 750 and y 236 + 198 = 434.
  return (Object.keys(MOODS) as MoodName[])
    .map((k, i) => group(moodHead(ink, k), place(W * (i % 4) + W / 2, H * Math.floor(i / 4) + 198)))
    .join('');
}
