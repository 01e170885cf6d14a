/**
 * Pimsy with the remote in her hand. The first press turns the television on and she asks for another channel;
 * the second shows her the peacock, of which she dreams until her mother comes in.
 */
import { act, type Body } from '../../../characters/figure.ts';
import { SIDE_MOUTH } from '../../../characters/pimsy/mouths.ts';
import { SIDE, SIDE_FACES, SIDE_LAYERS, SIDE_SWAYS, sideBody, sideEyes, type SidePart } from '../../../characters/pimsy/side.ts';
import { sideEye } from '../../../characters/pimsy/side-eyes.ts';
import { speech } from '../../../characters/speech/bubble.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { ask, finish, send } from '../cast.ts';

/**
 * Plays the television scene as a chain of clips that hand over to each other by labels sent to
 * pimsy1; states.ts says which clip belongs to which label. The remote's clip raises
 * game.remoteCount and chooses by it: the first press leads to her complaint and a waiting state,
 * a later one to watching, thinking and the nod. The last clip brings in the mother and leaves
 * Pimsy laughing. Sounds outlive the clip that starts them, and a later clip silences them by the
 * same channel name, so the order of the chain matters.
 */
type Rest = NonNullable<Body<SidePart>['rest']>;

const { calm } = SIDE_LAYERS;

/** The hand on the television's side holds the remote. */
const HOLDING = {
  handFar: { of: 'bpawcopy', frame: undefined, x: -66, y: 103.4, skew: [-.7, 179.3], pivot: [-10.1, -10.9] },
  forearmFar: { x: -45.6, y: 71.5, skew: [27.1, -152.1] },
} satisfies Rest;
/** The same hand before and after it points the remote. */
const AIMING = { handFar: { ...HOLDING.handFar, x: -69, y: 103.1, skew: [8.5, -171.5], pivot: [-10.2, -10.9] } } satisfies Rest;
/** The free hand at her cheek. */
const WONDERING = {
  armNear: { x: 27.7, y: 29.9, skew: [-42.3, 137.7] },
  forearmNear: { x: 68, y: 80.6, scale: [1.094, 1.34], skew: [173, 172.2], pivot: [-.3, -24.9] },
  handNear: { frame: 17, x: 61.7, y: 22.3, skew: [123.2, -56.8] },
} satisfies Rest;
/**
 * The list runs from front to back, as the eyes before the face show. The near hand comes before
 * hair, mouth and face, so that it lies on her cheek, while its forearm passes behind the face and
 * before the dress.
 */
const WONDERING_LAYERS = [
  'eyeFar',
  'handNear',
  'eyeNear',
  'hair',
  'mouth',
  'face',
  'forearmNear',
  'dress',
  'torso',
  'armNear',
  'handFar',
  'forearmFar',
  'armFar',
  'legs',
] as const;

const BUBBLE_GROWN = { x: -233.2, y: -113.1, scale: [1.44, 1.38], pivot: [-.4, .4] } as const;

/**
 * Shared by the quiet, the tense and the watching clip. Its second number closes the movement, and
 * Babysitwatchtv counts its passes up to the same frame 23; if one changes, the other has to
 * follow.
 */
const sway = { beat: [11, 23], sway: SIDE_SWAYS.calm } as const;
/** The frame on which she presses the remote. */
const PRESSES = 26;
/**
 * The entries at the top are shifts from the rest pose, those under "to" are places in full. The
 * far hand goes from x -69, y 103.1 in AIMING to -97.1, 86.7, which is 28.1 outwards and 16.4 up.
 * The pose is set on frame 12 and again on PRESSES, so that the arm keeps still until the button
 * is down.
 */
const REACH = {
  tilt: -1.9,
  head: [-10.2, 3],
  dress: { x: -3.4, y: .6, turn: -1 },
  torso: { x: -4, turn: -2 },
  armNear: { x: -8.6, y: 1.6 },
  forearmNear: { x: -7, y: 2 },
  handNear: { x: -5.4, y: 2.4 },
  to: {
    armFar: { x: -43.2, y: 35.3, skew: [28.3, 22.3] },
    forearmFar: { x: -61.3, y: 74.2, skew: [59.9, -119.7] },
    handFar: { x: -97.1, y: 86.7, skew: [13.1, -167.1] },
  },
} as const;

