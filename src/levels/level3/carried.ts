/** What hangs under the pointer while something is carried, or Pimsy herself. */
import { BRUSH } from '../../characters/pimsy/costume/belongings.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';
import { place } from '../../library/places.ts';
import { labelledSheet, poseSheet } from '../../library/sheets.ts';
import type { Level3Labels } from './cast.ts';

/**
 * `more` is spread last, so an entry can add a turn or a place and may even override the centring.
 * The result is a list because each label of the sheet takes one.
 */
const held = (of: SymbolName, scale: number, more: Partial<Drawn> = {}): Drawn[] => [{ of, scale, centred: true, ...more }];

// The sheet's labels are typed by the `item` names in cast.ts, so a new thing to carry needs its
// name there as well. Plain pictures go through `held`, which centres them; entries made with
// `place` are laid by their clip's own origin. `bodyBabymouseover3` stops on its first frame, the
// bathrobe, so the dress and the made-up face appear only when something sends it to frame 1 or 2.
define({
  Symbol108: { parts: [{ of: 'Greeneyeshcopy', frame: 1, ...BRUSH }, ...held('ffyuyut7', .62, { x: -34, y: -20 })] },
  Symbol111: picture('Symbol189', { scale: 1.6 }),

  MOALLOBJECTcopy2: labelledSheet<Level3Labels['item']>({
    drag_script: held('_243', .5, { turn: -10 }),
    drag_band: [place('TUTU', 0, -30, .75, { frame: 0 })],
    drag_earring: [place('earrings1', 5, 0, 1.5)],
    drag_necklase: [place('neckless', 0, -8, [1.7, 1.6], { frame: 0, turn: 6.6 })],
    drag_braclet: held('_89', .674),
    drag_brush: [{ of: 'Symbol107' }],
    greenbrush: [{ of: 'Symbol108' }],
    drag_lipstick: held('_365_', .9, { turn: -20 }),
    drag_comb: held('_317_', .55, { mirror: true, turn: 30 }),
    drag_dress: [place('Symbol109', 0, -30, .66)],
    drag_fan: [place('PEFANcopy3', -22, -14, .92, { frame: 0 })],
    shoe: [{ of: 'Symbol110' }],
    drag_bow: held('_358', .6),
    drag_tray: [place('emptyplates', 0, 0, 1.3)],
    drag_bowl: held('_361_1', .4, { turn: -17.3 }),
    drag_milk: [place('waterglass_01copy', 0, 0, 1.25)],
    drag_dryer: [place('wholeDryer', 0, 0, .44, { turn: -10 })],
    drag_tatto: [{ of: 'Symbol111' }],
  }),
  /** In her bathrobe, in the dress, and made up. */
  bodyBabymouseover3: { ...poseSheet(3, [{ of: 'mobo' }, { of: 'Symbol180' }, { of: 'Symbol181' }]), scripts: { 0: (me) => me.stop() } },
});
