/*
 * Centres an exclamation mark in a circle, its dot being a 0.01-long segment.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ErrorOutline = createDrawing(
  'ErrorOutline',
  'M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0M12 8v4M12 16h.01',
);
