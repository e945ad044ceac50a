/*
 * Draws a tied money bag whose outline stops short at the lower right, where a right-pointing
 * arrow sits.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const SavingsTransfer = createDrawing(
  'SavingsTransfer',
  'M9.5 3h5a1.5 1.5 0 0 1 1.5 1.5a3.5 3.5 0 0 1-3.5 3.5h-1a3.5 3.5 0 0 1-3.5-3.5a1.5 1.5 0 0 1 1.5-1.5M12.5 21h-4.5a4 4 0 0 1-4-4v-1a8 8 0 0 1 14.946-3.971M16 19h6M19 16l3 3l-3 3',
);
