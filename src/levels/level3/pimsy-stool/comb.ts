/** Three strokes of the comb smooth her hair: on the picture's right, on its left, and over the fringe. */
import { body } from '../../../characters/figure.ts';
import { FACE, STRAND } from '../../../characters/pimsy/costume/head.ts';
import { hush, sounds } from '../../../controller/state.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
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
const comb = ([start, down, sprung, end]: Stroke, from: Omit<Drawn, 'of'>, to: Omit<Drawn, 'of'>): Drawn => ({
  of: 'combcopya',
  scale: .845,
  ...from,
  on: [start, end],
  glide: { ...(start > 0 && { [start]: {} }), [down]: { ...to, ease: 1 }, [sprung]: {}, [end]: { alpha: 0 } },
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
  on: [0, down - 8],
  glide: { ...(start > 0 && { [start]: {} }), [down - 8]: { turn: lock.turn, scale: .4, ease: .5 } },
});

const [FRINGE_ACROSS, FRINGE_ALONG] = FRINGE.scale as readonly [number, number];
const scrape = (): void => void (sounds.combSND = playSound('CombSound'));
const quiet = (): void => hush('combSND');

define({
  /** Its teeth are at the left, its handle at the right. */
  combcopya: picture('_317_', { scale: .674, centred: true }),

  Babyface1ponycopy3a: {
    frames: 129,
    parts: [
      comb(TOP, { x: 16, y: -116, turn: -4 }, { y: -38, turn: 0 }),
      comb(LEFT, { x: -116, y: -66, turn: 14, mirror: true }, { x: -136, y: 118, turn: -6 }),
      comb(RIGHT, { x: 116, y: -66, turn: -14 }, { x: 136, y: 118, turn: 6 }),
      {
        ...FRINGE,
        glide: {
          [TOP[0]]: {},
          [TOP[1]]: { scale: [FRINGE_ACROSS, FRINGE_ALONG * 1.1], ease: 1 },
          [TOP[3]]: { scale: FRINGE.scale, ease: 1 },
        },
      },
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

  bodyBabynormalhaircomb: {
    ...body(RIG, look('still', 'dress', { rest: { face: { of: 'Babyface1ponycopy3a', name: undefined } } })),
    frames: 25,
  },
  bodyBabynormalcombhair: dressed('normal', 'combed'),
  bodyBabywatchtensecomb: dressed('tense', 'combed'),
  bodyBabysobbingcomb: dressed('sobbing', 'combed', { eyes: ['Babycrysobing__Rightside'] }),
});
