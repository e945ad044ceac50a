/*
 * Interrupts the heart's left side so the pulse line can enter at x=3.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const HealthWellness = createDrawing(
  'HealthWellness',
  'M19.5 13.572l-7.5 7.428l-2.896-2.868m-6.117-8.104a5 5 0 0 1 9.013-3.022a5 5 0 1 1 7.5 6.572M3 13h2l2 3l2-6l1 3h3',
);
