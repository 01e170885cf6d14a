/** The rain's picture is the same again this far along the way of its drops. */
export const RAIN = { across: -38, down: 240 };
