/*
 * Scatters three separate circles of radius 3, 2 and 4.5 as the chart's bubbles.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const BubbleChart = createDrawing(
  'BubbleChart',
  'M3 16a3 3 0 1 0 6 0a3 3 0 1 0-6 0M14 19a2 2 0 1 0 4 0a2 2 0 1 0-4 0M10 7.5a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0',
);
