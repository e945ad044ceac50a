import type { Section } from './getSections';
import type { SpecialRow } from './SpecialRowType';

export type ListRow<Item> =
  | { type: 'header'; id: string; section: Section<Item | SpecialRow> }
  | { type: 'special'; id: string; row: SpecialRow }
  | TransactionListRow<Item>;

interface TransactionListRow<Item> {
  type: 'transaction';
  id: string;
  transaction: Item;
  isLast: boolean;
  /** Whether this is the second row of the list, which shows the tutorial for quick edits. */
  isSecond: boolean;
}

const isSpecial = (item: object): item is SpecialRow => 'isSpecialRow' in item;

const rowsOfItems = new WeakMap<object, TransactionListRow<unknown>>();

/** Reuses the row of an unchanged transaction, so that only new rows render when the list grows. */
function toRow<Item extends { id: string }>(
  transaction: Item,
  isLast: boolean,
  isSecond: boolean,
): TransactionListRow<Item> {
  const known = rowsOfItems.get(transaction);
  if (known?.isLast === isLast && known.isSecond === isSecond) {
    return known as TransactionListRow<Item>;
  }
  const { id } = transaction;
  const row = { type: 'transaction' as const, id, transaction, isLast, isSecond };
  rowsOfItems.set(transaction, row);
  return row;
}

/** Returns headers and rows in one flat list, because `FlashList` does not support sections. */
export function toListRows<Item extends { id: string }>(
  sections: readonly Section<Item | SpecialRow>[],
): ListRow<Item>[] {
  const rows: ListRow<Item>[] = [];
  let position = 0;
  for (const section of sections) {
    if (section.hasHeader) rows.push({ type: 'header', id: section.key, section });
    const end = section.data.length - 1;
    section.data.forEach((item, index) => {
      const isSecond = position === 1;
      position += 1;
      if (isSpecial(item)) {
        rows.push({ type: 'special', id: item.id, row: item });
        return;
      }
      rows.push(toRow(item, index === end, isSecond));
    });
  }
  return rows;
}
