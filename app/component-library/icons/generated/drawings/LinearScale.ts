/*
 * Spaces three radius-2 circles 7 units apart, with links covering only the 3-unit gaps between
 * them.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const LinearScale = createDrawing(
  'LinearScale',
  'M3 12a2 2 0 1 0 4 0a2 2 0 1 0-4 0M10 12a2 2 0 1 0 4 0a2 2 0 1 0-4 0M17 12a2 2 0 1 0 4 0a2 2 0 1 0-4 0M7 12h3M14 12h3',
);
