/** The whole of level 1: the living room, the iris that opens on the shop, and the shop. */
import { circle, draw, outline } from '../../kit/drawing.ts';
import { type ClipPart, define, type Drawn } from '../../library/define.ts';
import { foremost, place, shownOn } from '../../library/places.ts';
import { untouchable } from '../../library/props.ts';
import { named } from './cast.ts';
import { setScreen } from './rules.ts';

/** Frames 0 to 10 stand at home, 1 to 10 with the shop growing into view, 11 is the shop. */
const SHOP = 11;
const home = [0, 10] as const;
const iris = [1, 10] as const;

const inShop = (parts: readonly Drawn[]) => shownOn(SHOP, ...parts);
const atHome = (parts: readonly Drawn[]) => shownOn(home, ...parts);

const loads = [
  named('Dboth', place('both', 1388.5, -85.1)),
  named('Dbaby', place('bodyBabynormalcopy', 1515.2, 183.6, 0.567)),
  named('Dmom', place('momfrontnormalmouseo', 1242.8, 217.3, 1.546)),
  named('Dobject', place('MOALLOBJECTcopy', 1050.4, 210.2)),
];

/** Where figures and bags are set down; each covers its target. */
const hitAreas = [
  named('dropbag', place('hit', 218, 163, [0.431, 0.263])),
  named('droplion', place('hit', 494.1, 113.5, [0.357, 0.275])),
  named('pickbag', place('hit', 203, 351.1, [0.545, 0.307])),
  named('dropmom4', place('hit', 364, 143.1, [0.416, 0.388])),
  named('droppimsy3', place('hit', 342, 274.1, [0.759, 0.48])),
  named('dropmom3', place('hit', 473.4, 228.6, [0.759, 0.71])),
];

const irisCircles = Array.from({ length: 10 }, (_, i) => ({
  of: outline(circle(365.3 + 3.956 * i, 285.7 - 4.478 * i, 6.1 + 51.27 * i)),
  on: i + 1,
}));

/** Who waits in the shop is to be seen as soon as it opens. */
const waiting = [place('Momimmall', 450.9, 171.5, 0.859), place('Mc_Babystandinginmall', 382.4, 218.2, 0.35)]
  .map((part) => ({ ...part, frame: 0, on: iris, mask: irisCircles }));

/** Two groups of fifteen bangles along the counter's front edge; the right one in other colours. */
const bangles = ([
  ['banglesa', [259.3, 265, 270.2, 275.6, 281.7], undefined],
  ['banglesaa', [292.9, 296.7, 301.5, 306.3, 310.3, 318.4], undefined],
  ['banglesxz', [330.1, 335.5, 341.8, 347.5], undefined],
  ['banglesa', [484.8, 490.5, 495.9, 501.3, 507.6], { hue: 140, box: [-23, -24, 44, 50] }],
  ['banglesaa', [519.2, 522.9, 527.8, 532.6, 537, 544.9], { hue: -91, box: [-21, -24, 40, 50] }],
  ['banglesxz', [556.7, 562.5, 568.7, 574.7], undefined],
] as const).flatMap(([of, xs, filter]) => xs.map((x) => place(of, x, 450.6, [0.59, 0.72], { mirror: true, ...(filter && { filter }) })));

const counter = [
  ...bangles,
  named('drag_earring', place('earring_1', 513.6, 392.7)),
  named('drag_necklase', place('neck', 421.7, 390.8)),
  named('drag_peckneck', place('peckneck', 322.4, 387.4)),
  named('drag_braclet', place('bracelet', 415.9, 450.4, 0.385)),
  place('bracelet', 449.1, 449.9, 0.385),
  place('bracelet', 382.6, 450.4, 0.385),
  place('_140', 180.4, 355.6),
];

const standShadow = { shadow: { colour: 'rgba(0,0,0,0.4)', x: 1, y: 1, blur: 2 } };
const standFoot = { mirror: true, filter: { saturation: 23, hue: -136, box: [-116, -52, 216, 108] } } as const;
const band = [0.286, 0.351] as const;
const leaningBand = { skew: [4, 4] } as const;
const leaningFeather = { skew: [-4, -4] } as const;

/** Falls from the tall fitting onto the wall beside it. */
const softShadow: Drawn = {
  of: draw({
    d: 'M96.5 129.5H154.6V384.4H96.5Z',
    fill: { linear: [96.5, 0, 154.6, 0], stops: [[0, 'rgba(74,48,120,0.15)'], [1, 'rgba(74,48,120,0)']] },
  }),
};

