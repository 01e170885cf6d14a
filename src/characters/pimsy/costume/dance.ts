/** Pimsy's dance: she sways, spins round twice, and again. */
import { game, hush, sound } from '../../../controller/state.ts';
import type { Clip } from '../../../kit/clip.ts';
import { type ClipPart, define, type Drawn, picture } from '../../../library/define.ts';
import { act } from '../../figure.ts';
import { MOUTH } from '../mouths.ts';
import { HANDS_AND_HEAD, STANDING } from './bodies.ts';
import { COSTUME, stand } from './figure.ts';
import { SPREAD_FAN } from './pieces.ts';

/** Arms spread like wings, one up and one down, and the other way round. */
const UP = stand({ head: 2.7, lean: 1.5, left: [20, 98], right: [16, 30] });
const DOWN = stand({ head: -2.5, lean: -1.5, left: [14, 34], right: [20, 98] });
const sinking = (part: string): number => (COSTUME.head.some((one) => one === part) ? 8 : 2.6);
const SUNK = Object.fromEntries(
  Object.entries<Partial<Drawn>>(DOWN).map(([part, place]) => [part, { ...place, y: place.y! + sinking(part) }]),
);
const LOW = { to: SUNK, fan: { x: -8, turn: -7, scale: [2.08, 1.95] } } as const;

define({
  /** The whirl lies on its side in its picture. */
  fdfdtte: picture('_372', { y: 156, scale: 1.2, turn: 90, centred: true }),
  /** She bobs down, stays there for a moment and comes up again. */
  bodyBabypose: act(COSTUME, {
    frames: 13,
    layers: [...HANDS_AND_HEAD, 'dress', 'armRight', 'armLeft', 'fan', ...STANDING],
    rest: {
      ...UP,
      fan: SPREAD_FAN,
      mouth: { ...UP.mouth, frame: MOUTH.laughing },
      dress: { ...UP.dress, of: 'sleepingdresspatricNECK' },
      armRight: { ...UP.armRight, of: 'Babyhand01copy3' },
    },
    poses: { 5: LOW, 9: LOW, 12: 'rest' },
  }),
});

/** Where she dances in the dance's own clip. */
export const DANCE_SPOT = [131.1, 252.6] as const;

/** She skips a little while she turns, and is highest when her back is to us. */
const view = (of: Drawn['of'], on: Drawn['on'], high: number, more: Partial<Drawn> = {}): Drawn => ({
  of,
  on,
  x: DANCE_SPOT[0],
  y: DANCE_SPOT[1] - high,
  ...more,
});

/** The frames on which she begins to spin, and has spun twice. */
export const [FIRST_SPIN, SPUN] = [15, 39];

/** Two turns round. `whirl` changes the light around her. */
export const spins = (whirl: Partial<Drawn> = {}): readonly ClipPart[] => [
  view('fdfdtte', [[15, 23], [29, 33], [37, 37]], 0, {
    jump: { 18: { scale: [-1, 1] }, 21: 'rest', 32: { scale: [-1, 1] }, 37: 'rest' },
    ...whirl,
  }),
  view('bodyBaby34watchtablecopy3', [[24, 26], [37, 39]], 5, { mirror: true }),
  view('bodyBaby34watchtablecopy2', [[23, 23], [36, 36]], 12, { mirror: true }),
  view('bodyBabybacknormal1copy3', [[20, 22], [33, 35]], 16),
  view('bodyBaby34watchtablecopy2', [[19, 19], [32, 32]], 12),
  view('bodyBaby34watchtablecopy', [[16, 18], [29, 31]], 5),
  view('bodyBabypose', [[0, 15], [27, 28]], 0, { jump: { 27: { frame: 0 } } }),
];

export const endMusic = (): void => hush('danceSND');

/** The dance is over: she goes on to the next state, and waits here out of sight. */
function leave(me: Clip, label: string): void {
  game.currentBaby!.gotoAndStop(label);
  me.gotoAndStop(0);
}

define({
  gfgfcopy: {
    frames: SPUN + 1,
    scripts: {
      0() {
        endMusic();
        if (game.currentLevel === 4) game.danceCount++;
      },
      [FIRST_SPIN]: () => sound('DanceSound', 'danceSND', true),
      [SPUN](me) {
        if (game.currentLevel === 3) {
          endMusic();
          sound('LaughSound', 'laughSND');
          leave(me, 'happy');
        } else if (game.currentLevel === 4 && game.danceCount >= 2 && game.currentBaby?.name === 'pimsy4') {
          endMusic();
          hush('peacockSND');
          game.danceCount = 0;
          leave(me, 'savelife');
        }
      },
    },
    parts: spins(),
  },
});
