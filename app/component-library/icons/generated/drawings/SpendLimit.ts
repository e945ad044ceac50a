/*
 * Draws a dollar sign under a horizontal bar that acts as its ceiling.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const SpendLimit = createDrawing(
  'SpendLimit',
  'M4 4h16M16 11a2.5 2.5 0 0 0-2.5-1.5h-3a2.5 2.5 0 0 0 0 5h3a2.5 2.5 0 0 1 0 5h-3a2.5 2.5 0 0 1-2.5-1.5M12 7.5v2M12 19.5v2',
);
