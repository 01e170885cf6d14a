/** Pimsy lies in her crib: she waits, reads her part, looks at her mother and answers her. */
import { act, body, together } from '../../../characters/figure.ts';
import { standing } from '../../../characters/joints.ts';
import { SIDE_MOUTH } from '../../../characters/pimsy/mouths.ts';
import { speech } from '../../../characters/speech/bubble.ts';
import { game, sound } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { define } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { bothSides, place } from '../../../library/places.ts';
import { finish, send } from '../cast.ts';
import { arm, changed, crying, FOREARMS, HEAD, inMood, LOOKING, moving, type Rest, ROBED, TRUNK } from '../robe-side.ts';

/**
 * Her lying figure is the base for each mood, and holding makes two more figures from it with the
 * script in her hands, one for reading and one for listening. The answer to her mother starts from
 * the listening figure and ends with her hands at AT_REST, the pose in which the moods begin. On
 * its last frame sendMotherOut clears the script away, sends the mother off and puts Pimsy back to
 * 'normal'.
 */
const AT_REST = { Near: { x: 28, y: 98, turn: 52 }, Far: { x: -60, y: 98, turn: 24 } } as const;
/** Her head has sunk back into the pillow, and one hand lies on her tummy. */
const LYING = changed(
  ROBED,
  standing(ROBED, [HEAD, ROBED.neck, -9]),
  arm('Near', AT_REST.Near),
  arm('Far', AT_REST.Far),
);
const layers = [...HEAD, ...FOREARMS, ...TRUNK];

define({
  Babystnd34normalbathrobe: inMood(LYING, 'normal', { layers }),
  Babystnd34watchbathrobe: inMood(LYING, 'watch', { layers }),
  Babystnd34tensebathrobe: inMood(LYING, 'tense', { layers }),
  Babystnd34sobbingbathrobe: inMood(LYING, 'sobbing', { layers, beat: [11, 24] }),
  Babystnd34laughbathrobe: inMood(LYING, 'laugh', { layers }),
  Babystnd34crybathrobe: crying(LYING),
});

/** From the middle of the script to each wrist. */
const GRIP = { x: 54, y: 16 } as const;
const SLEEVE = { of: 'bhand1copy' } as const;

/** The script in both hands, with its middle at that height. */
function holding(y: number, eyes: Rest) {
  const x = -14;
  // For the reading height of 66 the wrists come to x 40 and -68, both at y 82. The drawing of the
  // script places its side pieces by the same GRIP, so arms and script stay joined.
  const wrist = (side: -1 | 1) => ({ x: x + side * GRIP.x, y: y + GRIP.y, turn: 0 });
  return {
    figure: changed(LYING, arm('Near', wrist(1)), arm('Far', wrist(-1)), { forearmNear: SLEEVE, forearmFar: SLEEVE }, eyes),
    wrists: { Near: wrist(1), Far: wrist(-1) },
    script: place('bpawcopy2', x, y, 1, { frame: 4 }),
  };
}

/**
 * Her own hands are left out, because the drawing of the script brings the hands that hold it.
 */
const BEHIND_THE_SCRIPT = [...HEAD, 'forearmNear', 'forearmFar', ...TRUNK] as const;
const READING = holding(66, LOOKING.down);
const LISTENING = holding(76, LOOKING.across);
const NOD = { tilt: 3.2 };
/**
 * A zero written out, so that each nod has a key to come back to among the keys of her arms.
 */
const LEVEL = { tilt: 0 };
const SAID = 72;
/** Then she lets go of the script, and it sails back to the small table, which is there in her own measure. */
const LETS_GO = 58;
const ON_ITS_TABLE = { x: -653, y: -3, scale: .597, turn: -34.8 } as const;
/**
 * It starts with the picture, place and scale that the held script has, and on the very frame
 * after that one goes, so the change from one to the other doesn't show.
 */
const SAILING = place('_243', -14, 76, .63, {
  centred: true,
  on: [LETS_GO, SAID],
  glide: { [LETS_GO]: {}, [LETS_GO + 6]: { x: -340, y: -50, turn: -50, scale: .72, ease: -.4 }, [SAID - 1]: { ...ON_ITS_TABLE, ease: .8 } },
});
const EMPTY_HANDED = { on: [LETS_GO, SAID] } as const;
/**
 * The same key at 0 and at LETS_GO keeps the wrist still until she lets go; without the second one
 * it would sink from the start. It reaches its rest at 68, four frames before the end.
 */
const sinking = (side: 'Near' | 'Far') => {
  const held = { ...LISTENING.wrists[side], turn: side === 'Near' ? 110 : -110 };
  return moving(side, { 0: held, [LETS_GO]: held, [SAID - 4]: AT_REST[side] });
};

/**
 * It runs once her answer is over, and the script's flag is cleared before the mother is told to
 * leave.
 */
function sendMotherOut(): void {
  send({ drag_script: 0 });
  sound('AppearSound', 'apperSND');
  send({ mom: 'goout' });
  game.currentBaby!.gotoAndStop('normal');
  game.responseTime = 0;
}

define({
  bpawcopy2: {
    frames: 18,
    parts: [
      ...bothSides(place('_245', GRIP.x - 9, GRIP.y, .43, { centred: true })),
      place('_243', 0, 0, .63, { centred: true }),
      ...bothSides(place('_244', GRIP.x - 3, GRIP.y, .33, { centred: true })),
    ],
  },
  /** She says her lines to herself. */
  Babystnd34normalreadscript: act(READING.figure, {
    frames: 25,
    layers: [READING.script, ...BEHIND_THE_SCRIPT],
    poses: { 12: NOD, 24: 'rest' },
    looks: { mouth: alternating([3, 8, 12, 19], SIDE_MOUTH.open, SIDE_MOUTH.closed) },
  }),
  Babystnd34normallookmom: body(LISTENING.figure, { layers: [LISTENING.script, ...BEHIND_THE_SCRIPT], sway: NOD }),
  Babystnd34normalsayokmom: {
    ...act(LISTENING.figure, {
      frames: SAID + 1,
      layers: [{ ...LISTENING.script, on: [0, LETS_GO - 1] }, ...layers],
      rest: { handNear: EMPTY_HANDED, handFar: EMPTY_HANDED },
      poses: together(sinking('Near'), sinking('Far'), { 12: NOD, 24: LEVEL, 36: NOD, 48: LEVEL, 60: NOD, [SAID]: LEVEL }),
      looks: { mouth: alternating([18, 24, 30, 36, 42, 48, 54, 60], SIDE_MOUTH.open, SIDE_MOUTH.closed) },
      front: [SAILING, appearing(speech('okInTheCrib', { x: -330, y: 70, scale: .85, turn: -35 }), [0, 10])],
    }),
    scripts: {
      // The sound comes as the bubble has finished appearing, and before her mouth first opens at
      // 18.
      10: () => sound('OkSound'),
      [SAID]: finish(sendMotherOut),
    },
  },
});
