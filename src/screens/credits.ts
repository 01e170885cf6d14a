/** The credits: one picture with all names on it, and Pimsy beside them. */
import { draw, rectangle } from '../kit/drawing.ts';
import { define } from '../library/define.ts';
import { creditsLinkBar, whole } from '../library/link-bar.ts';

/** A place for a store's button: this build has none. */
const EMPTY = { parts: [] };

define({
  Symbol12_dup1: EMPTY,
  Symbol23_dup1: EMPTY,
  Symbol25_dup1: EMPTY,
  /** Not seen, yet pressed: over the maker's name. */
  rubhitcopy: whole([{ of: draw({ d: rectangle(-68.9, -129.9, 137.9, 259.9), fill: 'rgba(255,250,242,0.008)' }) }]),
  CreditScreen: {
    parts: [
      { of: 'Symbol69', name: 'BtnBack', x: 739.4, y: 416.5, mirror: true },
      ...creditsLinkBar,
      { of: 'Symbol12_dup1', name: 'BtnAndroid', x: 177.6, y: 37.2, button: true },
      { of: 'Symbol23_dup1', name: 'BtnAmazon', x: 238.3, y: 37.2, button: true },
      { of: 'Symbol25_dup1', name: 'BtnApple', x: 298.1, y: 37.2, button: true },
      { of: 'rubhitcopy', name: 'norveURL', x: 401.7, y: 240.5, scale: [2.171, .712], pivot: [.1, .1] },
      { of: 'bodyBabyhappywithfan', x: 104, y: 318, scale: .55 },
      { of: 'credit_screen800X480', x: -8, y: -4.8, scale: 1.02 },
    ],
  },
});
