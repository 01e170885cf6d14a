/** The mother brings breakfast, has a word with Pimsy, and goes away laughing. */
import { standing } from '../../characters/joints.ts';
import { type Posed, posed, type Stance } from '../../characters/mother/posed.ts';
import { LAUGHING, mother, STANDING } from '../../characters/mother/side.ts';
import { talking } from '../../characters/mother/talking.ts';
import { speech } from '../../characters/speech/bubble.ts';
import { hush } from '../../controller/state.ts';
import { appearing } from '../../library/arriving.ts';
import { counted } from '../../library/counted.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { everyFrame, type Keys, mix } from '../../library/keys.ts';
import type { ClipName } from '../../library/names.ts';
import { place } from '../../library/places.ts';
import { stateClip } from '../../library/states.ts';
import { finish, type Level3Labels, placeBubble, send, showHint } from './cast.ts';

/** Both forearms come forward, and the tray lies on her hands. */
const CARRYING = { near: { wrist: [-20, 50], turn: -96 }, far: { wrist: [86, 50], turn: -100 } } as const satisfies Partial<Stance>;
const WITH_TRAY: Posed['layers'] = [
  'nearHand',
  place('emptyplates', 54, 27, 1.5),
  ...STANDING.filter((part) => part !== 'nearHand'),
];

/** She breathes, and her hands stay where they are. */
const breathing = (rest: number, stance: Partial<Stance> = {}): Posed['stances'] => ({
  0: stance,
  12: { breath: 1, tilt: -3.7 },
  [rest]: { breath: 0, tilt: 0 },
});

/** A leg swings from the hip, and is straight again after 20 frames. */
function stepping(side: 'near' | 'far', swing: Keys<number>): Posed['rest'] {
  const leg = [`${side}Thigh`, `${side}Shin`] as const;
  const { x, y } = mother.parts[leg[0]];
  const keys = Object.entries({ ...swing, 20: 0 }).map(([frame, degrees]) => [frame, standing(mother, [leg, [x, y], degrees])] as const);
  return Object.fromEntries(leg.map((part) => [part, { glide: Object.fromEntries(keys.map(([frame, bent]) => [frame, bent[part]])) }]));
}
const WALKING = { ...stepping('near', { 3: 10, 9: -9, 15: 7 }), ...stepping('far', { 3: -10, 9: 9, 15: -7 }) };

define({
  shmom: picture('_32', { x: -70, y: -18, scale: [.62, .5] }),
  momcomewithtraytence: posed({ frames: 26, layers: WITH_TRAY, stances: breathing(25, CARRYING) }),
  momcomewithtray: posed({ frames: 26, layers: WITH_TRAY, rest: WALKING, stances: breathing(21, CARRYING) }),
  momcomelaughing: posed({ frames: 25, rest: { ...LAUGHING, ...WALKING }, stances: breathing(24) }),
});

const SHADOW = place('shmom', 16.2, 370.9);

/** She rises between her steps, which take so many frames. */
const STEP = { frames: 6, rise: 7 } as const;

/** She and her shadow go to her place, slowing down, or leave it, gathering speed. */
function walk(body: ClipName, { from, to, frames }: { from: number; to: number; frames: number }): Drawn[] {
  const gone = (share: number): number => (to === 0 ? 1 - (1 - share) ** 1.4 : share ** 1.25);
  const going = (part: Drawn, rise: number): Drawn => ({
    ...part,
    x: part.x! + from,
    glide: everyFrame([1, frames], (frame) => {
      const lifted = frame < frames ? rise * Math.cos((Math.PI * frame) / STEP.frames) ** 2 : 0;
      return { x: part.x! + mix(from, to, gone(frame / frames)), y: part.y! - lifted };
    }),
  });
  return [going(place(body, 0, 0), STEP.rise), going(SHADOW, 0)];
}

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
    parts: walk('momcomewithtray', { from: -580, to: 0, frames: 20 }),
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
    parts: walk('momcomelaughing', { from: 0, to: 530, frames: 13 }).map((part) => ({ ...part, on: [0, 13] })),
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
