/*
 * Draws a medal, a radius 6 circle with two ribbon tails hanging below it.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Rewards = createDrawing(
  'Rewards',
  'M6 9a6 6 0 1 0 12 0a6 6 0 1 0-12 0M12 15l3.4 5.89l1.598-3.233l3.598 .232l-3.4-5.889M6.802 12l-3.4 5.89l3.598-.233l1.598 3.232l3.4-5.889',
);
