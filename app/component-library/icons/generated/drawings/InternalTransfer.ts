/*
 * Opposes two arrows with one-sided heads, the upper pointing left, the lower right.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const InternalTransfer = createDrawing(
  'InternalTransfer',
  'M20 10h-16l5.5-6M4 14h16l-5.5 6',
);
