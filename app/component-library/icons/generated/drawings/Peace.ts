/*
 * Divides a circle with a full vertical line and two lower spokes.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Peace = createDrawing(
  'Peace',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M12 3l0 18M12 12l6.3 6.3M12 12l-6.3 6.3',
);
