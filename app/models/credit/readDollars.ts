import { parseIntFromPossibleString } from '~/utilities/text/parseIntFromPossibleString';
import type { Dollars } from './CreditReport';

/** Null for an amount that is missing or no number. */
export function readDollars(amount: Dollars): number | null {
  const dollars = parseIntFromPossibleString(amount);
  return Number.isFinite(dollars) ? dollars : null;
}
