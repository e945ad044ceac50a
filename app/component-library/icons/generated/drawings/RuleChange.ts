/*
 * Draws two rounded squares in opposite corners, with one bent arrow pointing towards each of them
 * across the free corners.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const RuleChange = createDrawing(
  'RuleChange',
  'M3 4a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-4M15 16a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-4M21 11v-3a2 2 0 0 0-2-2h-6l3 3m0-6l-3 3M3 13v3a2 2 0 0 0 2 2h6l-3-3m0 6l3-3',
);
