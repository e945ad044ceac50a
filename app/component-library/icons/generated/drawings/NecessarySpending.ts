/*
 * Leaves the house and its door incomplete at the lower right to make room for the small dollar
 * sign.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const NecessarySpending = createDrawing(
  'NecessarySpending',
  'M19 10l-7-7l-9 9h2v7a2 2 0 0 0 2 2h6M9 21v-6a2 2 0 0 1 2-2h2c.387 0 .748 .11 1.054 .3M21 15h-2.5a1.5 1.5 0 0 0 0 3h1a1.5 1.5 0 0 1 0 3h-2.5M19 21v1m0-8v1',
);
