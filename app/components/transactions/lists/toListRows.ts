/*
 * Flattens sections into typed list entries in one pass. A counter that runs across all sections
 * marks the second row of the whole list, while the last row is determined within each section.
 */
import type { Section } from './getSections';
import type { SpecialRow } from './SpecialRowType';

export type ListRow<Item> =
  | { type: 'header'; id: string; section: Section<Item | SpecialRow> }
  | { type: 'special'; id: string; row: SpecialRow }
  | {
      type: 'transaction';
      id: string;
      transaction: Item;
      isLast: boolean;
      /** The tutorial of the quick edits stands here. */
      isSecond: boolean;
    };

const isSpecial = (item: object): item is SpecialRow => 'isSpecialRow' in item;

/** One flat list of headers and rows: what a recycling list is quickest with. */
export function toListRows<Item extends { id: string }>(
  sections: readonly Section<Item | SpecialRow>[],
): ListRow<Item>[] {
  const rows: ListRow<Item>[] = [];
  let position = 0;
  for (const section of sections) {
    if (section.hasHeader) rows.push({ type: 'header', id: section.key, section });
    // Is -1 for an empty section, whose loop never runs, so that at most its header is added.
    const end = section.data.length - 1;
    section.data.forEach((item, index) => {
      // Special rows count too, but headers don't. If the second item is special, no transaction
      // gets `isSecond`.
      const isSecond = position === 1;
      position += 1;
      if (isSpecial(item)) {
        rows.push({ type: 'special', id: item.id, row: item });
        return;
      }
      const isLast = index === end;
      rows.push({ type: 'transaction', id: item.id, transaction: item, isLast, isSecond });
    });
  }
  return rows;
}
