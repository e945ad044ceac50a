/*
 * Draws the fish in one stroke whose two curves cross near the right to make the tail.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Ichthys = createDrawing(
  'Ichthys',
  'M22 7s-5.646 10-12.308 10c-3.226 .025-6.194-1.905-7.692-5c1.498-3.095 4.466-5.025 7.692-5c6.662 0 12.308 10 12.308 10',
);
