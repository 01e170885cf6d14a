/** Skirt and top at each stage of the work: tulle strips under their band, the skirt on the table and on the stand, the top. */
import { eyeAt } from '../../../characters/pimsy/costume/pieces.ts';
import { draw, type Outline } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { shownOn } from '../../../library/places.ts';
import { pad, takeable } from '../../../library/props.ts';
import { poseSheet } from '../../../library/sheets.ts';

/* ---------- tulle: a strip hangs from the origin ---------- */

const sheer = (d: string, top: string, hem: string): Outline => ({
  d,
  fill: { linear: [0, 0, 0, 54], stops: [[0, top], [1, hem]] },
  stroke: 'rgba(42,79,184,0.45)',
  width: .6,
});
const STRIP: readonly Outline[] = [
  sheer('M-7 0H4Q9 24 8 46Q4 54 -2 50Q-9 56 -16 48Q-13 22 -7 0Z', 'rgba(63,110,242,0.85)', 'rgba(88,200,255,0.8)'),
  sheer('M-4 0H7Q13 22 16 47Q10 56 4 51Q-2 55 -7 47Q-8 24 -4 0Z', 'rgba(79,160,255,0.7)', 'rgba(190,246,255,0.8)'),
  { d: 'M1 6Q3 26 4 45M-6 12Q-9 28 -9 44', stroke: 'rgba(255,255,255,0.6)', width: 1.4 },
];
const STAPLED: readonly Outline[] = [
  { d: 'M-6 1Q-10 -7 -4 -7Q0 -10 4 -7Q10 -7 6 1Z', fill: 'rgba(190,236,255,0.92)', stroke: 'rgba(42,79,184,0.45)', width: .6 },
  { d: 'M-3 4H3', stroke: '#fff', width: 1.8 },
];

/** Side by side with their tops under the band, from left to right. */
export const STRIPS: readonly Drawn[] = Array.from({ length: 8 }, (_, i): Drawn => {
  const out = (i - 3.5) / 3.5;
  return { of: 'TULLEcopy', frame: 0, x: -3 + out * 72, y: -22.5 - out * out * 4, scale: [.95, i % 2 ? 1 : 1.07], turn: -out * 13 };
});

const BAND = 'M-86 -10Q0 10 86 4';

/* ---------- the skirt lies with its waist toward us and its hem away ---------- */

/** Six feathers along the hem of the skirt, whose picture is centred on (x, y). */
export const spreadSkirt = (x: number, y: number, scale: number): { feathers: Drawn[]; tulle: Drawn } => ({
  feathers: [-60, -36, -12, 12, 36, 60].map((turn) => {
    const angle = (turn * Math.PI) / 180;
    return eyeAt(x + Math.sin(angle) * 148 * scale, y + (76 - Math.cos(angle) * 126) * scale, .86 * scale, turn);
  }),
  tulle: { of: '_197', centred: true, x, y, scale },
});
const GATHERED = spreadSkirt(83.3, 2.6, .665);
const LAID_OUT = spreadSkirt(3.3, 2.6, .665);

const ON_THE_STAND: readonly Drawn[] = [
  ...[[-30, 2], [-19, 6.4], [-6.5, 8.6], [6.5, 8.6], [19, 6.4], [30, 2]].map(([x, y]) => eyeAt(x!, y!, .23, -x! * .5)),
  { of: '_266', centred: true, scale: .6 },
];

/* ---------- the top ---------- */

const TOP: Drawn = { of: '_246', centred: true, scale: [.6, .49] };
const TOP_FEATHERS = [[16, -12], [17.4, 4], [19.4, 20]].flatMap(([x, y]) => [eyeAt(-x!, y!, .26), eyeAt(x!, y!, .26)]);
const TOP_BUTTONS = [-13, -1, 11].map((y): Drawn => ({ of: 'but_1', y, scale: 1.8 }));
export const FINISHED_TOP = [...TOP_BUTTONS, ...TOP_FEATHERS, TOP];

define({
  TULLEcopy: poseSheet(2, [{ of: draw(...STRIP) }, { of: draw(...STRIP, ...STAPLED) }]),
  /** Loose strips have gaps: the pad takes a tap between them. */
  Symbol236: { parts: [pad(-92, -28, 180, 62), ...STRIPS] },
  /** The cut elastic. White alone would be lost on the pale table. */
  rope: { parts: [{ of: draw({ d: BAND, stroke: '#9d90c4', width: 5 }, { d: BAND, stroke: '#FFFFFF', width: 3.4 }) }] },

  Symbol240: picture('_197', { centred: true, x: .7, y: -.8, scale: .494 }),
  skirt: {
    frames: 5,
    labels: { blank: 4 },
    scripts: { 0: (me) => me.stop() },
    parts: [...shownOn(3, ...LAID_OUT.feathers), { ...GATHERED.tulle, on: 0 }, { ...LAID_OUT.tulle, on: [1, 3] }],
  },
  dress2: { frames: 2, scripts: { 0: (me) => me.stop() }, parts: ON_THE_STAND },

  /** On the stand. */
  dress1: { frames: 2, scripts: { 0: (me) => me.stop() }, parts: [{ of: '_246', centred: true, y: 1.4, scale: [.543, .498], on: 0 }] },
  /** On the table. The pad stays on the blank frame: the top is dropped on its empty place. */
  dress1copy: {
    frames: 4,
    labels: { blank: 1 },
    scripts: { 0: takeable, 1: (me) => me.stop() },
    parts: [
      pad(-40, -36, 80, 70),
      ...shownOn(3, ...TOP_BUTTONS),
      ...shownOn([2, 3], ...TOP_FEATHERS),
      ...shownOn([[0, 0], [2, 3]], TOP, { of: 'Bitmap15', centred: true, y: 3, scale: [1.06, .96] }),
    ],
  },
});
