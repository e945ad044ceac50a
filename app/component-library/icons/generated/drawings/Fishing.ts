/*
 * Curves a barbed hook up to a radius-2 eyelet, with the line above it.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Fishing = createDrawing(
  'Fishing',
  'M16 9v6a5 5 0 0 1-10 0v-4l3 3M14 7a2 2 0 1 0 4 0a2 2 0 1 0-4 0M16 5v-2',
);
