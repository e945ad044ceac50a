/*
 * Dips the line across a rounded square to y=16, forming the tray's slot.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Inbox = createDrawing(
  'Inbox',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2l0-12M4 13h3l3 3h4l3-3h3',
);
