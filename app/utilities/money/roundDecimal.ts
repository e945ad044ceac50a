import { shiftDecimal } from './shiftDecimal';

/** Rounds a decimal text to a whole number. Halves are rounded away from zero. */
export function roundDecimal(text: string): number {
  const [whole = '', fraction = ''] = text.replace('-', '').split('.');
  const size = Number(whole) + (fraction >= '5' ? 1 : 0);
  return text.startsWith('-') && size ? -size : size;
}

/** Rounds a decimal text and always writes the requested number of decimals. */
export function toFixedDecimal(text: string, decimals: number): string {
  const rounded = roundDecimal(shiftDecimal(text, decimals));
  const [whole, fraction = ''] = shiftDecimal(rounded, -decimals).split('.');
  return decimals ? `${whole}.${fraction.padEnd(decimals, '0')}` : whole!;
}
