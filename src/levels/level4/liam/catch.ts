/** Liam throws his net over Pimsy, boasts, and drags her off. */
import { perform, type Performance, through, wayOf, withParts } from '../../../characters/puppet/perform.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import type { ClipDefinition } from '../../../kit/definition.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { inSpans, type Keys, repeated } from '../../../library/keys.ts';
import type { ClipName, SymbolName } from '../../../library/names.ts';
import { finish, handOver, send, step4 } from '../cast.ts';
import { face, saying } from '../friends/talk.ts';
import { type Flight, openNet } from './net.ts';
import { GRIP, GUN_UP, HUNTER, type LiamPart, type LiamStance, LIPS, MARCHING, PLACE, SLY } from './rig.ts';

/** Where she stood on the stage: his clips draw her from the moment that he is put down beside her. */
const pimsy = (of: ClipName): Drawn => ({ of, x: -220, y: -12.9, scale: .664 });
/** How far below her own origin she stands on the floor. */
const SOLES = 225;

/** However he leans, the gun points up and not at Pimsy. */
const gunAloft = (lean: number): LiamStance => ({ armLeft: { turn: 84 - lean / 2, x: -5 }, forearmLeft: 12, handLeft: 52 - lean / 4 });

/** He leans back on the rope, and holds the gun up out of its way. */
const hauling = (hard: number): LiamStance => ({
  body: { turn: 12 + hard, x: hard },
  head: -3 - hard / 3,
  ...gunAloft(12 + hard / 2),
  armRight: -22 - 1.5 * hard,
  forearmRight: 92 + hard,
  legLeft: { turn: 14 + hard / 2, y: 2, x: hard / 2 },
  legRight: { turn: 2 + hard / 2, x: hard },
});
/**
 * Starting frames of his pulls. Each pull takes 14 frames, so two starts must lie at least that
 * far apart; the last, 107, ends on 121, the final frame of the clip.
 */
const HEAVES = [0, 22, 42, 64, 85, 107];
/**
 * Each start gives three keys: at ease, full strain seven frames later, at ease again after
 * fourteen. The pull from 22 has keys at 22, 29 and 36, and he then rests until 42. At strain 7
 * his body leans 19 degrees instead of 12.
 */
const HAULING = Object.fromEntries(HEAVES.flatMap((from) => [[from, hauling(0)], [from + 7, hauling(7)], [from + 14, hauling(0)]]));
const BOAST = saying('trappedAPeacock', { x: -31, y: -224, scale: .9, mirror: true, grows: [12, 22], until: 121, small: .6 });
/**
 * The two single keys stand last, so they win over a key that the spans may put on the same frame.
 */
const BOASTING = {
  ...inSpans([[22, 28], [36, 41], [64, 70], [78, 84], [92, 98], [107, 113]], LIPS.wide, LIPS.shut),
  ...inSpans([[49, 55]], LIPS.talking, LIPS.shut),
  14: LIPS.talking,
  29: LIPS.smiling,
};

/** The net runs through his fist, before the rest of him and before his catch. */
function withNet(plan: Performance<LiamPart>, caught: readonly Drawn[], net = openNet(wayOf(HUNTER, plan, 'handRight', GRIP))) {
  // The closed net is drawn only if the plan shows it. By default the open net follows the path of
  // his right hand through this same plan, so a change to his poses moves the net along with his
  // fist.
  const layers = HUNTER.layers.filter((part) => part !== 'net' || plan.show?.net);
  // `layers` stands before the spread, so a plan that brings its own layers overrides it. The
  // catch is added after his parts and so lies behind him.
  const { parts, frames } = withParts(perform(HUNTER, { layers, ...plan }), 'Boy_hand', net);
  return { frames, parts: [...parts, ...caught] } satisfies ClipDefinition<SymbolName>;
}

/**
 * Pose, net and sounds share these two frames: the thunder comes with the wind-up and the throwing
 * sound with the release. The closed net is shown through frame 17 and the open one from 18, so
 * they never overlap.
 */
const [WOUND_UP, LETS_FLY] = [9, 17];
/**
 * Kept as a constant because it is needed twice, for his movement and for the path of the hand
 * that holds the net. It ends on hauling(0), the pose with which the next clip begins.
 */
const THROW = through(HUNTER, 33, {
  0: GUN_UP,
  [WOUND_UP]: { body: { turn: 9, x: 5 }, head: -2, ...gunAloft(9), armRight: -82, forearmRight: -18, net: 52, legLeft: { turn: 8 } },
  14: { body: -2, head: 3, ...gunAloft(-2), armRight: 24, forearmRight: 46, net: -22 },
  [LETS_FLY]: {
    body: { turn: -5, x: -4 },
    head: 6,
    ...gunAloft(-5),
    armRight: 44,
    forearmRight: 48,
    net: 36,
    legRight: { turn: -15, y: -4 },
  },
  24: { body: { turn: -2, x: -3 }, head: 3, ...gunAloft(-2), armRight: 24, forearmRight: 56, legRight: -8 },
  32: hauling(0),
});
/** It opens above her head and comes down. */
const FLIGHT: Keys<Flight> = {
  18: [.5, .26, 36],
  19: [.72, .36, 42],
  20: [.94, .48, 42],
  21: [1.03, .6, 37],
  22: [1.06, .72, 29],
  23: [1.05, .84, 19],
  24: [1.03, .95, 9],
  25: [1.03, .99, 2],
  26: [1.03, .96, -1],
  27: [1.01, .98, 0],
};

