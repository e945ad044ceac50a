/*
 * Connects two radius-3 note heads by stems and a double beam.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Music = createDrawing(
  'Music',
  'M3 17a3 3 0 1 0 6 0a3 3 0 0 0-6 0M13 17a3 3 0 1 0 6 0a3 3 0 0 0-6 0M9 17v-13h10v13M9 8h10',
);
