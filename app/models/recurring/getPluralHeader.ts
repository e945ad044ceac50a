/**
 * Joins a count and a noun, adding an s only above 1.
 */
export function getPluralHeader(count: number, word: string | undefined, compact = false): string {
  if (!word) return '';
  const noun = count > 1 ? `${word}s` : word;
  return compact ? noun : `${count} ${noun}`;
}
