/*
 * Draws a zigzag-edged receipt with a percent sign made of a slash and two tiny circles.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Taxes = createDrawing(
  'Taxes',
  'M9 14l6-6M9 8.5a.5 .5 0 1 0 1 0a.5 .5 0 1 0-1 0M14 13.5a.5 .5 0 1 0 1 0a.5 .5 0 1 0-1 0M5 21v-16a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3-2l-2 2l-2-2l-2 2l-2-2l-3 2',
);
