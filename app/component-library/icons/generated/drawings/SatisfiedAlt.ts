/*
 * Draws a smiling round face whose eyes are two upward-arched curves.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const SatisfiedAlt = createDrawing(
  'SatisfiedAlt',
  'M12 21a9 9 0 1 1 0-18a9 9 0 0 1 0 18M10 10c-.5-1-2.5-1-3 0M17 10c-.5-1-2.5-1-3 0M14.5 15a3.5 3.5 0 0 1-5 0',
);
