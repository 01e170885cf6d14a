/** The places in the hunter's camp that several clips have to agree on. */

/** Jake's clip draws him far to the side of its origin. */
export const JAKE_ON_THE_ROCK = { x: 712, y: 222, scale: .9 };
export const LIAM_IN_CAMP = { x: 550, y: 332, scale: 1.08 };

/** Where the friends' bubble stands for each of them. Akito's is turned. */
export const BUBBLES = {
  liam: [650, 150],
  liamOnTheFloor: [640, 162],
  jake: [596, 106],
  akito: [622, 136],
  jas: [140, 158],
  layla: [150, 152],
} as const;
