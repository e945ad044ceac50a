/*
 * Links two concentric circles, radius 9 and 4, with four spokes that start near the inner one.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const DataSaver = createDrawing(
  'DataSaver',
  'M8.848 14.667l-3.348 2.833M12 3v5m4 4h5M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M14.219 15.328l2.781 4.172M8 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0',
);
