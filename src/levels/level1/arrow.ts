/** The arrow that leads from home to the shop. */
import type { Clip } from '../../kit/clip.ts';
import { define } from '../../library/define.ts';
import { lettering } from '../../library/lettering.ts';

define({
  /** Pulses for as long as it is on stage: it starts over before it reaches its end. */
  bathroombtn: {
    frames: 20,
    labels: { end: 19 },
    scripts: {
      0: (me: Clip) => void (me.mouseChildren = false),
      18: (me) => me.gotoAndPlay(0),
      19: (me) => me.stop(),
    },
    parts: [{ of: 'batharrow', on: [0, 18], glide: { 9: { scale: 1.2 }, 18: 'rest' } }],
  },

  batharrow: {
    parts: [
      { ...lettering(["Let's go"], { size: 11, width: 64, colour: '#FFFFFF' }), x: -29.5, y: 9.2 },
      { ...lettering(["Let's go"], { size: 11, width: 64, colour: '#000000' }), x: -30.2, y: 11, alpha: .3 },
      { of: '_59', x: -72.5, y: -31.6, scale: .686 }, // the arrow
    ],
  },
});
