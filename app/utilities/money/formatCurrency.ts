import { toFixedDecimal } from './roundDecimal';
import { shiftDecimal } from './shiftDecimal';

export type Shorten = 'dollars' | 'dollarsIfEven' | 'scale';

const SCALES = [
  { letter: 'M', dollars: 1_000_000, places: -8 },
  { letter: 'k', dollars: 1000, places: -5 },
];

/**
 * Formats the amount without the device's own functions, because devices differ in how they round
 * and which locales they support.
 */
function write(dollars: string, decimals: number): string {
  const [whole = '', fraction] = toFixedDecimal(dollars, decimals).split('.');
  const grouped = whole.replace('-', '').replace(/\B(?=(\d{3})+$)/g, ',');
  return `${whole.startsWith('-') ? '-' : ''}$${grouped}${fraction ? `.${fraction}` : ''}`;
}

function writeScaled(value: string, letter: string): string {
  const size = Math.abs(Number(value));
  const text = write(value, size < 10 ? 2 : size < 100 ? 1 : 0);
  return `${text.replace(/\.0+$|(\.\d*[1-9])0+$/, '$1')}${letter}`;
}

/** Formats cents as US dollars. Amounts below one dollar always keep their cents. */
export function formatCurrency({
  amount,
  shorten,
}: {
  amount: number;
  shorten?: Shorten | null;
}): string {
  const dollars = shiftDecimal(amount, -2);
  if (amount === 0) return '$0';
  if (Math.abs(amount) < 100) return write(dollars, 2);
  if (shorten === 'scale') {
    const scale = SCALES.find((unit) => Math.abs(amount) >= unit.dollars * 100);
    if (scale) return writeScaled(shiftDecimal(amount, scale.places), scale.letter);
  }
  const keepsCents = !shorten || (shorten === 'dollarsIfEven' && dollars.includes('.'));
  return write(dollars, keepsCents ? 2 : 0);
}
