/*
 * Draws a trumpet with its bell to the right and three valve strokes on top.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Trumpet = createDrawing(
  'Trumpet',
  'M3 10.5v3M3 12h11c3 0 5-1.5 7-4v8c-2-2.5-4-4-7-4M6 12v2a3 3 0 0 0 3 3h4a3 3 0 0 0 3-3v-1.8M8 12V8.5M11 12V8.5M14 12V8.5',
);
