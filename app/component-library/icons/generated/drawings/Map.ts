/*
 * Folds a map at x=9 and x=15 and leaves its lower right open for a location pin.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Map = createDrawing(
  'Map',
  'M12 18.5l-3-1.5l-6 3v-13l6-3l6 3l6-3v7.5M9 4v13M15 7v5.5M21.121 20.121a3 3 0 1 0-4.242 0c.418 .419 1.125 1.045 2.121 1.879c1.051-.89 1.759-1.516 2.121-1.879M19 18v.01',
);
