/**
 * Returns a sorted copy. Items without a key come last in both directions, and items with the same
 * key keep their order.
 */
export function sortBy<Item>(
  items: readonly Item[],
  getKey: (item: Item) => string | number | null,
  direction: 'ascending' | 'descending' = 'ascending',
): Item[] {
  const sign = direction === 'ascending' ? 1 : -1;
  return items
    .map((item, index) => ({ item, index, key: getKey(item) }))
    .sort((a, b) => {
      if (a.key === b.key) return a.index - b.index;
      if (a.key === null || b.key === null) return a.key === null ? 1 : -1;
      return a.key < b.key ? -sign : sign;
    })
    .map(({ item }) => item);
}
