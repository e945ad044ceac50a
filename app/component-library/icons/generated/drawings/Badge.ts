/*
 * Builds an ID card whose top edge stops between x=10 and x=14, leaving room for the clip.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Badge = createDrawing(
  'Badge',
  'M7 12h3v4h-3l0-4M10 6h-6a1 1 0 0 0-1 1v12a1 1 0 0 0 1 1h16a1 1 0 0 0 1-1v-12a1 1 0 0 0-1-1h-6M10 4a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-3M14 16h2M14 12h4',
);
