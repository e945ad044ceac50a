/*
 * Resolves transaction categories and the refunds that a user received in each of them. The refund
 * query takes its condition from the shared transaction filter and joins the category rows in
 * memory. The fields of a category are derived from its row, mostly from its type.
 */
import type { ServiceContext } from '../context.ts';
import { CUSTOM_ICON_KEYS } from '../data/customIconKeys.ts';
import type { Resolvers } from '../schema.ts';
import { categories, colorsOf, type CategoryRow } from './support/rows.ts';
import { transactionCondition, type TransactionFilter } from './support/transactionFilter.ts';

function refundsByCategories(
  _: unknown,
  args: TransactionFilter & {
    includeSubscriptions?: boolean | null;
    excludeBudgetIgnoredTransactions?: boolean | null;
  },
  context: ServiceContext,
) {
  // The last two entries override the same names in `args`. Subscriptions are left out only for an
  // explicit false; null or a missing value includes them.
  const { sql, values } = transactionCondition(context, {
    ...args,
    metaCategory: args.includeSubscriptions === false ? 'spentExcludeSubscriptions' : 'spent',
    excludeIgnoredFrom: args.excludeBudgetIgnoredTransactions ? ['budget'] : null,
  });
  // Refunds are negative amounts, so the ascending order puts the largest first: -80 comes before
  // -20. `values` must stay in the order of the placeholders in `sql`.
  return context.db
    .prepare(
      `SELECT category_id, sum(amount) AS amount, count(*) AS transactionCount FROM transactions
       WHERE ${sql} AND amount < 0 GROUP BY category_id ORDER BY amount`,
    )
    .all(...values)
    .map((row) => ({
      ...row,
      transactionCategory: categories(context).get(row['category_id'] as string),
    }));
}

const resolvers: Resolvers = {
  User: {
    transactionCategories: (
      _: unknown,
      { includeOther }: { includeOther?: boolean | null },
      context: ServiceContext,
    ) =>
      [...categories(context).values()].filter(
        ({ icon_key: key }) => includeOther || key !== 'other',
      ),
    customTransactionCategoryIconKeys: () => CUSTOM_ICON_KEYS,
    refundsByCategories,
  },
  TransactionCategory: {
    iconKey: (row: CategoryRow) => row.icon_key,
    categoryType: (row: CategoryRow) => row.category_type,
    colors: colorsOf,
    // A category without a type counts as spending here, although `canCreateBudget` accepts only
    // the type `expense`.
    includeInSpending: ({ category_type: type }: CategoryRow) =>
      type === 'expense' || type === 'no_category_type',
    includeInEarnings: ({ category_type: type }: CategoryRow) => type === 'earning',
    taxDeductible: (row: CategoryRow) => row.tax_deductible,
    canCreateBudget: ({ category_type: type, icon_key: key }: CategoryRow) =>
      type === 'expense' && key !== 'bills_utilities',
  },
};

export default resolvers;
