/** The hearts that rise when Pimsy is happy. */
import { define, type Drawn } from '../../library/define.ts';

/** Hearts that pop up over her head and float away, clear of her face and of her friends'. */
export const HEARTS: readonly Drawn[] = [
  { of: 'Heart001', x: -78, y: -204, scale: .9, turn: 40 },
  { of: 'Heart001', x: 96, y: -180, scale: 1, turn: -6, mirror: true },
  { of: 'Heart001', x: -12, y: -236, scale: .7, turn: 46 },
  { of: 'Heart001', x: 30, y: -226, scale: .8, turn: -20, mirror: true },
];

const SMALL = { scale: [.145, .111], skew: [-21, -30.4] } as const;
const GONE = { x: -161, y: -243.3, scale: [.14, .11], skew: [-51, -49.1], alpha: 0 } as const;

define({
  Mc_Baloon11: { parts: [{ of: '_93', x: -80, y: -45.2, scale: .871 }] },
  /** Two hearts, one after the other. */
  Heart001: {
    frames: 83,
    parts: [
      {
        of: 'Mc_Baloon11',
        x: -1,
        y: .7,
        ...SMALL,
        on: [10, 82],
        filter: { box: [-82, -47, 156, 147], hue: -3, saturation: 19 },
        glide: {
          10: 'rest',
          31: { x: -30.9, y: -42.1, scale: [.26, .2], skew: [-64, -61.3] },
          51: { x: -100.3, y: -81, scale: [.28, .22], skew: [-46.7, -43.1] },
          69: { x: -96.8, y: -167.8, scale: [.28, .22], skew: [9.5, 2.6], alpha: .512 },
          82: GONE,
        },
      },
      {
        of: 'Mc_Baloon11',
        x: -1,
        y: .7,
        ...SMALL,
        glide: {
          20: { x: -50.3, y: -50.6, scale: [.26, .2], skew: [-64, -61.3] },
          43: { x: -106.6, y: -116.7, scale: [.42, .33], skew: [-1.7, -4.1] },
          62: { x: -101.5, y: -193.4, scale: [.28, .22], skew: [-11.5, -17.3], alpha: .512 },
          82: GONE,
        },
      },
    ],
  },
});
