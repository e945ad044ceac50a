/*
 * Prints three text lines on the torn-edge outline shared with Fees and LowerBills.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Receipt = createDrawing(
  'Receipt',
  'M5 21v-16a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3-2l-2 2l-2-2l-2 2l-2-2l-3 2m4-14h6m-6 4h6m-2 4h2',
);
