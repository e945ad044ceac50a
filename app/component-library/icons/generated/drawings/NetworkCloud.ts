/*
 * Outlines a whole cloud in one stroke that returns to its start along a flat base at y=18, unlike
 * CloudDone's open one.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const NetworkCloud = createDrawing(
  'NetworkCloud',
  'M6.657 18c-2.572 0-4.657-2.007-4.657-4.483c0-2.475 2.085-4.482 4.657-4.482c.393-1.762 1.794-3.2 3.675-3.773c1.88-.572 3.956-.193 5.444 1c1.488 1.19 2.162 3.007 1.77 4.769h.99c1.913 0 3.464 1.56 3.464 3.486c0 1.927-1.551 3.487-3.465 3.487h-11.878',
);
