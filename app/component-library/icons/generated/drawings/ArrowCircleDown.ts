/*
 * Draws a downward arrow inside a circle with a radius of 9.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ArrowCircleDown = createDrawing(
  'ArrowCircleDown',
  'M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0M8 12l4 4M12 8v8M16 12l-4 4',
);
