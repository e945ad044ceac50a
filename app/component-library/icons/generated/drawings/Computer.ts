/*
 * Rests a monitor on two short legs that run from its bottom edge to the base line.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Computer = createDrawing(
  'Computer',
  'M3 5a1 1 0 0 1 1-1h16a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1h-16a1 1 0 0 1-1-1v-10M7 20h10M9 16v4M15 16v4',
);
