/*
 * Ends the shield outline early on its lower right side, where the dollar sign shared with
 * MoneyCut and NecessarySpending is placed.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const MoneyShield = createDrawing(
  'MoneyShield',
  'M13.018 20.687c-.333 .119-.673 .223-1.018 .313a12 12 0 0 1-8.5-15a12 12 0 0 0 8.5-3a12 12 0 0 0 8.5 3c.433 1.472 .575 2.998 .436 4.495M21 15h-2.5a1.5 1.5 0 0 0 0 3h1a1.5 1.5 0 0 1 0 3h-2.5M19 21v1m0-8v1',
);
