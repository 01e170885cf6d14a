/** Pimsy cuts a drop from each flat liner, and a fringe from the blue paper. */
import { game } from '../../../controller/state.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { ask, step2 } from '../cast.ts';
import { AT_REST, MOUTH, type Moves, type Posture, type Seated, seated } from './figure.ts';
import { bringing, cuttingHand, HANDS, HOLDS } from './hands.ts';
import { FRINGE, piece } from './pieces.ts';
import { finish, snipping } from './tasks.ts';

/** The rim that falls off a liner. */
const scrap = (light: string, dark: string) => ({
  parts: [{
    of: draw({ d: 'M-29 -14Q-24 13 3 14Q21 13 29 0Q-6 8 -29 -14Z', fill: { linear: [-26.4, 0, 25.9, 0], stops: [[0, light], [1, dark]] } }),
  }],
});

const FRINGE_PICTURE: Drawn = { of: '_223', x: -.9, y: -15, scale: .452 };

define({
  dropcut: scrap('#ffd257', '#E89504'),
  dropcutcopy: scrap('#6fe8d8', '#14a0a8'),
  dropcutcopy2: scrap('#6ea4ff', '#2347c0'),
  paper1: poseSheet(3, { 1: FRINGE_PICTURE }),
  paper1copy2: { frames: 3, parts: [FRINGE_PICTURE, { of: 'Bitmap13', x: -.5, y: -13.7 }] },
});

/* ---------- the liners ---------- */

const HOLDING_UP: Posture = { bow: 2, lean: 0, tilt: 0, left: { x: -70, y: 88, turn: -38 }, right: { x: 56, y: 80, turn: 58 } };
const SCISSORS_ASIDE = { x: -68, y: 96, turn: -14 };

const ONE_SNIP: Moves = {
  0: HOLDING_UP,
  10: { bow: 9, lean: 1, tilt: 5, left: { x: -60, y: 80, turn: -58 }, right: { x: 48, y: 82, turn: 64 } },
  15: { left: { x: -55, y: 83, turn: -60 } },
  20: { tilt: 7, left: { x: -45, y: 88, turn: -62 } },
  30: { left: { x: -62, y: 96, turn: -30 } },
  40: { ...HOLDING_UP, left: SCISSORS_ASIDE },
};

interface Cutting extends Pick<Seated, 'frames' | 'scripts' | 'eyes' | 'mouth'> {
  hand: ClipName;
  scrap: ClipName;
  /** The drop that she cuts, then those that lie there already. */
  drops: readonly ('cutgd' | 'cutg' | 'cutb')[];
  /** What she does with the drop before she lays it down. */
  then: Moves;
}

function cutting({ frames, hand, scrap, drops, then, scripts, ...face }: Cutting) {
  const [drop, ...earlier] = drops.map((name) => piece(name));
  const laid = frames - 8;
  const holding = cuttingHand(hand);
  return seated({
    frames,
    mouth: { 30: MOUTH.laughing, 49: MOUTH.closed },
    ...face,
    scripts: { ...snipping([10, 20]), ...scripts },
    moves: {
      ...ONE_SNIP,
      ...then,
      [laid]: { bow: 17, lean: 5, tilt: 8, right: bringing(HOLDS.cutDrop, drop!) },
      [frames - 1]: { ...AT_REST, left: SCISSORS_ASIDE },
    },
    left: { 0: HANDS.openScissors, 15: HANDS.shutScissors, 20: HANDS.openScissors },
    right: { 0: holding.liner, 21: holding.drop, [laid]: holding.emptied },
    held: [{
      of: scrap,
      x: 6,
      y: 110,
      on: [20, 30],
      jump: { 20: {} },
      glide: { 26: { y: 128, turn: -14, ease: -1 }, 30: { y: 146, turn: -24, alpha: 0 } },
    }],
    lying: [{ ...drop!, on: [laid, frames - 1] }, ...earlier],
  });
}

