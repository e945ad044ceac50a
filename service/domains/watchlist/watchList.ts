/*
 * Reads the watch list and works out what each item has spent in a month. `readWatchList` returns
 * the stored rows, `watchedItem` adds the GraphQL type and the month to a row, and `spendOf` sums
 * the transactions of the result. `WATCHED` links each stored kind to its type and its transaction
 * filter.
 */
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import type { TransactionFilter } from '../transactions/transactionFilter.ts';
import { sumTransactions } from '../transactions/transactionSums.ts';

export interface WatchedRow {
  id: string;
  kind: string;
  target_id: string;
}

/**
 * The keys are the values of the `kind` column. A kind without an entry here makes `watchedItem`
 * and `watchedFilter` throw, so add the entry before storing a new kind.
 */
const WATCHED: Record<
  string,
  { type: string; filter: 'transactionCategoryIds' | 'serviceIds' | 'transactionTagIds' }
> = {
  category: { type: 'TransactionCategoryWatchListItem', filter: 'transactionCategoryIds' },
  service: { type: 'ServiceWatchListItem', filter: 'serviceIds' },
  tag: { type: 'TransactionTagWatchListItem', filter: 'transactionTagIds' },
};

export interface WatchedItem extends WatchedRow {
  __typename: string;
  /** The first day of the month whose spending is shown. */
  from: string;
}

export function watchedItem(
  context: ServiceContext,
  row: WatchedRow,
  month?: string | null,
): WatchedItem {
  // Any day of a month selects that month, and a missing month means the current one.
  const from = startOfMonth(month ?? todayOf(context));
  return { ...row, __typename: WATCHED[row.kind]!.type, from };
}

/**
 * Selects the transactions that count as an item's spending. The watch list and the item's own
 * screen must show the same sum.
 */
export const watchedFilter = (kind: string, id: string): TransactionFilter => ({
  excludeIgnoredFrom: ['everything'],
  [WATCHED[kind]!.filter]: [id],
});

/**
 * Covers one whole month: from 2027-02-01, `ltDate` is 2027-03-01, which is itself left out.
 */
export const spendOf = (context: ServiceContext, { kind, target_id: id, from }: WatchedItem) =>
  sumTransactions(context, {
    gteDate: from,
    ltDate: addMonths(from, 1),
    ...watchedFilter(kind, id),
  });

export function readWatchList(context: ServiceContext): WatchedRow[] {
  // `rowid` settles equal positions, so the order stays the same between reads.
  return context.db
    .prepare('SELECT * FROM watch_list_items WHERE user_id = ? ORDER BY position, rowid')
    .all(requireHousehold(context)) as unknown as WatchedRow[];
}
