import { autocompleteDollarAmount } from './autocompleteDollarAmount';
import type { TextInputType } from './TextInputType';

interface Edit {
  text: string;
  digits: string;
  /** Whether the edit only removed characters. */
  isDeletion: boolean;
  /** Whether there is text after the caret. */
  isInside: boolean;
  maxLength: number | undefined;
}

type Mask = (edit: Edit) => string;

/**
 * The maximum length of a field for only the last digits of a Social Security number. Such a field
 * has no hyphens.
 */
const LAST_DIGITS = 4;

/**
 * Inserts the separator in front of the digits at the indexes in `cuts`. With the cuts 3 and 5,
 * `123456789` becomes `123-45-6789`.
 */
function group(digits: string, cuts: readonly number[], separator: string): string {
  const starts = [0, ...cuts].filter((start) => start === 0 || digits.length > start);
  return starts.map((start, index) => digits.slice(start, starts[index + 1])).join(separator);
}

/**
 * Whether the text contains an amount. Without this check, letters in an empty field would become
 * `$0`.
 */
const hasAmount = (text: string) => /[\d.]/.test(text);

const maskMoney: Mask = ({ text, isDeletion }) =>
  hasAmount(text) ? autocompleteDollarAmount(text, false, isDeletion) : '';

const DATE_PARTS = /^\d{0,2}\/\d{0,2}(\/\d{0,4})?$/;

/**
 * Adds the missing zero to a month or day: "5" becomes "05". Digits without a slash may contain
 * both, so "125" (December 5) becomes "1205".
 */
const padLastDigit = (digits: string): string =>
  digits.length % 2 === 0 ? digits : `${digits.slice(0, -1)}0${digits.slice(-1)}`;

/**
 * Formats a date as `MM/DD/YYYY`, and adds missing zeros: "5/1/2026" becomes "05/01/2026". A pasted
 * date may begin with the year.
 */
const maskDate: Mask = ({ text, digits, isDeletion, isInside }) => {
  if (isDeletion || isInside) return DATE_PARTS.test(text) ? text : group(digits, [2, 4], '/');
  const parts = text.replace(/^\D+/, '').split(/\D+/);
  if (parts.length === 3 && parts[0]?.length === 4) parts.push(parts.shift()!);
  const last = parts.pop();
  return group([...parts.map(padLastDigit), last].join(''), [2, 4], '/');
};

/**
 * Formats a phone number as `(415) 555 0123`. If there are more than ten digits, removes a leading
 * 1, because it is the country code.
 */
const maskPhone: Mask = ({ digits: typed }) => {
  const digits = typed.length > 10 ? typed.replace(/^1/, '') : typed;
  if (digits.length <= 3) return digits;
  return `(${digits.slice(0, 3)}) ${group(digits.slice(3), [3], ' ')}`;
};

const MASKS: Partial<Record<TextInputType, Mask>> = {
  email: ({ text }) => text.trim(),
  phone: maskPhone,
  // Cleans up pasted numbers: `12,345` becomes `12345`. The field may be for a ZIP code, so
  // `12345-6789` is shortened to `12345`.
  numeric: ({ text }) => text.replace(/\s|,(?=\d{3}(?!\d))/g, '').replace(/^(\d{5})-\d{4}$/, '$1'),
  currency: maskMoney,
  currencyAlwaysCents: maskMoney,
  currencyDollars: maskMoney,
  // Keeps only digits and one decimal point: `1.2.3` becomes `1.2`.
  decimal: ({ text }) => text.replace(/[^\d.]/g, '').replace(/^(\d*\.\d*)\..*$/, '$1'),
  dateText: maskDate,
  ssn: ({ text, digits, isDeletion, maxLength = 0 }) => {
    if (isDeletion) return text.replace(/-$/, '');
    return maxLength > LAST_DIGITS ? group(digits, [3, 5], '-') : digits;
  },
};

export const hasMask = (type: TextInputType): boolean => type in MASKS;

/**
 * Converts a typed text to the text that the field shows. For example, `4155550123` becomes
 * `(415) 555 0123`.
 */
export function mutateInput(
  text: string,
  isDeletion: boolean,
  {
    type,
    maxLength,
    isInside = false,
  }: { type: TextInputType; maxLength?: number | undefined; isInside?: boolean },
): string {
  const mask = MASKS[type];
  return mask
    ? mask({ text, digits: text.replace(/\D/g, ''), isDeletion, isInside, maxLength })
    : text;
}

/**
 * Converts the displayed text to the text that the field reports to its form. For example, a field
 * for whole dollars leaves out the cents.
 */
export function readMasked(text: string, type: TextInputType): string {
  if (MASKS[type] !== maskMoney) return text;
  const amount = autocompleteDollarAmount(text, false);
  return type === 'currencyDollars' ? amount.replace(/\..*/, '') : amount;
}