define({
  bodyBabyaskgoldlinerscut: cutting({
    frames: 66,
    hand: 'c_fingercopy3_1',
    scrap: 'dropcut',
    drops: ['cutgd'],
    then: { 49: {} },
    scripts: {
      65: finish(({ cutgd, drag_scissor }) => {
        cutgd.gotoAndStop(0);
        drag_scissor.gotoAndStop(0);
        ask('h_gcup');
      }),
    },
  }),
  bodyBabyaskturquoisecut: cutting({
    frames: 66,
    hand: 'c_fingercopy4',
    scrap: 'dropcutcopy',
    drops: ['cutg', 'cutgd'],
    then: { 49: {} },
    scripts: {
      65: finish(({ cutgd, cutg, drag_scissor }) => {
        cutgd.visible = true;
        cutg.gotoAndStop(0);
        drag_scissor.gotoAndStop(0);
        ask('h_bcup');
      }),
    },
  }),
  /** The last one she shows to her mother, who stops stapling to look. */
  bodyBabyaskbluecut: cutting({
    frames: 99,
    hand: 'c_fingercopy5',
    scrap: 'dropcutcopy2',
    drops: ['cutb', 'cutg', 'cutgd'],
    then: {
      47: {},
      55: { bow: 0, lean: -2, tilt: -5.5, right: { x: 26, y: 70, turn: 100 } },
      63: { tilt: -2.3 },
      71: { tilt: -5.5 },
      78: { tilt: -2.3 },
      83: { lean: 0, tilt: 0, right: HOLDING_UP.right },
    },
    eyes: { 0: 'down', 55: 'mother', 82: 'down' },
    mouth: { 30: MOUTH.laughing, 82: MOUTH.closed },
    scripts: {
      55: () => {
        const { eband1, tulle1, mom } = step2();
        eband1.visible = tulle1.visible = true;
        mom.gotoAndStop('withstepler');
      },
      98: finish(({ cutgd, cutg, cutb, drag_scissor, mom, pimsy3 }) => {
        cutgd.visible = cutg.visible = true;
        cutb.gotoAndStop(0);
        game.responseTime = 0;
        drag_scissor.gotoAndStop(0);
        mom.gotoAndStop('sticktalk');
        pimsy3.gotoAndStop('lookmom');
      }),
    },
  }),
});

/* ---------- the paper ---------- */

const PAPER_UP: Posture = { ...HOLDING_UP, left: { x: -72, y: 80, turn: -40 }, right: { x: 58, y: 88, turn: 42 } };
const OVER_PAPER = { bow: 6, lean: 2, tilt: 6, right: { x: 50, y: 90, turn: 38 } };
/** The scissors on their way down a strip: the first cut lies further right than the second. */
const along = (cut: 0 | 1, depth: number) => ({ left: { x: -42 - cut * 8 + depth, y: 71 + cut * 9 + depth * .8, turn: -52 } });
const LETTING_GO = 40;

define({
  bodyBabyshowcutbluepaper: seated({
    frames: 101,
    moves: {
      0: PAPER_UP,
      10: { ...OVER_PAPER, ...along(0, 0) },
      15: along(0, 4),
      23: along(0, 11),
      33: { left: PAPER_UP.left },
      43: PAPER_UP,
      46: {},
      56: { ...OVER_PAPER, ...along(1, 0) },
      66: along(1, 11),
      68: {},
      81: { ...PAPER_UP, left: SCISSORS_ASIDE },
      84: {},
      93: { bow: 16, lean: -2, tilt: -4, right: bringing(HOLDS.paper, piece('fringe'), LETTING_GO) },
      100: { ...AT_REST, left: SCISSORS_ASIDE },
    },
    left: Object.fromEntries([0, 15, 20, 23, 46, 61, 66].map((frame, i) => [frame, i % 2 ? HANDS.shutScissors : HANDS.openScissors])),
    right: { 0: HANDS.paper, 66: HANDS.fringe, 93: cuttingHand('c_fingercopy5').emptied },
    mouth: { 70: MOUTH.laughing, 86: MOUTH.closed },
    // It settles as it leaves her fingers.
    lying: [{
      ...FRINGE,
      on: [93, 100],
      jump: { 93: { turn: LETTING_GO - HOLDS.paper.level, scale: [1, 1.5] } },
      glide: { 98: { turn: 0, scale: 1, ease: 1 } },
    }],
    scripts: {
      ...snipping([10, 23], [56, 66]),
      100: finish(({ drag_scissor, fringe }) => {
        drag_scissor.gotoAndStop(0);
        fringe.visible = true;
        ask('h_glue');
      }),
    },
  }),
});
