/** What Pimsy and her mother ask for in level 1, as pictures in their bubbles. */
import { TRIMMING } from '../../characters/pimsy/costume/pieces.ts';
import { actHint_step1, SetHand1 } from '../../controller/hints.ts';
import { bubble, cutBelow, type Growth, hintSheet, inBubble } from '../../library/bubbles.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { bothSides } from '../../library/places.ts';
import type { Level1Labels } from './cast.ts';

/**
 * For things that come in twos, such as sleeves, paws and legs: one entry gives both. `centred`
 * and `mirror` come after the spread and so win over whatever the part says.
 */
const pair = (part: Drawn): Drawn[] => bothSides({ ...part, centred: true, mirror: true });

// The pictures are made here and only placed in the bubbles further down. Many borrow from the
// game itself: the cashier is her normal clip, and the finished costume takes over TRIMMING, so
// changes there show up here too. Within a clip the front comes first, which is why the lion's
// head stands before its suit and the fan comes last. `Symbol80` and `Symbol84` share their scale
// and their cut, so that Pimsy keeps her size whether or not she is dressed as a lion.
define({
  Symbol79: picture('htyh', { centred: true, scale: .517 }), // remote
  Symbol81: picture('kikluihkhi', { centred: true, scale: [.235, .228] }), // elephant costume
  /** The lion costume, empty: its head, suit, sleeves, paws and legs. */
  Symbol82: {
    parts: [
      { of: '_163', centred: true, y: -17, scale: .29 },
      { of: '_106', centred: true, y: 22, scale: .19 },
      ...pair({ of: '_108', x: 21.5, y: 27, scale: .15, turn: -18 }),
      ...pair({ of: '_107', x: 15, y: 15, scale: .15, turn: -32 }),
      ...pair({ of: '_109', x: 7, y: 37, scale: .16 }),
    ],
  },
  Symbol86: picture('tyytytr', { centred: true, scale: .48 }), // top
  /** Three bolts of tulle. */
  Symbol88: {
    parts: [
      { of: '_132', centred: true, x: 47, scale: .52 },
      { of: '_172', centred: true, scale: .52 },
      { of: '_173', centred: true, x: -47, scale: .52 },
    ],
  },
  Symbol90: picture('TUTU', { frame: 0, x: 1, y: -37, scale: .8 }), // hair band
  Symbol91: picture('_82', { centred: true, scale: .8 }), // peacock necklace
  Symbol92copyyrdf: picture('_89', { centred: true, scale: .8 }), // bracelet
  /** The dear necklace on its bust, as it lies in the shop: pearls alone would vanish on the white. */
  Symbol95: { parts: [{ of: 'nek1', x: 0, y: -12, scale: [1.3, 1.05] }, { of: '_83', centred: true, scale: .6 }] },
  Symbol96: picture('_89', { centred: true, scale: .6 }), // bracelet
  Symbol98: picture('doc_normal', { x: 6, y: -43, scale: .203, mirror: true }), // cashier
  Symbol187: { parts: [{ of: '_85', centred: true, x: 24, scale: .75 }, { of: '_85', centred: true, x: -24, scale: .75 }] }, // earrings
  /** The finished costume without her in it: skirt, trimmed top, leggings and fan. */
  Symbol186: {
    parts: [
      { of: 'tulle1', y: 76 },
      ...TRIMMING,
      { of: '_246', centred: true, y: 6, scale: [.84, .72] },
      ...pair({ of: '_288', x: 20, y: 112, scale: .56 }),
      ...pair({ of: '_287', x: 20, y: 78, scale: .68 }),
      { of: 'PEFAN', y: -10, scale: 1.3 },
    ],
  },

  Symbol80: picture('PIMSYMOcopy', { scale: .377, mirror: true, mask: cutBelow(34) }), // her portrait
  /** Dressed up as a lion. */
  PIMSYMOcopy2: picture('bodyBabylioncos', { frame: 0 }),
  Symbol84: picture('PIMSYMOcopy2', { scale: .377, mirror: true, mask: cutBelow(34) }),
  hintmom: picture('momfrontnormalmouseo', { scale: 3, mask: cutBelow(-37) }),
});

/**
 * The bubble swells from a transparent quarter of its size, to the lower left, up to full size in
 * five frames. Both speakers share it, so their bubbles open at the same pace.
 */
const QUICK_GROWTH: Growth = {
  frames: 5,
  from: { x: -80.1, y: 56.4, scale: .24, alpha: 0 },
  to: { x: 1, y: -.6, scale: 1, alpha: 1 },
};

