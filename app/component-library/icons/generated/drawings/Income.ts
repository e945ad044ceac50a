/*
 * Overlaps two banknotes by drawing the rear one only where it shows, with a plus sign at the
 * lower right.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Income = createDrawing(
  'Income',
  'M7 15h-3a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v3M12 19h-4a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v2.5M12 14a2 2 0 1 0 4 0a2 2 0 0 0-4 0M16 19h6M19 16v6',
);
