/** What Pimsy and her mother ask for in level 2, as pictures in their bubbles. */
import { actHint_step2, SetHand2 } from '../../controller/hints.ts';
import { bubble, cutBelow, GROWTH, hintSheet, inBubble, type Message } from '../../library/bubbles.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';
import type { Level2Labels } from './cast.ts';

// Draws what the two bubbles of level 2 can show, one sheet of labelled messages for each bubble.
// `asks` makes a message from a label and a picture, `hintSheet` gathers them, and `bubble` finds
// its sheet by name, so `hintstep2a` and `hintstep2amom` must be spelt alike in both places. The
// pictures defined first are used by name in those sheets. Both sheets begin with a `blank`
// message, which asks for nothing.
define({
  PIMSYMO: picture('PIMSYMOcopy', { mask: cutBelow(82) }),
  hintmomflip: picture('momfrontnormalmouseo', { scale: 3, mask: cutBelow(-37) }),
  /** Her chair at the work table. */
  TA: picture('Bitmap20', { centred: true, scale: .72, mask: cutBelow(44) }),
});

/**
 * `place` is spread last and so overrides the defaults one by one: `PIMSY` changes `y` from -20 to
 * 0 and adds a scale, but keeps `x` at 2.
 */
const asks = <Label extends string>(label: Label, of: SymbolName, place: Omit<Drawn, 'of'> = {}): Message<Label> => ({
  label,
  shows: [inBubble({ of, x: 2, y: -20, ...place })],
});

const PIMSY = { y: 0, scale: .33 };
const PIMSY_FOR_MOTHER = { y: 0, scale: .31 };
/**
 * `hintmomflip` is already enlarged three times, so .33 brings it back to about its own size: 3 ×
 * .33 = .99, before the scale of the sheet.
 */
const MOTHER = { y: 38, scale: .33 };

// Labels that share a picture are still separate requests. `h_finalleaf` and `h_finalleaf1` both
// show `Symbol162`, but with the leaf in hand `hand.ts` points to frame 16 for the first and 19
// for the second.
define({
  hintstep2: bubble('hintstep2a', GROWTH, actHint_step2),
  hintstep2mom: bubble('hintstep2amom', GROWTH, SetHand2),

  hintstep2a: hintSheet<Level2Labels['hint']>([
    { label: 'blank' },
    asks('h_ball', 'Symbol151'),
    asks('h_pimsy', 'PIMSYMO', PIMSY),
    asks('h_askmom', 'PIMSYMO', PIMSY),
    asks('h_scissor', 'Symbol190'),
    asks('h_chair', 'TA'),
    asks('h_gdcup', 'Symbol152'),
    asks('h_gcup', 'Symbol153'),
    asks('h_bcup', 'Symbol154'),
    asks('h_cutgd', 'Symbol155'),
    asks('h_cutb', 'Symbol156'),
    asks('h_cutg', 'Symbol157'),
    asks('h_glue', 'Symbol158'),
    asks('h_leaf', 'Symbol159'),
    asks('h_leaf1', 'Symbol160'),
    asks('h_bluepaper', 'Symbol161'),
    asks('h_finalleaf', 'Symbol162'),
    asks('h_finalleaf1', 'Symbol162'),
    asks('h_thinkmilk', 'Symbol163'),
    asks('h_milk', 'Symbol163'),
    asks('h_topleaf', 'Symbol123'),
    asks('h_script', 'Symbol164'),
    asks('h_doll', 'Symbol165'),
    asks('h_placedoll', 'Symbol166'),
    asks('h_top', 'Symbol167'),
    asks('h_buttons', 'Symbol177'),
  ], { x: -94.8, y: -75.6, scale: .668 }),

  hintstep2amom: hintSheet<Level2Labels['mhint']>([
    { label: 'blank' },
    asks('h_tulle', 'Symbol168'),
    asks('h_eband', 'Symbol169'),
    asks('h_cuteband', 'cutElastic'),
    asks('h_callpimsy', 'PIMSYMO', PIMSY_FOR_MOTHER),
    asks('h_clickpimsy', 'PIMSYMO', PIMSY_FOR_MOTHER),
    asks('h_scissor', 'Symbol70'),
    asks('h_askskirt', 'hintmomflip', MOTHER),
    asks('h_clickmom', 'hintmomflip', MOTHER),
    asks('h_glue', 'Symbol170'),
    asks('h_stepler', 'Symbol171'),
    asks('h_phone', 'Symbol172'),
    asks('h_flipskirt', 'Symbol173'),
    asks('h_finalskirt', 'Symbol143', { scale: .92 }),
    asks('h_leafbunch', 'Symbol122'),
    asks('h_leafbunch1', 'Symbol122'),
    asks('h_fan', 'Symbol174'),
    asks('h_top', 'Symbol175'),
  ], { x: -89.1, y: -71.8, scale: .625 }),
});
