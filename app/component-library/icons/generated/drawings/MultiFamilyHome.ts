/*
 * Sets a small house before a taller block whose four windows are 0.01-long segments.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const MultiFamilyHome = createDrawing(
  'MultiFamilyHome',
  'M8 9l5 5v7h-5v-4m0 4h-5v-7l5-5m1 1v-6a1 1 0 0 1 1-1h10a1 1 0 0 1 1 1v17h-8M13 7l0 .01M17 7l0 .01M17 11l0 .01M17 15l0 .01',
);
