/*
 * Wraps two rounded arms around the seat, with a back rising to y=5 and a centre seam.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Couch = createDrawing(
  'Couch',
  'M4 11a2 2 0 0 1 2 2v1h12v-1a2 2 0 1 1 4 0v5a1 1 0 0 1-1 1h-18a1 1 0 0 1-1-1v-5a2 2 0 0 1 2-2M4 11v-3a3 3 0 0 1 3-3h10a3 3 0 0 1 3 3v3M12 5v9',
);