/** She has to trot along, from one foot onto the other. */
function trotting(): Drawn {
  // She is placed by her soles instead of her origin, so that she tilts about her feet.
  const { y = 0, scale, ...standing } = pimsy('pushingAtTheNet');
  // The figures give -12.9 + 225 * .664 = 136.5. With the pivot moved by the same SOLES, she
  // stands where pimsy() would have put her.
  const floor = y + SOLES * Number(scale);
  // She is 12 units off the floor at 2 and 6 and back on it at 4 and 8, tilting to one side and
  // then the other. Three passes reach frame 24, past frame 21, the last on which liamoutofscreen
  // shows her.
  const steps = { 2: { y: floor - 12, turn: 6 }, 4: { y: floor, turn: 2 }, 6: { y: floor - 12, turn: -2 }, 8: { y: floor, turn: 2 } };
  return { ...standing, y: floor, scale, pivot: [0, SOLES], glide: repeated(3, 8, steps) };
}

const walkingOff = withNet({
  frames: 122,
  stance: hauling(0),
  moves: MARCHING,
  show: SLY,
  looks: { mouth: BOASTING },
}, [trotting()]);

export const PIMSYS_SHADOW: Drawn = { of: 'HSH', x: -150.7, y: 89.9 };
/**
 * Added to the starting x of both parts, so the shadow keeps its distance from the figures: it
 * goes from -150.7 to 259.3.
 */
const AWAY = 410;

// The clips are linked by handOver: the throw leads to the pulling, that to the laugh, and the
// laugh to 'takeoutpimsy'. Sounds outlive the clips that start them, so a later clip has to hush
// them.
define({
  Mc_boy_dropnet: {
    ...withNet(
      { ...THROW, show: { ...SLY, net: { on: [0, LETS_FLY] } }, looks: { mouth: { 14: LIPS.laughing, 30: LIPS.shut } } },
      [pimsy('bodyBabynormalscarring')],
      { ...openNet(wayOf(HUNTER, THROW, 'handRight', GRIP), FLIGHT), on: [LETS_FLY + 1, 32] },
    ),
    scripts: {
      [WOUND_UP]() {
        const { thunder1, thunder2 } = step4();
        thunder1.gotoAndPlay(2);
        thunder2.gotoAndPlay(2);
        sound('ThunderSound', 'thunderSND');
      },
      [LETS_FLY]: () => sound('ThrowNet', 'throwSND'),
      32: finish(({ liam2 }) => {
        // The throwing sound ends here, while the sobbing that starts below goes on through the
        // next clips until liamoutofscreen hushes it.
        hush('throwSND');
        send({ rain: 'blank' });
        sound('SobSound', 'sobbingSND', true);
        game.currentFriend = liam2;
        handOver('pullpimsy');
      }),
    },
  },

  Mc_boy_pullpimsy: {
    ...withNet({
      ...through(HUNTER, 122, HAULING),
      show: SLY,
      looks: { mouth: BOASTING },
      front: [BOAST],
    }, [pimsy('pushingAtTheNet')]),
    labels: { continuetalk: 107 },
    scripts: {
      121: finish(() => {
        // Hushed by Mc_boy_liamlaugh after its third pass.
        sound('LiamHappy', 'liamlaughSND', true);
        handOver('pulllaugh');
      }),
    },
  },

  Mc_boy_liamlaugh: {
    ...withNet({
      frames: 11,
      stance: hauling(0),
      moves: { 5: { body: { turn: 3, y: -4 }, head: { turn: 6, y: -2 }, mouth: { wide: .12, tall: .12 } } },
      show: face('liamsMerryEyes', LIPS.laughing),
    }, [pimsy('pushingAtTheNet')]),
    scripts: counted({
      count: 'laughCount',
      times: 3,
      from: 0,
      to: 10,
      then() {
        hush('liamlaughSND');
        sound('AppearSound', 'apperSND');
        handOver('takeoutpimsy');
      },
    }),
  },

  Mc_boy_pullpimsygoing: walkingOff,
  liamoutofscreen: {
    frames: 23,
    parts: [{ of: 'Mc_boy_pullpimsygoing', ...PLACE } as Drawn, PIMSYS_SHADOW].map((part) => ({
      ...part,
      on: [0, 21],
      glide: { 20: { x: part.x! + AWAY, ease: -.4 } },
    })),
    scripts: {
      22: finish(() => {
        // Ends two sounds begun elsewhere: apperSND in the laugh, and the sobbing at the end of
        // the throw.
        hush('apperSND', 'sobbingSND');
        send({ jas1: 'gossip', akito1: 'gossip', mia1: 'gossip' });
        handOver('blank');
      }),
    },
  },
});
