/*
 * Lines up three radius-1 circles at x=5, 12 and 19, centred on y=12.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const MoreHoriz = createDrawing(
  'MoreHoriz',
  'M4 12a1 1 0 1 0 2 0a1 1 0 1 0-2 0M11 12a1 1 0 1 0 2 0a1 1 0 1 0-2 0M18 12a1 1 0 1 0 2 0a1 1 0 1 0-2 0',
);
