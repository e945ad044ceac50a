/*
 * Splits recurring charges into list sections. The order chosen by sortKey supplies the grouping
 * key, the header and the sorting, while this code filters the rows, groups them and puts the
 * parts together. Rows are sorted by name, ignoring case, unless the order has its own sorting.
 */
import type { RecurringCharge } from './RecurringCharge';
import { sortBy } from './sortBy';
import type { RecurringSortOrder } from './sortOrders';

export interface RecurringListSection<Row> {
  key: string;
  renderHeader: (rows: readonly Row[]) => string;
  data: Row[];
}

const byName = <Row extends RecurringCharge>(rows: Row[]): Row[] =>
  sortBy(rows, (row) => (row.custom_name ?? '').toLowerCase());

export function getListSections<Key extends string, Row extends RecurringCharge>(
  sortKey: Key,
  subscriptions: readonly Row[],
  orders: Record<Key, RecurringSortOrder>,
  filter?: (row: Row) => boolean,
  compact = false,
): RecurringListSection<Row>[] {
  const { getKey, renderHeader, sortSectionsBy, sortDataBy = byName } = orders[sortKey];
  const rowsByKey = new Map<string, Row[]>();
  for (const row of filter ? subscriptions.filter(filter) : subscriptions) {
    const key = getKey(row);
    const rows = rowsByKey.get(key);
    if (rows) rows.push(row);
    else rowsByKey.set(key, [row]);
  }
  const sections = Array.from(rowsByKey, ([key, rows]) => ({
    key,
    // The header takes the rows as an argument, so its count can follow the rows that the caller
    // passes.
    renderHeader: (shown: readonly Row[]) => renderHeader(shown, key, compact),
    data: sortDataBy(rows),
  }));
  // Without a section sorting, sections stay in the order in which their keys first appeared.
  return sortSectionsBy?.(sections) ?? sections;
}