/**
 * Shared by several entries, so that the same wish looks the same whoever has it.
 */
const PIMSY = inBubble({ of: 'Symbol80', y: -4 });
const FEATHER = inBubble({ of: 'MORPIS', y: -14, scale: [.57, .53], skew: [-4.5, -3.9] });
/**
 * Frame 0 has to be named: the clip has two frames, and only this one has the bag on it.
 */
const BAG = inBubble({ of: 'shopingbagcopy2', frame: 0, x: 7, y: -3, scale: .44 });
/**
 * Scale and height go together with the bubble: .377 and 44 in the usual one, .301 and 33 in the
 * small one. The picture shrinks by about a fifth, as the bubble does from .66 to .52.
 */
const mother = (scale: number, y: number): Drawn => inBubble({ of: 'hintmom', y, scale });
/**
 * Takes the place of the usual bubble for a single entry; without it an entry gets the one given
 * at the end of its sheet.
 */
const SMALL = { x: -77.6, y: -56.8, scale: .52 } as const;

// Each bubble finds its sheet by name, `hint1s1` for Pimsy and `hint1s1mom` for her mother, and is
// handed its own function from the controller. Both sheets start with `blank`, which shows
// nothing. The other labels are those of Level1Labels, where a new wish has to be entered as well.
// The same label may show different things: `h_tulle` is three bolts for Pimsy but a single
// picture for her mother. The mother's `h_cashier` goes without `inBubble` and brings its own
// place and cut, made for the full figure of the cashier.
define({
  Mc_HintinS1: bubble('hint1s1', QUICK_GROWTH, actHint_step1),
  Mc_HintinS1mom: bubble('hint1s1mom', QUICK_GROWTH, SetHand1),

  hint1s1: hintSheet<Level1Labels['hint']>([
    { label: 'blank' },
    {},
    { label: 'h_remote', shows: [inBubble({ of: 'Symbol79' })] },
    { label: 'h_change', shows: [PIMSY] },
    { label: 'h_askshop', shows: [PIMSY] },
    { label: 'h_elephant', shows: [inBubble({ of: 'Symbol81' })] },
    { label: 'h_lion', shows: [inBubble({ of: 'Symbol82' })] },
    { label: 'h_lionpimsy', shows: [inBubble({ of: 'Symbol84', y: -4 })] },
    { label: 'h_topthink', shows: [inBubble({ of: 'Symbol186', y: -17, scale: .38 })] },
    { label: 'h_top', shows: [inBubble({ of: 'Symbol86' })] },
    { label: 'h_feather', shows: [FEATHER] },
    { label: 'h_tulle', shows: [inBubble({ of: 'Symbol88' })] },
    { label: 'h_band', shows: [inBubble({ of: 'Symbol90' })] },
    { label: 'h_peckneck', shows: [inBubble({ of: 'Symbol91' })] },
    { label: 'h_braclet', shows: [inBubble({ of: 'Symbol92copyyrdf' })] },
    { label: 'h_earring', shows: [inBubble({ of: 'Symbol187' })] },
    { shows: [BAG] },
    { label: 'h_necklase', shows: [inBubble({ of: 'Symbol95' })] },
    { shows: [inBubble({ of: 'Symbol96' })] },
    { shows: [inBubble({ of: 'Symbol187' })] },
    { shows: [inBubble({ of: 'Symbol98' })] },
  ], { x: -98.2, y: -74.1, scale: .666 }),

  hint1s1mom: hintSheet<Level1Labels['mhint']>([
    { label: 'blank' },
    { label: 'h_asklist', shows: [mother(.377, 44)] },
    { label: 'h_askshop', shows: [mother(.377, 44)] },
    { label: 'h_askcash', shows: [mother(.301, 33)], bubble: SMALL },
    { label: 'h_change', shows: [PIMSY] },
    { label: 'h_feather', shows: [FEATHER] },
    { label: 'h_tulle', shows: [inBubble({ of: 'fhtyhg', centred: true, scale: .4 })] },
    { label: 'h_bag', shows: [BAG], bubble: SMALL },
    { label: 'h_askbag', shows: [BAG], bubble: SMALL },
    { shows: [inBubble({ of: '_82', centred: true, scale: .715 })] },
    { shows: [inBubble({ of: '_89', centred: true, scale: .429 })] },
    { shows: [inBubble({ of: 'earrings1', scale: .901 })] },
    { label: 'h_cashier', shows: [{ of: 'doc_normal', x: 0, y: -66, scale: .42, mirror: true, mask: cutBelow(30) }] },
  ], { x: -97.7, y: -72.8, scale: .66 }),
});
