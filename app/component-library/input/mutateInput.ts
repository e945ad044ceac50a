import { autocompleteDollarAmount } from './autocompleteDollarAmount';
import type { TextInputType } from './TextInputType';

interface Edit {
  text: string;
  digits: string;
  /** The edit took characters away. */
  isDeletion: boolean;
  /** It stands before other characters. */
  isInside: boolean;
  maxLength: number | undefined;
}

type Mask = (edit: Edit) => string;

/** A mask for the last digits of an identity number stays without hyphens. */
const LAST_DIGITS = 4;

/** Cuts the text at the given places and sets a separator between the pieces that are there. */
function group(digits: string, cuts: readonly number[], separator: string): string {
  const starts = [0, ...cuts].filter((start) => start === 0 || digits.length > start);
  return starts.map((start, index) => digits.slice(start, starts[index + 1])).join(separator);
}

/** Letters in an empty field must not become an amount of nothing. */
const hasAmount = (text: string) => /[\d.]/.test(text);

const maskMoney: Mask = ({ text, isDeletion }) =>
  hasAmount(text) ? autocompleteDollarAmount(text, false, isDeletion) : '';

const DATE_PARTS = /^\d{0,2}\/\d{0,2}(\/\d{0,4})?$/;

/** Adds the zero of a single last digit: "5" becomes "05", and "125" becomes "1205". */
const padLastDigit = (digits: string): string =>
  digits.length % 2 === 0 ? digits : `${digits.slice(0, -1)}0${digits.slice(-1)}`;

/**
 * A typed separator ends a day or month of one digit. On a busy phone, the separator in front of it may
 * still be missing, as in "125/" for "12/5/". Calendars write the year first.
 */
const maskDate: Mask = ({ text, digits, isDeletion, isInside }) => {
  if (isDeletion || isInside) return DATE_PARTS.test(text) ? text : group(digits, [2, 4], '/');
  const parts = text.replace(/^\D+/, '').split(/\D+/);
  if (parts.length === 3 && parts[0]?.length === 4) parts.push(parts.shift()!);
  const last = parts.pop();
  return group([...parts.map(padLastDigit), last].join(''), [2, 4], '/');
};

/** No area code begins with 1: before ten digits it is the country's. */
const maskPhone: Mask = ({ digits: typed }) => {
  const digits = typed.length > 10 ? typed.replace(/^1/, '') : typed;
  if (digits.length <= 3) return digits;
  return `(${digits.slice(0, 3)}) ${group(digits.slice(3), [3], ' ')}`;
};

const MASKS: Partial<Record<TextInputType, Mask>> = {
  email: ({ text }) => text.trim(),
  phone: maskPhone,
  // Codes and numbers are written in groups, and postal codes may go on to the street.
  numeric: ({ text }) => text.replace(/\s|,(?=\d{3}(?!\d))/g, '').replace(/^(\d{5})-\d{4}$/, '$1'),
  currency: maskMoney,
  currencyAlwaysCents: maskMoney,
  currencyDollars: maskMoney,
  // A number ends at its second point, and what it doesn't have must not stay in the field.
  decimal: ({ text }) => text.replace(/[^\d.]/g, '').replace(/^(\d*\.\d*)\..*$/, '$1'),
  dateText: maskDate,
  ssn: ({ text, digits, isDeletion, maxLength = 0 }) => {
    if (isDeletion) return text.replace(/-$/, '');
    return maxLength > LAST_DIGITS ? group(digits, [3, 5], '-') : digits;
  },
};

export const hasMask = (type: TextInputType): boolean => type in MASKS;

/** What a field of the kind shows for a typed text. */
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

/** What a field of the kind reports while it shows a text. */
export function readMasked(text: string, type: TextInputType): string {
  if (MASKS[type] !== maskMoney) return text;
  const amount = autocompleteDollarAmount(text, false);
  return type === 'currencyDollars' ? amount.replace(/\..*/, '') : amount;
}
