/*
 * Draws a line going down, then turning right into an arrowhead at (19,15).
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const SubdirectoryArrowRight = createDrawing(
  'SubdirectoryArrowRight',
  'M6 6v6a3 3 0 0 0 3 3h10l-4-4m0 8l4-4',
);
