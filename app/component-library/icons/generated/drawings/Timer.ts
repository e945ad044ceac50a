/*
 * Draws a stopwatch: a radius 7 dial, one hand, and strokes for the buttons.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Timer = createDrawing(
  'Timer',
  'M5 13a7 7 0 1 0 14 0a7 7 0 0 0-14 0M14.5 10.5l-2.5 2.5M17 8l1-1M14 3h-4',
);
