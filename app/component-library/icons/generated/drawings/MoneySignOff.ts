/*
 * Breaks the dollar sign's curves and stem where the corner-to-corner slash passes through them.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const MoneySignOff = createDrawing(
  'MoneySignOff',
  'M16.7 8a3 3 0 0 0-2.7-2h-4m-2.557 1.431a3 3 0 0 0 2.557 4.569h2m4.564 4.558a3 3 0 0 1-2.564 1.442h-4a3 3 0 0 1-2.7-2M12 3v3m0 12v3M3 3l18 18',
);
