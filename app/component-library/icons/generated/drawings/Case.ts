/*
 * Starts the handle on y=7, the body's top edge, so the two subpaths meet without a gap.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Case = createDrawing(
  'Case',
  'M3 9a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-9M8 7v-2a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2',
);
