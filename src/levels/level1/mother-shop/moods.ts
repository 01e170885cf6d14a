/** The mother's moods in the shop: each body breathes in its own way. */
import { AHEAD, frontAct, frontBody, frontMother, FRONT_LAYERS, ONE_EYED, type FrontPart } from '../../../characters/mother/front.ts';
import type { Sway } from '../../../characters/figure.ts';
import { define } from '../../../library/define.ts';

/** The arms grow a little with the shoulders, so that the hands stay at the hips. */
const breath = (head: number, torso: number, shoulders: number): Sway<FrontPart> => ({
  tilt: .8, head: [0, -head], torso, armLeft: shoulders, armRight: shoulders, forearmLeft: shoulders * .8, handLeft: shoulders * .6,
});

const TRUNK = ['handRight', 'forearmRight', 'handLeft', 'forearmLeft', 'torso', 'armLeft', 'armRight'] as const;

define({
  momfrontnormal: {
    frames: 20,
    parts: [
      ...frontBody({ layers: ['mouth', 'eyeLeft', 'face'], rest: { ...AHEAD, mouth: { frame: 0 } }, beat: [10, 19], sway: { tilt: .8, head: [0, -.5] } }).parts,
      { of: 'Symbol198', y: 2.5, glide: { 10: { y: 2.2 }, 19: 'rest' } },
      ...frontBody({ layers: ['legLeft', 'legRight'] }).parts,
    ],
  },
  /** Her trunk with arms and hands, as one. */
  Symbol198: { parts: frontBody({ layers: TRUNK, rest: Object.fromEntries(TRUNK.map((part) => [part, { y: frontMother.parts[part].y! - 2.5 }])) }).parts },

  momlookpimsy: frontBody({ beat: [9, 19], sway: { ...breath(1.3, .8, .8), tilt: 2 } }),
  momfrontlookdown: frontBody({ beat: [9, 19], sway: breath(1.3, .9, 1) }),
  momfrontlaugh: frontBody({ rest: { mouth: { of: 'mouthmcopy', frame: 7 } }, beat: [7, 15], sway: breath(.9, .5, .7) }),

  /** The carried figure. */
  momfrontnormalmouseo: frontBody({ layers: ONE_EYED, rest: { ...AHEAD, mouth: { frame: 0 } } }),
});
void frontAct; void FRONT_LAYERS;
