/**
 * Returns the text for a field that shows its digits in groups. Groups them only while the user
 * types at the end. After a correction in the middle, grouping would move the caret to the end.
 */
export const groupAtEnd = (before: string, typed: string, grouped: string): string =>
  typed.startsWith(before) ? grouped : typed;
