/*
 * Answers the searches and recommendations from which a user picks categories, tags and merchants
 * to watch. Each resolver gathers its candidate entries, and `rank` filters them by name, adds up
 * their spending in the requested period and sorts them. The recommended fields share their
 * resolvers with the search fields, so the two differ only in the arguments that a request sends.
 */
import type { ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { categories } from '../categories/rows.ts';
import { services } from '../services/rows.ts';
import { tags } from '../tags/rows.ts';
import { transactionCondition } from '../transactions/transactionFilter.ts';
import { countTransactions, sumTransactions } from '../transactions/transactionSums.ts';
import { watchedFilter } from './watchList.ts';

interface Search {
  gteDate: string;
  ltDate: string;
  searchTerm?: string | null;
}

/**
 * Finds the entries whose names match the search, and sorts them by spending. Uses `watchedFilter`,
 * so that the amounts are the same as on the watch list.
 */
function rank<Entry extends { id: string }>(
  context: ServiceContext,
  { searchTerm, ...period }: Search,
  kind: 'category' | 'service' | 'tag',
  entries: Entry[],
  nameOf: (entry: Entry) => string,
) {
  // A missing, null or blank term becomes an empty string, which every name includes, so nothing
  // is filtered out. " unU" becomes "unu" and finds "Unused".
  const search = searchTerm?.trim().toLowerCase() ?? '';
  // The base for `percentSpend`: 50 out of a total of 200 gives 25. If the total is zero or
  // negative, the share is 0 instead of a division by zero.
  const total = sumTransactions(context, { ...period, metaCategory: 'spent' });
  return entries
    .filter((entry) => nameOf(entry).toLowerCase().includes(search))
    .map((entry) => {
      const filter = { ...period, ...watchedFilter(kind, entry.id) };
      const amount = sumTransactions(context, filter);
      return {
        entry,
        amount,
        count: countTransactions(context, filter),
        percentSpend: total > 0 ? (amount / total) * 100 : 0,
      };
    })
    .sort((a, b) => b.amount - a.amount);
}

function searchCategories(_: unknown, search: Search, context: ServiceContext) {
  const expenses = [...categories(context).values()].filter(
    (row) => row.category_type === 'expense',
  );
  // A second base without bills. With 50 for groceries, 200 in total and 120 without bills, the
  // shares are 25 and about 41.7. The bills category itself gets 0, because its amount is not part
  // of this base.
  const withoutBills = sumTransactions(context, {
    gteDate: search.gteDate,
    ltDate: search.ltDate,
    metaCategory: 'spentExcludeBillsAndUtilities',
  });
  return rank(context, search, 'category', expenses, ({ label }) => label).map(
    ({ entry, count, ...spend }) => ({
      ...spend,
      transactionCategory: entry,
      transactionCount: count,
      percentSpendExcludingBills:
        withoutBills > 0 && entry.icon_key !== 'bills_utilities'
          ? (spend.amount / withoutBills) * 100
          : 0,
    }),
  );
}

const searchTags = (_: unknown, search: Search, context: ServiceContext) =>
  rank(context, search, 'tag', [...tags(context).values()], ({ name }) => name).map(
    ({ entry, ...spend }) => ({
      ...spend,
      transactionTag: entry,
      tagCreatedAt: entry.created_at,
    }),
  );

function searchServices(_: unknown, search: Search, context: ServiceContext) {
  // Selects only spending, so that the bank of a linked credit card does not appear as a merchant.
  const { sql, values } = transactionCondition(context, {
    metaCategory: 'spent',
    transactionFilterType: 'debit',
  });
  // The condition has no dates, so a merchant paid outside the period is still listed, possibly
  // with an amount of 0. Rows whose id has no entry in `services` are dropped by the empty array.
  const paid = context.db
    .prepare(`SELECT DISTINCT service_id FROM transactions WHERE ${sql}`)
    .all(...values)
    .flatMap((row) => services(context).get(row['service_id'] as string) ?? []);
  const ranked = rank(context, search, 'service', paid, ({ name }) => name);
  return {
    edges: ranked.map(({ entry, amount, count }) => ({
      spendData: { service: entry, amount, count },
    })),
  };
}

const resolvers: Resolvers = {
  User: {
    recommendedSpendingCategories: searchCategories,
    categorySearchResults: searchCategories,
    recommendedTransactionTags: searchTags,
    transactionTagSearchResults: searchTags,
    recommendedServices: searchServices,
    serviceSearchResults: searchServices,
  },
};

export default resolvers;
