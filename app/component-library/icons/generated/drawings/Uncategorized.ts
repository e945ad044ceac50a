/*
 * Draws a question mark whose dot is a 0.01-long stroke.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Uncategorized = createDrawing(
  'Uncategorized',
  'M8 8a3.5 3 0 0 1 3.5-3h1a3.5 3 0 0 1 3.5 3a3 3 0 0 1-2 3a3 4 0 0 0-2 4M12 19l0 .01',
);
