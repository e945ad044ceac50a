/*
 * Breaks down a period's spending by category and by tag, with amounts, counts and percentages.
 * Both breakdowns use the category total as 100%, so `spendingByTags` first runs
 * `spendingByCategories`. The tag fields for recent and other use share one resolver factory,
 * which splits the same list in two.
 */
import type { ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { requireDay } from '../../validation.ts';
import { categories } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { tags } from '../tags/rows.ts';
import { standardTags } from '../tags/standardTags.ts';
import { tagsUsedSince } from '../tags/tagsUsedSince.ts';
import { countedCondition } from '../transactions/transactionFilter.ts';
import { countTransactions, sumTransactions } from '../transactions/transactionSums.ts';

interface Period {
  gteDate?: string | null;
  ltDate?: string | null;
}

interface CategoryOptions extends Period {
  includeSubscriptions?: boolean | null;
  excludeBudgetIgnoredTransactions?: boolean | null;
}

const BILLS = categoryId('bills_utilities');

/**
 * Returns a whole percentage, at most 100. Without the limit, a tag could have more than 100%,
 * because refunds without the tag lower only the total.
 */
const share = (part: number, whole: number) =>
  whole > 0 ? Math.min(100, Math.max(0, Math.round((part * 100) / whole))) : 0;

/**
 * Returns the total that counts as 100%. Leaves out categories with more refunds than purchases,
 * because another category could otherwise exceed the total.
 */
const spentIn = (entries: { amount: number }[]) =>
  entries.reduce((sum, { amount }) => sum + Math.max(0, amount), 0);

/** Returns the spending by category, largest first. */
function spendingByCategories(context: ServiceContext, options: CategoryOptions) {
  // Only an explicit false leaves out subscriptions; null or a missing option includes them.
  const { sql, values } = countedCondition(context, {
    ...options,
    metaCategory: options.includeSubscriptions === false ? 'spentExcludeSubscriptions' : 'spent',
    excludeIgnoredFrom: options.excludeBudgetIgnoredTransactions ? ['budget'] : null,
  });
  const rows = context.db
    .prepare(
      `SELECT category_id AS id, sum(amount) AS amount, count(*) AS transactionCount
       FROM transactions WHERE ${sql} GROUP BY category_id ORDER BY 2 DESC, 1`,
    )
    .all(...values) as unknown as { id: string; amount: number; transactionCount: number }[];
  // With 6000 for groceries, 3000 for bills and -1000 for clothes, the total is 9000. Groceries
  // then get 67%, or 100% without bills, and clothes get 0%.
  const total = spentIn(rows);
  const withoutBills = spentIn(rows.filter(({ id }) => id !== BILLS));
  return rows.map((row) => ({
    ...row,
    transactionCategory: categories(context).get(row.id)!,
    percentSpend: share(row.amount, total),
    percentSpendExcludingBills: row.id === BILLS ? 0 : share(row.amount, withoutBills),
  }));
}

/** Returns the spending by tag, largest first. A transaction with two tags counts for both. */
function spendingByTags(
  context: ServiceContext,
  period: Period,
  statuses = ['active', 'standard'],
) {
  const filter = { ...period, metaCategory: 'spent' };
  // Taken from the categories, where each transaction counts once. Adding up the tags would count
  // a transaction with two tags twice. The percentages of all tags can therefore add up to more
  // than 100, or to less if some spending has no tag.
  const total = spentIn(spendingByCategories(context, period));
  return [
    ...(statuses.includes('standard') ? standardTags() : []),
    ...(statuses.includes('active') ? tags(context).values() : []),
  ]
    .map((tag) => {
      // Runs two queries per tag. Tags without spending stay in the list, with an amount of 0.
      const amount = sumTransactions(context, { ...filter, transactionTagIds: [tag.id] });
      const percentSpend = share(amount, total);
      const count = countTransactions(context, { ...filter, transactionTagIds: [tag.id] });
      return { transactionTag: tag, amount, count, percentSpend, tagCreatedAt: tag.created_at };
    })
    .sort((a, b) => b.amount - a.amount);
}

/**
 * Builds the resolver for one half of the tags. Both halves use the default statuses, so they
 * cover standard and active tags, and each tag is in exactly one half.
 */
const byUse =
  (isRecent: boolean) =>
  (_: unknown, args: Period & { endOfRecencyPeriod: string }, context: ServiceContext) => {
    // This day only decides which tags count as recently used. The amounts still cover the period
    // in `args`.
    const used = tagsUsedSince(context, requireDay('endOfRecencyPeriod', args.endOfRecencyPeriod));
    return spendingByTags(context, args).filter(
      ({ transactionTag }) => used.has(transactionTag.id) === isRecent,
    );
  };

const resolvers: Resolvers = {
  User: {
    billsUtilitiesTransactionCategory: (_, __, context) => categories(context).get(BILLS),
    spendingByCategories: (_, args, context) => spendingByCategories(context, args),
    // Removes the bills only after the calculation, so `percentSpend` of the other categories
    // still refers to the total with bills. `percentSpendExcludingBills` refers to the total
    // without them.
    spendingByCategoriesExcludingBillsUtils: (_, args, context) =>
      spendingByCategories(context, args).filter(({ id }) => id !== BILLS),
    // Turns null into undefined, because a default parameter applies only to undefined.
    spendingByTransactionTags: (_, { transactionTagStatuses, ...period }, context) =>
      spendingByTags(context, period, transactionTagStatuses ?? undefined),
    recentlyUsedTransactionTags: byUse(true),
    notRecentlyUsedTransactionTags: byUse(false),
  },
};

export default resolvers;
