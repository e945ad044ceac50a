/*
 * Draws a high-heeled shoe in profile as a single closed outline.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Stiletto = createDrawing(
  'Stiletto',
  'M4 5c1.3 5 4 8.3 8.5 10c2.5 1 7.5 1 8.5 4c.2.6-.3 1-1 1h-6.5c-3 0-4.5-3.5-7-5.5L6 20H5L3.5 8.5z',
);
