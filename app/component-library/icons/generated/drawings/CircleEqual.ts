/*
 * Puts two equal bars, at y=10 and y=14, inside a radius-9 circle.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const CircleEqual = createDrawing(
  'CircleEqual',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M9 10h6M9 14h6',
);
