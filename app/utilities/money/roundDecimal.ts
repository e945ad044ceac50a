import { shiftDecimal } from './shiftDecimal';

/** Rounds a number to a whole number. Halves are rounded away from zero: `-2.5` becomes -3. */
export function roundDecimal(text: string): number {
  const [whole = '', fraction = ''] = text.replace('-', '').split('.');
  const size = Number(whole) + (fraction >= '5' ? 1 : 0);
  return text.startsWith('-') && size ? -size : size;
}

/**
 * Rounds a number to `decimals` places and adds missing zeros. With two places, `1.5` becomes
 * `1.50`.
 */
export function toFixedDecimal(text: string, decimals: number): string {
  const rounded = roundDecimal(shiftDecimal(text, decimals));
  const [whole, fraction = ''] = shiftDecimal(rounded, -decimals).split('.');
  return decimals ? `${whole}.${fraction.padEnd(decimals, '0')}` : whole!;
}
