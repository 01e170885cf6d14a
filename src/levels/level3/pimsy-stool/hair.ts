/** Her hair on its way: wet and tangled, then dry and standing out all round, and at last combed smooth. */
import type { PictureId } from '../../../../art/list.ts';
import { FACE, HAIR } from '../../../characters/pimsy/costume/head.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import type { Spot } from '../../../library/geometry.ts';
import type { ClipName } from '../../../library/names.ts';
import { trickling } from '../water.ts';

type Side = 'left' | 'right';

/** Degrees, clockwise, by which hanging hair swings away from her head. */
const outwards = (side: Side, degrees: number): number => (side === 'left' ? degrees : -degrees);

/**
 * The long strands, front first as in `HAIR`: the clip of each, and by how many degrees it stands out once it has been
 * blown dry. Less so on the picture's right, where it would hide the comb on the table.
 */
const STRANDS = {
  left: [['Symbol36a', 2], ['Symbol35a', 14], ['Symbol37a', 9], ['Symbol41a', 20], ['Symbol38a', 8], ['Symbol39a', 29], ['Symbol40a', 20]],
  right: [
    ['Symbol30a', 1],
    ['Symbol29a', 9],
    ['Symbol34a', 6],
    ['Symbol25a', 14],
    ['Symbol26a', 15],
    ['Symbol24a', 22],
    ['Symbol28a', 8],
    ['Symbol27a', 11],
  ],
} as const satisfies Record<Side, readonly (readonly [ClipName, number])[]>;

/** A piece of hair where it lies when combed, and its turn while it stands out. */
export type Piece = Drawn & { turn: number; ruffled: number };

export const strands = (side: Side): Piece[] =>
  STRANDS[side].map(([of, degrees], index) => {
    const { turn = 0, ...strand } = HAIR[side][index]!;
    return { ...strand, of, turn, ruffled: turn + outwards(side, degrees) };
  });

export const LOCK_BOX = [-24, -6, 48, 106] as const;

/** A wavy lock that hangs from its origin. Its two drawings take turns in the wind. */
const fluttering = (frames: number, first: PictureId, second: PictureId) => ({
  frames,
  parts: [first, second].map((of, index): Drawn => ({ ...fitted(of, LOCK_BOX), on: index ? [3, frames - 1] : [0, 2] })),
});

const lock = (of: ClipName, [x, y]: Spot, turn: number, ruffled: number, scale = 1): Piece => ({
  of,
  frame: 0,
  x,
  y,
  scale,
  turn,
  ruffled,
});

/** Locks that stray from her dry hair. All but those on the fringe grow from behind her head. */
export const STRAYS = {
  left: [lock('hair01d', [-66, -50], 10, 66, .9), lock('hair01c', [-86, -14], 2, 48, .85)],
  right: [lock('hair01a', [70, -46], -10, -72), lock('hair01b', [86, -10], -2, -50, .9)],
  crown: [lock('hair01a', [-8, -66], -100, -140, .9), lock('hair01b', [0, -66], -110, -166, .74)],
  fringe: [lock('hair01c', [20, -92], 0, 30, 1.06), lock('hair01b', [40, -78], -14, -32, .86), lock('hair01d', [-34, -82], 14, 52, .9)],
};

export const FRINGE: Drawn = { ...HAIR.fringe, of: 'Symbol42a' };
export const CAP: Drawn = { ...HAIR.cap, of: 'Symbol43a' };

for (const side of ['left', 'right'] as const) {
  define(Object.fromEntries(STRANDS[side].map(([clip], index) => [clip, picture(HAIR[side][index]!.of as PictureId)])));
}

define({
  Symbol42a: picture(HAIR.fringe.of),
  Symbol43a: picture(HAIR.cap.of),
  hair01a: fluttering(6, '_295', '_296'),
  hair01b: fluttering(7, '_293', '_294'),
  hair01c: fluttering(6, '_289', '_290'),
  hair01d: fluttering(6, '_291', '_292'),

  /** Her face with her wet hair. */
  Babyface1pony: { parts: [{ of: 'dropsInFront' }, { of: '_277', y: 6, scale: 1.01, centred: true }] },
  dropsInFront: trickling(
    [[-74, -60], [-108, -10], [-106, 100]],
    [[30, -84], [36, -50], [31, -22]],
    [[92, -20], [110, 30], [104, 108]],
    [[-36, -82], [-58, -56], [-66, -18]],
    [[-100, 0], [-112, 50], [-120, 84]],
    [[66, -68], [110, -16], [118, 86]],
  ),
  /** Her face alone, and the combed hair that lies over it. */
  Babyface1ponycopy: { frames: 5, parts: [FACE] },
  Babyface1ponycopy2: { parts: [HAIR.fringe, ...HAIR.left, ...HAIR.right, HAIR.cap] },
});
