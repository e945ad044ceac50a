const DECIMAL = /^\s*([+-]?)(\d*)\.?(\d*)(?:e([+-]?\d{1,3}))?\s*$/i;

/**
 * Moves the decimal point to the right, or to the left if `places` is negative. Edits the number's
 * text, because a calculation such as `1.005 * 100` would be inexact.
 */
export function shiftDecimal(value: number | string, places: number): string {
  const [, sign, whole = '', fraction = '', exponent = '0'] = DECIMAL.exec(String(value)) ?? [];
  const digits = whole + fraction;
  if (!digits) return 'NaN';
  const point = whole.length + Number(exponent) + places;
  const padded = '0'.repeat(Math.max(0, -point)) + digits.padEnd(point, '0');
  const before = padded.slice(0, Math.max(0, point)).replace(/^0+/, '') || '0';
  const after = padded.slice(Math.max(0, point)).replace(/0+$/, '');
  const text = after ? `${before}.${after}` : before;
  return sign === '-' && text !== '0' ? `-${text}` : text;
}
