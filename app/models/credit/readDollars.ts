import { parseIntFromPossibleString } from '~/utilities/text/parseIntFromPossibleString';
import type { Dollars } from './CreditReport';

/** Returns null if the amount is missing or not a number. */
export function readDollars(amount: Dollars): number | null {
  const dollars = parseIntFromPossibleString(amount);
  return Number.isFinite(dollars) ? dollars : null;
}
