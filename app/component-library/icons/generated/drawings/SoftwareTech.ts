/*
 * Draws a laptop as a rounded screen above a wider base line.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const SoftwareTech = createDrawing(
  'SoftwareTech',
  'M3 19l18 0M5 7a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v8a1 1 0 0 1-1 1h-12a1 1 0 0 1-1-1l0-8',
);
