/**
 * Grown-up eyes. One eye is drawn, the picture's left one; the other is its mirror image, narrower
 * where the head is turned away. Each clip draws one eye to one side of the point between the two.
 */
import type { ClipDefinition, Key, Mask, Place } from '../../kit/definition.ts';
import { draw, outline } from '../../kit/drawing.ts';
import { blink, type Rhythm } from '../../library/blink.ts';
import type { Drawn } from '../../library/define.ts';
import { bothScales } from '../../library/geometry.ts';
import type { SymbolName } from '../../library/names.ts';

type Piece = Place & { of: SymbolName };
/** The pictures of an eye, placed by their middles about the middle of the eye. */
export interface EyePictures {
  open: Piece;
  half: Piece;
  closed: Piece;
  iris: Piece;
  brow: Piece;
  /** Stays behind every lid. */
  socket?: Piece;
}

const MOTHERS = {
  open: { of: '_68', x: -4, y: -3, scale: [.3, .525] },
  half: { of: '_69', x: -4, y: -3, scale: [.328, .575] },
  closed: { of: '_70', x: -4, y: -3, scale: [.375, .512] },
  iris: { of: '_73', x: 0, y: -.5, scale: [.34, .37] },
  brow: { of: '_72', x: -3, y: -26, scale: [.2, .26] },
  socket: { of: '_71', x: 0, y: -3, scale: .5 },
} as const satisfies EyePictures;
/** Her brow when she is frightened. */
export const WORRIED: EyePictures = { ...MOTHERS, brow: { of: '_114', x: -2, y: -25, scale: .62 } };

/** The lower lid, from the outer corner to the inner one. It is flat, for her cheeks smile. */
const LOWER_LID = 'C-16 9.4-9 12.4 0 12.4C8 12.4 14 10.4 16.5 6.4Z';
/** What the iris is seen through. The upper lid always lies on it: white above the iris would be a stare. */
export const OPENINGS = {
  open: `M16.5 6.4C16.8-6.6 9.4-13.4-1-13.4C-10.4-13.4-17-7-18.5 2.6${LOWER_LID}`,
  half: `M16.5 6.4C14.6-1.4 8-5.2-1-5.2C-9-5.2-15.4-2.6-18.5 2.6${LOWER_LID}`,
};
const [OPEN, HALF] = [outline(OPENINGS.open), outline(OPENINGS.half)];

export interface EyeLook {
  /** The middle of the eye. */
  x: number;
  y: number;
  /** Its size, across and down. Mirrored is the eye on the picture's right. */
  scale: readonly [number, number];
  mirror?: true;
  /** Whoever places the clip mirrors it. */
  placedMirrored?: true;
  /** How far the iris looks to the picture's right and down. */
  gaze?: readonly [right: number, down: number];
  /** She looks down: the lid stays lowered between the blinks. */
  downcast?: true;
  /** How much lower than at rest the brow stands with each lid after the first. */
  lowered: readonly number[];
  pictures?: EyePictures;
}

type Seat = Pick<EyeLook, 'x' | 'y' | 'scale' | 'mirror'>;

function placePiece({ x, y, scale: [across, down], mirror }: Seat, { of, x: right = 0, y: under = 0, scale = 1 }: Piece): Drawn {
  const [wide, high] = bothScales(scale);
  const side = mirror ? -across : across;
  return { of, centred: true, x: x + right * side, y: y + under * down, scale: [wide * across, high * down], ...(mirror && { mirror }) };
}

/** Grown-up lids pass the half closed stage on the way down and on the way up. */
export function eye(frames: number, rhythm: Rhythm, look: EyeLook): ClipDefinition<SymbolName> {
  const { x, y, scale: [across, down], mirror, placedMirrored, gaze = [0, 0], downcast, lowered, pictures = MOTHERS } = look;
  const piece = (picture: Piece): Drawn => placePiece(look, picture);
  const opening = (of: Mask['of']): Mask => ({ of, x, y, scale: [mirror ? -across : across, down] });
  // The lights in the iris are on the same side in both eyes.
  const { mirror: _, ...iris } = piece(pictures.iris);
  const brow = piece(pictures.brow);
  const loop = blink(
    frames,
    [{
      lids: [piece(downcast ? pictures.half : pictures.open), piece(pictures.half), piece(pictures.closed)],
      openings: [opening(downcast ? HALF : OPEN), opening(HALF)],
      iris: { ...iris, x: iris.x! + gaze[0], y: iris.y! + gaze[1], ...(placedMirrored && { mirror: true }) },
      brow,
      lowered: lowered.map((by): Key => ({ y: brow.y! + by })),
    }],
    [],
    rhythm,
  );
  return { ...loop, parts: [...loop.parts, ...(pictures.socket ? [piece(pictures.socket)] : [])] };
}

/** What is left open under a lid that curves down. */
const CRESCENT = 'M16-.6C11 3.6 6 5 0 5S-12 3.4-18.5-1.4C-15 9.6-9 14.4 0 14.4C8 14.4 13.4 10 16-.6Z';

/** On the work in her hands: the lid curves down like a shut one, and the iris looks out from under it. */
export function loweredEye(frames: number, rhythm: Rhythm, { right, ...seat }: Seat & { right: number }): ClipDefinition<SymbolName> {
  const { closed, iris, brow, socket } = MOTHERS;
  const { x, y, scale: [across, down], mirror } = seat;
  const lashes = (lower: number, curve: number) => placePiece(seat, { ...closed, y: lower, scale: [.39, closed.scale[1] * curve] });
  const opening = { x, y, scale: [mirror ? -across : across, down] } as const;
  const shut = Object.entries(rhythm).findIndex(([, lid]) => lid === 'closed');
  const [shuts, opens] = Object.keys(rhythm).map(Number).slice(shut) as [number, number];
  const open = [[0, shuts - 1], [opens, frames - 1]] as const;
  const { mirror: _, ...ball } = placePiece(seat, iris);
  return {
    frames,
    parts: [
      placePiece(seat, { ...brow, y: -21.5 }),
      { ...lashes(-8.4, .96), on: open },
      { ...lashes(-2, 1.05), on: [shuts, opens - 1] },
      { ...ball, x: ball.x! + right, y: ball.y! + 7.4, on: open, mask: { of: outline(CRESCENT), ...opening } },
      { of: draw({ d: CRESCENT, fill: '#fff8f6', stroke: 'rgba(236,146,112,0.7)', width: 1.3 }), ...opening, on: open },
      placePiece(seat, { ...socket, y: 1 }),
    ],
  };
}

/** Shut with laughter: the closed lashes arch upward, under a lifted brow. */
export function laughingEye(seat: Seat): ClipDefinition<SymbolName> {
  const { closed, brow, socket } = MOTHERS;
  const arch = { ...closed, y: 10, scale: [closed.scale[0], -closed.scale[1] * 1.2] } as const;
  return { parts: [arch, { ...brow, y: -24.5 }, { ...socket, y: 1 }].map((piece) => placePiece(seat, piece)) };
}
