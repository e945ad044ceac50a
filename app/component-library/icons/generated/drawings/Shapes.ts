/*
 * Draws a triangle centred above a rounded square on the left and a circle on the right.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Shapes = createDrawing(
  'Shapes',
  'M12 3l-4 7h8l-4-7M14 17a3 3 0 1 0 6 0a3 3 0 1 0-6 0M4 15a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-4',
);
