/*
 * Draws a ship with cabin and funnel above a wave that uses the same arcs as the Sailboat drawing,
 * so the two match.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Ship = createDrawing(
  'Ship',
  'M2 20a2.4 2.4 0 0 0 2 1a2.4 2.4 0 0 0 2-1a2.4 2.4 0 0 1 2-1a2.4 2.4 0 0 1 2 1a2.4 2.4 0 0 0 2 1a2.4 2.4 0 0 0 2-1a2.4 2.4 0 0 1 2-1a2.4 2.4 0 0 1 2 1a2.4 2.4 0 0 0 2 1a2.4 2.4 0 0 0 2-1M4 18l-1-5h18l-2 4M5 13v-6h8l4 6M7 7v-4h-1',
);
