/** Mia in her eagle costume beats her wings: in flight, while she speaks, and at the happy end. */
import type { Key, Span } from '../../kit/definition.ts';
import { type ClipPart, define, type Drawn } from '../../library/define.ts';

/**
 * One step of a beat for one part: its place, its scale across and down, then its two skews. A
 * pose of four numbers gets a skew of 0 both ways, so a part that is skewed at rest, like
 * `girllips` with its 2.6, has to repeat that skew in its poses or it would straighten during the
 * beat.
 */
type Pose = readonly [x: number, y: number, across: number, down: number, skewX?: number, skewY?: number];

/** One beat: up in 15 frames, down in 8. */
const BEAT = 23;
/**
 * The frames within a beat on which the poses fall, paired by index with the `beat` list of each
 * part. The lists therefore need six poses in this order; a seventh would find no step and get NaN
 * for its frame. The wings are highest at 15, and the last step, 19, leaves four frames to glide
 * back to rest at 23.
 */
const STEPS = [5, 9, 12, 15, 17, 19] as const;

/** Front first: where each part is at rest, and on each of the steps. */
const moving: readonly { rest: Drawn; beat: readonly Pose[] }[] = [
  {
    rest: { of: 'vinahand1', x: 39.3, y: 36.2, scale: 0.98 },
    beat: [
      [53.2, 39.6, 0.96, 0.98, -0.7, 0.3],
      [63.6, 30.9, 0.96, 0.99, -23.7, -22.7],
      [69.1, 17.2, 0.96, 1, -47.4, -47.2],
      [67.6, -0.9, 0.98, 1, -99.6, -99],
      [65, 15.4, 0.96, 1, -83.6, -82.6],
      [59.4, 28.6, 0.95, 1, -74, -72.7],
    ],
  },
  {
    rest: { of: 'vinapam', frame: 0, x: 46.1, y: 65.1, scale: 0.98 },
    beat: [
      [62.7, 66.3, 0.95, 0.98, -13.8, -14.7],
      [82.9, 52, 0.96, 0.99, -36.6, -37.8],
      [95.5, 29, 0.96, 1, -60.3, -62.5],
      [93.1, -14.7, 0.98, 1, -112.7, -114],
      [95.2, 6.7, 0.96, 1, -102.5, -104.4],
      [90.2, 22.9, 0.95, 1, -117.9, -120.4],
    ],
  },
  {
    rest: { of: 'vinagirleyes', x: -10, y: -61, scale: [0.739, 0.672], mirror: true },
    beat: [
      [-10, -52.9, 0.739, 0.65],
      [-10, -56.4, 0.739, 0.66],
      [-10, -59.2, 0.739, 0.67],
      [-7.8, -62.7, 0.739, 0.69, 1.4, 1.4],
      [-7.8, -59.3, 0.739, 0.67, 1.5, 1.4],
      [-7.8, -55.8, 0.739, 0.67, 1.5, 1.4],
    ],
  },
  {
    rest: { of: 'girllips', frame: 0, x: -8.4, y: -29.3, scale: [0.748, 0.754], skew: [0, 2.6], mirror: true },
    beat: [
      [-8.4, -22.1, 0.748, 0.73, 0, 2.5],
      [-8.4, -25.3, 0.748, 0.74, 0, 2.5],
      [-8.4, -27.5, 0.748, 0.75, 0, 2.6],
      [-7.1, -30.3, 0.748, 0.77, 1.5, 4.1],
      [-7.1, -27.6, 0.748, 0.75, 1.5, 4],
      [-7.1, -24.4, 0.748, 0.75, 1.5, 4],
    ],
  },
  {
    rest: { of: 'vinaface', x: -3.8, y: -61.6, scale: 0.98 },
    beat: [
      [-3.8, -53.4, 0.98, 0.95],
      [-3.8, -56.9, 0.98, 0.96],
      [-3.8, -59.7, 0.98, 0.98],
      [-1.7, -63, 0.98, 1, 1.4, 1.4],
      [-1.7, -59.7, 0.98, 0.98, 1.5, 1.4],
      [-1.7, -56.2, 0.98, 0.97, 1.5, 1.4],
    ],
  },
  {
    rest: { of: 'vinahand', x: 27, y: 3.7, scale: 0.98 },
    beat: [
      [28.4, 9.8, 0.98, 0.95, -24, -23.3],
      [28.8, 7.9, 0.98, 0.96, -35.3, -35.1],
      [29.5, 5.4, 0.99, 0.97, -46.5, -47.2],
      [29.7, 2.7, 1, 0.98, -54.1, -56.1],
      [27.6, 8.5, 0.99, 0.97, -38.5, -39.3],
      [28.4, 10.3, 0.99, 0.96, -17.8, -18.1],
    ],
  },
  {
    rest: { of: 'vinabody', x: -3.8, y: 18.2, scale: 0.98 },
    beat: [
      [-3.8, 20.4, 0.98, 0.95],
      [-3.8, 19.5, 0.98, 0.96],
      [-3.8, 18.1, 0.98, 0.98],
      [-3.8, 16.4, 0.98, 1],
      [-3.8, 18.1, 0.98, 0.98],
      [-3.8, 18.9, 0.98, 0.97],
    ],
  },
  {
    rest: { of: 'vinahand1', x: -41.7, y: 34.9, scale: 0.931, mirror: true },
    beat: [
      [-51.3, 38.5, 0.91, 0.93, 1.6, 0.9],
      [-56.6, 31.4, 0.91, 0.94, 16.1, 15.4],
      [-69.2, 15.2, 0.91, 0.96, 47.8, 47.7],
      [-69.4, -2.8, 0.93, 0.96, 95.8, 95.5],
      [-67.6, 11.5, 0.91, 0.96, 81.8, 81.1],
      [-62, 25.3, 0.9, 0.96, 81.1, 80.2],
    ],
  },
  {
    rest: { of: 'vinapam', frame: 0, x: -48.1, y: 62.3, scale: 0.931, mirror: true },
    beat: [
      [-59.8, 65.4, 0.91, 0.92, 3.3, 4.8],
      [-71.6, 55.6, 0.91, 0.93, 17.7, 19.3],
      [-95, 28.2, 0.92, 0.95, 49.4, 51.7],
      [-96.4, -13.6, 0.94, 0.95, 97.5, 99.4],
      [-96.4, 2.6, 0.92, 0.95, 110.8, 113.6],
      [-88.9, 16.9, 0.91, 0.94, 129.2, 132.6],
    ],
  },
  {
    rest: { of: 'vinahand', x: -30.1, y: 3.8, scale: 0.931, mirror: true },
    beat: [
      [-31, 11.1, 0.93, 0.91, 18.7, 17.7],
      [-30.4, 8.7, 0.93, 0.92, 29.7, 29.1],
      [-33.4, 4.1, 0.93, 0.93, 51.5, 51.8],
      [-34.5, 3.2, 0.95, 0.93, 57.7, 59],
      [-32.2, 8.1, 0.94, 0.92, 45.3, 45.5],
      [-30.9, 11.7, 0.94, 0.92, 19.8, 19.6],
    ],
  },
];

