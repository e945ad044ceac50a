/*
 * Draws a stapler in profile, its sloping arm joined to a flat base.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Stapler = createDrawing(
  'Stapler',
  'M3 19h17a1 1 0 0 0 1-1v-6a4 4 0 0 0-3.5-4L5 6.5a1.8 1.8 0 0 0-2 1.8V10a2 2 0 0 0 2 2h16M6 12v3',
);
