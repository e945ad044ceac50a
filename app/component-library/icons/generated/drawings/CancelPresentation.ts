/*
 * Leaves the screen outline open at the upper right so the small cross fits there without touching
 * it.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const CancelPresentation = createDrawing(
  'CancelPresentation',
  'M21 12v3a1 1 0 0 1-1 1h-16a1 1 0 0 1-1-1v-10a1 1 0 0 1 1-1h9M7 20l10 0M9 16l0 4M15 16l0 4M17 8l4-4m-4 0l4 4',
);
