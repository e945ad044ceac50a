import type { Resolvers, UserResolvers } from '../../schema.generated.ts';
import { pageSize } from '../../support/connection.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { countedCondition, type TransactionFilter } from '../transactions/transactionFilter.ts';
import { asTransactions, filteredPage, transactionPage } from '../transactions/transactionPage.ts';
import { countTransactions } from '../transactions/transactionSums.ts';

/**
 * SQL for the id of a purchase. All parts of a split purchase have the same id, so they count as
 * one purchase.
 */
const PURCHASE = 'coalesce(split_parent_id, id)';

/**
 * Returns the places where the user made at least `minCount` purchases, most visited first. With a
 * `minCount` of 1, which the spending quiz passes, the place with the highest total comes first.
 */
const frequentPlaces: UserResolvers['frequentNonSubscriptionTransactions'] = (
  _,
  { limit, minCount, ...period },
  context,
) => {
  const metaCategory = 'spentExcludeSubscriptions';
  const { sql, values } = countedCondition(context, { ...period, metaCategory });
  const order = minCount === 1 ? 'total DESC, count DESC' : 'count DESC, total DESC';
  // SQLite takes the columns of `*` from the row with the highest `latest`. So each group contains
  // its latest transaction.
  const groups = context.db
    .prepare(
      `SELECT sum(amount) AS total, count(DISTINCT ${PURCHASE}) AS count,
         max(date || printf('%012d', sequence)) AS latest, *
       FROM transactions WHERE ${sql} GROUP BY coalesce(custom_name, clean_name)
       HAVING count(DISTINCT iif(amount > 0, ${PURCHASE}, NULL)) >= ? ORDER BY ${order}, latest DESC LIMIT ?`,
    )
    .all(...values, minCount ?? 2, pageSize(limit ?? 8));
  const transactions = asTransactions(context, groups);
  return groups.map((group, index) => ({
    mostRecentTransaction: transactions[index]!,
    amount: group['total'] as number,
    count: group['count'] as number,
  }));
};

const largestPurchases: UserResolvers['largestNonSubscriptionTransactions'] = (
  _,
  { limit, excludeCategoryIconKeys, ...period },
  context,
) => {
  const filter: TransactionFilter = {
    ...period,
    metaCategory: 'spentExcludeSubscriptions',
    transactionFilterType: 'debit',
    excludeCategoryIds: excludeCategoryIconKeys?.map(categoryId) ?? null,
  };
  const page = filteredPage(context, filter, { first: limit ?? 8, order: 'reverse:amount' });
  return page.edges.map(({ node }) => node);
};

const IS_FEE = `(type = 'fee' OR (type = 'interest' AND amount > 0)
  OR category_id = '${categoryId('fees')}')`;

const fees: UserResolvers['feeTransactions'] = (_, { limit, ...period }, context) => {
  const { sql, values } = countedCondition(context, { ...period, metaCategory: 'spent' });
  const condition = { sql: `${sql} AND ${IS_FEE}`, values };
  return transactionPage(context, condition, { first: limit ?? 100 }).edges.map(({ node }) => node);
};

const refunds = (filter: TransactionFilter): TransactionFilter => ({
  ...filter,
  metaCategory: 'spent',
  transactionFilterType: 'credit',
});

const resolvers: Resolvers = {
  User: {
    frequentNonSubscriptionTransactions: frequentPlaces,
    largestNonSubscriptionTransactions: largestPurchases,
    feeTransactions: fees,
    flaggedTransaction: () => ({}),
  },
  FlaggedTransaction: {
    negativeSpendTransactions: (_, { first, ...filter }, context) =>
      filteredPage(context, refunds(filter), { first: first ?? null }),
    totalCount: (_, filter, context) => countTransactions(context, refunds(filter)),
  },
};

export default resolvers;
