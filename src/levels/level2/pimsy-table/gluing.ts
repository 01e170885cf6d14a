/** Pimsy drips glue on the drops, on the fringe and on the top. */
import type { Span } from '../../../kit/definition.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { bothScales } from '../../../library/geometry.ts';
import { within } from '../../../library/places.ts';
import { ask, finish, type Level2Labels, type Step2 } from '../cast.ts';
import { glueDrop } from '../glue-drop.ts';
import { EYE_SPOTS, FRINGE_SPOTS } from '../things/feather.ts';
import { SPOT_RADIUS, TOP_SPOTS } from '../things/glue.ts';
import { seated } from './figure.ts';
import { bringing, HANDS, HOLDS } from './hands.ts';
import { dripping } from './noises.ts';
import { FRINGE, type Lying, piece } from './pieces.ts';
import { AT_REST, type Moves, type Posture } from './posture.ts';

/**
 * Each stroke ends in this posture, so the next one can start from it.
 */
const BOTTLE_UP: Posture = { ...AT_REST, left: { x: -60, y: 96, turn: -116 } };
/** How high over its spot she holds the nozzle. On the top the spots lie close: no drop must pass the one before. */
const FALL = { usual: 26, short: 14 };

/**
 * The spans follow one another: the tip ends before the drip begins, and the lift starts no
 * earlier than the frame on which the drop has spread. In a list of strokes, one lift ends before
 * the next tip starts.
 */
interface Stroke {
  spot: Lying;
  /** She tips the bottle; a drop drips; she lifts the bottle again. */
  tips: Span;
  /**
   * From the first swelling to the frame on which the glue lies spread. The dripping noise is
   * timed by the same span.
   */
  drips: Span;
  lifts: Span;
}

/**
 * She bows further for a spot lower in the picture: 2 at a height of 150, 11 at 170. The empty
 * move at the start of the tip holds the posture she has until then, so she does not drift towards
 * the spot early.
 */
function stroke({ spot, tips, drips: [swells, spread], lifts }: Stroke, fall: number, last: number): { moves: Moves; glue: Drawn[] } {
  const nozzle = { x: spot.x, y: spot.y - fall };
  const tipped = { bow: 2 + (spot.y - 150) * .45, lean: 2, tilt: 6, left: bringing(HOLDS.nozzle, nozzle) };
  const [across, down] = bothScales(spot.scale);
  // The last fifth of the drip is for spreading. A drip of 11 to 26 lands on 23 and one of 11 to
  // 20 on 18. The frame four before landing must not precede the swelling, so a drip needs at
  // least 5 frames. The lasting spot shows from `spread`, just after the drop's final frame.
  const lands = spread - Math.round((spread - swells) / 5);
  return {
    moves: { [tips[0]]: {}, [tips[1]]: tipped, [lifts[0]]: { tilt: 9 }, [lifts[1]]: BOTTLE_UP },
    glue: [
      { ...spot, on: [spread, last] },
      ...glueDrop({
        nozzle: [nozzle.x, nozzle.y],
        spot: [spot.x, spot.y],
        frames: [swells, lands - 4, lands, spread, spread - 1],
        size: 6,
        spreadsTo: [across * SPOT_RADIUS, down * SPOT_RADIUS],
      }),
    ],
  };
}

interface Gluing {
  frames: number;
  on: Drawn;
  strokes: readonly Stroke[];
  fall?: number;
  /** Shows the glued piece on the stage. */
  show(stage: Step2): void;
  next: Level2Labels['hint'];
}

/**
 * The moves of all strokes go into one record, where a later entry replaces an earlier one on the
 * same frame. The posture for frame 0 therefore comes last, or the first stroke's empty move would
 * stand there. Reversed, the glue of later strokes lies over that of earlier ones, and all of it
 * over the piece.
 */
function gluing({ frames, on, strokes, fall = FALL.usual, show, next }: Gluing) {
  const made = strokes.map((one) => stroke(one, fall, frames - 1));
  // Six frames before the last, which is one frame before the final lift ends in all the bodies
  // below: 36 of 43, 69 of 76, 98 of 105.
  const done = frames - 7;
  return seated({
    frames,
    moves: Object.assign({}, ...made.map(({ moves }) => moves), { 0: BOTTLE_UP, [frames - 1]: AT_REST }),
    left: { 0: HANDS.glue },
    putsAway: done,
    lying: [...made.flatMap(({ glue }) => glue).reverse(), on],
    scripts: {
      ...dripping(...strokes.map(({ drips }) => drips)),
      [frames - 1]: finish((stage) => {
        stage.drag_glue.gotoAndStop(0);
        show(stage);
        ask(next);
      }),
    },
  });
}

/**
 * `frame` is the eye without the new glue, as it lies under her hand; `glued` is the label on
 * which the stage's eye stops afterwards.
 */
const gluingEye = (frame: number, spot: Drawn, glued: string, next: Gluing['next']) => gluing({
  frames: 43,
  on: piece('cutgd11', frame),
  strokes: [{ spot: within(piece('cutgd11'), spot), tips: [0, 10], drips: [11, 26], lifts: [30, 37] }],
  show({ cutgd11 }) {
    cutgd11.visible = true;
    cutgd11.gotoAndStop(glued);
  },
  next,
});

/**
 * Spots are given within their piece; here they are brought to their places on the table, where
 * the nozzle has to find them.
 */
const onFringe = FRINGE_SPOTS.map((spot) => within(piece('fringe'), spot));
const onTop = TOP_SPOTS.map((spot) => within(piece('topglue'), spot));

define({
  bodyBabynormalglueapply: gluingEye(0, EYE_SPOTS.gold, 'gluegd', 'h_cutg'),
  bodyBabynormalglueapplycopy: gluingEye(2, EYE_SPOTS.turquoise, 'glueg', 'h_cutb'),
  bodyBabynormalglueapplyfringes: gluing({
    frames: 76,
    on: FRINGE,
    strokes: [
      { spot: onFringe[1]!, tips: [0, 10], drips: [11, 26], lifts: [28, 36] },
      { spot: onFringe[0]!, tips: [39, 49], drips: [50, 65], lifts: [65, 70] },
    ],
    show({ fringe }) {
      fringe.visible = true;
      fringe.gotoAndStop(1);
    },
    next: 'h_leaf1',
  }),
  bodyBabyglueapplyontshirt: gluing({
    frames: 105,
    on: piece('top11'),
    fall: FALL.short,
    strokes: [
      { spot: onTop[0]!, tips: [0, 10], drips: [11, 20], lifts: [21, 29] },
      { spot: onTop[1]!, tips: [35, 45], drips: [46, 55], lifts: [55, 63] },
      { spot: onTop[2]!, tips: [70, 80], drips: [81, 90], lifts: [90, 99] },
    ],
    // The glue on the top is a stage object of its own, so both have to be shown.
    show({ top11, topglue }) {
      top11.visible = topglue.visible = true;
    },
    next: 'h_topleaf',
  }),
});
