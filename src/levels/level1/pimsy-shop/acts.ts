/** Pimsy in her own dress: she looks at the costumes, thinks of one, tries a necklace, chooses earrings, and is happy in the end. */
import { act } from '../../../characters/acts.ts';
import type { Worn } from '../../../characters/figure.ts';
import { FRONT, frontBody, SWAYS, type FrontPart } from '../../../characters/pimsy/front.ts';
import { stances, type Stance } from '../../../characters/pimsy/stance.ts';
import { showHint } from '../../../controller/hints.ts';
import type { Level1Labels } from '../../../controller/labels.ts';
import { step1 } from '../../../controller/stages.ts';
import { game } from '../../../controller/state.ts';
import type { Clip } from '../../../kit/clip.ts';
import type { Place } from '../../../kit/definition.ts';
import { draw } from '../../../kit/drawing.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';

/**
 * Turns arm angles into placed parts with stand and builds the shop acts from them, each moved on
 * by scripts on its own frames. Looking at the costumes waits for the mother to be out of the way
 * and then leads to thinking. The necklace act counts its passes in game.actionCount and calls the
 * mother in on the second. Thinking, giving the necklace back and choosing earrings end in ask,
 * which puts up a hint and returns game.currentBaby to 'normal'.
 */
const { stand } = stances(FRONT, ['eyeLeft', 'mouth', 'face'], ['dress', 'torso']);

/** Both eyes are one clip here. */
const BODY = ['eyeLeft', 'mouth', 'face', 'dress', 'torso'] as const;
/**
 * Front to back: hands and forearms lie before the face and dress, the upper arms behind them. The
 * thinking pose needs this, or the hand at her chin would vanish behind her face.
 */
const STANDING = [
  'handLeft', 'handRight', 'forearmLeft', 'forearmRight', ...BODY, 'footRight', 'legRight', 'footLeft', 'armRight', 'armLeft', 'legLeft',
] as const;
const LEGS = ['footLeft', 'footRight', 'legLeft', 'legRight'] as const;

/** The act is over, and she asks for what she wants. */
function ask(hint: Level1Labels['hint']): void {
  game.responseTime = 0;
  showHint(hint);
  // currentBaby has to be set before an act ends; with null this would throw when the hint is
  // already up.
  game.currentBaby!.gotoAndStop('normal');
}

/** Her arm is short: she lifts her shoulder and stretches a little to bring the hand to her chin. */
function toChin(turn: number): ReturnType<typeof stand> {
  const { handLeft, forearmLeft, armLeft } = stand({ left: [0, turn] });
  // Shifts a part and keeps its other fields. The part must have both x and y, which stand has to
  // supply.
  const lifted = (part: Place | undefined, x: number, y: number) => ({ ...part, x: part!.x! + x, y: part!.y! + y });
  // Upper arm and forearm move by the same 4 and -7, so the elbow stays closed. The forearm is
  // then drawn 1.35 times as long, and the hand goes a further 7 and -9 to stay at its end.
  return { armLeft: lifted(armLeft, 4, -7), forearmLeft: { ...lifted(forearmLeft, 4, -7), scale: [1, 1.35] }, handLeft: { ...lifted(handLeft, 11, -16), frame: 14 } };
}

/** She holds the necklace up in her right fist, with its cord round her fingers, and lets it swing. */
const fist = (forearm: number) => ({ frame: 3, ...stand({ right: [26, forearm] }).handRight });
const HELD = { ...stand({ right: [26, 118] }), handRight: fist(118) };
/**
 * The necklace takes its places from the fist itself: forearm at 118 for rest, at 135 for the
 * swing. The poses in bodyBabyshowneckless use the same angles; if only one side changed, the cord
 * would slip out of her hand.
 */
const [{ x, y }, { x: swungX, y: swungY }] = [fist(118), fist(135)];
/**
 * The same curve twice, a wide darker stroke and a narrow light one .4 higher, which leaves a
 * shaded lower edge. The top of the curve at 0, -17 is also the pivot in necklace, so the cord
 * swings from her fist.
 */
const CORD = draw({ d: 'M-16 -4Q-13 -14 0 -17Q13 -14 16 -4', stroke: '#9db0cf', width: 2.4 }, { d: 'M-16 -4.4Q-13 -14.4 0 -17.4Q13 -14.4 16 -4.4', stroke: '#f6f7ff', width: 1.6 });
const necklace = (glide: Worn<FrontPart>['glide']): Worn<FrontPart>[] =>
  (['nek1', CORD] as const).map((of) => ({ of, x, y, scale: [1.2, 1.5], pivot: [0, -17], glide }));
/**
 * The cord runs behind the right hand and before the right forearm, as if it passed through the
 * fist. Only the two necklace pieces take the glide.
 */
const showing = (way: Worn<FrontPart>['glide']) =>
  ['handLeft', 'handRight', 'forearmLeft', ...necklace(way), 'forearmRight', ...BODY, 'armRight', 'armLeft', ...LEGS] as const;
