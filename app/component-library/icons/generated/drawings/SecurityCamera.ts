/*
 * Draws a dome camera hanging from a mounting bar, with a lens circle and a tiny centre dot.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const SecurityCamera = createDrawing(
  'SecurityCamera',
  'M3 4a1 1 0 0 1 1-1h16a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-16a1 1 0 0 1-1-1l0-2M8 14a4 4 0 1 0 8 0a4 4 0 1 0-8 0M19 7v7a7 7 0 0 1-14 0v-7M12 14l.01 0',
);
