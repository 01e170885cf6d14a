/** The openings of Pimsy's eyes: the drawings are made to them, and the irises are seen through them. */

/** Half its width, and its height above and below the middle of the resting iris, in the measure of the bodies. */
export interface Opening { wide: number; up: number; down: number }

export const OPENINGS = {
  front: { wide: 18.6, up: 17.4, down: 13.6 },
  near: { wide: 18.6, up: 17.4, down: 13.6 },
  far: { wide: 14.6, up: 17, down: 13.6 },
} satisfies Record<string, Opening>;

export const openEye = ({ wide, up, down }: Opening): string =>
  `M${-wide} 0A${wide} ${up} 0 0 1 ${wide} 0A${wide} ${down} 0 0 1 ${-wide} 0Z`;

/** The upper lid has come down to the middle. */
export const halfOpenEye = ({ wide, down }: Opening): string =>
  `M${-wide} 0Q0 -5 ${wide} 0A${wide} ${down} 0 0 1 ${-wide} 0Z`;
