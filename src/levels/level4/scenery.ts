/** The light, the weather and the rocks of the play. */
import { hush } from '../../controller/state.ts';
import type { Clip } from '../../kit/clip.ts';
import type { Mask } from '../../kit/definition.ts';
import { draw, outline, rectangle } from '../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { prop, untouchable } from '../../library/props.ts';
import { RAIN } from './rain.ts';

/** From a lamp in the upper left corner. */
const beam: Drawn = {
  of: draw({
    d: 'M-300 0L-268 -12L10 170L-150 280Z',
    fill: {
      linear: [-284, -6, -100, 195],
      stops: [[0, 'rgba(255,244,170,0.6)'], [.5, 'rgba(255,248,190,0.24)'], [1, 'rgba(255,250,205,0)']],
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

/** Frames in which the rain falls by one repeat of its sheet. */
const FALL = 16;

const PUFFS = 'M-62 26C-92 26 -94 -10 -66 -12C-66 -38 -34 -44 -22 -28C-12 -56 34 -54 40 -22C58 -32 74 -20 72 -6C96 -4 94 26 68 26' +
  'C58 38 38 38 28 30C16 42 -8 42 -18 31C-30 39 -52 38 -62 26Z';
/** Cut out of board and let down on two cords. */
const cloud = draw(
  { d: 'M-44 -20V-130M46 -20V-130', stroke: '#f4e6c8', width: 2 },
  { d: PUFFS, fill: { linear: [0, -48, 0, 40], stops: [[0, '#e6e9fb'], [.45, '#aeb6e2'], [1, '#7c84c2']] } },
  { d: PUFFS, fill: { radial: [4, -24, 0, 4, -20, 46], stops: [[0, 'rgba(255,255,255,0.6)'], [1, 'rgba(255,255,255,0)']] } },
);
const CLOUDS = [[296, 98, .86], [534, 96, .9], [412, 80, .74], [156, 86, .76]] as const;
const gloom = draw({
  d: rectangle(40, 0, 720, 460),
  fill: { linear: [0, 40, 0, 460], stops: [[0, 'rgba(50,56,150,0.6)'], [.36, 'rgba(60,76,180,0.36)'], [1, 'rgba(80,90,190,0.12)']] },
});

const [FAIR, STORMY] = [0, 1];
const CHANGE = 16;
const weather = (from: number, to: number) => ({
  frames: CHANGE + 1,
  scripts: { [CHANGE]: (me: Clip) => me.stop() },
  parts: [
    ...CLOUDS.map(([x, y, scale], i): Drawn => {
      const height = (storm: number) => y - 150 * (1 - storm);
      return { of: cloud, x, y: height(from), scale, glide: { [CHANGE - 2 * i]: { y: height(to), ease: to - from } } };
    }),
    { of: gloom, alpha: from, glide: { [CHANGE]: { alpha: to } } },
  ],
});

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
    scripts: {
      0: untouchable,
      4: (me) => me.gotoAndPlay(1),
      5: () => hush('rainSND'),
    },
    parts: [{ of: 'gatheringClouds', on: [0, 4] }, { of: 'fallingDrops', on: [0, 4] }, { of: 'partingClouds', on: 5 }],
  },
  gatheringClouds: weather(FAIR, STORMY),
  partingClouds: weather(STORMY, FAIR),
  /** The sheet repeats itself, so that it can fall for ever. */
  fallingDrops: {
    frames: FALL,
    parts: [{
      of: 'Bitmap46',
      y: -RAIN.down,
      glide: { [FALL - 1]: { x: RAIN.across * (1 - 1 / FALL), y: -RAIN.down / FALL } },
    }],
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
    parts: [bolt, { ...bolt, filter: { box: [-124, -70, 248, 140], blur: [12, 12, 2], colour: { multiply: [1, .72, .1, 3] } } }],
  },

  stone: prop({ shown: [{ of: '_504', x: -86.6, y: -76.6, scale: .9 }, { of: 'shadow000', x: 30, y: 44, scale: [2.3, 1.2] }] }),
  stonecopy: {
    parts: [
      { of: '_470', x: -84.6, y: -44.3, scale: .907 },
      { of: '_470', x: -1.6, y: -47, scale: .907 },
      { of: '_32', x: -121.1, y: 1.2, scale: [1.175, .91], skew: [-35.1, -6.8] },
    ],
  },
  /** The rope, coiled up. */
  rope1: picture('_443', { centred: true, scale: .25 }),
});
