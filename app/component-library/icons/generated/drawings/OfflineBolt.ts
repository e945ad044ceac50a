/*
 * Places an open zigzag bolt, not a closed outline, inside a radius-9 circle.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const OfflineBolt = createDrawing(
  'OfflineBolt',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M12.5 6.5l-3.5 6h6l-3.5 5',
);
