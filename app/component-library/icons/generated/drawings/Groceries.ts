/*
 * Tapers a basket down from its rim at y=8, with two slanted handle lines above and a radius-2
 * circle in front.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Groceries = createDrawing(
  'Groceries',
  'M10 14a2 2 0 1 0 4 0a2 2 0 0 0-4 0M5.001 8h13.999a2 2 0 0 1 1.977 2.304l-1.255 7.152a3 3 0 0 1-2.966 2.544h-9.512a3 3 0 0 1-2.965-2.544l-1.255-7.152a2 2 0 0 1 1.977-2.304M17 10l-2-6M7 10l2-6',
);
