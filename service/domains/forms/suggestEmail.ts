const DOMAINS = [
  'gmail.com',
  'yahoo.com',
  'hotmail.com',
  'outlook.com',
  'icloud.com',
  'example.com',
];

/** Real, though one letter away from a larger one. */
const LOOK_ALIKES = ['mail.com', 'email.com', 'ymail.com'];

/** One letter too many, too few or wrong, or two that have changed places. */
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
