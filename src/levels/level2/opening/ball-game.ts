/** Pimsy and the bunny throw the ball to each other, over and over. */
import { SIDE, type SidePart } from '../../../characters/pimsy/side.ts';
import { hush, sound } from '../../../controller/state.ts';
import type { ClipDefinition } from '../../../kit/definition.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { SymbolName } from '../../../library/names.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { type Bone, perform, type Rig, type Stance } from '../../level4/friends/rig.ts';
import { BUNNY, type BunnyPart } from '../toys/bunny.ts';
import { ballOf, type OnStage } from './ball.ts';

const PIMSY_ON_STAGE: OnStage = { x: 421.6, y: 257.96, scale: .481, mirror: true };
const BUNNY_ON_STAGE: OnStage = { x: 669.8, y: 363.3, scale: .563 };

/** The ball lies behind the player's near arm, which is the first so many parts. */
const holding = ({ parts, ...clip }: ClipDefinition<SymbolName>, arm: number, ball: Drawn) => ({
  ...clip,
  parts: [...parts.slice(0, arm), ball, ...parts.slice(arm)],
});

/* ---------- the bunny ---------- */

const REACHING: Stance<BunnyPart> = { body: { y: -4, turn: -7 }, head: 14, earNear: 10, earFar: 12, armNear: 72, pawNear: -8, armFar: 48 };
const HUGGING: Stance<BunnyPart> = { head: -3, armNear: 44, pawNear: -4, armFar: 10 };
const CROUCHING: Stance<BunnyPart> = { ...HUGGING, body: { y: 11, turn: -5 }, head: -5, earNear: -10, earFar: -10 };
const THROWING: Stance<BunnyPart> = { ...REACHING, whole: { y: -12 }, legNear: -14, legFar: -10, armNear: 84, armFar: 66 };

const bunny = perform(BUNNY, {
  frames: 84,
  moves: { 18: {}, 25: REACHING, 26: REACHING, 30: HUGGING, 39: HUGGING, 44: CROUCHING, 48: THROWING, 54: REACHING, 59: {} },
});

/* ---------- Pimsy: her standing figure, jointed ---------- */

const CARRIED_BY = {
  handNear: 'forearmNear',
  forearmNear: 'armNear',
  armNear: 'body',
  eyeFar: 'head',
  eyeNear: 'head',
  hair: 'head',
  mouth: 'head',
  face: 'head',
  dress: 'body',
  torso: 'body',
  handFar: 'forearmFar',
  forearmFar: 'armFar',
  armFar: 'body',
  legs: undefined,
} satisfies Record<SidePart, string | undefined>;
type PimsyPart = SidePart | 'head' | 'body';

const LAYERS = Object.keys(CARRIED_BY) as SidePart[];
const PARTS: Record<SidePart, Drawn> = SIDE.parts;
const eachPart = <Value>(make: (part: Drawn, name: SidePart) => Value) =>
  Object.fromEntries(LAYERS.map((name) => [name, make(PARTS[name], name)])) as Record<SidePart, Value>;

const PIMSY: Rig<PimsyPart> = {
  stands: { x: 0, y: 0, scale: 1 },
  bones: {
    ...eachPart(({ of, frame, x = 0, y = 0, pivot = [0, 0], scale }, name): Bone => ({
      of,
      frame,
      joint: [x, y],
      pivot,
      size: scale,
      on: CARRIED_BY[name],
    })),
    head: { of: 'baby_face', joint: SIDE.neck, on: 'body' },
    body: { of: 'bclbodycopy', joint: [0, 150] },
  },
  layers: LAYERS,
  rest: eachPart(({ turn = 0 }) => turn),
};

const HOLD: Stance<PimsyPart> = { armNear: 86, forearmNear: -14, handNear: 8, armFar: 40, forearmFar: 4, handFar: 40 };
const DIP: Stance<PimsyPart> = { ...HOLD, body: { y: 9, turn: 2 }, head: -4, armNear: 76, forearmNear: -2, armFar: 30, forearmFar: 14 };
const THROW: Stance<PimsyPart> = {
  body: { y: -6, turn: -5 },
  head: 8,
  armNear: 104,
  forearmNear: -28,
  armFar: 66,
  forearmFar: 4,
  handFar: 20,
};
const WAIT: Stance<PimsyPart> = { head: -2, armNear: 22, forearmNear: 24, armFar: 8, forearmFar: 30 };
const CATCH: Stance<PimsyPart> = { ...THROW, body: { y: -3, turn: -3 }, head: 9 };

const pimsy = perform(PIMSY, {
  frames: 71,
  show: {
    ...eachPart(({ of, skew }) => ({ of, skew })),
    dress: { ...PARTS.dress, of: 'Baby34Dresscopy2' },
    armNear: { ...PARTS.armNear, of: 'barmcopy' },
    mouth: { ...PARTS.mouth, frame: 1 },
  },
  moves: { 0: HOLD, 8: DIP, 12: DIP, 17: THROW, 27: THROW, 36: WAIT, 53: WAIT, 61: CATCH, 63: CATCH, 68: HOLD, 70: HOLD },
});

const bunnyPlaying = holding(bunny, 2, ballOf(BUNNY_ON_STAGE, [26, 58]));
const pimsyPlaying = holding(pimsy, 3, ballOf(PIMSY_ON_STAGE, [[0, 27], [59, 70]]));

define({
  barmcopy: poseSheet(6, { 4: { of: '_7', centred: true, scale: .45 } }),
  Mc_rabbitstnd_ballplaying: { ...bunnyPlaying, parts: [...bunnyPlaying.parts, { of: 'shadow000a' }] },
  Babyplayball: {
    ...pimsyPlaying,
    scripts: {
      28: () => sound('RabbitCatch', 'rabbitCatchSND'),
      36: () => hush('rabbitCatchSND'),
      59: () => sound('PimsyCatch', 'pimsycatchSND'),
      70: () => hush('pimsycatchSND'),
    },
    parts: [
      // On the very spot of the standing bunny, which is hidden meanwhile.
      {
        of: 'Mc_rabbitstnd_ballplaying',
        follow: 0,
        once: true,
        mirror: true,
        x: (PIMSY_ON_STAGE.x - BUNNY_ON_STAGE.x) / PIMSY_ON_STAGE.scale,
        y: (BUNNY_ON_STAGE.y - PIMSY_ON_STAGE.y) / PIMSY_ON_STAGE.scale,
        scale: BUNNY_ON_STAGE.scale / PIMSY_ON_STAGE.scale,
      },
      ...pimsyPlaying.parts,
    ],
  },
});
