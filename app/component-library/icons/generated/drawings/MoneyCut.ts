/*
 * Points open scissors upwards from two radius-2.55 finger loops, with the same small dollar sign
 * as CreditCardLoan at the lower right.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const MoneyCut = createDrawing(
  'MoneyCut',
  'M1.4 13.45a2.55 2.55 0 1 0 5.1 0a2.55 2.55 0 1 0-5.1 0M9.9 13.45a2.55 2.55 0 1 0 5.1 0a2.55 2.55 0 1 0-5.1 0M5.778 11.622l7.522-9.222M3.1 2.4l7.522 9.223M21 15h-2.5a1.5 1.5 0 0 0 0 3h1a1.5 1.5 0 0 1 0 3h-2.5M19 21v1m0-8v1',
);
