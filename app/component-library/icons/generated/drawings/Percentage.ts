/*
 * Places two radius-1 circles at opposite corners of a rising diagonal slash.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Percentage = createDrawing(
  'Percentage',
  'M16 17a1 1 0 1 0 2 0a1 1 0 1 0-2 0M6 7a1 1 0 1 0 2 0a1 1 0 1 0-2 0M6 18l12-12',
);
