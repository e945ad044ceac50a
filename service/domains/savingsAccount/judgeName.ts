/** Simulates the partner bank's check of a legal name. */
export function judgeName(
  firstName: string,
  lastName: string,
): 'valid' | 'invalid' | 'blocked' | 'denied' {
  const [first, last] = [firstName.trim(), lastName.trim().toLowerCase()];
  if (last === 'blocked' || last === 'denied') return last;
  return first && last && !/\d/.test(first + last) ? 'valid' : 'invalid';
}
