import { shiftDecimal } from './shiftDecimal';

/** Returns whether a value in dollars is a number with at most two decimals. */
export function isValidCurrency(value: number | string, mustBePositive = false): boolean {
  const cents = shiftDecimal(String(value).replace(/[$,]/g, ''), 2);
  return /^-?\d+$/.test(cents) && (!mustBePositive || Number(cents) > 0);
}
