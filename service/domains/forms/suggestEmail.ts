const DOMAINS = [
  'gmail.com',
  'yahoo.com',
  'hotmail.com',
  'outlook.com',
  'icloud.com',
  'example.com',
];

/**
 * Real email domains that are not corrected, although they differ from a more popular one by only
 * one letter.
 */
const LOOK_ALIKES = ['mail.com', 'email.com', 'ymail.com'];

/**
 * Returns whether the texts differ by one extra, missing or wrong letter, or by two swapped
 * letters.
 */
function isOneSlipFrom(typed: string, meant: string): boolean {
  let start = 0;
  while (start < typed.length && typed[start] === meant[start]) start += 1;
  const [a, b] = [typed.slice(start), meant.slice(start)];
  const isSwap = a[0] === b[1] && a[1] === b[0] && a.slice(2) === b.slice(2);
  return isSwap || a.slice(1) === b || a === b.slice(1) || a.slice(1) === b.slice(1);
}

export function suggestEmail(email: string): string | null {
  const start = email.lastIndexOf('@') + 1;
  const typed = email.slice(start).toLowerCase();
  if (!start || DOMAINS.includes(typed) || LOOK_ALIKES.includes(typed)) return null;
  const meant = DOMAINS.find((domain) => isOneSlipFrom(typed, domain));
  return meant ? `${email.slice(0, start)}${meant}` : null;
}
