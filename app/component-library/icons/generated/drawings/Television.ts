/*
 * Draws a television whose V-shaped antenna meets the top edge at (12,7).
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Television = createDrawing(
  'Television',
  'M3 9a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2l0-9M16 3l-4 4l-4-4',
);
