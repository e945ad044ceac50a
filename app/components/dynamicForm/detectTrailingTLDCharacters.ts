// Longer endings come first, so that the valid ending "com" is not changed to "co".
const ENDINGS = [
  'info',
  'com',
  'net',
  'org',
  'edu',
  'gov',
  'biz',
  'io',
  'co',
  'me',
  'us',
  'uk',
  'ca',
];

/**
 * Returns the address without one or two extra characters at its end, or null if there are none.
 * For example, `a@b.comm` becomes `a@b.com`.
 */
export function detectTrailingTLDCharacters(address: string): string | null {
  const at = address.lastIndexOf('@');
  const dot = address.lastIndexOf('.');
  if (at < 0 || dot < at) return null;
  const typed = address.slice(dot + 1).toLowerCase();
  const known = ENDINGS.find(
    (ending) => typed.startsWith(ending) && typed.length - ending.length <= 2,
  );
  return known && known !== typed ? `${address.slice(0, dot + 1)}${known}` : null;
}
