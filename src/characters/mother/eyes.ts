/**
 * Grown-up eyes. One eye is drawn, the picture's left one; the other is its mirror image, narrower
 * where the head is turned away. Each clip draws one eye to one side of the point between the two.
 */
import type { ClipDefinition, Key, Mask, Place } from '../../kit/definition.ts';
import { outline } from '../../kit/drawing.ts';
import { blink, type Rhythm } from '../../library/blink.ts';
import type { Drawn } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';

type Piece = Place & { of: SymbolName };
/** The pictures of an eye, placed by their middles about the middle of the eye. */
export interface EyePictures {
  open: Piece;
  half: Piece;
  closed: Piece;
  iris: Piece;
  brow: Piece; /** Stays behind every lid. */
  socket?: Piece;
}

const MOTHERS = {
  open: { of: '_68', x: -4, y: -3, scale: [.3, .525] },
  half: { of: '_69', x: -4, y: -3, scale: [.328, .575] },
  closed: { of: '_70', x: -4, y: -3, scale: [.375, .512] },
  iris: { of: '_73', x: 0, y: -.5, scale: [.34, .37] },
  brow: { of: '_72', x: -3, y: -28.5, scale: .2 },
  socket: { of: '_71', x: 0, y: -3, scale: .5 },
} as const satisfies EyePictures;
/** Her brow when she is frightened. */
export const WORRIED: EyePictures = { ...MOTHERS, brow: { of: '_114', x: -2, y: -25, scale: .62 } };

/** What the iris is seen through: the lid up, and half down. */
const OPEN = outline(
  'M18 .9C18.2-1.9 17.8-4.6 16.7-7.2C15.7-9.5 14.2-11.4 12.2-13C10.1-14.7 7.8-15.8 5.2-16.4C2.3-17.1-.6-17.2-3.5-16.8C-6.1-16.4-8.6-15.6-10.8-14.2C-12.9-12.9-14.7-11.1-15.9-8.9C-17.2-6.4-17.9-3.7-18-.9C-18.1 1.4-17.6 3.7-16.6 5.8C-15.6 7.9-14 9.6-12.1 10.9C-10 12.4-7.6 13.3-5.1 13.8C-2.2 14.4.7 14.6 3.6 14.3C6.2 14 8.6 13.4 10.9 12.1C12.9 11 14.7 9.5 15.9 7.5C17.2 5.5 17.9 3.3 18 .9Z',
);
const HALF = outline(
  'M-17.4-.6C-14.6-5.6-9.4-10.6-.4-11.4C8.8-10.8 14.6-6 17.2-1C17.6 2 17.2 4.6 16.4 6.8C15.9 8.7 14.0 9.9 12.4 11.1C10.6 12.3 8.7 13.2 6.6 13.8C4.1 14.4 1.7 14.5-.8 14.4C-3.2 14.2-5.6 13.8-8 13C-10.0 12.2-11.8 11.2-13.5 9.8C-15 8.4-16.6 7.0-17 5.1C-17.6 3.2-17.8 1.2-17.4-.6Z',
);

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
  /** How much lower than at rest the brow stands with each lid after the first. */
  lowered: readonly number[];
  pictures?: EyePictures;
}

/** Grown-up lids pass the half closed stage on the way down and on the way up. */
export function eye(frames: number, rhythm: Rhythm, look: EyeLook): ClipDefinition<SymbolName> {
  const { x, y, scale: [across, down], mirror, placedMirrored, gaze = [0, 0], lowered, pictures = MOTHERS } = look;
  const side = mirror ? -across : across;
  const piece = ({ of, x: right = 0, y: under = 0, scale = 1 }: Piece): Drawn => {
    const [wide, high] = typeof scale === 'number' ? [scale, scale] : scale;
    return { of, centred: true, x: x + right * side, y: y + under * down, scale: [wide * across, high * down], ...(mirror && { mirror }) };
  };
  const opening = (of: Mask['of']): Mask => ({ of, x, y, scale: [side, down] });
  // The lights in the iris are on the same side in both eyes.
  const { mirror: _, ...iris } = piece(pictures.iris);
  const brow = piece(pictures.brow);
  const loop = blink(
    frames,
    [{
      lids: [piece(pictures.open), piece(pictures.half), piece(pictures.closed)],
      openings: [opening(OPEN), opening(HALF)],
      iris: { ...iris, x: iris.x! + gaze[0], y: iris.y! + gaze[1], ...(placedMirrored && { mirror: true }) },
      brow,
      lowered: lowered.map((by): Key => ({ y: brow.y! + by })),
    }],
    [],
    rhythm,
  );
  return { ...loop, parts: [...loop.parts, ...(pictures.socket ? [piece(pictures.socket)] : [])] };
}
