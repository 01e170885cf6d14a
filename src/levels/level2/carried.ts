/** What hangs under the pointer while something is carried. */
import { define } from '../../library/define.ts';
import { labelledSheet } from '../../library/sheets.ts';
import type { Level2Labels } from './cast.ts';

/** Elastic and scissors hang beside the pointer. */
define({
  MOALLOBJECT: labelledSheet<Level2Labels['item']>({
    ball1: [{ of: 'Symbol83' }],
    drag_tulle: [{ of: 'Symbol89' }],
    drag_eband: [{ of: 'Symbol130', x: -34.5, y: -27 }],
    drag_scissor: [{ of: 'Symbol125', x: -28.7, y: -4 }],
    drag_gdcup: [{ of: 'Symbol131' }],
    drag_gcup: [{ of: 'Symbol132' }],
    drag_bcup: [{ of: 'Symbol133' }],
    drag_cutgd: [{ of: 'Symbol134' }],
    drag_cutb: [{ of: 'Symbol135' }],
    drag_cutg: [{ of: 'Symbol136' }],
    drag_glue: [{ of: 'Symbol137' }],
    drag_leaf: [{ of: 'Symbol138' }],
    drag_bluepaper: [{ of: 'Symbol139' }],
    drag_finalleaf: [{ of: 'Symbol140' }],
    drag_stepler: [{ of: 'Symbol141' }],
    drag_phone: [{ of: 'Symbol142' }],
    finalskirt: [{ of: 'Symbol143' }],
    drag_milk: [{ of: 'Symbol144' }],
    drag_leafbunch: [{ of: 'Symbol145' }],
    drag_fan: [{ of: 'MORPIS', scale: [.685, .639], skew: [-4.5, -3.9] }],
    drag_script: [{ of: 'Symbol146' }],
    drag_doll: [{ of: 'Symbol147' }],
    drag_top: [{ of: 'Symbol148' }],
    drag_buttons: [{ of: 'Symbol176' }],
    drag_doll1: [{ of: 'Symbol150' }],
  }),
});
