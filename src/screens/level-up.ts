/** The pop-up that ends a level: Pimsy in her finished costume, framed, and the ways on. */
import { frontEyes } from '../characters/pimsy/front-eyes.ts';
import { draw, outline } from '../kit/drawing.ts';
import { type ClipPart, define, picture } from '../library/define.ts';
import { lettering } from '../library/lettering.ts';

const leg = 'M-12-19.3H12.4L10.5 16Q0 22-10 16Z';
const stocking = draw(
  { d: leg, fill: { radial: [0, 0, 0, 0, 0, 24], stops: [[0.086, '#8208BF'], [0.647, '#1111BD'], [1, '#01013F']] } },
  { d: leg, stroke: 'rgba(102,0,0,0.302)' },
);

/** Front first. */
const figure: ClipPart[] = [
  { of: 'neckless', x: 154.7, y: 182.7, scale: [0.36, 0.34], pivot: [0.2, 0] },
  { of: 'eyel', x: 154.2, y: 130.1, scale: 0.515, alpha: 0.2 },
  { of: 'Babyst4happycopy2yurty', x: 157.1, y: 133.3, scale: 0.715 },
  { of: 'paintedMouth', frame: 7, x: 153.9, y: 160.4, scale: 0.498 },
  { of: 'earrings', x: 198.7, y: 167.4, scale: 0.412 },
  { of: 'earrings', x: 111.1, y: 167.4, scale: 0.412 },
  { of: 'Babyface1copy9_1', frame: 0, x: 154.9, y: 120.6, scale: 0.498, pivot: [0, 0.1] },
  { of: '_9', x: 192.4, y: 221.5, scale: 0.277, skew: [20.5, -159.5] },
  { of: 'c_finger_1', frame: 0, x: 121, y: 221, scale: 0.515, skew: [-14.1, 165.9], pivot: [6.2, -14.2] },
  { of: 'handcopy5', frame: 0, x: 184.9, y: 199.5, scale: 0.515, mirror: true, pivot: [-0.1, -26.7] },
  { of: 'hand', frame: 1, x: 124, y: 199.5, scale: 0.515, pivot: [0, -26.7] },
  { of: 'tulle1', x: 154.9, y: 242.6, scale: 0.515, pivot: [0, 0.1] },
  { of: 'swimdress01copy2', x: 154.9, y: 195.8, scale: 0.51, pivot: [0.1, 0.1] },
  { of: 'babyhand02copyR3_1', frame: 0, x: 136.9, y: 178.2, scale: 0.515, skew: [18.1, 13.8], pivot: [9.7, -27.9] },
  { of: 'Babyhand01copyl3_1', frame: 0, x: 173.3, y: 181.4, scale: 0.514, skew: [-21.6, -18.3], pivot: [-7.9, -25.9] },
  { of: 'PEFAN', x: 156.2, y: 182.2, scale: 0.832, turn: 2.2 },
  { of: stocking, x: 167, y: 242 },
  { of: stocking, x: 144.6, y: 242.2 },
];

/** The frame's opening. */
const opening = {
  of: outline('M-72 101.2Q-104.9 4.3-78.3-99.9Q-1.8-124.6 79.8-90L90.2 90.6Q48.1 110.3-1.3 110.3Q-35 110.3-72 101.2Z'),
  x: 155.3,
  y: 148.3,
};

define({
  Babyst4happycopy2yurty: frontEyes({ frames: 25, nudge: true, paint: true }),
  Symbol112: { parts: [...figure.map((part) => ({ ...part, mask: opening })), { of: 'RTT3ET', x: -6.6, y: -10.5, scale: [0.52, 0.509] }] },
  MC_Lock_Next: {
    frames: 2,
    labels: { lock: 0, unlock: 1 },
    scripts: { 0: (me) => me.stop(), 1: (me) => me.stop() },
    parts: [{ of: 'MC_Lock', x: -14, y: -17.2, scale: 0.5, on: 0 }],
  },
  Symbol116: {
    parts: [
      {
        ...lettering(['Level Up'], { size: 34, bold: 70, rim: ['#4A1FA0', 170], centred: true, width: 222, colour: '#FFFF00' }),
        x: 405.3,
        y: 72.5,
        skew: [12, 0],
      },
      { of: 'MC_Lock_Next', name: 'lockMC', x: 554.7, y: 340.8, scale: 1.364, pivot: [0.1, 0.1] },
      { of: 'Symbol115', name: 'BtnNext', x: 519, y: 380.9, pivot: [0.1, 0.3] },
      { of: 'Symbol114', name: 'BtnReplay', x: 403.8, y: 413.3, pivot: [0.1, 0.1] },
      { of: 'Symbol113', name: 'BtnHome', x: 282.8, y: 378.5, pivot: [0.1, 0.1] },
      { of: 'Symbol112', x: 407.1, y: 261.2, scale: 1.18, pivot: [160.5, 153.1] },
    ],
  },
  _5_1: picture('_5656', { x: -404, y: 223.6, scale: [1.01, 0.808] }),
  Levelup: {
    parts: [
      { of: 'Symbol116', name: 'mc', y: -507.5 },
      { of: '_5_1', name: 'alphaPatch', x: 800.8, y: 74.3, pivot: [400, 300], alpha: 0 },
    ],
  },
});
