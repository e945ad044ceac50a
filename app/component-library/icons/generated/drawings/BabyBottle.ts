/*
 * Registers a bottle outline whose level line at y=10 overhangs the body on both sides.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const BabyBottle = createDrawing(
  'BabyBottle',
  'M5 10h14M12 2v2M12 4a5 5 0 0 1 5 5v11a2 2 0 0 1-2 2h-6a2 2 0 0 1-2-2v-11a5 5 0 0 1 5-5',
);
