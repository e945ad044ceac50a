/*
 * Leaves the cloud outline open at the lower right, so the tick from (15,19) to (21,17) has clear
 * space.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const CloudDone = createDrawing(
  'CloudDone',
  'M11 18.004h-4.343c-2.572-.004-4.657-2.011-4.657-4.487c0-2.475 2.085-4.482 4.657-4.482c.393-1.762 1.794-3.2 3.675-3.773c1.88-.572 3.956-.193 5.444 1c1.488 1.19 2.162 3.007 1.77 4.769h.99c1.388 0 2.585 .82 3.138 2.007M15 19l2 2l4-4',
);
