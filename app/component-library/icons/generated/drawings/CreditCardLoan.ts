/*
 * Stops the card outline short at the lower right, where a small dollar sign takes the corner.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const CreditCardLoan = createDrawing(
  'CreditCardLoan',
  'M12 19H6a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v3M3 10h18M7 15h.01M11 15h2M21 15h-2.5a1.5 1.5 0 0 0 0 3h1a1.5 1.5 0 0 1 0 3h-2.5M19 21v1m0-8v1',
);
