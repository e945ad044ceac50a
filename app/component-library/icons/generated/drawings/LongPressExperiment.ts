/*
 * Shapes a hand with one finger raised to y=3 beside three folded ones, then sets four short rays
 * around the fingertip to suggest a press.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const LongPressExperiment = createDrawing(
  'LongPressExperiment',
  'M8 13v-8.5a1.5 1.5 0 0 1 3 0v7.5M11 11.5v-2a1.5 1.5 0 0 1 3 0v2.5M14 10.5a1.5 1.5 0 0 1 3 0v1.5M17 11.5a1.5 1.5 0 0 1 3 0v4.5a6 6 0 0 1-6 6h-2h.208a6 6 0 0 1-5.012-2.7l-.196-.3c-.312-.479-1.407-2.388-3.286-5.728a1.5 1.5 0 0 1 .536-2.022a1.867 1.867 0 0 1 2.28 .28l1.47 1.47M5 3l-1-1M4 7h-1M14 3l1-1M15 6h1',
);
