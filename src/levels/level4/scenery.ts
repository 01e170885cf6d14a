/** The light, the weather and the rocks of the play. */
import { hush } from '../../controller/state.ts';
import type { Mask } from '../../kit/definition.ts';
import { draw, outline, rectangle } from '../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { prop, untouchable } from '../../library/props.ts';

/** From a lamp in the upper left corner. */
const beam: Drawn = {
  of: draw({
    d: 'M-300 0L-268 -12L10 170L-150 280Z',
    fill: {
      linear: [-284, -6, -100, 195],
      stops: [[0, 'rgba(255,240,150,0.9)'], [.5, 'rgba(255,248,190,0.5)'], [1, 'rgba(255,250,205,0)']],
    },
  }),
  filter: { box: [-310, -20, 330, 310], blur: [6, 6, 2] },
};

/** Uncovers the bolt from its upper end, rests, and takes it away past its lower one. */
const wipe: Mask = {
  of: outline(rectangle(-125, -80, 250, 160)),
  x: 250,
  jump: { 1: 'rest' },
  glide: { 7: { x: 0 }, 15: { x: 0 }, 26: { x: -240 } },
};
const bolt: Drawn = { of: 'veej', on: [1, 26], mask: wipe };

define({
  light: { ...picture('_465', { x: -254, y: -212.9, scale: [1.124, 1.11] }), scripts: { 0: untouchable } },
  Symbol120: {
    scripts: { 0: untouchable },
    parts: [beam, { ...beam, mirror: true }],
  },

  /** Played from frame 1, it falls until it is sent to "blank". Presses go through it. */
  rain: {
    frames: 6,
    labels: { blank: 5 },
    scripts: { 0: untouchable, 4: (me) => me.gotoAndPlay(1), 5: () => hush('rainSND') },
    parts: [{ of: 'Bitmap46', x: -387.1, y: -488.2, on: [0, 4], jump: { 2: { y: -390.2 }, 4: 'rest' } }],
  },

  veej: { parts: [{ of: draw({ d: 'M106 -22L44 -6L52 16L-20 18L-14 42L-106 53L-44 24L-52 -6L14 -14L6 -40L86 -53Z', fill: '#fff' }) }] },
  lightning01: {
    frames: 28,
    scripts: {
      0: (me) => me.stop(),
      27(me) {
        hush('thunderSND');
        me.gotoAndStop(0);
      },
    },
    parts: [bolt, { ...bolt, filter: { box: [-124, -70, 248, 140], blur: [12, 12, 2], colour: { multiply: [1, 0.72, 0.1, 3] } } }],
  },

  stone: prop({ shown: [{ of: '_504', x: -86.6, y: -76.6, scale: 0.9 }, { of: 'shadow000', x: 30, y: 38, scale: [2, 1.1] }] }),
  stonecopy: {
    parts: [
      { of: '_470', x: -84.6, y: -44.3, scale: 0.907 },
      { of: '_470', x: -1.6, y: -47, scale: 0.907 },
      { of: '_32', x: -121.1, y: 1.2, scale: [1.175, 0.91], skew: [-35.1, -6.8] },
    ],
  },
  /** The rope, coiled up. */
  rope1: picture('_443', { centred: true, scale: 0.25 }),
});
