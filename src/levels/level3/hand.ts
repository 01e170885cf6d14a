/** Where the hint hand points in level 3. */
import type { HintHand } from '../../controller/levels.ts';
import { define } from '../../library/define.ts';
import { hintHand, type Target, type Targets } from '../../library/hands.ts';
import type { Level3Labels, Step3 } from './cast.ts';

/**
 * Tells the hint hand where to point, first at the thing a hint asks for and then, once that is
 * carried, at the place to bring it to. `targets` holds the points on the stage, and the two
 * tables in `hand` refer to them by name. `Step3hand` is built from the same points, so a spot is
 * moved in one place only.
 */
const targets = {
  script: [415, 180, 10, 'over'],
  pimsyInCrib: [645, 385, 38, 'over'],
  mother: [380, 228, 150],
  tray: [185, 317, 121],
  pimsyToLift: [645, 385, 10, 'over'],
  highChair: [176, 276, 133],
  pimsyOnChair: [174, 273, -8, 'over'],
  floor: [398, 355, 116],
  dress: [62, 232],
  pimsyStanding: [390, 305, 11, 'over'],
  stool: [503, 285, 119],
  door: [280, 190, 3, 'over'],
  dryer: [274, 182, 190],
  pimsyOnStool: [497, 270, 11, 'over'],
  band: [275, 243],
  brush: [706, 334, 92],
  palette: [584, 338, 113],
  fan: [506, 188, 165],
  bow: [272, 103],
  face: [300, 310],
  shoes: [68, 284, 172],
  sticker: [344, 232],
} satisfies Targets;

// `satisfies` keeps the names in `targets` exact, so a target misspelt in `hand` does not compile.
define({ Step3hand: hintHand(targets) });

/**
 * A load alone does not settle the goal, so `carrying` matches it together with the hint. `Dbaby`
 * goes to the high chair under `h_askchair`, to the floor under `h_askfloor` and to the stool
 * under `h_makeupchair`. The jewels and the sticker are `parked` while they are merely asked for,
 * and get the target `face` once they are carried.
 */
export const hand: HintHand<Step3, Level3Labels, Target<typeof targets>> = {
  hint: {
    h_script: 'script',
    h_tray: { at: 'mother', opens: ['picktray'] },
    h_askchair: 'pimsyToLift',
    h_askfloor: 'pimsyOnChair',
    h_askeat: 'pimsyOnChair',
    h_dress: 'dress',
    h_makeupchair: 'pimsyStanding',
    h_opendoor: 'door',
    h_dryer: 'dryer',
    h_band: 'band',
    h_clickpimsy: 'pimsyOnStool',
    h_askfloor1: 'pimsyOnStool',
    h_brush: 'brush',
    h_necklase: 'parked',
    h_braclet: 'parked',
    h_earring: 'parked',
    h_tatto: 'parked',
    h_removetatto: 'sticker',
    h_turnpimsy: 'pimsyStanding',
    h_fan: 'fan',
    h_bow: 'bow',
    h_turnpimsy1: 'pimsyStanding',
    h_shoe: { at: 'shoes', opens: ['pickshoe'] },
  },
  carrying: [
    { load: 'drag_script', hint: 'h_script', at: 'pimsyInCrib' },
    { load: 'drag_tray', hint: 'h_tray', at: 'tray' },
    { load: 'Dbaby', hint: 'h_askchair', at: 'highChair' },
    { load: 'Dbaby', hint: 'h_askfloor', at: 'floor' },
    { load: 'Dbaby', hint: 'h_askfloor1', at: 'floor' },
    { load: 'drag_dress', hint: 'h_dress', at: 'pimsyStanding' },
    { load: 'drag_fan', hint: 'h_fan', at: 'pimsyStanding' },
    { load: 'drag_bow', hint: 'h_bow', at: 'pimsyStanding' },
    { load: 'shoe', hint: 'h_shoe', at: 'pimsyStanding' },
    { load: 'Dbaby', hint: 'h_makeupchair', at: 'stool' },
    { load: 'drag_dryer', hint: 'h_dryer', at: 'pimsyOnStool' },
    { load: 'drag_band', hint: 'h_band', at: 'pimsyOnStool' },
    { load: 'drag_brush', hint: 'h_brush', at: 'palette' },
    { load: 'drag_necklase', hint: 'h_necklase', at: 'face' },
    { load: 'drag_braclet', hint: 'h_braclet', at: 'face' },
    { load: 'drag_earring', hint: 'h_earring', at: 'face' },
    { load: 'drag_tatto', hint: 'h_tatto', at: 'face' },
  ],
};
