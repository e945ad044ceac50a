import { roundDecimal } from './roundDecimal';
import { shiftDecimal } from './shiftDecimal';

/**
 * Converts dollars, as a number or decimal text, to whole cents. Fractions of a cent are rounded.
 */
export const dollarsToCents = (dollars: number | string): number =>
  roundDecimal(shiftDecimal(dollars, 2));
