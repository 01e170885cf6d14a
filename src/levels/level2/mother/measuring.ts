/** The mother lays the band round Pimsy's middle. Pimsy is drawn here meanwhile, just where her own figure stood. */
import { act } from '../../../characters/figure.ts';
import { FRONT, type FrontPart } from '../../../characters/pimsy/front.ts';
import { stances } from '../../../characters/pimsy/stance.ts';
import { game } from '../../../controller/state.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { finish, send, showMHint } from '../cast.ts';
import { EYES } from '../pimsy-table/eyes.ts';
import { BAND_AT_CHEST, FIST } from './band.ts';
import { seated, UPRIGHT } from './seated.ts';

/**
 * Plays the 82 frames in which the band goes round Pimsy and comes off again. The mother's clip
 * holds Pimsy's as a layer, and both take their length from `FRAMES`, so that their keys stay in
 * step. The layers run from front to back: `r2`, the table, Pimsy, then `r`, which makes the band
 * seem to pass round her. On the last frame the script asks for the scissors and hands over to the
 * stage's own figures.
 */
const FRAMES = 82;
const LAST = FRAMES - 1;
/** The frames on which the band lies round her. */
const [LAID, TAKEN] = [8, 73];

const { stance } = stances<FrontPart>(FRONT, FRONT.head as FrontPart[], ['dress', 'torso']);
/**
 * `share` runs from 0, arms down, to 1, fully raised. The poses step it by fifths on every second
 * frame: .2 on frame 2 gives 13.2 and 12.4, and 1 on frame 10 gives 66 and 62. The way down
 * mirrors this, from 1 on frame 71 to .2 on frame 79.
 */
const armsUp = (share: number) => stance({ left: [66 * share, 62 * share], right: [66 * share, 62 * share] });

/**
 * One path stroked twice: the white is 1.6 narrower, so .8 of the darker edge shows on either
 * side.
 */
const bandOf = (d: string) => ({ parts: [{ of: draw({ d, stroke: '#9d90c4', width: 6.6 }, { d, stroke: '#fff', width: 5 }) }] });

const PIMSY: Drawn = { of: 'bodyBabyhandup', follow: 0, once: true, x: 184.4, y: -47.7, scale: .676 };
/**
 * The mother's tilt is -3 on 21, 41 and 61 and 0 between; the key on `TAKEN` brings her upright
 * after the last nod. Pimsy's own sway has its keys one frame earlier.
 */
const nodding = alternating([21, 31, 41, 51, 61], { tilt: -3 }, { tilt: 0 });

define({
  /** The band in front of her, and behind. Both ends run to her mother's hands. */
  r2: bandOf('M92 22Q146 18 170 21Q202 24 214 13'),
  r: bandOf('M126 2L164 9Q204 2 214 13'),

  bodyBabyhandup: act(FRONT, {
    frames: FRAMES,
    layers: Object.keys(FRONT.parts) as FrontPart[],
    rest: { eyeLeft: { of: EYES.down[0] }, eyeRight: { of: EYES.down[1] } },
    looks: { handLeft: { 4: 2, 78: 0 }, handRight: { 4: 2, 78: 0 } },
    poses: {
      ...Object.fromEntries([1, 2, 3, 4, 5].flatMap((step) => [[step * 2, armsUp(step / 5)], [LAST - step * 2, armsUp(step / 5)]])),
      ...alternating([20, 30, 40, 50, 60, 70], { tilt: 2.5 }, { tilt: 0 }),
      [LAST]: 'rest',
    },
  }),

  momwristmeasurment: {
    ...seated({
      frames: FRAMES,
      eyes: 'mom_eye_01downcopy3',
      wholeTable: true,
      rest: BAND_AT_CHEST.rest,
      looks: { nearHand: { [LAID]: FIST.empty, [TAKEN + 1]: FIST.band }, farHand: { [LAID]: FIST.empty, [TAKEN + 1]: 0 } },
      onTable: [{ of: 'r2', on: [LAID, TAKEN] }],
      behindTable: [PIMSY, { of: 'r', on: [LAID, TAKEN] }],
      stances: {
        0: { near: BAND_AT_CHEST.near },
        [LAID]: { lean: 6, nod: 2, near: { wrist: [72, 22], turn: -88 }, far: { wrist: [108, 4], turn: -96, elbow: [58, 12] } },
        ...nodding,
        [TAKEN]: { tilt: 0 },
        [LAST]: { ...UPRIGHT, near: BAND_AT_CHEST.near },
      },
    }),
    scripts: {
      [LAST]: finish(() => {
        showMHint('h_scissor');
        game.responseTime = 0;
        // `pimsy2` takes the place of the Pimsy drawn in this clip, so both must change together.
        send({ pimsy2: 'normal', mom: 'witheband' });
      }),
    },
  },
});
