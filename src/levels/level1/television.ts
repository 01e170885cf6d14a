/** The television with its two channels, and the remote that switches them. */
import { outline } from '../../kit/drawing.ts';
import { define, picture } from '../../library/define.ts';
import { prop } from '../../library/props.ts';

/**
 * The peacock's tail and body share this dip to 96 percent of their height, so they sink together;
 * their shifts and skews differ and are given with each part.
 */
const SWAY = { scale: [1, .96] } as const;

// On frame 0 the set shows no programme, because both have an `on` of their own, and it lies
// behind them. The cartoon is nested: `tv_01` tilts and masks `cartoonshow`, which masks `av`,
// where the animals are. The elephant's head changes halfway through 14 frames and the rabbit's
// drawing halfway through 12, so the two fall out of step and the scene seems longer than it is.
// The peacock's glides reach their far point on 6 and are back at rest on 11, so its dance repeats
// smoothly.
define({
  /** Off, the cartoon, the dancing peacock. */
  tv: {
    frames: 3,
    scripts: { 0: (me) => me.stop() },
    parts: [
      { of: 'tv_01', on: 1, x: -9.5, y: -1.7, scale: [.597, .513], skew: [0, -14.6] },
      { of: 'moredance', on: 2, x: -4.3, y: -1.4 },
      { of: '_30', x: -58.6, y: -59.4, scale: .663 }, // the set
    ],
  },

  tv_01: {
    scripts: { 0: (me) => me.stop() },
    parts: [{
      of: 'cartoonshow',
      x: 46.1,
      y: 3.2,
      scale: [2.062, 2.227],
      skew: [2.4, 28.5],
      mask: {
        of: outline(
          'M-77.3 -92.1C-77.3 -102.3 -70.7 -107.4 -60.7 -105L63.6 -74.3C73.6 -71.9 80.2 -63.5 80.2 -53.3V100.2C80.2 110.4 73.7 115.1 64 111.9L-61.1 71.7C-70.8 68.5 -77.3 59.7 -77.3 49.5Z',
        ),
        x: 8,
        y: 3,
      },
    }],
  },
  cartoonshow: {
    frames: 25,
    parts: [
      { of: '_37_', x: 19.9, y: -45.2, scale: .301 }, // the channel's sign
      { of: 'av', x: -15.7, y: 5.3, scale: [.227, .212], mask: { of: outline('M-63.5 -49H63.5V60H-63.5Z'), x: -18, y: 2.1 } },
    ],
  },
  av: {
    parts: [
      { of: 'McElephant03', x: 105, y: 68.5, scale: 1.1 },
      { of: 'Symbol28n', x: -63.6, y: 93.4 }, // the rabbit
      { of: '_36_', x: -345.3, y: -313.4, scale: 1.73 }, // the meadow
    ],
  },
  McElephant03: {
    frames: 14,
    parts: [
      { of: '_34_', x: -67.2, y: -101.4, scale: .72, jump: { 7: { x: -71.8, y: -97.6, turn: -3.5 } } }, // head
      { of: '_35_', x: -55.1, y: -38, scale: .72 }, // body
    ],
  },
  /** Hops, and its shadow shrinks. */
  Symbol28n: {
    frames: 12,
    parts: [
      { of: '_31', on: [0, 5], x: -58.4, y: -90, scale: .719 }, // on the ground
      { of: '_33_', on: [6, 11], x: -58.2, y: -101.3, scale: .717 }, // in the air
      { of: '_32', x: -32.3, y: 60.8, scale: .514, jump: { 6: { x: -21.9, y: 64.5, scale: .409 } } },
    ],
  },

  moredance: {
    frames: 12,
    parts: [
      { of: '_41_', x: -48.9, y: -53.3, scale: .558 }, // the valance
      { of: 'ppleg', x: -11.3, y: 24.1, pivot: [-.1, -.3] },
      { of: 'pp2', x: -16.4, y: -7.3, glide: { 6: { ...SWAY, x: -14.6, y: -6.8, skew: [3.8, 3.2] }, 11: 'rest' } },
      { of: 'pp1', x: 4.2, y: -9.8, glide: { 6: { ...SWAY, x: 1.7, y: -9.3, skew: [-6.9, -6.1] }, 11: 'rest' } },
      { of: '_42_', x: -48.3, y: -51.1, scale: .666 }, // the stage
    ],
  },
  pp1: picture('_39_', { centred: true, scale: .559 }), // the peacock's tail
  pp2: picture('_38_', { centred: true, scale: .448 }), // its body
  ppleg: {
    parts: [
      { of: '_40_', x: -3.3, y: -9.3, scale: [.288, .289], skew: [1.8, -2.5] },
      { of: '_40_', x: -8.9, y: -8.9, scale: [.266, .237], skew: [1.8, -2.5] },
    ],
  },

  remote: prop({
    shown: [
      { of: '_43', x: -23, y: -15, scale: [.56, .575], skew: [-2.7, 0] },
      { of: 'Bitmap2', x: -21.3, y: -10.9 }, // its shadow
    ],
    pad: [-27.6, -27.2, 55, 54],
  }),
});
