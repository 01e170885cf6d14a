/** She shuts her eyes, and the brush strokes one lid and then the other, outwards. The green grows under its tip. */
import { act } from '../../../characters/figure.ts';
import { LIDS } from '../../../characters/pimsy/make-up.ts';
import type { Key } from '../../../kit/definition.ts';
import { circle, outline } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { ask, step3 } from '../cast.ts';
import { BRUSH_TIP } from '../dressing.ts';
import { dressed, look, RIG, SHUT } from '../rig.ts';

/** Frames for each lid: the brush comes down on it, strokes it, and lifts off. */
const STROKE = { down: 3, middle: 11, end: 19, frames: 24 } as const;
const DONE = 2 * STROKE.frames;
/** From the middle of an eye to its corners. */
const CORNER = 22;
const WINDOW = 36;

/** The eye on the picture's left, -1, or right, 1. */
type Side = -1 | 1;
const eyeAt = (side: Side) => LIDS[side < 0 ? 0 : 1];
const startOf = (side: Side): number => (side < 0 ? 0 : STROKE.frames);

function brush(side: Side): Drawn {
  const [{ x, y }, start] = [eyeAt(side), startOf(side)];
  const tip = (outwards: number, above: number, lean: number): Key => ({ x: x + side * outwards, y: y - above, turn: -side * lean });
  return {
    of: 'Greeneyeshcopy',
    frame: 1,
    pivot: BRUSH_TIP,
    scale: [side * 1.35, 1.35],
    ...tip(-CORNER, 20, 50),
    on: [start, start + STROKE.frames - 1],
    glide: {
      [start + 1]: {},
      [start + STROKE.down]: tip(-CORNER + 4, 12, 44),
      [start + STROKE.middle]: tip(0, 16, 34),
      [start + STROKE.end]: tip(CORNER - 2, 12, 24),
      [start + STROKE.frames - 1]: { ...tip(CORNER + 12, 18, 36), ease: 1 },
    },
  };
}

/** A round window slides over the lid, its edge under the brush's head. */
function green(side: Side): Drawn {
  const [{ x, y }, start] = [eyeAt(side), startOf(side)];
  const edge = (outwards: number): Key => ({ x: x + side * outwards });
  return {
    of: 'Eyelid1',
    x,
    y,
    on: [start + 1, DONE],
    alpha: 0,
    glide: { [start + 1]: {}, [start + STROKE.down]: { alpha: .5 }, [start + STROKE.middle]: { alpha: 1 } },
    mask: {
      of: outline(circle(-side * WINDOW, 0, WINDOW)),
      y,
      ...edge(-CORNER + 12),
      glide: { [start + STROKE.down]: {}, [start + STROKE.end]: edge(CORNER + 16) },
    },
  };
}

const SIDES = [-1, 1] as const;

define({
  bodyBabyapplygreensh: {
    ...act(RIG, {
      ...look('still', 'band', { rest: { eyes: SHUT }, front: SIDES.map(brush), onSkin: SIDES.map(green) }),
      frames: 80,
    }),
    scripts: {
      [DONE]: () => step3().drag_brush.gotoAndStop(0),
      [DONE + 1](me) {
        me.stop();
        ask('h_lipstick', 'Expnormalshadow');
      },
    },
  },

  bodyBabynormalwitheyelid: dressed('normal', 'lids'),
  bodyBabywatchtenseeyelid: dressed('tense', 'lids'),
  bodyBabysobbingeyelid: dressed('sobbing', 'lids'),
  bodyBabyhappywitheyelid: dressed('watch', 'lids'),
});
