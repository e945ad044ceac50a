import { autocompleteDollarAmount } from './autocompleteDollarAmount';
import type { TextInputType } from './TextInputType';

interface Edit {
  text: string;
  digits: string;
  /** The edit took characters away. */
  isDeletion: boolean;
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

const MASKS: Partial<Record<TextInputType, Mask>> = {
  email: ({ text }) => text.trim(),
  phone: ({ digits }) =>
    digits.length <= 3 ? digits : `(${digits.slice(0, 3)}) ${group(digits.slice(3), [3], ' ')}`,
  currency: maskMoney,
  currencyAlwaysCents: maskMoney,
  currencyDollars: maskMoney,
  // A number ends at its second point, and what it doesn't have must not stay in the field.
  decimal: ({ text }) => text.replace(/[^\d.]/g, '').replace(/^(\d*\.\d*)\..*$/, '$1'),
  dateText: ({ text, digits, isDeletion }) => (isDeletion ? text : group(digits, [2, 4], '/')),
  ssn: ({ text, digits, isDeletion, maxLength = 0 }) => {
    if (isDeletion) return text.replace(/-$/, '');
    return maxLength > LAST_DIGITS ? group(digits, [3, 5], '-') : digits;
  },
};

/** What a field of the kind shows for a typed text. */
export function mutateInput(
  text: string,
  isDeletion: boolean,
  { type, maxLength }: { type: TextInputType; maxLength?: number | undefined },
): string {
  const mask = MASKS[type];
  return mask ? mask({ text, digits: text.replace(/\D/g, ''), isDeletion, maxLength }) : text;
}

/** What a field of the kind reports while it shows a text. */
export function readMasked(text: string, type: TextInputType): string {
  if (MASKS[type] !== maskMoney) return text;
  const amount = autocompleteDollarAmount(text, false);
  return type === 'currencyDollars' ? amount.replace(/\..*/, '') : amount;
}
