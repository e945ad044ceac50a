/*
 * Crosses a radius-9 circle with two diagonals and two quarter arcs as the ball's seams.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Basketball = createDrawing(
  'Basketball',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M5.65 5.65l12.7 12.7M5.65 18.35l12.7-12.7M12 3a9 9 0 0 0 9 9M3 12a9 9 0 0 1 9 9',
);
