/*
 * Draws a shield from four radius 12 arcs that end back at the starting point.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Shield = createDrawing(
  'Shield',
  'M12 3a12 12 0 0 0 8.5 3a12 12 0 0 1-8.5 15a12 12 0 0 1-8.5-15a12 12 0 0 0 8.5-3',
);
