import { roundDecimal } from './roundDecimal';
import { shiftDecimal } from './shiftDecimal';

/** Converts dollars to cents. Fractions of a cent are rounded: `1.005` becomes 101. */
export const dollarsToCents = (dollars: number | string): number =>
  roundDecimal(shiftDecimal(dollars, 2));
