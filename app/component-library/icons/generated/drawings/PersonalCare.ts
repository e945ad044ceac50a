/*
 * Lays scissors on their side, with the blades crossing at (12,12) from two radius-3 loops.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const PersonalCare = createDrawing(
  'PersonalCare',
  'M3 7a3 3 0 1 0 6 0a3 3 0 1 0-6 0M3 17a3 3 0 1 0 6 0a3 3 0 1 0-6 0M8.6 8.6l10.4 10.4M8.6 15.4l10.4-10.4',
);
