/*
 * Converts cents to dollars through decimal text: 123456 becomes "1234.56", then a number.
 */
import { shiftDecimal } from './shiftDecimal';

export const centsToDollars = (cents: number): number => Number(shiftDecimal(cents, -2));