/** They rise on both sides of her, so that her laugh is seen. */
const HEARTS: readonly Worn<FrontPart>[] = [
  { of: 'Heart001', x: -74, y: 8, scale: .65 }, { of: 'Heart001', x: 74, y: 2, scale: .6, mirror: true },
  { of: 'Heart001', x: -48, y: 52, scale: .42, turn: -24 }, { of: 'Heart001', x: 50, y: 58, scale: .5, turn: 20, mirror: true },
];

const AWAY = { tilt: -3.5, head: [-1, 0] } as const;

/** First she holds her hand out over the counter, then she leans over and points. */
const OUT: Stance = { head: 0, lean: 0, right: [15, 82] };
const POINTING: Stance = { head: 5.7, lean: 2.5, right: [25, 32] };
const CHOOSING = stand(OUT);
/**
 * Under "to" the arms get places in full instead of shifts. In the earring act frame 48 pins
 * CHOOSING first, so that the reach happens between 48 and 55; the second CHOSEN on 67 holds it
 * for twelve frames.
 */
const CHOSEN = { to: stand(POINTING) };
const NOD = { tilt: 3 } as const;
const UPRIGHT = { tilt: 0 } as const;

define({
  bodyBabylookatanimal: {
    ...frontBody({ layers: STANDING, rest: { eyeLeft: { of: 'Eyefrontblinklookani' } }, sway: SWAYS.calm }),
    scripts: {
      // Asked at the end of each pass. While the mother's clip is on another label than 'blank'
      // nothing happens, and Pimsy looks on for one more round of the sway.
      24() {
        const { mom2, hint } = step1();
        if (mom2.currentLabel !== 'blank') return;
        hint.visible = true;
        hint.gotoAndPlay(1);
        hint.hint.gotoAndStop('h_topthink');
        game.currentBaby!.gotoAndStop('think');
      },
    },
  },

  bodyBabythinking: {
    ...act(FRONT, {
      frames: 25,
      layers: STANDING,
      rest: { ...toChin(-149), eyeLeft: { of: 'Eyefrontblinkthink' } },
      poses: { 12: { tilt: 2.7, to: toChin(-143) }, 24: 'rest' },
    }),
    scripts: counted({
      count: 'thinkCount', times: 3, from: 0, to: 24,
      // The thought that bodyBabylookatanimal put up is hidden first, then ask shows the next
      // hint.
      then() {
        step1().hint.visible = false;
        ask('h_top');
      },
    }),
  },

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
        // Frame 0 has already counted this pass. Starting from 0, the first pass ends with 1, the
        // second with 2 and the third with 3, so the test for exactly 2 keeps the mother from
        // being called again.
        if (game.actionCount === 2) step1().mom3.gotoAndStop('noneck');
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
      // The held necklace has faded to nothing on this frame, and only now does drag_necklase go
      // back to its frame 0. The stop keeps the act from running round and asking twice.
      12(me: Clip) {
        me.stop();
        step1().drag_necklase.gotoAndStop(0);
        ask('h_peckneck');
      },
    },
  },

  bodyBabyshowearings: {
    ...act(FRONT, {
      frames: 83,
      layers: ['handLeft', 'handRight', 'forearmLeft', 'forearmRight', ...BODY, 'armRight', 'armLeft', ...LEGS],
      rest: { ...CHOOSING, handRight: { ...CHOOSING.handRight, of: 'c_fingercopy_1', frame: 16 }, eyeLeft: { of: 'Eyefrontblinklookdown' } },
      poses: { 8: NOD, 16: UPRIGHT, 24: NOD, 32: UPRIGHT, 40: NOD, 48: { to: CHOOSING }, 55: CHOSEN, 67: CHOSEN, 74: 'rest' },
      looks: { eyeLeft: { 24: { of: 'Eyefrontblinklookanicopy' } } },
    }),
    scripts: {
      82(me: Clip) {
        me.stop();
        ask('h_earring');
      },
    },
  },

  bodyBabylaughfinal: frontBody({
    layers: [...HEARTS, 'eyeLeft', 'mouth', 'handLeft', 'face', 'handRight', 'forearmRight', 'forearmLeft', 'dress', 'armRight', 'armLeft', 'torso', ...LEGS],
    rest: { eyeLeft: { of: 'Eyefrontblink' }, mouth: { frame: 7, scale: [.966, .801] } },
    beat: [5, 10],
    sway: {
      tilt: 1.5, head: [0, -2.1], eyeLeft: { y: -2.2 }, mouth: { y: .6, scale: [.966, .97] }, handLeft: 1.4, handRight: 1.4, forearmLeft: .7, forearmRight: .7,
      armLeft: 1.2, armRight: 1.2, dress: 1.2, torso: 1.2,
    },
  }),
});
