/*
 * Builds a tower crane from a mast, jib and brace, with a hook hanging at x=17.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Construction = createDrawing(
  'Construction',
  'M6 21h6M9 21v-18l-6 6h18M9 3l10 6M17 9v4a2 2 0 1 1-2 2',
);
