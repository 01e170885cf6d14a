/** Pimsy cuts a drop from each flat liner, and a fringe from the blue paper. */
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { game } from '../../../controller/state.ts';
import type { Span } from '../../../kit/definition.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { fleeting } from '../../../library/fleeting.ts';
import { turnTowards } from '../../../library/geometry.ts';
import { alternating } from '../../../library/keys.ts';
import type { ClipName } from '../../../library/names.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { ask, finish, send, step2 } from '../cast.ts';
import { twinkles } from '../twinkles.ts';
import { type Seated, seated } from './figure.ts';
import { cuttingHand, HANDS, heldBy, type Hold, HOLDS } from './hands.ts';
import { snipping } from './noises.ts';
import { FRINGE, lifted, piece, settling } from './pieces.ts';
import { AT_REST, type Moves } from './posture.ts';

/** The rim that falls off a liner. */
const scrap = (light: string, dark: string) => ({
  parts: [{
    of: draw({ d: 'M-29 -14Q-24 13 3 14Q21 13 29 0Q-6 8 -29 -14Z', fill: { linear: [-26.4, 0, 25.9, 0], stops: [[0, light], [1, dark]] } }),
  }],
});

// The three scraps share one shape and differ only in their colours. paper1 has a picture in pose
// 1 alone, and the other two poses stay empty.
define({
  dropcut: scrap('#ffd257', '#E89504'),
  dropcutcopy: scrap('#6fe8d8', '#14a0a8'),
  dropcutcopy2: scrap('#6ea4ff', '#2347c0'),
  paper1: poseSheet(3, { 1: { of: 'Symbol228' } }),
  paper1copy2: { frames: 3, parts: [{ of: 'Symbol228' }, { of: 'Bitmap13', centred: true, scale: .62 }] },
});

/* The liners. */

const SCISSORS_ASIDE = { x: -58, y: 94, turn: -34 };
/**
 * The same place serves her hand in ONE_SNIP and the liner that is lifted into it. They have to
 * agree on frame 9, when the lifted piece gives way to the hand that holds it.
 */
const HOLDING_UP = { x: 66, y: 92, turn: 45 };
/** Beside her cheek, where the wall sets it off. */
const SHOWING = { x: 88, y: 74, turn: -112 };
/** As far as she can reach; from there a drop slides the way that her fingers point. */
const LAYING = { x: 74, y: 124 };
/** She has hold of what lies before her, and has it up. */
const TAKING: Span = [3, 9];

/** What lay flat, as it is seen once it faces us. */
const TIPPED_UP = { liner: [1.33, 2.1], paper: [.6, 1.15] } as const;

/**
 * This part is common to all three liners and ends on 43; `then` and the laying down are added
 * after it. While the scissors work, from 9 to 20, the liner turns from 45 to 56 to meet them.
 */
const ONE_SNIP: Moves = {
  0: { left: SCISSORS_ASIDE },
  [TAKING[0]]: { bow: 13, tilt: 2, left: { x: -70, y: 84, turn: -42 }, right: { x: 48, y: 130, turn: 45 } },
  [TAKING[1]]: { bow: 7, lean: 1, tilt: 5, left: { x: -72, y: 88, turn: -58 }, right: HOLDING_UP },
  15: { left: { x: -60, y: 96, turn: -60 }, right: { ...HOLDING_UP, turn: 50 } },
  20: { tilt: 7, left: { x: -48, y: 104, turn: -62 }, right: { ...HOLDING_UP, turn: 56 } },
  26: { left: { x: -58, y: 98, turn: -44 } },
  37: { bow: -2, lean: 1, tilt: -4, left: SCISSORS_ASIDE, right: SHOWING },
  43: { bow: 0, tilt: -1, right: { ...SHOWING, turn: -124 } },
};

/**
 * The last eight frames are kept for laying the drop down, so the moves in `then` must end before
 * frames - 8. An `eyes` or `mouth` given here replaces the usual one as a whole and is not merged
 * with it.
 */
interface Cutting extends Pick<Seated, 'frames' | 'scripts' | 'eyes' | 'mouth'> {
  liner: 'gdcup1' | 'gcup1' | 'bcup1';
  hand: ClipName;
  /**
   * Where the drop sits in her hand. The twinkles and the start of the slide are both worked out
   * from it, so it has to fit the picture in `hand`.
   */
  hold: Hold;
  scrap: ClipName;
  /** The drop that she cuts, then those that lie there already. */
  drops: readonly ('cutgd' | 'cutg' | 'cutb')[];
  /** What she does with the drop before she lays it down. */
  then: Moves;
}

