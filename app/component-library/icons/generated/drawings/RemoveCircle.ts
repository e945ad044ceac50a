/*
 * Draws a minus sign inside a radius 9 circle built from two half arcs.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const RemoveCircle = createDrawing(
  'RemoveCircle',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M9 12l6 0',
);
