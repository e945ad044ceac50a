import { roundDecimal } from './roundDecimal';
import { shiftDecimal } from './shiftDecimal';

// The accepted formats. `places` is how far the decimal point moves to get cents.
const FORMS: [RegExp, places: number][] = [
  [/^(-?)\$?([\d,]+(?:\.\d\d)?)$/, 2],
  [/^(-?)\$?([\d,]+(?:\.\d+)?)k$/, 5],
  [/^(-?)\$?([\d,]+(?:\.\d+)?)M$/, 8],
];

/**
 * Reads an amount such as "$1,234.50" or "$1.5k", with or without the "$". Returns null for other
 * texts.
 */
export function formattedCurrencyToCents(text: string): number | null {
  for (const [form, places] of FORMS) {
    const [, sign, digits] = form.exec(text) ?? [];
    if (digits === undefined) continue;
    const cents = roundDecimal(shiftDecimal(sign + digits.replaceAll(',', ''), places));
    return Number.isSafeInteger(cents) ? cents : null;
  }
  return null;
}
