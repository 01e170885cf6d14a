/** The credits: one picture with all names on it. */
import { draw, rectangle } from '../kit/drawing.ts';
import { define } from '../library/define.ts';
import { creditsLinkBar, whole } from '../library/link-bar.ts';

define({
  /** Not seen, yet pressed: over the maker's name. */
  rubhitcopy: whole([{ of: draw({ d: rectangle(-68.9, -129.9, 137.9, 259.9), fill: 'rgba(255,250,242,0.008)' }) }]),
  CreditScreen: {
    parts: [
      { of: 'Symbol69', name: 'BtnBack', x: 739.4, y: 416.5, mirror: true },
      ...creditsLinkBar,
      { of: 'rubhitcopy', name: 'norveURL', x: 401.7, y: 240.5, scale: [2.171, 0.712], pivot: [0.1, 0.1] },
      { of: 'credit_screen800X480', x: -8, y: -4.8, scale: 1.02 },
    ],
  },
});
