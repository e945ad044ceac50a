/**
 * Flattens sections into a single array in which each header comes right before its rows. If
 * sections are given, `transactions` is ignored, and an empty section leaves just its header.
 */
export interface TransactionSection<Item> {
  key?: string | undefined;
  data: readonly Item[];
}

export type ListItem<Item, Section> =
  | { type: 'header'; key: string; section: Section }
  | { type: 'transaction'; key: string; transaction: Item; isLast: boolean };

/**
 * Returns the section headers and the rows as one list. `isLast` marks the last row of each
 * section.
 */
export function toListItems<Item, Section extends TransactionSection<Item>>(
  transactions: readonly Item[],
  sections: readonly Section[] | undefined,
  getKey: (transaction: Item) => string,
): ListItem<Item, Section>[] {
  const toRows = (data: readonly Item[]) =>
    data.map((transaction, index) => ({
      type: 'transaction' as const,
      key: getKey(transaction),
      transaction,
      isLast: index === data.length - 1,
    }));
  if (!sections) return toRows(transactions);
  // The index replaces a missing section key, so the second section without one gets `header-1`.
  // Such keys change when sections move.
  return sections.flatMap((section, index) => [
    { type: 'header' as const, key: `header-${section.key ?? index}`, section },
    ...toRows(section.data),
  ]);
}
