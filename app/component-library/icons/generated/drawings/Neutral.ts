/*
 * Gives the round face a straight mouth at y=15 and two dot eyes.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Neutral = createDrawing(
  'Neutral',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M9 10l.01 0M15 10l.01 0M9 15l6 0',
);
