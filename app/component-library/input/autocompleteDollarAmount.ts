/**
 * Adds the commas between thousands. Uses text, because long amounts would lose digits as numbers.
 */
function groupThousands(digits: string): string {
  const first = digits.length % 3;
  return [digits.slice(0, first), ...(digits.slice(first).match(/\d{3}/g) ?? [])]
    .filter(Boolean)
    .join(',');
}

/**
 * Formats an amount while the user types it. `shouldPad` completes the cents: `12.5` becomes
 * `$12.50`. With `keepsZeros`, deleting the 5 of `$5,000` leaves `$000`, so that the user can type
 * another digit.
 */
export function autocompleteDollarAmount(
  text: string,
  shouldPad: boolean,
  keepsZeros = false,
): string {
  if (text === '' || text === '$') return '';
  const [digits = '', cents] = text.replace(/[^\d.]/g, '').split('.', 2);
  const dollars = keepsZeros ? digits : digits.replace(/^0+(?=\d)/, '') || '0';
  const whole = `$${groupThousands(dollars)}`;
  if (cents === undefined) return whole;
  return `${whole}.${cents.slice(0, 2).padEnd(shouldPad ? 2 : 0, '0')}`;
}
