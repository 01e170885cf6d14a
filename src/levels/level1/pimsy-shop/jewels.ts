/** Pimsy at the counter: she shows the dear necklace to her mother, gives it back, and chooses earrings. */
import { act, type Worn } from '../../../characters/figure.ts';
import { FRONT, type FrontPart } from '../../../characters/pimsy/front.ts';
import { game } from '../../../controller/state.ts';
import { draw } from '../../../kit/drawing.ts';
import { define } from '../../../library/define.ts';
import { ask, finish, send } from '../cast.ts';
import { BODY, LEGS, stand } from './dress.ts';

/** She holds the necklace up in her right fist, with its cord round her fingers, and lets it swing. */
const fist = (forearm: number) => ({ frame: 3, ...stand({ right: [26, forearm] }).handRight });
const HELD = { ...stand({ right: [26, 118] }), handRight: fist(118) };
const [{ x, y }, { x: swungX, y: swungY }] = [fist(118), fist(135)];
const LOOP = 'M-16 -4.2Q-13 -14.2 0 -17.2Q13 -14.2 16 -4.2';
const CORD = draw({ d: LOOP, stroke: '#9db0cf', width: 2.6 }, { d: LOOP, stroke: '#f6f7ff', width: 1.5 });
const necklace = (glide: Worn<FrontPart>['glide']): Worn<FrontPart>[] =>
  (['nek1', CORD] as const).map((of) => ({ of, x, y, scale: [1.2, 1.5], pivot: [0, -17], glide }));
const showing = (way: Worn<FrontPart>['glide']) =>
  ['handLeft', 'handRight', 'forearmLeft', ...necklace(way), 'forearmRight', ...BODY, 'armRight', 'armLeft', ...LEGS] as const;
const AWAY = { tilt: -3.5, head: [-1, 0] } as const;

/** First she holds her hand out over the counter, then she leans over and points. */
const CHOOSING = stand({ head: 0, lean: 0, right: [15, 82] });
const CHOSEN = { to: stand({ head: 5.7, lean: 2.5, right: [25, 32] }) };
const NOD = { tilt: 3 } as const;
const UPRIGHT = { tilt: 0 } as const;

define({
  bodyBabyshowneckless: {
    ...act(FRONT, {
      frames: 25,
      layers: showing({ 12: { x: swungX, y: swungY, turn: -18 }, 24: 'rest' }),
      rest: { ...HELD, eyeLeft: { of: 'Eyefrontblinklookmom' } },
      poses: { 12: { ...AWAY, to: stand({ right: [26, 135] }) }, 24: 'rest' },
    }),
    scripts: {
      0: () => void game.actionCount++,
      // Her mother says no, once; she goes on showing it meanwhile.
      24() {
        if (game.actionCount === 2) send({ mom3: 'noneck' });
      },
    },
  },

  bodyBabyshownecklessgone: {
    ...act(FRONT, {
      frames: 13,
      layers: showing({ 12: { alpha: 0 } }),
      rest: { ...HELD, eyeLeft: { of: 'Eyefrontblinkfb' } },
      poses: { 12: AWAY },
    }),
    scripts: {
      12: finish(() => {
        send({ drag_necklase: 0 });
        ask('h_peckneck');
      }),
    },
  },

  bodyBabyshowearings: {
    ...act(FRONT, {
      frames: 83,
      layers: ['handLeft', 'handRight', 'forearmLeft', 'forearmRight', ...BODY, 'armRight', 'armLeft', ...LEGS],
      rest: {
        ...CHOOSING,
        handRight: { ...CHOOSING.handRight, of: 'c_fingercopy_1', frame: 16 },
        eyeLeft: { of: 'Eyefrontblinklookdown' },
      },
      poses: { 8: NOD, 16: UPRIGHT, 24: NOD, 32: UPRIGHT, 40: NOD, 48: { to: CHOOSING }, 55: CHOSEN, 67: CHOSEN, 74: 'rest' },
      looks: { eyeLeft: { 24: { of: 'Eyefrontblinklookanicopy' } } },
    }),
    scripts: {
      82: finish(() => ask('h_earring')),
    },
  },
});
