/*
 * Draws a bank front: a roof, two outer walls and three short columns.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const AccountBalance = createDrawing(
  'AccountBalance',
  'M3 21l18 0M3 10l18 0M5 6l7-3l7 3M4 10l0 11M20 10l0 11M8 14l0 3M12 14l0 3M16 14l0 3',
);
