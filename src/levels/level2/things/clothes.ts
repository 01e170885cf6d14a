/** Skirt and top at each stage of the work: tulle strips under their band, the skirt on the table and on the stand, the top. */
import { eyeAt } from '../../../characters/pimsy/costume/pieces.ts';
import { draw, type Outline } from '../../../kit/drawing.ts';
import { landing } from '../../../library/arriving.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { shownOn } from '../../../library/places.ts';
import { pad, takeable } from '../../../library/props.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { twinkles } from '../twinkles.ts';

/* Tulle: a strip hangs from the origin. */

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
  { d: 'M-4.5 11H4.5', stroke: '#5f6ba4', width: 2.2 },
  { d: 'M-4.5 10.7H4.5', stroke: '#fff', width: 1.4 },
];

/** Side by side with their tops under the band, from left to right. */
export const STRIPS: readonly Drawn[] = Array.from({ length: 8 }, (_, i): Drawn => {
  const out = (i - 3.5) / 3.5;
  return { of: 'TULLEcopy', frame: 0, x: -3 + out * 72, y: -22.5 - out * out * 4, scale: [.95, i % 2 ? 1 : 1.07], turn: -out * 13 };
});

/** So many of them get a staple: the last is too far for the mother's arm. */
const WITHIN_REACH = 7;

const BAND = 'M-86 -10Q0 10 86 4';

/* The skirt lies as the strips did, with its hem toward us. */

/** On the table it looks flatter than it is. */
export const SKIRT_SIZE = [.62, .57] as const;
/** How far to the right of its last place it lies at first. */
export const SKIRT_GATHERED = 58;
/** Where its six feathers go, from its middle. */
export const ALONG_THE_HEM = [-1, -.62, -.21, .21, .62, 1].map((out) => ({ x: out * 88, y: 30 - out * out * 20, turn: -out * 34 }));

const TULLE: Drawn = { of: '_197', centred: true, scale: SKIRT_SIZE };
const SKIRT_FEATHERS = ALONG_THE_HEM.map(({ x, y, turn }) => eyeAt(x, y, .56, turn));
export const FINISHED_SKIRT = [...SKIRT_FEATHERS, TULLE];

const ON_THE_STAND: readonly Drawn[] = [
  ...[[-30, 2], [-19, 6.4], [-6.5, 8.6], [6.5, 8.6], [19, 6.4], [30, 2]].map(([x, y]) => eyeAt(x!, y!, .23, -x! * .5)),
  { of: 'skirtTulle', y: -69.8, scale: [.477, .46] },
];

/* The top. */

const TOP: Drawn = { of: '_246', centred: true, scale: [.6, .49] };
const TOP_FEATHERS = [[16, -12], [17.4, 4], [19.4, 20]].flatMap(([x, y]) => [eyeAt(-x!, y!, .26), eyeAt(x!, y!, .26)]);
const TOP_BUTTONS = [-13, -1, 11].map((y): Drawn => ({ of: 'but_1', y, scale: 1.8 }));
export const FINISHED_TOP = [...TOP_BUTTONS, ...TOP_FEATHERS, TOP];

