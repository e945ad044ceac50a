/*
 * Cradles a capsule microphone in a radius-7 arc, with a stem down to its base line.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Podcast = createDrawing(
  'Podcast',
  'M9 5a3 3 0 0 1 3-3a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3a3 3 0 0 1-3-3l0-5M5 10a7 7 0 0 0 14 0M8 21l8 0M12 17l0 4',
);
