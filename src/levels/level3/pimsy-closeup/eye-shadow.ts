/** She shuts her eyes, and the brush strokes one lid and then the other, outwards. The green grows under its tip. */
import { act } from '../../../characters/figure.ts';
import { frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { LIDS } from '../../../characters/pimsy/make-up.ts';
import type { Key } from '../../../kit/definition.ts';
import { circle, outline } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { labelledSheet } from '../../../library/sheets.ts';
import { ask, finish, send } from '../cast.ts';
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

function stroke(side: Side): Record<number, Key> {
  const [{ x, y }, start] = [eyeAt(side), startOf(side)];
  const tip = (outwards: number, above: number, lean: number): Key => ({ x: x + side * outwards, y: y - above, turn: -side * lean });
  return {
    [start + STROKE.down]: { ...tip(-CORNER + 4, 6, 44), ease: .6 },
    [start + STROKE.middle]: tip(0, 11, 34),
    [start + STROKE.end]: tip(CORNER, 9, 24),
  };
}

/** It swings over her nose to the second lid, and leaves for the table. */
const BRUSH: Drawn = {
  of: 'Greeneyeshcopy',
  frame: 1,
  pivot: BRUSH_TIP,
  scale: 1.35,
  x: 6,
  y: -70,
  turn: -10,
  on: [0, DONE],
  glide: {
    ...stroke(-1),
    [STROKE.frames - 1]: { x: -30, y: -86, turn: 0, ease: -.5 },
    ...stroke(1),
    [DONE - 2]: { x: 220, y: -70, turn: -10, scale: 1.15, ease: -.8 },
    [DONE]: { x: 380, y: -10, turn: 0, scale: .7 },
  },
};

/** A round window slides over the lid, its edge under the brush's head. */
function green(side: Side): Drawn {
  const [eye, start] = [eyeAt(side), startOf(side)];
  const edge = (outwards: number): Key => ({ x: eye.x + side * outwards });
  return {
    ...eye,
    of: 'Eyelid1',
    on: [start + 1, DONE],
    alpha: 0,
    glide: { [start + 1]: {}, [start + STROKE.down]: { alpha: .5 }, [start + STROKE.middle]: { alpha: 1 } },
    mask: {
      of: outline(circle(-side * WINDOW, 0, WINDOW)),
      y: eye.y,
      ...edge(-CORNER + 12),
      glide: { [start + STROKE.down]: {}, [start + STROKE.end]: edge(CORNER + 20) },
    },
  };
}

const SIDES = [-1, 1] as const;

define({
  eyesOnThePalette: frontEyes({ look: [[4.2, 1.4], [4.4, 1.2]] }),
  followingEyes: labelledSheet<'ahead' | 'palette'>({ ahead: [{ of: 'Eyefrontblink' }], palette: [{ of: 'eyesOnThePalette' }] }),
  /** She watches while it is dabbed in the palette. */
  waitingForTheBrush: dressed('normal', 'band', { rest: { eyes: { of: 'followingEyes', name: 'eyes' } } }),

  bodyBabyapplygreensh: {
    ...act(RIG, {
      ...look('still', 'band', { rest: { eyes: SHUT }, front: [BRUSH], onSkin: SIDES.map(green) }),
      frames: 80,
    }),
    scripts: {
      [DONE]: () => send({ drag_brush: 0 }),
      [DONE + 1]: finish(() => ask('h_lipstick', 'Expnormalshadow')),
    },
  },

  bodyBabynormalwitheyelid: dressed('normal', 'lids'),
  bodyBabywatchtenseeyelid: dressed('tense', 'lids'),
  bodyBabysobbingeyelid: dressed('sobbing', 'lids'),
  bodyBabyhappywitheyelid: dressed('watch', 'lids'),
});
