/*
 * Shifts the shackle to the right so that only one leg meets the body, which reads as unlocked.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const LockOpen = createDrawing(
  'LockOpen',
  'M3 13a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2l0-6M9 16a1 1 0 1 0 2 0a1 1 0 0 0-2 0M13 11v-4a4 4 0 1 1 8 0v4',
);
