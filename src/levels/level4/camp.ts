/** The places in the hunter's camp that several clips have to agree on. */

/** Jake's clip draws him far to the side of its origin. */
export const JAKE_ON_THE_ROCK = { x: 712, y: 222, scale: .9 };
export const LIAM_IN_CAMP = { x: 550, y: 332, scale: 1.08 };
/** The rope, when it has done its work. */
export const COIL = { x: 448, y: 434, scale: [1.7, .7] } as const;
