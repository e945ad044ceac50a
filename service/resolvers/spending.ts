/*
 * Works out the spending figures: shares by category and tag, frequent and largest transactions,
 * refunds, the projection for the month, and the watch list. Most resolvers turn their arguments
 * into a filter, which the shared helpers make into an SQL condition to sum, count or page with.
 * Amounts are signed, with spending positive and income negative, so income is negated before it
 * is returned. Periods include their first date and exclude their last. The resolvers for meta
 * categories carry nothing but a name and pass it on as part of the filter.
 */
import type { ServiceContext } from '../context.ts';
import { STANDARD_CATEGORIES } from '../data/categories.ts';
import { addDays, addMonths, daysInMonth, startOfMonth } from '../data/days.ts';
import type { Resolvers } from '../schema.ts';
import type { PageArguments } from './support/connection.ts';
import { categories, tags, type CategoryRow } from './support/rows.ts';
import { settings } from './support/settings.ts';
import { standardTags } from './support/standardTags.ts';
import { transactionCondition, type TransactionFilter } from './support/transactionFilter.ts';
import { asTransactions, filteredPage, transactionPage } from './support/transactionPage.ts';
import {
  countTransactions,
  sumTransactions,
  transactionHistory,
} from './support/transactionSums.ts';
import { readWatchList, watchedItem } from './support/watchList.ts';

const BILLS = 'category_bills_utilities';

interface Period {
  gteDate?: string | null;
  ltDate?: string | null;
}

/**
 * Gives a percentage: 25 of 200 is 12.5. A part below zero, as when refunds exceed spending, gives
 * 0, and so does a whole of zero or less, which also avoids dividing by zero.
 */
const share = (part: number, whole: number) => (whole > 0 ? Math.max(0, (part / whole) * 100) : 0);

function spendingByCategories(
  _: unknown,
  args: Period & {
    includeSubscriptions?: boolean | null;
    excludeBudgetIgnoredTransactions?: boolean | null;
  },
  context: ServiceContext,
) {
  // Subscriptions are left out when the argument is exactly false; null or a missing argument
  // includes them.
  const { sql, values } = transactionCondition(context, {
    gteDate: args.gteDate ?? null,
    ltDate: args.ltDate ?? null,
    metaCategory: args.includeSubscriptions === false ? 'spentExcludeSubscriptions' : 'spent',
    excludeIgnoredFrom: args.excludeBudgetIgnoredTransactions ? ['budget'] : null,
  });
  const rows = context.db
    .prepare(
      `SELECT category_id AS id, sum(amount) AS amount, count(*) AS transactionCount
       FROM transactions WHERE ${sql} GROUP BY category_id ORDER BY amount DESC`,
    )
    .all(...values) as unknown as { id: string; amount: number }[];
  const total = rows.reduce((sum, { amount }) => sum + amount, 0);
  // Bills are taken out of the whole for the second percentage. With a total of 1000, bills of 400
  // and groceries of 300, groceries are 30 percent of everything but 50 percent of the 600 left.
  // Bills themselves then show 0.
  const bills = rows.find(({ id }) => id === BILLS)?.amount ?? 0;
  return rows.map((row) => ({
    ...row,
    transactionCategory: categories(context).get(row.id),
    percentSpend: share(row.amount, total),
    percentSpendExcludingBills: row.id === BILLS ? 0 : share(row.amount, total - bills),
  }));
}

function spendingByTags(
  _: unknown,
  args: Period & { transactionTagStatuses?: string[] | null },
  context: ServiceContext,
) {
  const period = { gteDate: args.gteDate ?? null, ltDate: args.ltDate ?? null };
  const statuses = args.transactionTagStatuses ?? ['active', 'standard'];
  // The whole is everything spent in the period, tagged or not, so the percentages of the tags
  // needn't add up to 100.
  const total = sumTransactions(context, { ...period, metaCategory: 'spent' });
  // Statuses other than "standard" and "active" add no rows.
  const rows = [
    ...(statuses.includes('standard') ? standardTags() : []),
    ...(statuses.includes('active') ? tags(context).values() : []),
  ];
  return rows
    .map((tag) => {
      // Every tag gets its own filter and sum, so the number of queries grows with the number of
      // tags.
      const filter = { ...period, metaCategory: 'spent', transactionTagIds: [tag.id] };
      const amount = sumTransactions(context, filter);
      return {
        transactionTag: tag,
        amount,
        percentSpend: share(amount, total),
        tagCreatedAt: tag.created_at,
      };
    })
    .sort((a, b) => b.amount - a.amount);
}

