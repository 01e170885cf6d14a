/** Where the hint hand points in level 3. */
import type { HintHand } from '../../controller/levels.ts';
import { define } from '../../library/define.ts';
import { hintHand, type Target, type Targets } from '../../library/hands.ts';
import type { Level3Labels, Step3 } from './cast.ts';

const targets = {
  script: [400, 240],
  pimsyInCrib: [400, 240],
  mother: [400, 240],
  tray: [400, 240],
  pimsyToLift: [400, 240],
  highChair: [400, 240],
  pimsyOnChair: [400, 240],
  floor: [400, 240],
  dress: [400, 240],
  pimsyStanding: [400, 240],
  stool: [400, 240],
  door: [400, 240],
  dryer: [400, 240],
  pimsyOnStool: [400, 240],
  band: [400, 240],
  brush: [400, 240],
  palette: [400, 240],
  fan: [400, 240],
  bow: [400, 240],
  face: [400, 240],
  shoes: [400, 240],
  sticker: [400, 240],
} satisfies Targets;

define({ Step3hand: hintHand(targets) });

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
