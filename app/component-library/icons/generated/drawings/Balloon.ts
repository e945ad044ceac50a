/*
 * Traces an oval balloon with a highlight arc and a string curling to the lower left.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Balloon = createDrawing(
  'Balloon',
  'M14 8a2 2 0 0 0-2-2M6 8a6 6 0 1 1 12 0c0 4.97-2.686 9-6 9s-6-4.03-6-9M12 17v1a2 2 0 0 1-2 2h-3a2 2 0 0 0-2 2',
);