const fittings = [
  place('_169', 614.3, 191.8, 0.498),
  place('rpart6', 21.8, 335.2, [0.623, 0.765], { skew: [160.6, -19.4] }),
  place('TUTU', 70, 406.7, band, leaningBand),
  named('drag_band_1', place('TUTU', 85.9, 379.4, band, leaningBand)),
  named('drag_band_2', place('TUTU', 105.3, 357.8, band, leaningBand)),
  named('drag_band_3', place('TUTU', 120.1, 340.7, band)),
  named('drag_band_4', place('TUTU', 133.2, 326, band)),
  named('drag_tulle', place('greenpapercopy', 108.1, 279.6, [0.495, 0.461])),
  named('drag_feather_1', place('PEFANcopy2', 60.7, 221.9, [0.464, 0.433], leaningFeather)),
  named('drag_feather_2', place('PEFANcopy2', 88.2, 208.4, [0.422, 0.394], leaningFeather)),
  named('drag_feather_3', place('PEFANcopy2', 110.6, 198.5, [0.422, 0.394], leaningFeather)),
  named('drag_feather_4', place('PEFANcopy2', 129.5, 188.3, [0.422, 0.394], leaningFeather)),
  place('_142', -41.5, 95, 1.094),
  named('cashier', place('girl_001copy', 202.6, 221.1, 0.536)),
  softShadow,
  named('drag_top', place('top', 703.3, 275.9, 0.9)),
  place('_170', 621.1, 199.5, 0.9),
  place('_171', 701.7, 261.7, 0.494),
  place('Dresshanger1copy2', 639.8, 203, 0.745, standShadow),
  place('base', 631.4, 285.3, 0.344, standFoot),
  named('drag_elephantCost', place('elephant', 562.8, 189.2, 0.654, { mirror: true, ...standShadow })),
  place('Dresshanger1copy', 562.1, 218.5, 0.561, standShadow),
  place('base', 558.3, 279.4, 0.364, standFoot),
  named('drag_lionCost', place('lion1', 492.8, 118.7, 0.298)),
];

const doorway = { of: outline('M-75.7 -80Q0 -91.2 75.6 -80V94.4H-75.7Z') };

define({
  Step1: {
    frames: 12,
    labels: { lastplay: SHOP },
    scripts: {
      [SHOP](me) {
        me.stop();
        setScreen();
      },
    },
    parts: [
      ...foremost('Step1hand', ...loads),
      ...inShop([named('tool', place('Mc_Tool', -256.2, 284.6))]),
      ...waiting,
      { of: 'step2mall', on: iris, mask: irisCircles },
      ...inShop(hitAreas),
      named('mhint', place('Mc_HintinS1mom', 584.5, 130.6, 0.8)),
      named('hint', place('Mc_HintinS1', 175.2, 129.9, 0.72, { mirror: true })),
      ...atHome([place('_44', 359.7, 374.5, 0.403), place('_45', 259.9, 340.5, [0.762, 0.779])]),
      ...inShop([named('mirror', place('Symbol75', 419.4, 414.3, 1, { pivot: [175, 56.5] })), ...counter]),
      { ...named('btnIcon', place('bathroombtn', 135.1, 116.6, 0.921, { turn: -0.3 })), on: 0 },
      ...inShop([named('mom3', place('Momimmall', 471.7, 255, 1.289)), named('mom2', place('Momimmall', 450.9, 171.5, 0.859))]),
      { ...named('mom1', place('mc_mom_step01', 554.5, 221.1, 0.672, { mirror: true })), on: 0 },
      ...inShop([
        named('pimsy3', place('Mc_Babystandinginmall', 353, 308.5, 0.472)),
        named('pimsy2', place('Mc_Babystandinginmall', 382.4, 218.2, 0.35)),
        named('mom4', place('Symbol238', 351.8, 169.7)),
        named('pimsy4', place('Mc_Babystandinginmall', 412.9, 205.7, 0.252)),
        named('shopbag1', place('shopingbagcopy2', 219, 166.4, 0.4)),
      ]),
      ...atHome([named('pimsy1', place('Mc_Babystnd1copy', 301.6, 226.9, 0.486, { mirror: true }))]),
      ...inShop([named('shopbag', place('shopingbag', 212, 353.7, 0.699))]),
      ...atHome([
        named('drag_remote', place('remote', 640.1, 280.8)),
        named('tv', place('tv', 676.5, 213, 1.05)),
        place('Bitmap1_1', 618, 142),
      ]),
      ...inShop(fittings),
      ...atHome([place('_524', -8, -4.8, 1.02)]),
      ...inShop([{ ...place('entrydoor', 405.9, 161.5, [0.691, 0.838]), frame: 0 }, place('_528', -8, -4.8, 1.02)]),
    ],
  },

  /** The glass over the jewellery. Presses reach what lies beneath. */
  Symbol75: {
    scripts: { 0: untouchable },
    parts: [{
      of: draw({
        d: 'M37.3 0H307.8L350 113H0Z',
        fill: { linear: [103.2, 0, 187.3, 0], stops: [[0, 'rgba(205,236,255,0.2)'], [1, 'rgba(205,236,255,0)']] },
      }),
    }],
  },

  /** Opens and closes by itself; the shop holds it closed. */
  entrydoor: {
    frames: 30,
    parts: [
      { of: '_527', x: -88.1, y: -95.7, scale: 0.827 },
      ...([['glass1', 39, 119], ['glass2', -36.9, -116.9]] as const).map(([of, closed, open]): ClipPart => ({
        of,
        x: closed,
        mask: doorway,
        glide: { 15: { x: open }, 29: { x: closed } },
      })),
    ],
  },
});
