/*
 * Rounds the corners of a right-pointing triangle with radius-1 arcs inside a radius-9 circle.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const MediaPlay = createDrawing(
  'MediaPlay',
  'M9 9.003a1 1 0 0 1 1.517-.859l4.997 2.997a1 1 0 0 1 0 1.718l-4.997 2.997a1 1 0 0 1-1.517-.86v-5.993M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0',
);
