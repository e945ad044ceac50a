/*
 * Switches from a solid line to short dashes on the way to the arrowhead.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Projection = createDrawing(
  'Projection',
  'M3 18l5-5l3 3M13.5 13.5l1-1M16.5 10.5l1-1M16 6h5v5M19.5 7.5L21 6',
);
