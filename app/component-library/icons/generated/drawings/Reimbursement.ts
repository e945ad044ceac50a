/*
 * Draws two overlapping banknote outlines; the front one stays open at the lower right, leaving
 * room for a left-pointing arrow.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Reimbursement = createDrawing(
  'Reimbursement',
  'M7 15h-3a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v3M12 19h-4a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v2.5M15.914 13.417a2 2 0 1 0-2.447 2.511M16 19h6M19 16l-3 3l3 3',
);
