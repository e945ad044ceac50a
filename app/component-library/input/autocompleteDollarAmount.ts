/** Text all the way: as a number, a long amount would come back with other digits than were typed. */
function groupThousands(digits: string): string {
  const first = digits.length % 3;
  return [digits.slice(0, first), ...(digits.slice(first).match(/\d{3}/g) ?? [])]
    .filter(Boolean)
    .join(',');
}

/**
 * Formats money while it is typed; with the pad flag the cents always have two digits. Who has rubbed
 * out the 5 of $5,000 types another digit next: until then the zeros stay.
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
