/*
 * Puts a bent arrow pointing left on the torn-edge bill shared with Receipt.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const LowerBills = createDrawing(
  'LowerBills',
  'M5 21v-16a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3-2l-2 2l-2-2l-2 2l-2-2l-3 2M15 14v-2a2 2 0 0 0-2-2h-4l2-2m0 4l-2-2',
);
