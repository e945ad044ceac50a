/*
 * Divides a circle at x=12 and hatches only its right half with diagonals.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Half = createDrawing(
  'Half',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M12 3v18M12 14l7-7M12 19l8.5-8.5M12 9l4.5-4.5',
);
