/*
 * Draws three equal rounded squares in a grid, with a plus sign in the top right cell where a
 * fourth would go.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Widgets = createDrawing(
  'Widgets',
  'M4 5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-4M4 15a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-4M14 15a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-4M14 7l6 0M17 4l0 6',
);
