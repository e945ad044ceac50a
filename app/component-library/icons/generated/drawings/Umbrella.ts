/*
 * Draws a half-circle canopy over a pole that ends in a hook.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Umbrella = createDrawing(
  'Umbrella',
  'M4 12a8 8 0 0 1 16 0l-16 0M12 12v6a2 2 0 0 0 4 0',
);
