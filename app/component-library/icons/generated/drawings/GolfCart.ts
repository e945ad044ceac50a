/*
 * Supports a flat roof on two posts over the cart body, with the floor line running between the
 * two wheels.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const GolfCart = createDrawing(
  'GolfCart',
  'M5 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M15 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M4 4h14M6 4v8M16 4l2 8M5 17H3v-3a2 2 0 0 1 2-2h5v3h4l1.5-3H19a2 2 0 0 1 2 2v3h-2M9 17h6',
);