/** It comes loose on this frame and flutters down. */
const falling = (scrap: Drawn & { x: number; y: number }, from: number): Drawn =>
  fleeting(scrap, [from, from + 10], { 6: { y: scrap.y + 16, turn: -14, ease: -1 }, 10: { y: scrap.y + 30, turn: -24, alpha: 0 } });

/**
 * She lifts the liner, snips until the rim falls on 20, shows the drop, and lays it beside the
 * earlier ones. The times up to there are fixed, and those of the laying are counted back from the
 * end.
 */
function cutting({ frames, liner, hand, hold, scrap, drops, then, scripts, ...face }: Cutting) {
  // Only the first drop moves. The others are drawn lying still in their places throughout the
  // clip.
  const [drop, ...earlier] = drops.map((name) => piece(name));
  // With 66 frames she lays the drop down from 58 and is at rest on 65; with 99 frames these are
  // 91 and 98. The ending scripts of the callers use the last frame as a plain number, so a change
  // of `frames` has to be made there too.
  const [laid, last] = [frames - 8, frames - 1];
  // The turn is reckoned from her reach to the drop's own place, so each colour gets its own
  // angle.
  const laying = { ...LAYING, turn: turnTowards([LAYING.x, LAYING.y], [drop!.x, drop!.y]) };
  // It gives three pictures of the same hand: with the liner from frame 9, with the drop from 21,
  // and empty once the drop is laid.
  const holding = cuttingHand(hand);
  // The order of the spreads matters: later entries win. `scripts` comes after the snipping
  // noises, so one on the same frame would replace a noise, and the laying and AT_REST come last,
  // so `then` cannot displace them. The scissors are open on 0, shut on 12, open on 14, shut on 17
  // and open on 20, when the rim falls.
  return seated({
    frames,
    eyes: { 0: 'down', 33: 'beaming', 49: 'down' },
    mouth: { 30: MOUTH.laughing, 49: MOUTH.closed },
    ...face,
    scripts: { ...snipping([10, 20]), ...scripts },
    moves: { ...ONE_SNIP, ...then, [laid]: { bow: 15, lean: 5, tilt: 8, right: laying }, [last]: AT_REST },
    left: alternating([0, 12, 14, 17, 20], HANDS.openScissors, HANDS.shutScissors),
    putsAway: laid,
    right: { [TAKING[1]]: holding.liner, 21: holding.drop, [laid]: holding.emptied },
    held: [
      lifted(piece(liner), { ...heldBy(HOLDS.liner, HOLDING_UP), scale: TIPPED_UP.liner }, TAKING),
      falling({ of: scrap, x: 14, y: 150, scale: 1.4 }, 20),
    ],
    front: twinkles(heldBy(hold, SHOWING), 58, 36),
    lying: [settling(drop!, heldBy(hold, laying), [laid, last - 1], last), ...earlier],
  });
}

// The liners build on each other: gold, turquoise, blue. Each clip draws the drops cut before it,
// and the first two end by asking for the next liner.
define({
  bodyBabyaskgoldlinerscut: cutting({
    frames: 66,
    liner: 'gdcup1',
    hand: 'c_fingercopy3_1',
    hold: HOLDS.cutGold,
    scrap: 'dropcut',
    drops: ['cutgd'],
    then: { 49: { right: SHOWING } },
    scripts: {
      65: finish(() => {
        send({ cutgd: 0, drag_scissor: 0 });
        ask('h_gcup');
      }),
    },
  }),
  bodyBabyaskturquoisecut: cutting({
    frames: 66,
    liner: 'gcup1',
    hand: 'c_fingercopy4',
    hold: HOLDS.cutTurquoise,
    scrap: 'dropcutcopy',
    drops: ['cutg', 'cutgd'],
    then: { 49: { right: SHOWING } },
    scripts: {
      65: finish(({ cutgd }) => {
        // This clip drew the gold drop itself, so the stage's own has to be visible when the clip
        // gives way.
        cutgd.visible = true;
        send({ cutg: 0, drag_scissor: 0 });
        ask('h_bcup');
      }),
    },
  }),
  /** The last one she shows to her mother, who stops stapling to look. */
  bodyBabyaskbluecut: cutting({
    frames: 99,
    liner: 'bcup1',
    hand: 'c_fingercopy5',
    hold: HOLDS.cutBlue,
    scrap: 'dropcutcopy2',
    drops: ['cutb', 'cutg', 'cutgd'],
    then: {
      47: {},
      ...alternating([55, 63, 71, 79], { lean: -2, tilt: -5.5, right: { x: 90, y: 52, turn: -128 } }, { tilt: -2.3, right: SHOWING }),
      82: {},
    },
    eyes: { 0: 'down', 33: 'beaming', 52: 'mother', 82: 'down' },
    mouth: { 30: MOUTH.laughing, 82: MOUTH.closed },
    scripts: {
      // Her stitching clips draw their own band and strips, but the pausing one names none. The
      // stage's pieces therefore have to be visible, with the strips already stapled, before she
      // changes to withstepler. It falls on the frame of Pimsy's first wave with the drop.
      55() {
        const { eband1, tulle1 } = step2();
        eband1.visible = tulle1.visible = true;
        tulle1.strips.gotoAndStop('stapled');
        send({ mom: 'withstepler' });
      },
      98: finish(({ cutgd, cutg }) => {
        // Both earlier drops were drawn by this clip and go back to the stage together.
        cutgd.visible = cutg.visible = true;
        send({ cutb: 0 });
        game.responseTime = 0;
        send({ drag_scissor: 0, mom: 'sticktalk', pimsy3: 'lookmom' });
      }),
    },
  }),
});

