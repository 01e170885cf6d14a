/** What the mother says to Pimsy at the table, and her thumbs-up. */
import { LAUGHING } from '../../../characters/mother/side.ts';
import { type Talk, talking } from '../../../characters/mother/talking.ts';
import { speech } from '../../../characters/speech/bubble.ts';
import { game } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { lettering } from '../../../library/lettering.ts';
import { place } from '../../../library/places.ts';
import { finish, send, showMHint } from '../cast.ts';
import { BAND_AT_CHEST } from './band.ts';
import { layout, RESTING, type Seated, seated, UPRIGHT } from './seated.ts';
import { BESIDE_THE_STAPLER, STAPLER_AT_REST } from './stapling.ts';

const FADE_IN = [0, 9] as const;

type Hands = Pick<Seated, 'holds' | 'rest' | 'onTable' | 'wholeTable'> & Pick<Talk, 'near' | 'far' | 'from' | 'to'>;
/**
 * The clip has 96 frames, so 95 is the last one, and the scripts that end a speech sit there. Her
 * far arm starts from RESTING.far unless `from` says otherwise; what is not about her arms goes
 * through layout.
 */
const saying = (bubble: Drawn, { near = RESTING.near, far, from = RESTING.far, to, ...look }: Hands = {}) =>
  talking(96, { front: [bubble], near, far, from, to, ...layout(look) });

/** Pimsy answers "Ok", while her mother waits in this state. */
const answered = (state: 'lookpimsy' | 'withstepler') => (): void => {
  // This runs only when the returned function is called. counted takes that function as its
  // `then`, while momsaypimsy has to call it itself inside finish.
  send({ pimsy3: 'sayok', mom: state });
};

/** She shows Pimsy, who stands close by, what she means. */
const RAISED = { wrist: [76, -42], turn: -168, elbow: [54, 13] } as const;
/**
 * In the thumbs-up the wrist moves from here to [96, -18] on frame 11, 6 outwards and 10 down, and
 * is back on 17. The hand picture changes on 3 and returns on 21, before she is upright on 23.
 */
const THUMB_UP = { wrist: [90, -28], turn: -104, elbow: [56, 13] } as const;

// Where a speech is counted, its continuetalk label stands on the same frame as `from`: 23 in one,
// 35 in the other. momsaypimsy gives counted no `then`, since it still has frames 84 to 95 to play
// before its own ending.
define({
  momsaypimsyraisehand: {
    ...saying(
      appearing(speech('raiseYourHands', { x: 128, y: -204, scale: .8 }), FADE_IN),
      { ...BAND_AT_CHEST, far: RAISED, to: RESTING.far, onTable: [] },
    ),
    scripts: {
      95: finish(() => {
        showMHint('h_clickpimsy');
        // No transition leads from raisehand to witheband, so her far arm has to be down by now,
        // which `to: RESTING.far` sees to.
        send({ mom: 'witheband' });
      }),
    },
  },

  momcomenormalsayok: {
    ...saying(appearing(speech('makeThemTheSame', { x: 126.8, y: -196.1, scale: .743 }), FADE_IN)),
    labels: { continuetalk: 23 },
    scripts: counted({ count: 'talkCount', times: 2, from: 23, to: 95, then: answered('lookpimsy') }),
  },

  momsaypimsy: {
    ...saying(
      appearing(speech('stickThemTogether', { x: 162, y: -190.4, scale: .478 }), FADE_IN, { x: 150, y: -204, scale: .9 }),
      { ...STAPLER_AT_REST, from: BESIDE_THE_STAPLER, to: BESIDE_THE_STAPLER },
    ),
    labels: { continuetalk: 35 },
    scripts: {
      ...counted({ count: 'talkCount', times: 2, from: 35, to: 83 }),
      95: finish(() => answered('withstepler')()),
    },
  },

  momcomenormalthumbsup: {
    ...seated({
      frames: 24,
      stances: {
        5: { tilt: -2, breath: 1.1, far: THUMB_UP },
        11: { tilt: 3, far: { ...THUMB_UP, wrist: [96, -18], turn: -94 } },
        17: { tilt: 0, far: THUMB_UP },
        23: UPRIGHT,
      },
      rest: LAUGHING,
      looks: { farHand: { 3: 9, 21: 0 } },
    }),
    scripts: counted({
      count: 'actionCount',
      times: 2,
      from: 0,
      to: 23,
      then() {
        showMHint('h_stepler');
        game.responseTime = 0;
        // The way into normal is eased only from lookpimsy. Coming from here, the return to
        // UPRIGHT on frame 23 has to do that work.
        send({ pimsy3: 'normal', mom: 'normal' });
      },
    }),
  },

  /** The story has no use for this one. */
  momcomenormaltalkcopy: saying(appearing(place('h4', 190, -190, .5), FADE_IN, { scale: 1 })),
  h4: {
    parts: [
      { ...lettering(['Well done, darling!'], { size: 17, pitch: 33, bold: 40, centred: true, width: 200, colour: '#000066' }), y: -10 },
      { of: 'textbox', scale: 1.3 },
    ],
  },
});
