/*
 * Sets a tied top above a rounded sack; the two outlines touch at (12,8), so move them together.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const MoneyBag = createDrawing(
  'MoneyBag',
  'M9.5 3h5a1.5 1.5 0 0 1 1.5 1.5a3.5 3.5 0 0 1-3.5 3.5h-1a3.5 3.5 0 0 1-3.5-3.5a1.5 1.5 0 0 1 1.5-1.5M4 17v-1a8 8 0 1 1 16 0v1a4 4 0 0 1-4 4h-8a4 4 0 0 1-4-4',
);
