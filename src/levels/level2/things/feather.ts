/** Pimsy's feather at each stage of her work: flat liners, drops cut from them, the eye, the fringe; and the basket that it joins. */
import { eyeAt } from '../../../characters/pimsy/costume/pieces.ts';
import { circle, draw } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import type { SymbolName } from '../../../library/names.ts';
import { shownOn } from '../../../library/places.ts';
import { pad, prop, takeable, untouchable } from '../../../library/props.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { glueSpot } from './glue.ts';

const flatLiner = (of: SymbolName, scale: number) => ({
  parts: [{ of, centred: true, scale }, { of: 'Bitmap12', centred: true, y: 3, scale: [1.3, 1.25] }] satisfies Drawn[],
});

/** A cut drop lies with its point to the left. */
const cutDrop = (drop: Drawn, shadow: Drawn) => ({
  ...prop({ shown: [{ ...drop, centred: true }, { ...shadow, centred: true, x: 4, y: 3, alpha: .7 }] }),
  labels: { blank: 1 },
});

const GOLD: Drawn = { of: 'dropsize', frame: 0, y: .5, scale: .489 };
const TURQUOISE: Drawn = { of: 'teardrop1', x: 1.9, y: .6, scale: .59 };
const BLUE: Drawn = { of: '_217', centred: true, x: 3.5, y: .6, scale: [.16, .16] };
const EYE = [BLUE, TURQUOISE, GOLD];
export const EYE_LAYERS = { turquoise: TURQUOISE, blue: BLUE };
/** The glue on two of the drops, and on the fringe from left to right. */
export const EYE_SPOTS = { gold: glueSpot(2.7, .2, 11), turquoise: glueSpot(3.4, .2, 8) };
export const FRINGE_SPOTS = [glueSpot(-2.6, 2.6, 7), glueSpot(2, -1.6, 6)];
const FRINGE: Drawn = { of: 'Symbol228' };
/** How the feather lies on the fringe's place. */
export const FEATHER_ON_TABLE: Drawn = { of: 'PECOCKPcopy3', frame: 0, x: -.4, y: -1, scale: [.58, .5] };

const woven = draw({
  d: circle(0, -6, 15),
  fill: { picture: 'Bitmap14', at: [.3, 0, 0, .3, 0, 0] },
  stroke: '#15317f',
  width: .5,
});

define({
  goldliner: flatLiner('_207', .645),
  goldlinercopy2: flatLiner('_212', .645),
  blueli: flatLiner('_216', .708),
  dropsize: cutDrop({ of: '_208', scale: [.74, .8] }, { of: 'Bitmap11' }),
  dropsizecopy: cutDrop({ of: '_213', scale: [.74, .8] }, { of: 'Bitmap11' }),
  dropsizecopy2: cutDrop({ of: '_217', scale: [.62, .62] }, { of: 'Bitmap19', scale: 1.2 }),
  teardrop1: picture('_213', { centred: true, scale: [.456, .504] }),

  Symbol225: { parts: EYE },
  Symbol191: picture('Symbol225', { scale: 1.089 }),
  /** The eye, finished and put aside. */
  cutpetalcopy: { ...prop({ shown: [{ of: 'Symbol191' }], pad: [-18, -14, 39, 28] }), labels: { blank: 1 } },
  /** The eye while it is glued together. */
  Symbol226: {
    ...poseSheet(5, [
      GOLD,
      [EYE_SPOTS.gold, GOLD],
      [TURQUOISE, GOLD],
      [EYE_SPOTS.turquoise, TURQUOISE, GOLD],
      { of: 'Symbol225' },
    ]),
    labels: { simplegd: 0, gluegd: 1, simpleg: 2, glueg: 3, simpleb: 4 },
    scripts: { 0: (me) => me.stop(), 4: takeable },
  },

  Symbol228: picture('_223', { centred: true, y: -2, scale: .28 }),
  /** The finished feather, and its eye alone as it is laid on the fringe. */
  PECOCKPcopy3: poseSheet(2, [
    [{ of: 'Untitled1', centred: true, scale: .357 }, { of: woven }],
    [{ of: '_221', centred: true, y: -2, scale: [.614, .56], turn: 90 }, { of: 'Bitmap11', centred: true, scale: .75, turn: 101 }],
  ]),
  /** The fringe: cut, glued, with the eye on it, taken. */
  Symbol227: {
    ...poseSheet(4, [FRINGE, [...FRINGE_SPOTS, FRINGE], FEATHER_ON_TABLE]),
    scripts: { 0: (me) => me.stop(), 2: takeable, 3: untouchable },
  },
  PECOCKPcopy2: { parts: [eyeAt(0, -2, .84), { of: 'Bitmap18', centred: true, y: -1, scale: [1.1, 1.15] }] },
});

/** Feathers side by side in the basket, leaning outward; `row` 0 is at its front. */
const row = (row: number, count: number): Drawn[] =>
  Array.from({ length: count }, (_, i): Drawn => {
    const x = (i - (count - 1) / 2) * (18.5 - row * 2);
    return { of: 'PECOCKPcopy2', x, y: -11 - row * 7.5 + Math.abs(x) * .05, scale: .42, turn: x * .3 };
  });

const basket = (of: SymbolName, y: number): Drawn => ({ of, centred: true, y });

define({
  /** Her feather makes eighteen; the skirt, the fan and the top take six each. */
  leafbunch: {
    frames: 5,
    scripts: {
      0(me) {
        me.stop();
        me.mouseChildren = true;
      },
      1: takeable,
      2: takeable,
      3: takeable,
      4: untouchable,
    },
    parts: [
      { ...pad(-56, -24, 112, 58), on: [0, 3] },
      { ...basket('Bitmap16', 16), on: [0, 2] },
      { ...basket('Bitmap17', 21), on: 3 },
      ...shownOn([0, 2], ...row(0, 6), ...row(1, 6)),
      ...shownOn(0, ...row(2, 5)),
      ...shownOn(1, ...row(2, 6)),
      ...shownOn(3, ...[...row(0, 4), ...row(1, 2)].map((feather) => ({ ...feather, y: feather.y! + 10 }))),
      { of: '_32', centred: true, y: 34, scale: [.66, .2], on: [0, 2] },
      { of: '_32', centred: true, y: 34, scale: [.44, .18], on: 3 },
    ],
  },
});