/* The paper. */

const PAPER_UP = { x: 76, y: 104, turn: 66 };
/**
 * Her hand is here on 93, the very frame on which the fringe starts to slide, so the paper leaves
 * from her fingers.
 */
const LETTING_GO = { x: 50, y: 128, turn: 76 };
/** The scissors on their way up a strip: the first cut lies further from her than the second. */
const along = (cut: 0 | 1, depth: number) => ({ left: { x: -76 + depth, y: 112 - cut * 24 + depth * .1, turn: -70 } });
/** The scissors open and shut in turn. */
const SNIPS = [0, 12, 15, 18, 21, 23, 46, 58, 60, 63, 66];
/**
 * One falls each time the scissors shut: 12, 18 and 23 in the first cut, 58 and 63 in the second.
 * Their x goes round three places, so the five start at -10, 1, 12, -10 and 1.
 */
const SNIPPET = draw({ d: 'M-9 -3L9 -5L-6 5Z', fill: '#4a86f2' });

// Two cuts with a look at the paper between them. The first takes the scissors from x -68 to -50
// between 9 and 23, the second from -76 to -52 between 56 and 66, about 24 higher. The hand's
// picture follows the work: whole paper on 9, half cut on 18, fringe on 63, empty on 93.
define({
  bodyBabyshowcutbluepaper: seated({
    frames: 101,
    moves: {
      0: { left: SCISSORS_ASIDE },
      [TAKING[0]]: { bow: 13, right: { x: 72, y: 134, turn: 40 } },
      [TAKING[1]]: { bow: 8, lean: 2, tilt: 6, ...along(0, 8), right: PAPER_UP },
      23: along(0, 26),
      33: { left: { ...SCISSORS_ASIDE, x: -66 } },
      43: { bow: 0, lean: 0, tilt: -5, right: { ...PAPER_UP, y: 92, turn: 78 } },
      46: {},
      56: { bow: 8, lean: 2, tilt: 6, ...along(1, 0), right: PAPER_UP },
      66: along(1, 24),
      68: {},
      78: { bow: -1, lean: 0, tilt: -3, left: SCISSORS_ASIDE, right: { ...PAPER_UP, y: 90, turn: 88 } },
      84: {},
      93: { bow: 16, lean: -2, tilt: -4, right: LETTING_GO },
      100: AT_REST,
    },
    left: alternating(SNIPS, HANDS.openScissors, HANDS.shutScissors),
    putsAway: 86,
    right: { [TAKING[1]]: HANDS.paper, 18: HANDS.halfCut, 63: HANDS.fringe, 93: cuttingHand('c_fingercopy5').emptied },
    eyes: { 0: 'down', 72: 'beaming', 86: 'down' },
    mouth: { 70: MOUTH.laughing, 86: MOUTH.closed },
    held: [
      lifted(piece('bluepaper1'), { ...heldBy(HOLDS.paper, PAPER_UP), turn: PAPER_UP.turn - 90, scale: TIPPED_UP.paper }, TAKING),
      ...[12, 18, 23, 58, 63].map((frame, i) => falling({ of: SNIPPET, x: -10 + (i % 3) * 11, y: 150 }, frame)),
    ],
    // It fans out as it leaves her fingers.
    lying: [settling(FRINGE, { ...heldBy(HOLDS.paper, LETTING_GO), scale: [2.1, 4.6] }, [93, 99], 100)],
    scripts: {
      ...snipping([10, 23], [56, 66]),
      100: finish(({ fringe }) => {
        send({ drag_scissor: 0 });
        // The slide ends on 99 and the clip's own fringe lies in place on 100, so the stage's can
        // take over on this frame.
        fringe.visible = true;
        ask('h_glue');
      }),
    },
  }),
});
