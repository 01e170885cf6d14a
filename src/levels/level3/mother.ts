/** The mother brings breakfast, has a word with Pimsy, and goes away laughing. */
import { posed, type Stance } from '../../characters/mother/posed.ts';
import { LAUGHING, STANDING } from '../../characters/mother/side.ts';
import { talking } from '../../characters/mother/talking.ts';
import { walking } from '../../characters/mother/walking.ts';
import { speech } from '../../characters/speech/bubble.ts';
import { hush } from '../../controller/state.ts';
import { appearing } from '../../library/arriving.ts';
import { counted } from '../../library/counted.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import type { ClipName } from '../../library/names.ts';
import { place } from '../../library/places.ts';
import { stateClip } from '../../library/states.ts';
import { finish, type Level3Labels, placeBubble, send, showHint } from './cast.ts';

/** Both forearms come forward, and the tray lies on her hands. */
const CARRYING = { near: { wrist: [-20, 50], turn: -96 }, far: { wrist: [86, 50], turn: -100 } } as const satisfies Partial<Stance>;
const TRAY = place('emptyplates', 54, 27, 1.5);

/** How far she is past her place on each frame: she slows down as she comes, and gathers speed as she leaves. */
const COMING = Array.from({ length: 21 }, (_, frame) => -580 * (1 - frame / 20) ** 1.4);
const LEAVING = Array.from({ length: 14 }, (_, frame) => 530 * (frame / 13) ** 1.25);

define({
  shmom: picture('_32', { x: -70, y: -18, scale: [.62, .5] }),
  momcomewithtraytence: posed({
    frames: 26,
    layers: ['nearHand', TRAY, ...STANDING.filter((part) => part !== 'nearHand')],
    // She breathes, and her hands stay where they are.
    stances: { 0: CARRYING, 12: { breath: 1, tilt: -3.7 }, 25: { breath: 0, tilt: 0 } },
  }),
  momcomewithtray: walking({ frames: 26, way: COMING, carries: TRAY, hands: CARRYING }),
  momcomelaughing: walking({ frames: 25, way: LEAVING, rest: { mouth: LAUGHING.mouth } }),
});

const SHADOW = place('shmom', 16.2, 370.9);

/** She and her shadow. */
const walk = (body: ClipName, way: readonly number[]): Drawn[] =>
  [place(body, 0, 0), SHADOW].map((part) => ({ ...part, jump: way.map((x) => ({ x: part.x! + x })) }));

/** She has come or gone: Pimsy's bubble moves out of the way and asks on. */
function arrive(x: number, y: number, hint: Level3Labels['hint']): void {
  hush('apperSND');
  placeBubble(x, y, 'flipped');
  showHint(hint);
}

const TALK = { from: 23, to: 66 } as const;

define({
  Momentertray: {
    frames: 22,
    scripts: {
      21: finish(() => {
        arrive(562, 196, 'h_tray');
        send({ pimsy1: 'lookmom', mom: 'normaltray' });
      }),
    },
    parts: walk('momcomewithtray', COMING),
  },
  momcomenormaltalkpimsy: {
    ...talking(TALK.to + 6, {
      front: [appearing(speech('finishBreakfast', { x: 138.4, y: -134, scale: .478 }), [0, 10], { x: 154.1, y: -148.4, scale: [.73, .7] })],
    }),
    frames: TALK.to + 1,
    labels: { continuetalk: TALK.from },
    scripts: counted({
      count: 'talkCount',
      times: 4,
      ...TALK,
      then: () => send({ pimsy1: 'sayok', mom: 'normal' }),
    }),
  },
  Momgoesaway: {
    frames: 15,
    scripts: {
      14: finish(() => {
        arrive(436, 356, 'h_askchair');
        send({ mom: 'blank' });
      }),
    },
    parts: walk('momcomelaughing', LEAVING).map((part) => ({ ...part, on: [0, 13] })),
  },

  mc_mom_step03: stateClip([
    ['comein', { of: 'Momentertray' }],
    ['normaltray', { of: 'momcomewithtraytence' }],
    ['normal', { of: 'momnormal' }],
    ['eattalk', { of: 'momcomenormaltalkpimsy' }],
    ['goout', { of: 'Momgoesaway', mirror: true }],
    ['blank'],
  ], { under: [{ ...SHADOW, on: [1, 3] }] }),
});