/**
 * Finds names that were paid more than once, with the latest transaction of each. Refunds and zero
 * amounts count neither towards the total nor towards the number of payments.
 */
function frequentTransactions(
  _: unknown,
  { limit, ...period }: Period & { limit?: number | null },
  context: ServiceContext,
) {
  const { sql, values } = transactionCondition(context, {
    ...period,
    metaCategory: 'spentExcludeSubscriptions',
  });
  // When a query has a single max(), SQLite takes the plain columns from the row that holds the
  // maximum, so * is the latest transaction of the group. A second min() or max() would make that
  // row uncertain. The sequence is padded with zeros because the comparison is by text: unpadded,
  // 9 would sort after 10 on the same date.
  const groups = context.db
    .prepare(
      `SELECT clean_name, sum(amount) AS total, count(*) AS count,
         max(date || printf('%012d', sequence)) AS latest, *
       FROM transactions WHERE ${sql} AND amount > 0 GROUP BY clean_name HAVING count(*) > 1
       ORDER BY count(*) DESC, total DESC LIMIT ?`,
    )
    .all(...values, limit ?? 8);
  const transactions = asTransactions(context, groups);
  // Pairs by position, so asTransactions has to return one entry per group in the same order.
  return groups.map((group, index) => ({
    mostRecentTransaction: transactions[index],
    amount: group['total'],
    count: group['count'],
  }));
}

function largestTransactions(
  _: unknown,
  args: Period & { limit?: number | null; excludeCategoryIconKeys?: string[] | null },
  context: ServiceContext,
) {
  // Icon keys become category ids by a prefix: "bills_utilities" excludes
  // category_bills_utilities.
  const filter: TransactionFilter = {
    gteDate: args.gteDate ?? null,
    ltDate: args.ltDate ?? null,
    metaCategory: 'spentExcludeSubscriptions',
    excludeCategoryIds: args.excludeCategoryIconKeys?.map((key) => `category_${key}`) ?? null,
    gteAmount: 1,
    useAbsoluteAmount: false,
  };
  const page = filteredPage(context, filter, { first: args.limit ?? 8, order: 'reverse:amount' });
  return page.edges.map(({ node }) => node);
}

function feeTransactions(
  _: unknown,
  { limit, ...period }: Period & { limit?: number | null },
  context: ServiceContext,
) {
  const { sql, values } = transactionCondition(context, period);
  // The fee test adds no placeholder, so the values stay as they are. It is joined with AND, so a
  // condition with an OR at its top level would need brackets to keep other types out.
  const page = transactionPage(
    context,
    { sql: `${sql} AND type = 'fee'`, values },
    { first: limit ?? 100 },
  );
  return page.edges.map(({ node }) => node);
}

/**
 * Copies just the dates and categories from the arguments and fixes the rest. The refund page and
 * its count both go through here, so they cover the same transactions.
 */
const refunds = (args: TransactionFilter): TransactionFilter => ({
  gteDate: args.gteDate ?? null,
  ltDate: args.ltDate ?? null,
  transactionCategoryIds: args.transactionCategoryIds ?? null,
  metaCategory: 'spent',
  transactionFilterType: 'credit',
});

/**
 * Looks at the three full months before the current one, which is left out because it isn't over.
 * On 15 June that means 1 March up to, but not including, 1 June.
 */
function medianIncome(context: ServiceContext): number {
  const month = startOfMonth(context.now().toISODate()!);
  const incomes = transactionHistory(context, {
    interval: 'month',
    metaCategory: 'earned',
    gteDate: addMonths(month, -3),
    ltDate: month,
  }).map(({ amount }) => -amount);
  // Incomes of 200000, 310000 and 250000 sort to a middle value of 250000 at index 1. With an even
  // number of entries the upper of the two middle ones is taken, and with none the result is 0.
  return incomes.sort((a, b) => a - b)[Math.floor(incomes.length / 2)] ?? 0;
}

