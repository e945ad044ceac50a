/*
 * Draws a rounded square divided into four unequal cells by two lines.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const TableChart = createDrawing(
  'TableChart',
  'M3 5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14M3 10h18M10 3v18',
);
