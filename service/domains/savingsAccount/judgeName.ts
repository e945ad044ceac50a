/** Simulates how the savings bank checks an applicant's name. */
export function judgeName(
  firstName: string,
  lastName: string,
): 'valid' | 'invalid' | 'blocked' | 'denied' {
  const [first, last] = [firstName.trim(), lastName.trim().toLowerCase()];
  if (last === 'blocked' || last === 'denied') return last;
  return first && last && !/\d/.test(first + last) ? 'valid' : 'invalid';
}
