/*
 * Stacks two radius-3 lobes into a B, with matching ticks above and below at x=9 and x=13.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Bitcoin = createDrawing(
  'Bitcoin',
  'M6 6h8a3 3 0 0 1 0 6a3 3 0 0 1 0 6h-8M8 6l0 12M8 12l6 0M9 3l0 3M13 3l0 3M9 18l0 3M13 18l0 3',
);
