/**
 * Sorts the entries by ISO date. Entries without a date come last, and entries with the same date
 * keep their order.
 */
export function sortByDate<Entry>(
  entries: readonly Entry[],
  getDate: (entry: Entry) => string | null | undefined,
  first: 'newest' | 'oldest' = 'newest',
): Entry[] {
  const later = first === 'newest' ? -1 : 1;
  return [...entries].sort((left, right) => {
    const [a, b] = [getDate(left), getDate(right)];
    if (!a || !b) return Number(!a) - Number(!b);
    if (a === b) return 0;
    return a > b ? later : -later;
  });
}
