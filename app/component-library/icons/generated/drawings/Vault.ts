/*
 * Draws a safe door: a rounded square, a radius 3 dial, and four diagonal spokes reaching out from
 * the dial.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Vault = createDrawing(
  'Vault',
  'M3 6a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-12M9 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0M9.75 9.75l-1.75-1.75M14.25 9.75l1.75-1.75M14.25 14.25l1.75 1.75M9.75 14.25l-1.75 1.75',
);
