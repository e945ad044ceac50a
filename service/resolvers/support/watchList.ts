/*
 * Reads a user's watch list and turns a row of it into a typed item. The row's kind picks both the
 * type name and the filter key for its spending, while target_id is looked up among categories,
 * services and tags alike.
 */
import { requireUser, type ServiceContext } from '../../context.ts';
import { addMonths, startOfMonth } from '../../data/days.ts';
import { categories, services, tags } from './rows.ts';
import { standardTags } from './standardTags.ts';
import { sumTransactions } from './transactionSums.ts';

export interface WatchedRow {
  id: string;
  kind: string;
  target_id: string;
}

const WATCHED: Record<
  string,
  { type: string; filter: 'transactionCategoryIds' | 'serviceIds' | 'transactionTagIds' }
> = {
  category: { type: 'TransactionCategoryWatchListItem', filter: 'transactionCategoryIds' },
  service: { type: 'ServiceWatchListItem', filter: 'serviceIds' },
  tag: { type: 'TransactionTagWatchListItem', filter: 'transactionTagIds' },
};

export function watchedItem(context: ServiceContext, row: WatchedRow, month?: string | null) {
  const { type, filter } = WATCHED[row.kind]!;
  const from = startOfMonth(month ?? context.now().toISODate()!);
  return {
    __typename: type,
    id: row.id,
    // A function, so the sum isn't computed until it is called. The range is half open: for
    // 2024-03-15 it starts at 2024-03-01 and stops before 2024-04-01.
    currentMonthSpend: () =>
      sumTransactions(context, {
        gteDate: from,
        ltDate: addMonths(from, 1),
        metaCategory: 'spent',
        [filter]: [row.target_id],
      }),
    transactionCategory: categories(context).get(row.target_id),
    service: services(context).get(row.target_id),
    transactionTag: [...standardTags(), ...tags(context).values()].find(
      ({ id }) => id === row.target_id,
    ),
  };
}

/**
 * rowid breaks ties between equal positions, which keeps the order stable.
 */
export function readWatchList(context: ServiceContext): WatchedRow[] {
  return context.db
    .prepare('SELECT * FROM watch_list_items WHERE user_id = ? ORDER BY position, rowid')
    .all(requireUser(context)) as unknown as WatchedRow[];
}
