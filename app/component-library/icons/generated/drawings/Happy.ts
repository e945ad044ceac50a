/*
 * Closes the mouth as a half circle, with two 0.01-long segments as eyes.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Happy = createDrawing(
  'Happy',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M9 9l.01 0M15 9l.01 0M8 13a4 4 0 1 0 8 0h-8',
);
