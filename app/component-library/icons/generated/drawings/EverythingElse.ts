/*
 * Arranges three 6-unit squares and one circle of equal width in a grid.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const EverythingElse = createDrawing(
  'EverythingElse',
  'M4 4h6v6h-6l0-6M14 4h6v6h-6l0-6M4 14h6v6h-6l0-6M14 17a3 3 0 1 0 6 0a3 3 0 1 0-6 0',
);
