/*
 * Draws a line through four points with a radius 1 circle centred on each, so moving a point means
 * moving its circle.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Timeline = createDrawing(
  'Timeline',
  'M4 16l6-7l5 5l5-6M14 14a1 1 0 1 0 2 0a1 1 0 1 0-2 0M9 9a1 1 0 1 0 2 0a1 1 0 1 0-2 0M3 16a1 1 0 1 0 2 0a1 1 0 1 0-2 0M19 8a1 1 0 1 0 2 0a1 1 0 1 0-2 0',
);
