/*
 * Draws a car with one wheel, and a dollar sign at the lower right where the other would be.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const AutoLoan = createDrawing(
  'AutoLoan',
  'M5 15a2 2 0 1 0 4 0a2 2 0 1 0-4 0M5 15H3V9l2-5h9l4 5h1a2 2 0 0 1 2 2M9 15h5M3 9h15M12 9V4M21 15h-2.5a1.5 1.5 0 0 0 0 3h1a1.5 1.5 0 0 1 0 3h-2.5M19 21v1m0-8v1',
);
