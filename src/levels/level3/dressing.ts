/** What Pimsy dresses and makes herself up with. The title screen shows the same things. */
import { circle, draw } from '../../kit/drawing.ts';
import { type ClipPart, define } from '../../library/define.ts';
import { prop } from '../../library/props.ts';

const glass: ClipPart = {
  of: draw({ d: circle(0, 0, 52), fill: { linear: [-30, 47, 30, -47], stops: [[0, '#BFE3FF'], [0.5, '#FBE3EE'], [1, '#E6DCFA']] } }),
  x: -1.5,
  y: -0.2,
  scale: [1, 1.7],
};

define({
  comb: prop({
    shown: [{ of: '_317_', x: -71, y: -17, scale: [0.677, 0.685] }, { of: 'sdttyty', x: -74.1, y: -15.4, scale: 0.598 }],
    pad: [-79.5, -30.5, 163.3, 53.3],
  }),
  Greeneyesh: prop({
    shown: [
      { of: '_320_', x: -7.6, y: -27, scale: [0.316, 0.342] },
      { of: '_319_', x: -7.2, y: -10.5, scale: 0.36 },
      { of: '_32', x: -15, y: 18.6, scale: [0.153, 0.106] },
    ],
    pad: [-15, -27, 30.3, 53.1],
  }),
  lipsticcopy: prop({
    shown: [{ of: '_353', x: -4.9, y: -17, scale: 0.446 }, { of: '_32', x: -9, y: 12.5, scale: [0.1, 0.11] }],
    taken: [{ of: '_354', x: -5, y: -2.9, scale: 0.294 }, { of: '_32', x: -11, y: 12.5, scale: [0.1, 0.11] }],
    pad: [-9, -19, 20.3, 41.1],
  }),
  /** The palette; on frame 1 a brush dabs in it. */
  facecolourbox: prop({
    shown: [{ of: '_352', x: -72, y: -46.5, scale: 0.833 }, { of: '_32', x: -75.1, y: -33, scale: [0.757, 1.158] }],
    taken: [{ of: 'facecolourboxcopy', x: 0.5, y: -0.8 }],
  }),
  eyeliner: { parts: [{ of: '_355', x: -39.4, y: -4.4, scale: 0.447 }, { of: 'Bitmap26', x: -39.1, y: -2.4 }] },

  Symbol10: { parts: [{ of: '_357', x: -72.7, y: -109.4, scale: 0.834 }, { of: 'Bitmap27', x: -63.2, y: -105.6 }] },
  /** The wall mirror; on frame 1 it shows Pimsy. */
  flower1: {
    frames: 2,
    scripts: { 0: (me) => me.stop() },
    parts: [{ of: 'Symbol10', x: 2.8, y: 3.7, on: 0 }, { of: 'aaena_1', x: -0.8, pivot: [-0.8, 0], on: 1 }, glass],
  },

  /** The cupboard's door, closed and open. */
  cubboard: {
    frames: 2,
    scripts: { 0: (me) => me.stop() },
    parts: [
      { of: '_349', x: -68.4, y: -87.9, scale: 0.766, on: 0 },
      { of: '_351', x: -128.4, y: -80.4, scale: 0.766, on: 1 },
      { of: '_350', x: -5, y: -87.9, scale: 0.766 },
    ],
  },
});
