/** Pimsy looks at the costumes and thinks of one of her own, and in the end she is happy. */
import { act, type Worn } from '../../../characters/figure.ts';
import { FRONT, frontBody, type FrontPart, SWAYS } from '../../../characters/pimsy/front.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { game } from '../../../controller/state.ts';
import type { Place } from '../../../kit/definition.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { ask, showThought, step1 } from '../cast.ts';
import { BODY, LEGS, stand } from './dress.ts';

/**
 * The list runs front to back, so both hands and both forearms are drawn over whatever BODY holds.
 * The thinking pose depends on this order, because its left hand is lifted in front of the chin.
 */
const LAYERS = [
  'handLeft',
  'handRight',
  'forearmLeft',
  'forearmRight',
  ...BODY,
  'footRight',
  'legRight',
  'footLeft',
  'armRight',
  'armLeft',
  'legLeft',
] as const;

/** Her arm is short: she lifts her shoulder and stretches a little to bring the hand to her chin. */
function toChin(turn: number): ReturnType<typeof stand> {
  // `stand` gives the raised left arm, and `lifted` adds an offset to each part, so x and y must
  // both be set in what it returns. Upper arm and forearm shift by the same 4 and -7 and stay
  // joined at the elbow. The forearm is then stretched to 1.35 of its length, so the hand has to
  // go further, by 11 and -16, to remain at its end.
  const { handLeft, forearmLeft, armLeft } = stand({ left: [0, turn] });
  const lifted = (part: Place | undefined, x: number, y: number) => ({ ...part, x: part!.x! + x, y: part!.y! + y });
  return {
    armLeft: lifted(armLeft, 4, -7),
    forearmLeft: { ...lifted(forearmLeft, 4, -7), scale: [1, 1.35], pivot: [4, -26.7] },
    handLeft: { ...lifted(handLeft, 11, -16), frame: 14 },
  };
}

/** They rise on both sides of her, so that her laugh is seen. */
const HEARTS: readonly Worn<FrontPart>[] = [
  { of: 'Heart001', x: -74, y: 8, scale: .65 },
  { of: 'Heart001', x: 74, y: 2, scale: .6, mirror: true },
  { of: 'Heart001', x: -48, y: 52, scale: .42, turn: -24 },
  { of: 'Heart001', x: 50, y: 58, scale: .5, turn: 20, mirror: true },
];

// Looking leads on to thinking: the first clip's script sends her to 'think', the state that shows
// `bodyBabythinking`, and that one ends by asking for the top. The laugh has no script of its own
// and is shown by the state 'happy'.
define({
  bodyBabylookatanimal: {
    ...frontBody({ layers: LAYERS, rest: { eyeLeft: { of: 'Eyefrontblinklookani' } }, sway: SWAYS.calm }),
    scripts: {
      24() {
        // Picking up her mother for 'h_askshop' is what sets `mom2` to 'blank'. Until then Pimsy
        // just goes on looking.
        if (step1().mom2.currentLabel !== 'blank') return;
        showThought('h_topthink');
        // `currentBaby` is still `pimsy2` here: `setScreen` sets it, and it passes to `pimsy3`
        // when Pimsy herself is put down at the counter.
        game.currentBaby!.gotoAndStop('think');
      },
    },
  },

  bodyBabythinking: {
    ...act(FRONT, {
      frames: 25,
      layers: LAYERS,
      rest: { ...toChin(-149), eyeLeft: { of: 'Eyefrontblinkthink' } },
      poses: { 12: { tilt: 2.7, to: toChin(-143) }, 24: 'rest' },
    }),
    scripts: counted({
      count: 'thinkCount',
      times: 3,
      from: 0,
      to: 24,
      then() {
        // The bubble is put away before the next request is made. 'h_top' is the request under
        // which the rules let `drag_top` be picked up and dropped.
        step1().hint.visible = false;
        ask('h_top');
      },
    }),
  },

  bodyBabylaughfinal: frontBody({
    layers: [
      ...HEARTS,
      'eyeLeft',
      'mouth',
      'handLeft',
      'face',
      'handRight',
      'forearmRight',
      'forearmLeft',
      'dress',
      'armRight',
      'armLeft',
      'torso',
      ...LEGS,
    ],
    rest: { eyeLeft: { of: 'Eyefrontblink' }, mouth: { frame: MOUTH.laughing, scale: [.966, .801] } },
    beat: [5, 10],
    sway: {
      tilt: 1.5,
      head: [0, -2.1],
      eyeLeft: { y: -2.2 },
      mouth: { y: .6, scale: [.966, .97] },
      handLeft: 1.4,
      handRight: 1.4,
      forearmLeft: .7,
      forearmRight: .7,
      armLeft: 1.2,
      armRight: 1.2,
      dress: 1.2,
      torso: 1.2,
    },
  }),
});
