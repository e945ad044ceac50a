/** The direction of a gradient from the top left corner to the bottom right one. */
export const diagonal = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };
