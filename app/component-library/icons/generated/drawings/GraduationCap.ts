/*
 * Continues the diamond board's stroke into a tassel, with a half-ellipse cap below.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const GraduationCap = createDrawing(
  'GraduationCap',
  'M22 9l-10-4l-10 4l10 4l10-4v6M6 10.6v5.4a6 3 0 0 0 12 0v-5.4',
);