/** Her feet stay on the ground. */
const standing: readonly Drawn[] = [
  { of: 'vinashose1', x: -19.2, y: 121.3, scale: 0.98 },
  { of: 'vinashose', x: 16.1, y: 121.3, scale: 0.98 },
  { of: 'vinaleg3', x: 14.2, y: 104.1, scale: 0.98 },
  { of: 'vinaleg3', x: -18, y: 104.5, scale: 0.98, turn: 2 },
  { of: 'shadow000', x: 1.9, y: 127.4, scale: [0.639, 0.784], mirror: true },
];

/** So many beats, then a frame of rest. Her mouth is open on the frames given. */
export function wingBeats(count: number, open: readonly Span[] = []): ClipPart[] {
  // A part yields one clip part, but the mouth yields two when `open` has spans, which is why this
  // is a flatMap; the order from front to back is kept. The closed mouth fills the gaps between
  // the open spans: with three beats and the spans used below, it shows on 0–11, 15–16, 19–31,
  // 35–45, 51–54 and 58–69. The spans must be in ascending order and must not overlap, since each
  // gap is worked out from the end of the span before it.
  const body = moving.flatMap(({ rest, beat }): ClipPart[] => {
    // Each beat shifts the steps by 23 frames and closes with a rest key, from which the next beat
    // starts. The second beat, with n = 1, has its keys on 28, 32, 35, 38, 40 and 42, and rests on
    // 46. No key is written for frame 0, where the part simply has its placement at rest.
    const keys = Array.from({ length: count }, (_, n): [number, Key | 'rest'][] => [
      ...beat.map((
        [x, y, across, down, skewX = 0, skewY = 0],
        i,
      ): [number, Key] => [n * BEAT + STEPS[i]!, { x, y, scale: [across, down], skew: [skewX, skewY] }]),
      [(n + 1) * BEAT, 'rest'],
    ]).flat();
    // The glide is added to the placement at rest. Both copies of the mouth are spread from this
    // one part, so they follow the same path and differ only in their picture and in the frames
    // they are shown on.
    const part: Drawn = { ...rest, glide: Object.fromEntries(keys) };
    if (rest.of !== 'girllips' || !open.length) return [part];
    const closed = [...open, [count * BEAT + 1, 0]].map(([from], i): Span => [i ? open[i - 1]![1] + 1 : 0, from! - 1]);
    return [{ ...part, frame: 1, on: open }, { ...part, frame: 0, on: closed }];
  });
  // The still parts go last because the list runs from front to back: her legs lie behind the body
  // that bobs above them, and the shadow lies behind everything.
  return [...body, ...standing];
}

// Three beats of 23 frames and one frame of rest make 70, numbered 0 to 69. The length and the
// count passed to `wingBeats` have to change together, or the final rest key on 69 would no longer
// be the last frame.
define({
  /** At the happy end; she cheers. */
  vinanormalFLYINGcopy2: { frames: 3 * BEAT + 1, parts: wingBeats(3, [[12, 14], [17, 18], [32, 34], [46, 50], [55, 57]]) },
});
