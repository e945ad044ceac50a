/*
 * Draws a kick scooter: two wheels, a deck, and a column curving up to the handlebar.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Scooter = createDrawing(
  'Scooter',
  'M16 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M4 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M8 17h5a6 6 0 0 1 5-5v-5a2 2 0 0 0-2-2h-1',
);
