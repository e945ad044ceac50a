/*
 * Draws a sailboat above a wave; the wave is a chain of shallow arcs that alternately dip and
 * rise.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Sailboat = createDrawing(
  'Sailboat',
  'M2 20a2.4 2.4 0 0 0 2 1a2.4 2.4 0 0 0 2-1a2.4 2.4 0 0 1 2-1a2.4 2.4 0 0 1 2 1a2.4 2.4 0 0 0 2 1a2.4 2.4 0 0 0 2-1a2.4 2.4 0 0 1 2-1a2.4 2.4 0 0 1 2 1a2.4 2.4 0 0 0 2 1a2.4 2.4 0 0 0 2-1M4 18l-1-3h18l-1 3M11 12h7l-7-9v9M8 7l-2 5',
);
