/*
 * Places two radius-3 wheels on y=18, joined by a bent frame line, with a rider's head above.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Bike = createDrawing(
  'Bike',
  'M2 18a3 3 0 1 0 6 0a3 3 0 0 0-6 0M16 18a3 3 0 1 0 6 0a3 3 0 0 0-6 0M12 19v-4l-3-3l5-4l2 3h3M13.007 5a2 2 0 1 0 4 0a2 2 0 1 0-4 0',
);
