/*
 * Frames a case left open at the bottom, with shelves at y=9, 15 and 20 and one leaning book.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Bookcase = createDrawing(
  'Bookcase',
  'M5 21V4a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v17M5 9h14M5 15h14M5 20h14M8 9V6M11 9V6M14.5 9l1-3M8 15v-3M12 15v-3h3v3',
);
