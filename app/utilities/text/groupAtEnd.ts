/**
 * What a field shows that parts its digits in groups. It does so while they are typed one behind the
 * other: after a correction in their middle the caret would jump to the end.
 */
export const groupAtEnd = (before: string, typed: string, grouped: string): string =>
  typed.startsWith(before) ? grouped : typed;
