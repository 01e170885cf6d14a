/** Pimsy's dance: she sways, spins round twice, and again. */
import { game, sounds } from '../../../controller/state.ts';
import type { Clip } from '../../../kit/clip.ts';
import { type ClipPart, define, type Drawn, picture } from '../../../library/define.ts';
import { playSound, stopSound } from '../../../shell/sounds.ts';
import { act } from '../../figure.ts';
import { COSTUME, stand, STANDING } from './bodies.ts';

/** Arms spread like wings, one up and one down, and the other way round. */
const UP = stand({ head: 2.7, lean: 1.5, left: [20, 98], right: [16, 30] });
const DOWN = stand({ head: -2.5, lean: -1.5, left: [14, 34], right: [20, 98] });
const SUNK = Object.fromEntries(
  Object.entries(DOWN as Record<string, Partial<Drawn>>).map((
    [name, place],
  ) => [name, { ...place, y: place.y! + ((COSTUME.head as readonly string[]).includes(name) ? 8 : 2.6) }]),
);
const LOW = { to: SUNK, fan: { scale: [1.615, 1.56] } } as const;

define({
  fdfdtte: picture('_372', { x: -103.4, y: -230.9, scale: [1.36, 1.423] }),
  /** She bobs down, stays there for a moment and comes up again. */
  bodyBabypose: act(COSTUME, {
    frames: 13,
    layers: [
      'lids',
      'handLeft',
      'handRight',
      'forearmLeft',
      'forearmRight',
      'eyes',
      'mouth',
      'face',
      'dress',
      'armRight',
      'armLeft',
      'fan',
      ...STANDING,
    ],
    rest: {
      ...UP,
      mouth: { ...UP.mouth, frame: 7 },
      dress: { ...UP.dress, of: 'sleepingdresspatricNECK' },
      armRight: { ...UP.armRight, of: 'Babyhand01copy3' },
    },
    poses: { 5: LOW, 9: LOW, 12: 'rest' },
  }),
});

/** The spinning frames, by what she shows; the last place holds until the next one. */
const at = (
  of: Drawn['of'],
  on: Drawn['on'],
  x: number,
  y: number,
  rest: Partial<Drawn> = {},
): Drawn => ({ of, on, x, y, pivot: [0, -.3], ...rest } as Drawn);

/** Two turns round, 40 frames. `start` is how far right the start pose stands at first; `whirl` changes the light around her. */
export const spins = (start: number, whirl: Partial<Drawn> = {}): readonly ClipPart[] => [
  {
    of: 'fdfdtte',
    x: 128.5,
    y: 256.4,
    on: [[15, 23], [29, 33], [37, 37]],
    jump: { 18: { x: 168.5 }, 23: { x: 156.5 }, 29: 'rest', 32: { x: 168.5 }, 37: { x: 156.5 } },
    ...whirl,
  } as Drawn,
  at('bodyBaby34watchtablecopy3', [[24, 26], [37, 39]], 122.5, 244.9, {
    scale: 1.045,
    mirror: true,
    jump: { 37: { x: 125.1, y: 250.8, scale: 1 } },
  }),
  at('bodyBaby34watchtablecopy2', [[23, 23], [36, 36]], 134.4, 250.1, { jump: { 36: { x: 131.4, y: 238.4 } } }),
  at('bodyBabybacknormal1copy3', [[20, 22], [33, 35]], 126.8, 234.5, { scale: 1.039, pivot: [0, -.5] }),
  at('bodyBaby34watchtablecopy2', [[19, 19], [32, 32]], 125.1, 238.4, { mirror: true }),
  at('bodyBaby34watchtablecopy', [[16, 18], [29, 31]], 125.1, 250.8, { jump: { 29: { x: 135, y: 252.6 } } }),
  at('bodyBabypose', [[0, 15], [27, 28]], start, 252.6, { jump: { 27: { x: 124.5, y: 246.4, frame: 0 } } }),
];

export function endMusic(): void {
  stopSound(sounds.danceSND);
  sounds.danceSND = null;
}

/** The dance is over: she goes on to the next state, and waits here out of sight. */
function leave(me: Clip, label: string): void {
  game.currentBaby!.gotoAndStop(label);
  me.gotoAndStop(0);
}

define({
  gfgfcopy: {
    frames: 40,
    scripts: {
      0() {
        endMusic();
        if (game.currentLevel === 4) game.danceCount++;
      },
      15: () => void (sounds.danceSND = playSound('DanceSound', true)),
      39(me) {
        if (game.currentLevel === 3) {
          endMusic();
          sounds.laughSND = playSound('LaughSound');
          leave(me, 'happy');
        } else if (game.currentLevel === 4 && game.danceCount >= 2 && game.currentBaby?.name === 'pimsy4') {
          endMusic();
          stopSound(sounds.peacockSND);
          game.danceCount = 0;
          leave(me, 'savelife');
        }
      },
    },
    parts: spins(131.1),
  },
});
