/*
 * Joins two bowed page edges with verticals at x=3, 12 and 21 to form an open book.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Book = createDrawing(
  'Book',
  'M3 19a9 9 0 0 1 9 0a9 9 0 0 1 9 0M3 6a9 9 0 0 1 9 0a9 9 0 0 1 9 0M3 6l0 13M12 6l0 13M21 6l0 13',
);
