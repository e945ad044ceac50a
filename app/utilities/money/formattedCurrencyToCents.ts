import { roundDecimal } from './roundDecimal';
import { shiftDecimal } from './shiftDecimal';

// Dollars, either without cents or with two digits for them, or a scaled amount such as "$1.5k".
const FORMS: [RegExp, places: number][] = [
  [/^(-?)\$?([\d,]+(?:\.\d\d)?)$/, 2],
  [/^(-?)\$?([\d,]+(?:\.\d+)?)k$/, 5],
  [/^(-?)\$?([\d,]+(?:\.\d+)?)M$/, 8],
];

/** Reads an amount that the app itself has formatted. Returns null for any other text. */
export function formattedCurrencyToCents(text: string): number | null {
  for (const [form, places] of FORMS) {
    const [, sign, digits] = form.exec(text) ?? [];
    if (digits === undefined) continue;
    const cents = roundDecimal(shiftDecimal(sign + digits.replaceAll(',', ''), places));
    return Number.isSafeInteger(cents) ? cents : null;
  }
  return null;
}
