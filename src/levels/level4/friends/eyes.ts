/** The friends' eyes: both in one clip, in the measure of the drawing. They blink, glance about and weep. */
import type { Box } from '../../../../art/kit/ink.ts';
import type { PictureId } from '../../../../art/list.ts';
import { halfOpenEye, openEye, type Opening } from '../../../characters/pimsy/openings.ts';
import type { Place, Span } from '../../../kit/definition.ts';
import { outline } from '../../../kit/drawing.ts';
import { blink, type Eye, type Rhythm } from '../../../library/blink.ts';
import type { Clips, Drawn } from '../../../library/define.ts';
import { fitted, hinged } from '../../../library/fitted.ts';
import type { Spot } from '../../../library/geometry.ts';
import type { Keys } from '../../../library/keys.ts';
import type { ClipName } from '../../../library/names.ts';
import { within } from '../../../library/places.ts';

/** A clip and the one picture that it shows. All are drawn about their origin, for the eye on the picture's left. */
type Piece = readonly [clip: ClipName, picture: PictureId];

export interface Face {
  /** Turned to the picture's left, the far eye is narrower. */
  view: keyof typeof VIEWS;
  opening: Opening;
  lids: readonly [open: Piece, half: Piece, closed: Piece];
  iris: Piece;
  brow: Piece;
  /** The soft shade in which each eye lies. */
  socket?: PictureId;
  /** A fine fold of skin by each eye. */
  fold?: readonly [picture: PictureId, where: 'above' | 'below'];
  /** The usual length of the loop, and its blink. */
  frames: number;
  rhythm: Rhythm;
}

/** The middle of each eye, its share of the full width, and how far from its middle the iris rests. */
const VIEWS = {
  front: [{ x: -38, narrow: 1, inward: 1.4 }, { x: 38, narrow: 1, inward: -1.4 }],
  turned: [{ x: -58, narrow: .78, inward: 0 }, { x: 10, narrow: 1, inward: -1.6 }],
} as const;
const EYE_LEVEL = -49;

/** How far a brow's inner end is lifted, in degrees, how high it stands above the eye, and its arch: a worried one sags. */
const BROWS = {
  level: { lift: -3, above: 13.5, arch: 1 },
  raised: { lift: 5, above: 17, arch: 1 },
  sad: { lift: 24, above: 12, arch: -1 },
  tense: { lift: 29, above: 14, arch: -1 },
  angry: { lift: -20, above: 9, arch: 1 },
};
const BROW_DIPS = { open: 0, half: 1.6, closed: 3.6 };

export const eyeBoxes = ({ wide, up, down }: Opening) => ({
  lid: [-wide - 12, -up - 9, 2 * wide + 17, up + down + 13],
  iris: [-wide, -down - 3, 2 * wide, 2 * down + 6],
  brow: [-16, -6, 32, 12],
  above: [-8, -up - 11, 26, 9],
  below: [-14, down + 1, 28, 7],
  socket: [-wide - 10, -up - 14, 2 * wide + 20, up + down + 22],
} satisfies Record<string, Box>);

const piece = ([clip, id]: Piece, box: Box, ...more: Drawn[]): Clips => ({ [clip]: { parts: [fitted(id, box), ...more] } });

/** To be defined: the three lids, which two friends may share... */
export function lidClips({ lids, opening, fold }: Face): Clips {
  const boxes = eyeBoxes(opening);
  const folds = fold ? [fitted(fold[0], boxes[fold[1]])] : [];
  return Object.assign({}, ...lids.map((lid) => piece(lid, boxes.lid, ...folds)));
}

/** ...and a friend's own iris and brow. */
export const irisAndBrowClips = ({ iris, brow, opening }: Face): Clips => ({
  ...piece(iris, eyeBoxes(opening).iris),
  ...piece(brow, eyeBoxes(opening).brow),
});

export interface Gaze extends Partial<Pick<Face, 'frames' | 'rhythm'>> {
  brows?: keyof typeof BROWS;
  /** Another clip for the brows. */
  brow?: ClipName;
  /** How far from straight ahead the irises rest; 6 is a clear look to one side. */
  look?: Spot;
  /** Where they jump to after the blink, by frame. */
  glance?: Keys<Spot>;
  tears?: true;
  /** Shut, they arch upward with laughter. */
  merry?: true;
}

/** Now wide open, now squeezed shut with joy. Each friend has frames of their own for it, so that a row never does it as one. */
export const joyful = (frames: number, [shut, open]: Span): Gaze => ({
  merry: true,
  brows: 'raised',
  frames,
  rhythm: { 0: 'open', [shut]: 'closed', [open]: 'open' },
});

/** The closed lid upside down, without its fold. */
const laughing = ({ lids: [, , [, closed]], opening }: Face, { x, scale: [across] }: { x: number; scale: Spot }): Drawn =>
  within({ x, y: EYE_LEVEL + 9, scale: [across, -1.25] }, fitted(closed, eyeBoxes(opening).lid));

export function eyes(face: Face, { frames = face.frames, rhythm = face.rhythm, brows = 'level', look = [0, 0], ...gaze }: Gaze = {}) {
  const { opening } = face;
  const { lift, above, arch } = BROWS[brows];
  const both = VIEWS[face.view].map(({ x, narrow, inward }, right) => {
    const side = right ? -1 : 1;
    const place = { x, y: EYE_LEVEL, scale: [side * narrow, 1] } satisfies Place;
    const looking = ([across, down]: Spot): Place => ({ x: x + (inward + across) * narrow, y: EYE_LEVEL - .6 + down });
    const browLevel = EYE_LEVEL - opening.up - above;
    const [open, half, closed] = face.lids.map(([of]): Drawn => ({ of, ...place }));
    const eye: Eye = {
      lids: [open!, half!, gaze.merry ? laughing(face, place) : closed!],
      openings: [{ of: outline(openEye(opening)), ...place }, { of: outline(halfOpenEye(opening)), ...place }],
      // Never mirrored: the light comes from one side.
      iris: { of: face.iris[0], ...looking(look), scale: [narrow, 1] },
      glance: Object.fromEntries(Object.entries(gaze.glance ?? {}).map(([frame, to]) => [frame, looking(to)])),
      brow: { of: gaze.brow ?? face.brow[0], x, y: browLevel, scale: [side * narrow, arch], turn: -side * lift },
      lowered: Object.values(rhythm).slice(1).map((lid) => ({ y: browLevel + BROW_DIPS[lid] })),
    };
    return { eye, place };
  });
  const tears = both.map(({ place }): Drawn => ({ of: 'Symbol38', ...place, y: EYE_LEVEL + opening.down }));
  const clip = blink(frames, both.map(({ eye }) => eye), gaze.tears && tears, rhythm);
  if (!face.socket) return clip;
  const socket = hinged(fitted(face.socket, eyeBoxes(opening).socket));
  const sockets = both.map(({ place }) => within(place, socket));
  return { ...clip, parts: [...clip.parts, ...sockets] };
}
