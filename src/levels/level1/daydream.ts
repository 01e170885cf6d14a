/** What Pimsy dreams of before the television: herself as a peacock. */
import { circle, draw } from '../../kit/drawing.ts';
import { define } from '../../library/define.ts';

define({
  h3copy2: {
    frames: 15,
    parts: [{
      of: 'h4copy',
      x: 2.8,
      y: 34.2,
      scale: .478,
      alpha: 0,
      glide: { 14: { x: -30, y: -1.3, pivot: [-.4, .3], scale: 1, alpha: 1 } },
    }],
  },
  h4copy: {
    parts: [
      { of: 'chickglow', x: -126.3, y: -38.6, scale: .682, filter: { box: [-12, -12, 24, 24], blur: [15, 15] } },
      { of: 'chickglow', x: -95.7, y: -38.5, scale: .657, filter: { box: [-12, -12, 24, 24], blur: [15, 15] } },
      { of: 'bodyBabyhappywithfan', frame: 0, x: -110, y: -24, scale: .33, cache: [-230, -230, 460, 460] },
      { of: 'MORPIS', x: -110, y: -26, scale: .82, filter: { box: [-115, -71, 222, 127], blur: [2, 2] } },
      { of: '_29', x: -243.4, y: -114 },
    ],
  },
  chickglow: { parts: [{ of: draw({ d: circle(1.8, -.9, 5.2), fill: 'rgba(255,110,150,0.3)' }) }] },
});
