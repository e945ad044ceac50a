/*
 * Draws a rounded card carrying a closed band that dips to a V at the middle, symmetrical about x
 * 12.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const VelmorCard = createDrawing(
  'VelmorCard',
  'M3 8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3zM8 9c1.8 0 3.2.8 4 2c.8-1.2 2.2-2 4-2v4c-1.8 0-3.2.8-4 2c-.8-1.2-2.2-2-4-2z',
);
