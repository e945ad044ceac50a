/*
 * Draws a receipt with a zigzag lower edge and a check mark.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const TaxDeductible = createDrawing(
  'TaxDeductible',
  'M5 21V5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3-2l-2 2l-2-2l-2 2l-2-2zM9 11l2 2l4-4',
);
