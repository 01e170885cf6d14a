/** The openings of Pimsy's eyes: the drawings are made to them, and the irises are seen through them. */

/** Half its width, and its height above and below its middle, in the measure of the bodies. */
export interface Opening {
  wide: number;
  up: number;
  down: number;
}

export const OPENINGS = {
  front: { wide: 21.4, up: 20.8, down: 19.8 },
  near: { wide: 21.4, up: 20.8, down: 20.4 },
  far: { wide: 16.8, up: 20.4, down: 19.6 },
} satisfies Record<string, Opening>;

export const openEye = ({ wide, up, down }: Opening): string =>
  `M${-wide} 0A${wide} ${up} 0 0 1 ${wide} 0A${wide} ${down} 0 0 1 ${-wide} 0Z`;

/** The upper lid comes down in an arch: a flat one would look sly. */
export const HALF = .62;
export const halfOpenEye = ({ wide, up, down }: Opening): string => openEye({ wide, up: up * HALF, down });
