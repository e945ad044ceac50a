/*
 * Runs body, ear, snout and both legs as one continuous stroke, then adds a dot eye and a partly
 * hidden circle at the upper left.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const PiggyBank = createDrawing(
  'PiggyBank',
  'M15 11v.01M5.173 8.378a3 3 0 1 1 4.656-1.377M16 4v3.803a6.019 6.019 0 0 1 2.658 3.197h1.341a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-1.342c-.336 .95-.907 1.8-1.658 2.473v2.027a1.5 1.5 0 0 1-3 0v-.583a6.04 6.04 0 0 1-1 .083h-4a6.04 6.04 0 0 1-1-.083v.583a1.5 1.5 0 0 1-3 0v-2l0-.027a6 6 0 0 1 4-10.473h2.5l4.5-3',
);
