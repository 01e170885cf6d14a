/** The whole of level 1: the living room, the iris that opens on the shop, and the shop. */
import { circle, outline } from '../../kit/drawing.ts';
import { define, type Drawn } from '../../library/define.ts';
import { foremost, place, shownOn } from '../../library/places.ts';
import { finish, named } from './cast.ts';
import { setScreen } from './rules.ts';
import { COUNTER, FITTINGS, ROOM } from './shop.ts';

/** Frames 0 to 10 stand at home, 1 to 10 with the shop growing into view, 11 is the shop. */
const SHOP = 11;
/**
 * Both ends count, so the living room stays under the growing circle up to frame 10 and is gone on
 * 11.
 */
const home = [0, 10] as const;
const iris = [1, 10] as const;

/**
 * Parts wrapped by this helper exist on frame 11 alone, which is why `setScreen` cannot prepare
 * them any earlier.
 */
const inShop = (parts: readonly Drawn[]) => shownOn(SHOP, ...parts);
const atHome = (parts: readonly Drawn[]) => shownOn(home, ...parts);

/**
 * Figures to be carried wait far to the right, beyond x 1000, while the shop's own things are
 * placed at 752 or less. The rules refer to them by these names in `carry`. They go in the
 * foremost group so that nothing covers them on the way.
 */
const loads = [
  named('Dboth', place('both', 1388.5, -85.1)),
  named('Dbaby', place('bodyBabynormalcopy', 1515.2, 183.6, .567)),
  named('Dmom', place('momfrontnormalmouseo', 1242.8, 217.3, 1.546)),
  named('Dobject', place('MOALLOBJECTcopy', 1050.4, 210.2)),
];

/** Where figures and bags are set down; each covers its target. */
const hitAreas = [
  named('dropbag', place('hit', 218, 163, [.431, .263])),
  named('droplion', place('hit', 498.1, 113.5, [.357, .275])),
  named('pickbag', place('hit', 211, 351.1, [.545, .307])),
  named('dropmom4', place('hit', 364, 143.1, [.416, .388])),
  named('droppimsy3', place('hit', 342, 274.1, [.759, .48])),
  named('dropmom3', place('hit', 473.4, 228.6, [.759, .71])),
];

/**
 * Split up by depth: the coffee table is drawn in front of Pimsy and her mother, the television's
 * table behind the set, and the room behind everything at home.
 */
const HOME = {
  coffeeTable: [place('_44', 359.7, 374.5, .403), place('_45', 259.9, 340.5, [.762, .779])],
  televisionTable: place('Bitmap1_1', 638, 142),
  room: place('_524', -8, -4.8, 1.02),
};

/**
 * One circle for each iris frame, with i = 0 on frame 1 and i = 9 on frame 10. The first has a
 * radius of 6.1 around 365.3, 285.7; the last has 467.5 around 400.9, 245.4, so the opening drifts
 * up and to the right as it grows.
 */
const irisCircles = Array.from({ length: 10 }, (_, i) => ({
  of: outline(circle(365.3 + 3.956 * i, 285.7 - 4.478 * i, 6.1 + 51.27 * i)),
  on: i + 1,
}));

/** Who waits in the shop is to be seen as soon as it opens. */
const waiting = [place('Momimmall', 450.9, 171.5, .859), place('Mc_Babystandinginmall', 382.4, 218.2, .35)]
  .map((part) => ({ ...part, frame: 0, on: iris, mask: irisCircles }));

// The parts run from front to back, so moving a line changes what covers what. `waiting` uses the
// same places and scales as `mom2` and `pimsy2`, so the two do not shift when frame 11 replaces
// the masked copies with the named figures. The arrow and the mother at home are on frame 0 alone
// and vanish once the iris starts. The two hints have no `on`, as they serve both the home and the
// shop.
define({
  Step1: {
    frames: 12,
    labels: { lastplay: SHOP },
    scripts: {
      [SHOP]: finish(setScreen),
    },
    parts: [
      ...foremost('Step1hand', ...loads),
      ...inShop([named('tool', place('Mc_Tool', -256.2, 284.6))]),
      ...waiting,
      { of: 'step2mall', on: iris, mask: irisCircles },
      ...inShop(hitAreas),
      named('mhint', place('Mc_HintinS1mom', 564, 90, .8)),
      named('hint', place('Mc_HintinS1', 145.2, 132, .72, { mirror: true })),
      ...atHome(HOME.coffeeTable),
      ...inShop(COUNTER),
      { ...named('btnIcon', place('bathroombtn', 128, 116.6, .921, { turn: -.3 })), on: 0 },
      ...inShop([named('mom3', place('Momimmall', 471.7, 255, 1.289)), named('mom2', place('Momimmall', 450.9, 171.5, .859))]),
      { ...named('mom1', place('mc_mom_step01', 518, 216, .66, { mirror: true })), on: 0 },
      ...inShop([
        named('pimsy3', place('Mc_Babystandinginmall', 353, 308.5, .472)),
        named('pimsy2', place('Mc_Babystandinginmall', 382.4, 218.2, .35)),
        named('mom4', place('Symbol238', 351.8, 169.7)),
        named('pimsy4', place('Mc_Babystandinginmall', 412.9, 205.7, .252)),
        named('shopbag1', place('shopingbagcopy2', 219, 166.4, .4)),
      ]),
      ...atHome([named('pimsy1', place('Mc_Babystnd1copy', 271.6, 229, .486, { mirror: true }))]),
      ...inShop([named('shopbag', place('shopingbag', 220, 352.7, .699))]),
      ...atHome([
        named('drag_remote', place('remote', 708, 280.8)),
        named('tv', place('tv', 696.5, 213, 1.05)),
        HOME.televisionTable,
      ]),
      ...inShop(FITTINGS),
      ...atHome([HOME.room]),
      ...inShop(ROOM),
    ],
  },
});
