/*
 * Draws a circle divided by an S-curve of two radius 4.5 half arcs, with a small circle centred in
 * each half.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const YinYang = createDrawing(
  'YinYang',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M12 3a4.5 4.5 0 0 0 0 9a4.5 4.5 0 0 1 0 9M11.5 7.5a.5 .5 0 1 0 1 0a.5 .5 0 1 0-1 0M11.5 16.5a.5 .5 0 1 0 1 0a.5 .5 0 1 0-1 0',
);
