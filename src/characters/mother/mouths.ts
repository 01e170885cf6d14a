/** The frames of the mother's mouths: turned a little, and from the front. */
export const MOTHERS_MOUTH = { closed: 0, open: 1, listening: 3, wide: 4, busy: 5, laughing: 7 } as const;
export const FRONT_MOUTH = { smiling: 0, open: 3, closed: 4 } as const;
