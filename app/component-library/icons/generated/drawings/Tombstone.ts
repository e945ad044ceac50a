/*
 * Draws a round-cornered headstone with a cross, standing on a wider base.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Tombstone = createDrawing(
  'Tombstone',
  'M7 16.17v-9.17a3 3 0 0 1 3-3h4a3 3 0 0 1 3 3v9.171M12 7v5M10 9h4M5 21v-2a3 3 0 0 1 3-3h8a3 3 0 0 1 3 3v2h-14',
);
