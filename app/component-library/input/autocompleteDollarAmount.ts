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
 * Formats an amount while the user types it. `shouldPad` always adds two digits of cents.
 * `keepsZeros` keeps leading zeros: otherwise, `$5,000` would become `$0` when the user deletes the
 * 5 to replace it.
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
