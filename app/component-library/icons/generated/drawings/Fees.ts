/*
 * Places a dollar sign on a torn-edge bill whose outline is the same subpath used by LowerBills
 * and Receipt.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Fees = createDrawing(
  'Fees',
  'M5 21v-16a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3-2l-2 2l-2-2l-2 2l-2-2l-3 2M14.8 8a2 2 0 0 0-1.8-1h-2a2 2 0 1 0 0 4h2a2 2 0 1 1 0 4h-2a2 2 0 0 1-1.8-1M12 6v10',
);
