/*
 * Waves a flag between y=5 and y=14 on a pole reaching down to y=21.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Goal = createDrawing(
  'Goal',
  'M5 5a5 5 0 0 1 7 0a5 5 0 0 0 7 0v9a5 5 0 0 1-7 0a5 5 0 0 0-7 0v-9M5 21v-7',
);
