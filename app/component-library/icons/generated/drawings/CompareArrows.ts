/*
 * Opposes two full-width arrows: the upper points right, the lower points left.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const CompareArrows = createDrawing(
  'CompareArrows',
  'M21 7l-18 0M18 10l3-3l-3-3M6 20l-3-3l3-3M3 17l18 0',
);
