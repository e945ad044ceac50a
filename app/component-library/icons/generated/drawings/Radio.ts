/*
 * Extends the case outline into a slanted aerial ending at (14,3), with two dots as controls.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Radio = createDrawing(
  'Radio',
  'M14 3l-9.371 3.749a1 1 0 0 0-.629 .928v11.323a1 1 0 0 0 1 1h14a1 1 0 0 0 1-1v-11a1 1 0 0 0-1-1h-14.5M4 12h16M7 12v-2M17 16v.01M13 16v.01',
);
