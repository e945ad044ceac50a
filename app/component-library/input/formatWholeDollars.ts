/**
 * Writes typed digits as dollars. Text all the way: as a number, a long amount would come back
 * with other digits than the user typed.
 */
export function formatWholeDollars(digits: string): string {
  const whole = digits.replace(/^0+(?=\d)/, '') || '0';
  const groups = [
    whole.slice(0, whole.length % 3),
    ...(whole.slice(whole.length % 3).match(/\d{3}/g) ?? []),
  ];
  return `$${groups.filter(Boolean).join(',')}`;
}
