/*
 * Raises three bars of height 4, 8 and 2 from y=16 inside a rounded square.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const InsertChart = createDrawing(
  'InsertChart',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zM8 16v-4M12 16V8M16 16v-2',
);
