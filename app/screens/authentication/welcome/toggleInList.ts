/**
 * Returns a new list without the item, or with it appended.
 */
export const toggleInList = <Item>(list: readonly Item[], item: Item): Item[] =>
  list.includes(item) ? list.filter((kept) => kept !== item) : [...list, item];
