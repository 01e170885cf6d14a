/** Pimsy's tears: the drop that trembles under a sobbing eye, and the streams that run from closed ones. */
import { draw } from '../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';
import { poseSheet } from '../../library/sheets.ts';

/** Drops from the first to the last, which is in front: where each stands, and how far it has tipped over. */
type Stream = readonly (readonly [x: number, y: number, tip: number])[];

const STREAMS: readonly Stream[] = [
  [[.1, -16.4, 19.8], [22.8, -4.2, 40.5], [42.5, 15.9, 52.4]],
  [[-4.3, -24.4, 21], [17.2, -11, 42], [35.2, 6.4, 54], [46.9, 29.3, 64]],
  [[-7.8, -26.3, 21.5], [15.4, -12.6, 43], [36.4, 5.2, 55.5], [50.6, 29.9, 66]],
  [[-17.1, -36.3, 19.8], [6.8, -21.2, 45.7], [28.3, -8.4, 48.2], [44.4, 14.3, 62.2], [59.1, 42.3, 75.3]],
];
const STARTS = [[28, -2], [33.8, 9.4], [35.3, 9.6], [51.1, 15.5]] as const;

const stream = (drops: Stream) => ({
  parts: [...drops].reverse().map(([x, y, tip]): Drawn => ({ of: '_363_1', x, y, scale: [.145, .131], skew: [tip, tip - 180] })),
});

/** A stream that grows and starts again, one length a frame. */
const running = (lengths: readonly SymbolName[]) =>
  poseSheet(4, lengths.map((of, i): Drawn => ({ of, x: STARTS[i]![0], y: STARTS[i]![1] })));

const closed = (tears: Drawn, lid: Drawn, brow?: Drawn) => ({ parts: [tears, ...(brow ? [brow] : []), lid] });

const [one, two, three, four] = STREAMS.map(stream);

define({
  Symbol1: one,
  Symbol2: two,
  Symbol4: three,
  Symbol5: four,
  Symbol6: one,
  Symbol7: two,
  Symbol8: three,
  Symbol9: four,
  eyedrops___: running(['Symbol1', 'Symbol2', 'Symbol4', 'Symbol5']),
  eyedropscopy3: running(['Symbol6', 'Symbol7', 'Symbol8', 'Symbol9']),

  eyedropshspe01: picture('_20', { x: -17.1, y: -10.6, scale: .385 }),
  teardrop: { frames: 13, parts: [{ of: 'eyedropshspe01', x: .1, y: .7, glide: { 6: { y: -.5, scale: [1, .86] }, 12: 'rest' } }] },

  Eye01copy: closed(
    { of: 'eyedrops___', x: -16, y: 16.9, scale: [.763, .774], skew: [23, -153] },
    { of: '_362_1', x: -27, y: -24.1, scale: [.302, .28], turn: -4.5 },
    { of: '_16', x: -5.5, y: -27.8, scale: .304 },
  ),
  Eye02copy: closed(
    { of: 'eyedrops___', x: -16, y: 17.4, scale: [.763, .774], skew: [20.8, -155.3] },
    { of: '_362_1', x: -26.4, y: -24.4, scale: [.302, .28], turn: -4.5 },
    { of: '_16', x: -4.3, y: -27.4, scale: .29 },
  ),
  Eyelidcopy2: {
    frames: 4,
    ...closed(
      { of: 'eyedropscopy3', x: -15.6, y: 17.8, scale: .774, skew: [20.3, -159.7] },
      { of: '_362_1', x: -20.3, y: -26.4, scale: .278 },
    ),
  },

  /** A closed lid without tears, for small pictures of her. */
  Eyelid: poseSheet(4, {
    0: {
      of: draw(
        {
          d: 'M-19 2C-18 -12 -9 -19 1 -19C12 -19 19 -11 19 2C10 10 -10 10 -19 2Z',
          fill: { radial: [-2, -9, 2, 0, -4, 24], stops: [[0, '#FDE7DA'], [.329, '#FDE7DA'], [1, '#F5B2A9']] },
        },
        { d: 'M-17 -5C-12 -15 -6 -17 1 -17C9 -17 14 -13 17 -5', stroke: 'rgba(102,51,0,0.302)' },
        { d: 'M-21 0C-12 7 10 8 19 1C12 12 -10 13 -18 5L-24 7L-20 3L-25 2Z', fill: '#330000' },
      ),
    },
  }),
});
