/*
 * Draws a ring whose gem comes to a point at (12,9), exactly the top of the band.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Ring = createDrawing(
  'Ring',
  'M6 15a6 6 0 1 0 12 0a6 6 0 1 0-12 0M9.5 2h5L17 4.8L12 9L7 4.8zM7 4.8h10',
);
