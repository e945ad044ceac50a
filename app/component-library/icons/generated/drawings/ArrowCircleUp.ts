/*
 * Draws an upward arrow inside a circle with a radius of 9.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ArrowCircleUp = createDrawing(
  'ArrowCircleUp',
  'M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0M12 8l-4 4M12 8v8M16 12l-4-4',
);
