/** Three strokes of the comb smooth her hair: on the picture's right, on its left, and over the fringe. */
import { act } from '../../../characters/figure.ts';
import { FACE, HAIR, STRAND } from '../../../characters/pimsy/costume/head.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { hush, sound } from '../../../controller/state.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import type { ClipName } from '../../../library/names.ts';
import { ask, finish, send } from '../cast.ts';
import { dressed, look, RIG } from '../rig.ts';
import { CAP, FRINGE, type Piece, strands, STRAYS } from './hair.ts';

/** The frames on which the comb sets out and is down, the hair has sprung back, and all is at rest. */
type Stroke = readonly [start: number, down: number, sprung: number, end: number];
const RIGHT: Stroke = [0, 23, 34, 46];
const LEFT: Stroke = [47, 70, 81, 93];
const TOP: Stroke = [94, 117, 122, 128];

function afterComb(): void {
  send({ drag_comb: 0 });
  ask('h_band', 'Expnormalcomb');
}

const TEETH_LEFT = [1.2, 1.3] as const;
const TEETH_RIGHT = [-1.2, 1.3] as const;
/** Where it lies on the dressing table, seen from her face. */
const PUT_BACK = { x: 244, y: 67, scale: [.92, 1], turn: 11 } as const;
/** It turns round on its way from one stroke to the next. */
const COMB: Drawn = {
  of: 'combcopya',
  x: 128,
  y: -62,
  scale: TEETH_LEFT,
  turn: -14,
  glide: {
    8: { x: 152, y: -8, turn: -6, ease: -.5 },
    [RIGHT[1]]: { x: 154, y: 112, turn: 6, ease: .8 },
    [RIGHT[1] + 4]: { x: 184, y: 106 },
    [RIGHT[2] + 1]: { x: 170, y: -96, turn: -16, ease: -.3 },
    [RIGHT[2] + 4]: { x: 60, y: -156, turn: -8 },
    [RIGHT[2] + 7]: { x: -60, y: -152, turn: 10, scale: TEETH_RIGHT },
    [LEFT[0]]: { x: -128, y: -62, turn: 14, ease: .8 },
    [LEFT[0] + 8]: { x: -152, y: -8, turn: 6, ease: -.5 },
    [LEFT[1]]: { x: -154, y: 112, turn: -6, ease: .8 },
    [LEFT[1] + 4]: { x: -184, y: 106 },
    [LEFT[2] + 2]: { x: -170, y: -96, turn: 16, ease: -.3 },
    [LEFT[2] + 5]: { x: -100, y: -156, turn: 8 },
    [LEFT[2] + 8]: { x: -10, y: -160, turn: -6, scale: TEETH_LEFT },
    [TOP[0]]: { x: 30, y: -122, turn: -4, ease: .8 },
    [TOP[1]]: { y: -46, turn: 0, ease: .6 },
    [TOP[2]]: { x: 150, y: -56, turn: -10, ease: -.6 },
    [TOP[3]]: { ...PUT_BACK, ease: .8 },
  },
};

/** Each stroke takes her head along a little. */
const TUGS = {
  [RIGHT[1]]: { tilt: 6 },
  [RIGHT[2]]: { tilt: -1.5 },
  [LEFT[0]]: { tilt: 0 },
  [LEFT[1]]: { tilt: -6 },
  [LEFT[2]]: { tilt: 1.5 },
  [TOP[0]]: { tilt: 0 },
  [TOP[1]]: { head: [0, 5] },
  [TOP[3]]: { tilt: 0 },
} as const;

const { eyes, face } = RIG.parts;

/** Her eyes follow the comb, and blink as it sets out. */
const watching = ([start, , , end]: Stroke, of: ClipName): Drawn => ({
  of,
  x: eyes.x / face.scale,
  y: (eyes.y - face.y) / face.scale,
  scale: eyes.scale / face.scale,
  on: [start, end],
});

/** The comb pulls it straight and long; let go, it bounces. */
const pulled = ([start, down, sprung, end]: Stroke) => ({ ruffled, ...strand }: Piece): Drawn => {
  const stretched = (across: number, along: number) => ({ scale: [STRAND.scale * across, STRAND.scale * along], ease: 1 } as const);
  return {
    ...strand,
    turn: ruffled,
    glide: {
      [start]: {},
      [down]: { turn: strand.turn, ...stretched(.8, 1.12) },
      [sprung]: stretched(1.07, .97),
      [end]: stretched(1, 1),
    },
  };
};

/** A stray lock lies down and is gone. */
const tamed = ([start, down]: Stroke) => ({ ruffled, ...lock }: Piece): Drawn => ({
  ...lock,
  turn: ruffled,
  on: [0, down - 4],
  glide: { [start]: {}, [down - 8]: { turn: lock.turn, scale: .6, ease: .5 }, [down - 4]: { alpha: 0 } },
});

const FRINGE_PULLED = [HAIR.fringe.scale[0], HAIR.fringe.scale[1] * 1.1] as const;
const COMBING = look('still', 'dress', { rest: { face: { of: 'Babyface1ponycopy3a', name: undefined } } });

const scrape = (): void => sound('CombSound', 'combSND');
const quiet = (): void => hush('combSND');

define({
  combcopya: picture('_317_', { scale: .674, centred: true }),

  Babyface1ponycopy3a: {
    frames: 129,
    parts: [
      COMB,
      watching(RIGHT, 'Eyefrontblinklookani'),
      watching(LEFT, 'Eyefrontblinkthink'),
      watching(TOP, 'Eyefrontblinkup'),
      ...STRAYS.fringe.map(tamed(TOP)),
      { ...FRINGE, glide: { [TOP[0]]: {}, [TOP[1]]: { scale: FRINGE_PULLED, ease: 1 }, [TOP[3]]: { scale: FRINGE.scale, ease: 1 } } },
      ...strands('left').map(pulled(LEFT)),
      ...strands('right').map(pulled(RIGHT)),
      CAP,
      FACE,
      ...STRAYS.left.map(tamed(LEFT)),
      ...STRAYS.right.map(tamed(RIGHT)),
      ...STRAYS.crown.map(tamed(TOP)),
    ],
    // The first stroke's sound has started with the drop.
    scripts: {
      [RIGHT[1]]: quiet,
      [LEFT[0]]: scrape,
      [LEFT[1]]: quiet,
      [TOP[0]]: scrape,
      [TOP[1]]: quiet,
      [TOP[3]]: finish(() => {
        quiet();
        afterComb();
      }),
    },
  },

  beingCombed: act(RIG, {
    ...COMBING,
    frames: TOP[3] + 1,
    layers: COMBING.layers.filter((layer) => layer !== 'eyes'),
    poses: TUGS,
    looks: { mouth: alternating([RIGHT[1], RIGHT[3], LEFT[1], LEFT[3], TOP[1]], MOUTH.open, MOUTH.closed) },
  }),
  bodyBabynormalhaircomb: { frames: 25, ...picture('beingCombed') },
  bodyBabynormalcombhair: dressed('normal', 'combed'),
  bodyBabywatchtensecomb: dressed('tense', 'combed'),
  bodyBabysobbingcomb: dressed('sobbing', 'combed', { eyes: ['Babycrysobing__Rightside'] }),
});
