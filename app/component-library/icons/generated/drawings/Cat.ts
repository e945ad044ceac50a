/*
 * Shapes head and ears as one stroke, then adds whiskers, a radius-1 nose and eyes made of
 * 0.01-long segments.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Cat = createDrawing(
  'Cat',
  'M20 3v10a8 8 0 1 1-16 0v-10l3.432 3.432a7.963 7.963 0 0 1 4.568-1.432c1.769 0 3.403 .574 4.728 1.546l3.272-3.546M2 16h5l-4 4M22 16h-5l4 4M11 16a1 1 0 1 0 2 0a1 1 0 1 0-2 0M9 11v.01M15 11v.01',
);
