import { roundDecimal } from './roundDecimal';
import { shiftDecimal } from './shiftDecimal';

/** Whole cents of a dollar number or decimal text; fractions of a cent are rounded. */
export const dollarsToCents = (dollars: number | string): number =>
  roundDecimal(shiftDecimal(dollars, 2));
