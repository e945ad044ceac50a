/*
 * Sets two rounded bars, each 4 wide and 14 tall, with a 4-unit gap between them.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Pause = createDrawing(
  'Pause',
  'M6 6a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-12M14 6a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-12',
);
