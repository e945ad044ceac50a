/*
 * Draws a diagonal wand with a marked tip and two four-pointed sparkles made of inward-curving
 * arcs.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Wand = createDrawing(
  'Wand',
  'M6 21l15-15l-3-3l-15 15l3 3M15 6l3 3M9 3a2 2 0 0 0 2 2a2 2 0 0 0-2 2a2 2 0 0 0-2-2a2 2 0 0 0 2-2M19 13a2 2 0 0 0 2 2a2 2 0 0 0-2 2a2 2 0 0 0-2-2a2 2 0 0 0 2-2',
);
