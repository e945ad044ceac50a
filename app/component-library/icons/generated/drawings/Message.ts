/*
 * Outlines a speech bubble with its tail at the bottom and two text lines.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Message = createDrawing(
  'Message',
  'M8 9h8M8 13h6M18 4a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-5l-5 3v-3h-2a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12',
);
