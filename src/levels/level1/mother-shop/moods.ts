/** The mother's moods in the shop: each body breathes in its own way. */
import type { Sway } from '../../../characters/figure.ts';
import { standing } from '../../../characters/joints.ts';
import { AHEAD, frontBody, frontMother, type FrontPart, LAUGHING } from '../../../characters/mother/front.ts';
import { FRONT_MOUTH } from '../../../characters/mother/mouths.ts';
import { define } from '../../../library/define.ts';
import { holding } from './arm.ts';

/** The arms grow a little with the shoulders, so that the hands stay at the hips. */
const breath = (head: number, torso: number, shoulders: number): Sway<FrontPart> => ({
  tilt: .8,
  head: [0, -head],
  torso,
  armLeft: shoulders,
  armRight: shoulders,
  forearmLeft: shoulders * .8,
  handLeft: shoulders * .6,
});

/** Her head sinks and leans, and her features slide down her face. */
const BOWED = Object.fromEntries(
  Object.entries(standing(frontMother, [['mouth', 'eyeLeft', 'eyeRight', 'face'], frontMother.neck, -6]))
    .map(([part, place]) => [part, { ...place, y: place.y! + (part === 'face' ? 1.4 : 2.4) }]),
);

const TRUNK = ['handRight', 'forearmRight', 'handLeft', 'forearmLeft', 'torso', 'armLeft', 'armRight'] as const;

define({
  momfrontnormal: {
    frames: 20,
    parts: [
      ...frontBody({
        layers: ['mouth', 'eyeLeft', 'face'],
        rest: { ...AHEAD, mouth: { frame: FRONT_MOUTH.smiling } },
        beat: [10, 19],
        sway: { tilt: .8, head: [0, -.5] },
      }).parts,
      { of: 'Symbol198', y: 2.5, glide: { 10: { y: 2.2 }, 19: 'rest' } },
      ...frontBody({ layers: ['legLeft', 'legRight'] }).parts,
    ],
  },
  /** Her trunk with arms and hands, as one. */
  Symbol198: {
    parts:
      frontBody({ layers: TRUNK, rest: Object.fromEntries(TRUNK.map((part) => [part, { y: frontMother.parts[part].y! - 2.5 }])) }).parts,
  },

  momlookpimsy: frontBody({ beat: [9, 19], sway: { ...breath(1.3, .8, .8), tilt: 2 } }),
  momfrontlookdown: frontBody({ rest: BOWED, beat: [9, 19], sway: breath(1.3, .9, 1) }),
  momfrontlaugh: frontBody({ rest: LAUGHING, beat: [7, 15], sway: breath(.9, .5, .7) }),

  /** Both hands at her chest; head and hands shiver. */
  momfrontMOMSCARED: frontBody({
    layers: [
      'handRight',
      'forearmRight',
      'handLeft',
      'forearmLeft',
      'mouth',
      'eyeLeft',
      'eyeRight',
      'face',
      'armRight',
      'torso',
      'legLeft',
      'legRight',
      'armLeft',
    ],
    rest: {
      mouth: { frame: FRONT_MOUTH.open },
      eyeLeft: { of: 'moeyesdown_fruntcryleftsidecopy' },
      eyeRight: { of: 'moeyesdown_fruntcry_Rightside' },
      ...holding('Left', { frame: 5, x: -4.4, y: -29, turn: 14 }),
      ...holding('Right', { frame: 5, x: 4.6, y: -27.5, turn: -14 }),
    },
    beat: [5, 10],
    sway: {
      tilt: 2,
      head: [.4, 0],
      handRight: { x: -.5, y: .3, turn: -1.3 },
      forearmRight: { turn: -1.2 },
      handLeft: { x: .7, y: .5, turn: 2 },
      forearmLeft: { turn: 2 },
    },
  }),

  /** All is bought: she bounces with the full bag in her hand. */
  momfrontnormalbaginhand: frontBody({
    layers: [
      'handRight',
      'forearmRight',
      'handLeft',
      { of: 'shopingbagcopy', x: -33, y: 44, scale: .42, mirror: true, glide: { 6: { scale: [.42, .415] }, 13: { scale: [.42, .423] } } },
      'forearmLeft',
      'mouth',
      'eyeLeft',
      'eyeRight',
      'face',
      'torso',
      'armLeft',
      'armRight',
      'legRight',
      'legLeft',
    ],
    rest: { ...LAUGHING, ...holding('Left', { frame: 5, x: -25, y: 7.6, turn: -170 }) },
    beat: [6, 13],
    sway: {
      tilt: .9,
      head: [.2, .8],
      handRight: -.3,
      forearmRight: -.5,
      handLeft: -.3,
      forearmLeft: -.5,
      torso: -.6,
      armLeft: -.6,
      armRight: -.6,
    },
  }),

  /** She and Pimsy side by side. */
  both: {
    parts: [
      { of: 'bodyBabynormalcopy', x: 38, y: 45, scale: .336 },
      { of: 'momfrontnormalmouseo', x: -43, y: -5.4, scale: 1.082 },
    ],
  },
});
