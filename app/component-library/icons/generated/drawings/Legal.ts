/*
 * Tilts a gavel head at the upper left, runs its handle to the lower right and draws the block as
 * a short line at y=21.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Legal = createDrawing(
  'Legal',
  'M13 10l7.383 7.418c.823 .82 .823 2.148 0 2.967a2.11 2.11 0 0 1-2.976 0l-7.407-7.385M6 9l4 4M13 10l-4-4M3 21h7M6.793 15.793l-3.586-3.586a1 1 0 0 1 0-1.414l2.293-2.293l.5 .5l3-3l-.5-.5l2.293-2.293a1 1 0 0 1 1.414 0l3.586 3.586a1 1 0 0 1 0 1.414l-2.293 2.293l-.5-.5l-3 3l.5 .5l-2.293 2.293a1 1 0 0 1-1.414 0',
);