/**
 * The month's running total: what was spent up to today, then what the same days cost on average
 * in the three months before.
 */
function spendingCurve(context: ServiceContext, day: string): number[] {
  const month = startOfMonth(day);
  const today = context.now().toISODate()!;
  const length = daysInMonth(Number(day.slice(0, 4)), Number(day.slice(5, 7)));
  // One query covers the month shown and the three before it, so the loop below needs no further
  // reads.
  const { sql, values } = transactionCondition(context, {
    metaCategory: 'spent',
    gteDate: addMonths(month, -3),
    ltDate: addMonths(month, 1),
  });
  const rows = context.db
    .prepare(`SELECT date, sum(amount) AS amount FROM transactions WHERE ${sql} GROUP BY date`)
    .all(...values);
  const spent = new Map(rows.map((row) => [row['date'] as string, row['amount'] as number]));
  let total = 0;
  return Array.from({ length }, (_, index) => {
    const date = addDays(month, index);
    // A day without spending has no entry in the map and counts as 0. Amounts of 900, 0 and 600 on
    // the same day of the three earlier months average to 500.
    const usual = [1, 2, 3].map((count) => spent.get(addMonths(date, -count)) ?? 0);
    const average = Math.round(usual.reduce((sum, amount) => sum + amount, 0) / 3);
    // ISO dates compare correctly as text. A past month therefore uses real amounts throughout and
    // a future one averages throughout. Real days may lower the total through refunds, but a
    // negative average is raised to 0, so the projected part never falls.
    total += date <= today ? (spent.get(date) ?? 0) : Math.max(0, average);
    return total;
  });
}

function spendLimit(_: unknown, { date }: { date?: string | null }, context: ServiceContext) {
  // The setting is compared with null below, so a saved limit of 0 still counts as a limit and
  // doesn't fall back to income.
  const amount = settings(context).get('spend_limit') ?? null;
  const day = date ?? context.now().toISODate()!;
  return {
    amountInCents: amount === null ? null : Number(amount),
    incomeFallbackAmountInCents: medianIncome(context),
    spendLimitType: amount === null ? 'income' : 'spendLimit',
    // A function, so the queries for the projection wait until it is called.
    spendProjection: () => {
      // History is enough if a transaction exists before the end of the first of the three months
      // averaged. For a day in June that is any transaction before 1 April, however old.
      const earliest = addMonths(startOfMonth(day), -3);
      const hasHistory = countTransactions(context, { ltDate: addMonths(earliest, 1) }) > 0;
      return {
        status: hasHistory ? 'ok' : 'not_enough_data',
        spendProjectionEnabled: settings(context).get('spend_projection') === 'on',
        spendingCurve: spendingCurve(context, day),
      };
    },
  };
}

interface Preview {
  transactionCategoryId?: string | null;
  transactionTagId?: string | null;
  serviceId?: string | null;
}

/** Shows what an item would look like, also for what isn't on the list yet. */
function previewOf(
  context: ServiceContext,
  { transactionCategoryId, transactionTagId, serviceId }: Preview,
  month?: string | null,
) {
  // If several ids are given, the category wins over the service and the service over the tag.
  const [kind, id] = transactionCategoryId
    ? ['category', transactionCategoryId]
    : serviceId
      ? ['service', serviceId]
      : ['tag', transactionTagId ?? ''];
  const row = readWatchList(context).find((item) => item.kind === kind && item.target_id === id);
  // An item already on the list keeps its real row and id. Otherwise a temporary row with a
  // preview id is passed on, and nothing is saved.
  return watchedItem(context, row ?? { id: `preview_${id}`, kind, target_id: id }, month);
}

