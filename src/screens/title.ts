/** The title screen: Pimsy makes herself up in the dressing room; Play, and the settings, lie in front. */
import { draw } from '../kit/drawing.ts';
import { define, picture } from '../library/define.ts';
import { screenLinkBar } from '../library/link-bar.ts';

/** Four needles, `long` from the middle to each tip; between them it reaches only to `waist`. */
const needles = (x: number, y: number, long: number, waist: number): string =>
  `M${
    [[0, -long], [waist, -waist], [long, 0], [waist, waist], [0, long], [-waist, waist], [-long, 0], [-waist, -waist]]
      .map(([dx, dy]) => `${x + dx!} ${y + dy!}`).join('L')
  }Z`;

define({
  starring: {
    parts: [{
      of: draw(
        { d: needles(-1.6, -1.6, 47.15, 4.6), fill: 'rgba(255,255,255,0.498)' },
        { d: needles(-1.4, -1.4, 34.05, 1.6), fill: '#FFFFFF' },
        { d: 'M-17.3 0.9a17.2 17.2 0 1 0 34.4 0a17.2 17.2 0 1 0-34.4 0Z', stroke: '#FFFFFF', width: 0.5 },
        {
          d: 'M-10.4 0.9a10.3 10.3 0 1 0 20.6 0a10.3 10.3 0 1 0-20.6 0Z',
          fill: { radial: [-0.1, 0.9, 0, -0.1, 0.9, 10.5], stops: [[0, '#FFFFFF'], [1, 'rgba(255,255,255,0)']] },
        },
      ),
    }],
  },
  /** The glint on the game's name. */
  starwin: {
    frames: 60,
    parts: [{ of: 'starring', x: -1.6, y: 0.1, scale: 0.489, turn: 90, glide: { 29: { x: -1.7, y: 0.2, turn: 180 }, 59: { turn: 90 } } }],
  },
  tab: picture('_360', { x: -76.1, y: -75.6, scale: [0.797, 0.75] }),

  Welcome: {
    parts: [
      { of: 'Symbol72', name: 'BtnPlay', x: 172.6, y: 298.9 },
      { of: 'Symbol65', name: 'BtnSetting', x: 726.3, y: 419.5, pivot: [0.2, 0] },
      { of: 'Symbol66', name: 'BtnInstruction', x: 729.6, y: 411 },
      { of: 'Symbol67', name: 'BtnCredit', x: 725.4, y: 412.7 },
      { of: 'Symbol68', name: 'BtnSound', x: 729.4, y: 423.6 },
      ...screenLinkBar,
      { of: 'starwin', x: 342.4, y: 94.3, scale: 1.545 },
      { of: '_509', x: 21.3, y: 55.2 },
      { of: 'bodyBabynormalapplylipstickcopy', name: 'animbaby', x: 378.6, y: 270.4, scale: 0.76, pivot: [0, -0.3] },
      { of: 'dfgdf', x: 46.1, y: 194.1, scale: [0.644, 0.672] },
      { of: '_32', x: 65.3, y: 306.4, scale: 0.175 },
      { of: 'ST', x: 487.9, y: 258.4, frame: 3 },
      { of: 'cubboard', name: 'door', x: 209, y: 204.4, scale: 1.1 },
      { of: 'tab', x: 365.8, y: 263, scale: [0.937, 1] },
      { of: '_359', x: 129, y: 92.2, scale: 0.909 },
      { of: 'Bitmap30', x: 268.2, y: 92.8 },
      { of: 'Greeneyesh', name: 'drag_brush', x: 702.1, y: 272.9, scale: 1.088 },
      { of: 'lipsticcopy', name: 'drag_lipstick', x: 664.5, y: 273.7, scale: 1.48 },
      { of: 'facecolourbox', x: 617.7, y: 265.7, scale: [0.401, 0.402], skew: [-0.5, 2], pivot: [0.1, 0.1] },
      { of: 'eyeliner', x: 593.7, y: 244.5, scale: 0.979 },
      { of: 'comb', name: 'drag_comb', x: 573.9, y: 230.5, scale: [0.494, 0.56], skew: [-33.8, -5.7] },
      { of: '_356', x: 525.6, y: 223.8, scale: 0.989 },
      { of: 'Bitmap2', x: 766.9, y: 393.1, scale: [5.065, 4.171], skew: [49.5, -157.3] },
      { of: 'flower1', name: 'mirror1', x: 662.6, y: 143.2, scale: [1.058, 1.088], skew: [0, 7.7] },
      { of: 'ftdfy' },
    ],
  },
});
