/*
 * Separates the upper-right wedge from the main ring, so they are two subpaths with a gap.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const DonutLarge = createDrawing(
  'DonutLarge',
  'M10 3.2a9 9 0 1 0 10.8 10.8a1 1 0 0 0-1-1h-3.8a4.1 4.1 0 1 1-5-5v-4a.9 .9 0 0 0-1-.8M15 3.5a9 9 0 0 1 5.5 5.5h-4.5a9 9 0 0 0-1-1v-4.5',
);
