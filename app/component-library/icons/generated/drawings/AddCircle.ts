/*
 * Draws a small plus inside a circle with a radius of 9.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const AddCircle = createDrawing(
  'AddCircle',
  'M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0M9 12h6M12 9v6',
);
