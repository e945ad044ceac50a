// In this order "comm" becomes "com", and "com" is never cut to "co".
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

/** The address without the one or two stray characters after a known ending. */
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