const resolvers: Resolvers = {
  User: {
    spendingByCategories,
    spendingByTransactionTags: spendingByTags,
    billsUtilitiesTransactionCategory: (_: unknown, __: unknown, context: ServiceContext) =>
      categories(context).get(BILLS),
    transactionMetaCategory: (_: unknown, args: { metaCategoryName: string }) => ({
      id: `meta_category_${args.metaCategoryName}`,
      name: args.metaCategoryName,
    }),
    spendingSummary: (
      _: unknown,
      { category, ...period }: Period & { category: string },
      context: ServiceContext,
    ) => {
      const filter = { ...period, categories: [category] };
      return {
        totalAmount: sumTransactions(context, filter),
        totalNumTransactions: countTransactions(context, filter),
      };
    },
    frequentNonSubscriptionTransactions: frequentTransactions,
    largestNonSubscriptionTransactions: largestTransactions,
    feeTransactions,
    // The empty object is there so that the FlaggedTransaction resolvers run; they work from their
    // arguments and don't use a parent value.
    flaggedTransaction: () => ({}),
    spendLimit,
    amountEarned: (_: unknown, period: Period, context: ServiceContext) =>
      -sumTransactions(context, { ...period, metaCategory: 'earned' }),
    medianMonthlyIncome: (_: unknown, __: unknown, context: ServiceContext) =>
      medianIncome(context),
    // The median is also 0 when there are no incomes to take it from.
    shouldShowManualIncome: (_: unknown, __: unknown, context: ServiceContext) =>
      medianIncome(context) === 0,
    hasLowAccountBalanceAfterFLA: () => false,
    watchListItems: (_: unknown, { month }: { month?: string | null }, context: ServiceContext) =>
      readWatchList(context).map((row) => watchedItem(context, row, month)),
    // An id that isn't on the list gives undefined, not an error.
    watchListItem: (
      _: unknown,
      { id, month }: { id: string; month?: string | null },
      context: ServiceContext,
    ) => {
      const row = readWatchList(context).find((item) => item.id === id);
      return row && watchedItem(context, row, month);
    },
    watchListItemsPreview: (
      _: unknown,
      args: { watchListItemsToPreview: Preview[]; month?: string | null },
      context: ServiceContext,
    ) => args.watchListItemsToPreview.map((item) => previewOf(context, item, args.month)),
  },
  FlaggedTransaction: {
    negativeSpendTransactions: (
      _: unknown,
      args: TransactionFilter & PageArguments,
      context: ServiceContext,
    ) => filteredPage(context, refunds(args), { first: args.first ?? null }),
    totalCount: (_: unknown, args: TransactionFilter, context: ServiceContext) =>
      countTransactions(context, refunds(args)),
  },
  TransactionCategory: {
    // The category id comes after the spread, so it replaces any transactionCategoryIds in the
    // arguments.
    transactionAmountSum: ({ id }: CategoryRow, args: TransactionFilter, context: ServiceContext) =>
      sumTransactions(context, { ...args, transactionCategoryIds: [id] }),
    transactionHistory: (
      { id }: CategoryRow,
      args: Parameters<typeof transactionHistory>[1],
      context: ServiceContext,
    ) => transactionHistory(context, { ...args, transactionCategoryIds: [id] }),
  },
  TransactionMetaCategoryNode: {
    colorSet: ({ name }: { name: string }) => {
      const key = name === 'earned' || name === 'taxDeductible' ? 'income' : 'transfer';
      // Relies on the standard categories having entries with the keys "income" and "transfer";
      // without them the destructuring would throw.
      const { base, light, faded } = STANDARD_CATEGORIES.find((category) => category.key === key)!;
      return { base, light, faded };
    },
    transactionAmountSum: (
      { name }: { name: string },
      args: TransactionFilter,
      context: ServiceContext,
    ) => sumTransactions(context, { ...args, metaCategory: name }),
    transactionHistory: (
      { name }: { name: string },
      args: Parameters<typeof transactionHistory>[1],
      context: ServiceContext,
    ) => transactionHistory(context, { ...args, metaCategory: name }),
    spendingSummary: ({ name }: { name: string }, period: Period, context: ServiceContext) => {
      const filter = { ...period, metaCategory: name };
      return {
        totalAmount: sumTransactions(context, filter),
        totalNumTransactions: countTransactions(context, filter),
      };
    },
  },
};

export default resolvers;