// The clips with the remote draw bpawcopy through HOLDING or AIMING. Its thumb lies before the
// remote and the hand behind it, which puts the remote inside her grip.
define({
  bpawcopy: {
    parts: [
      { of: '_26', x: -9.4, y: -8.7, scale: .159 }, // thumb
      { of: '_27', x: -19.5, y: -5, scale: [.453, .445] }, // remote
      { of: '_25', x: -10.5, y: -10.9, scale: .373 }, // hand
    ],
  },

  Babysitremoteinhand: {
    ...act(SIDE, { frames: 45, layers: calm, rest: AIMING, poses: { 12: REACH, [PRESSES]: REACH, 36: 'rest' } }),
    scripts: {
      // The count goes up before it is read, here and again on frame 44. From 0, the first press
      // makes it 1: only the click sounds and the television goes to 1. The second makes it 2: the
      // peacock cries as well and the television goes to 2, where further presses leave it.
      [PRESSES]() {
        sound('RemoteSound', 'remoteSND');
        if (++game.remoteCount > 1) sound('PeacockSound', 'peacockSND');
        send({ tv: game.remoteCount === 1 ? 1 : 2 });
      },
      // The last of the 45 frames. Without the stop the clip would run round to frame 26 and count
      // another press. The rewind leaves it at its beginning for the next time she takes the
      // remote.
      44(me) {
        me.stop();
        hush('remoteSND');
        send({ pimsy1: game.remoteCount === 1 ? 'repeattalk' : 'watchtv' });
        me.gotoAndStop(0);
      },
    },
  },

  Babysitnormaltvsayrepeat: {
    ...act(SIDE, {
      frames: 70,
      layers: calm,
      front: [appearing(speech('boredOfCartoons', { x: -135.5, y: -70.3, scale: .478, mirror: true }), [0, 10], BUBBLE_GROWN)],
      rest: HOLDING,
      poses: alternating([11, 23, 34, 46, 57, 69], SIDE_SWAYS.calm, 'rest'),
      looks: { mouth: alternating([17, 23, 29, 34, 40, 46, 51, 57], SIDE_MOUTH.open, SIDE_MOUTH.closed) },
    }),
    labels: { continuetalk: 23 },
    scripts: {
      10: () => sound('TalkSound', 'talkSND', true),
      ...counted({
        count: 'talkCount',
        times: 3,
        from: 23,
        to: 69,
        // The voice was started on frame 10, before the repeated part, so it has to be ended here
        // by its channel name. Expnormalremote is the first of the three waiting states that
        // states.ts keeps in order.
        then() {
          hush('talkSND');
          ask('h_change', 'Expnormalremote');
        },
      }),
    },
  },

  Babysitnormaltv: sideBody({ layers: calm, rest: HOLDING, ...sway }),
  Babysittensetv: sideBody({ layers: calm, rest: { ...HOLDING, ...SIDE_FACES.tense }, ...sway }),
  Babysitsobbingtv: sideBody({
    layers: calm,
    rest: { ...HOLDING, ...SIDE_FACES.sobbing },
    beat: [9, 19],
    sway: { ...SIDE_SWAYS.calm, tilt: 2.7, head: [.9, -2.8], mouth: SIDE_SWAYS.sobbing.mouth },
  }),

  Babysitwatchtv: {
    ...sideBody({ layers: calm, rest: { ...HOLDING, mouth: { frame: SIDE_MOUTH.open } }, ...sway }),
    scripts: counted({
      count: 'watchCount',
      times: 2,
      from: 0,
      to: 23,
      // The cry from the button press may still be sounding on this channel, so it is hushed
      // before a fresh one starts. The new cry carries on into the thinking clip, which ends it.
      then() {
        hush('peacockSND');
        sound('PeacockSound', 'peacockSND');
        send({ pimsy1: 'think' });
      },
    }),
  },

  Babysitthinking: {
    ...sideBody({
      layers: [{ of: 'h3copy2', frame: 14, x: 126, y: -148.7, mirror: true, pivot: [-.4, .3] }, ...WONDERING_LAYERS],
      rest: { ...HOLDING, ...WONDERING, ...sideEyes('Eyebkinkthink2', 'Eyeblinkthink1') },
      beat: [8, 16],
      sway: { tilt: -2.7, head: [-.5, -.3], handNear: { x: 5.9, y: -2.1, turn: 6.9 }, forearmNear: { x: -1.3, y: .4, turn: 7 } },
    }),
    scripts: counted({
      count: 'thinkCount',
      times: 2,
      from: 0,
      to: 16,
      // Her "yes" starts before the nod is shown and is silenced on the last frame of
      // BabysitSAYYES. The pass ends on 16, the second number of this clip's beat.
      then() {
        hush('peacockSND');
        sound('YesSound', 'yesSND');
        send({ pimsy1: 'sayyes' });
      },
    }),
  },
  Eyeblinkthink1: sideEye('near', { brow: [[-8.5, -42.2], [-8.5, -39.6], [-8.5, -38.4]], look: [-.6, -19.1], dip: .8 }),
  Eyebkinkthink2: sideEye('far', { brow: [[-9.1, -42.6], [-9.3, -41.4], [-9.7, -39]], look: [12.3, -19.2] }),

  /** A deep nod, and her hand flies out for joy. */
  BabysitSAYYES: {
    ...act(SIDE, {
      frames: 23,
      layers: WONDERING_LAYERS,
      rest: { ...HOLDING, ...WONDERING },
      poses: {
        9: {
          tilt: -3.1,
          head: [-.5, 10],
          face: { scale: [1.56, 1.48] },
          hair: { scale: [1.082, .91] },
          mouth: { scale: [1.4, 1.2] },
          dress: { y: 2.4, scale: [1.56, 1.48] },
          torso: { y: 1.2, scale: [1.191, 1.16] },
          armNear: -3,
          forearmNear: -3.4,
          handNear: -3.8,
          armFar: -2.6,
          forearmFar: -3,
          handFar: -3.4,
        },
        14: {
          face: 0,
          eyeFar: 0,
          eyeNear: 0,
          hair: 0,
          mouth: 0,
          dress: 0,
          torso: 0,
          armNear: 0,
          armFar: 0,
          forearmFar: 0,
          handFar: 0,
          to: {
            handNear: { x: 96.5, y: 21.9, scale: [1.2, 1.17], skew: [159.1, -20.9] },
            forearmNear: { x: 65.3, y: 76.2, scale: [1.09, 1.38], skew: [210, 209.2] },
          },
        },
      },
      looks: { mouth: { 14: SIDE_MOUTH.wide } },
    }),
    scripts: {
      22: finish(() => {
        // Pimsy's label is sent apart from the mother's, because laughSND has to be started first:
        // states.ts lists that sound with the laugh state.
        hush('yesSND');
        sound('AppearSound', 'apperSND');
        send({ mom1: 'comein', drag_remote: 0 });
        sound('LaughSound', 'laughSND', true);
        send({ pimsy1: 'laugh' });
      }),
    },
  },
});
