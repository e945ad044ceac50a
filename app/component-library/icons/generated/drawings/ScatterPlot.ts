/*
 * Draws L-shaped axes and three radius 2 circles, joined by two lines that stop at the circle
 * edges.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ScatterPlot = createDrawing(
  'ScatterPlot',
  'M3 3v18h18M7 9a2 2 0 1 0 4 0a2 2 0 1 0-4 0M17 7a2 2 0 1 0 4 0a2 2 0 1 0-4 0M12 15a2 2 0 1 0 4 0a2 2 0 1 0-4 0M10.16 10.62l2.34 2.88M15.088 13.328l2.837-4.586',
);
