/*
 * Forms a heart from two radius-5 lobes meeting in a point at (12,20).
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Favorite = createDrawing(
  'Favorite',
  'M19.5 12.572l-7.5 7.428l-7.5-7.428a5 5 0 1 1 7.5-6.566a5 5 0 1 1 7.5 6.572',
);
