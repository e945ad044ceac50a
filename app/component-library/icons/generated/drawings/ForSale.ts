/*
 * Hangs a sign panel by two short links from an arm fixed to the post at x=5.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ForSale = createDrawing(
  'ForSale',
  'M5 21V3M3 6h17M9.5 6v3M16.5 6v3M8 10a1 1 0 0 1 1-1h8a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H9a1 1 0 0 1-1-1zM11 12.5h4',
);
