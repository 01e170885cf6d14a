/** The frames of Pimsy's mouths: from the front, with lipstick or without, and turned to one side. */
export const MOUTH = { tense: 0, closed: 1, crying: 4, scared: 5, laughing: 7, open: 8, roaring: 10, kissing: 15, round: 16 } as const;
export const SIDE_MOUTH = { closed: 0, laughing: 1, crying: 2, sad: 3, open: 4, wide: 5 } as const;
