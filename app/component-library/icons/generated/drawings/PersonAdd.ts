/*
 * Draws only the left shoulder, leaving the right side for a plus sign.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const PersonAdd = createDrawing(
  'PersonAdd',
  'M8 7a4 4 0 1 0 8 0a4 4 0 0 0-8 0M16 19h6M19 16v6M6 21v-2a4 4 0 0 1 4-4h4',
);
