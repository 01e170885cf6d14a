/** Three strokes of the comb smooth her hair: on the picture's right, on its left, and over the fringe. */
import { act } from '../../../characters/figure.ts';
import { FACE, HAIR, STRAND } from '../../../characters/pimsy/costume/head.ts';
import { hush, sounds } from '../../../controller/state.ts';
import type { Key } from '../../../kit/definition.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { playSound } from '../../../shell/sounds.ts';
import { ask, step3 } from '../cast.ts';
import { dressed, look, RIG } from '../rig.ts';
import { CAP, FRINGE, type Piece, strands, STRAYS } from './hair.ts';

/** The frames on which the comb sets out and is down, the hair has sprung back, and all is at rest. */
type Stroke = readonly [start: number, down: number, sprung: number, end: number];
const RIGHT: Stroke = [0, 23, 34, 46];
const LEFT: Stroke = [47, 70, 81, 93];
const TOP: Stroke = [94, 117, 122, 128];

function afterComb(): void {
  step3().drag_comb.gotoAndStop(0);
  ask('h_band', 'Expnormalcomb');
}

/** It comes to rest at the end of the hair, and fades before it sets out elsewhere. */
const comb = ([start, down, sprung, end]: Stroke, from: Omit<Drawn, 'of'>, to: Key): Drawn => ({
  of: 'combcopya',
  scale: .845,
  ...from,
  on: [start, end],
  glide: { ...(start > 0 && { [start]: {} }), [down]: { ...to, ease: 1 }, [sprung]: {}, [end]: { alpha: 0 } },
});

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
      ...(start > 0 && { [start]: {} }),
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
  glide: { ...(start > 0 && { [start]: {} }), [down - 8]: { turn: lock.turn, scale: .6, ease: .5 }, [down - 4]: { alpha: 0 } },
});

const FRINGE_PULLED = [HAIR.fringe.scale[0], HAIR.fringe.scale[1] * 1.1] as const;
const COMBING = look('still', 'dress', { rest: { face: { of: 'Babyface1ponycopy3a', name: undefined } } });

const scrape = (): void => void (sounds.combSND = playSound('CombSound'));
const quiet = (): void => hush('combSND');

define({
  /** Its teeth are at the left, its handle at the right. */
  combcopya: picture('_317_', { scale: .674, centred: true }),

  Babyface1ponycopy3a: {
    frames: 129,
    parts: [
      comb(TOP, { x: 16, y: -116, turn: -4 }, { y: -34, turn: 0 }),
      comb(LEFT, { x: -128, y: -62, turn: 14, mirror: true }, { x: -146, y: 122, turn: -6, via: [-152, -10] }),
      comb(RIGHT, { x: 128, y: -62, turn: -14 }, { x: 146, y: 122, turn: 6, via: [152, -10] }),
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
      [TOP[3]](me) {
        quiet();
        me.stop();
        afterComb();
      },
    },
  },

  bodyBabynormalhaircomb: act(RIG, { ...COMBING, frames: 25, layers: COMBING.layers.filter((layer) => layer !== 'eyes') }),
  bodyBabynormalcombhair: dressed('normal', 'combed'),
  bodyBabywatchtensecomb: dressed('tense', 'combed'),
  bodyBabysobbingcomb: dressed('sobbing', 'combed', { eyes: ['Babycrysobing__Rightside'] }),
});