define({
  feathersOnSkirt: landing(SKIRT_FEATHERS),
  feathersOnTop: landing(TOP_FEATHERS),
  buttonsOnTop: landing(TOP_BUTTONS),

  TULLEcopy: poseSheet(2, [{ of: draw(...STRIP) }, { of: draw(...STRIP, ...STAPLED) }]),
  /** Loose strips have gaps: the pad takes a tap between them. */
  Symbol236: { parts: [pad(-92, -28, 180, 62), { of: 'unfolding', name: 'strips' }] },
  /** They lie still, until they are told to spread out of their bunch. */
  unfolding: {
    frames: 12,
    labels: { stapled: 11 },
    scripts: { 0: (me) => me.stop(), 10: (me) => me.stop() },
    parts: STRIPS.map(({ x, y, turn, ...strip }, i) => ({
      ...strip,
      x,
      y,
      turn,
      jump: { 1: { x: x! / 9, turn: turn! * 4 }, 11: { frame: i < WITHIN_REACH ? 1 : 0 } },
      glide: { 7: { x: x! * 1.06, turn: turn! * .4, ease: 1 }, 10: 'rest' },
    })),
  },
  /** The cut elastic. White alone would be lost on the pale table. */
  rope: { parts: [{ of: 'stretching', name: 'band' }] },
  /** It lies still, until it is told to stretch along the strips from the length at which it was cut. */
  stretching: {
    frames: 15,
    scripts: { 0: (me) => me.stop() },
    parts: [{
      of: draw({ d: BAND, stroke: '#9d90c4', width: 6 }, { d: BAND, stroke: '#FFFFFF', width: 4.4 }),
      jump: { 1: { scale: [.3, 1.2] } },
      glide: { 8: { scale: [1.08, .9], ease: 1 }, 11: { scale: [.97, 1] }, 14: 'rest' },
    }],
  },

  /** The strips draw together and puff up into the skirt. */
  gathering: {
    frames: 15,
    scripts: { 14: (me) => me.stop() },
    parts: [
      ...twinkles({ x: 0, y: 0 }, 110, 4),
      { of: 'rope', x: -10.6, y: -35.5, turn: -4.5, scale: [1.36, 1.25], on: [0, 5], glide: { 6: { x: 0, scale: [.5, 1.25], alpha: 0 } } },
      { of: 'Symbol236', x: -6, scale: 1.35, on: [0, 5], glide: { 6: { x: 0, scale: [.8, 1.35], alpha: 0, ease: -1 } } },
      {
        ...TULLE,
        scale: [.56, .44],
        alpha: 0,
        glide: { 5: { scale: [.5, .62], alpha: 1 }, 10: { scale: [.66, .55], ease: 1 }, 14: { scale: SKIRT_SIZE } },
      },
    ],
  },
  Symbol240: { parts: [TULLE] },
  skirt: {
    frames: 5,
    labels: { blank: 4 },
    scripts: { 0: (me) => me.stop() },
    parts: [{ of: 'feathersOnSkirt', on: 3 }, { of: 'gathering', x: SKIRT_GATHERED, on: 0 }, { ...TULLE, on: [1, 3] }],
  },
  dress2: { frames: 2, scripts: { 0: (me) => me.stop() }, parts: [{ of: 'settlingOnTheStand', name: 'tutu' }] },
  skirtOnTheStand: { parts: ON_THE_STAND },
  /** It hangs still, until it is told to float down and bounce. */
  settlingOnTheStand: {
    frames: 18,
    scripts: { 0: (me) => me.stop() },
    parts: [
      ...twinkles({ x: 0, y: 0 }, 60, 7),
      {
        of: 'skirtOnTheStand',
        jump: { 1: { y: -16, scale: [1.3, .8] } },
        glide: { 7: { y: 3, scale: [.9, 1.12], ease: -1 }, 12: { y: -1, scale: [1.06, .96], ease: 1 }, 17: 'rest' },
      },
    ],
  },

  /** On the stand. */
  dress1: { frames: 2, scripts: { 0: (me) => me.stop() }, parts: [{ of: '_246', centred: true, y: -2.2, scale: [.543, .45], on: 0 }] },
  /** On the table. The pad stays on the blank frame: the top is dropped on its empty place. */
  dress1copy: {
    frames: 4,
    labels: { blank: 1 },
    scripts: { 0: takeable, 1: (me) => me.stop() },
    parts: [
      pad(-40, -36, 80, 70),
      { of: 'buttonsOnTop', on: 3 },
      { of: 'feathersOnTop', on: [2, 3] },
      // The glue down its middle waits for the buttons.
      { of: 'Symbol193', x: 2.2, y: -2.2, scale: 1.11, on: 2 },
      ...shownOn([[0, 0], [2, 3]], TOP, { of: 'Bitmap15', centred: true, y: 2, scale: [.98, .92], alpha: .7 }),
    ],
  },
});
