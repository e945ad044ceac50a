/*
 * Mirrors its plates about x=12, the inner pair taller than the outer, so an edit on one side
 * needs matching on the other.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Dumbbell = createDrawing(
  'Dumbbell',
  'M2 12h1M6 8h-2a1 1 0 0 0-1 1v6a1 1 0 0 0 1 1h2M6 7v10a1 1 0 0 0 1 1h1a1 1 0 0 0 1-1v-10a1 1 0 0 0-1-1h-1a1 1 0 0 0-1 1M9 12h6M15 7v10a1 1 0 0 0 1 1h1a1 1 0 0 0 1-1v-10a1 1 0 0 0-1-1h-1a1 1 0 0 0-1 1M18 8h2a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1h-2M22 12h-1',
);
