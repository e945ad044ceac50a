/*
 * Answers GraphQL reads about categories: the icon keys for custom ones, the household's list, the
 * refunds by category and the fields of a single category. Refunds are summed in SQL first, and
 * each sum is then matched with its category through `categories`.
 */
import type { Resolvers, UserResolvers } from '../../schema.generated.ts';
import { transactionCondition } from '../transactions/transactionFilter.ts';
import { CUSTOM_ICON_KEYS } from './customIconKeys.ts';
import { canCreateBudget, categories, colorsOf } from './rows.ts';

/**
 * Negative amounts are refunds, so ascending order puts the largest refund first: -5000 comes
 * before -200. Only an explicit `false` for `includeSubscriptions` leaves out subscriptions; a
 * missing value keeps them.
 */
const refundsByCategories: UserResolvers['refundsByCategories'] = (_, args, context) => {
  const { sql, values } = transactionCondition(context, {
    ...args,
    metaCategory: args.includeSubscriptions === false ? 'spentExcludeSubscriptions' : 'spent',
    excludeIgnoredFrom: args.excludeBudgetIgnoredTransactions ? ['budget'] : null,
  });
  const rows = context.db
    .prepare(
      `SELECT category_id, sum(amount) AS amount, count(*) AS transactionCount FROM transactions
       WHERE ${sql} AND amount < 0 GROUP BY category_id ORDER BY amount`,
    )
    .all(...values) as unknown as {
    category_id: string;
    amount: number;
    transactionCount: number;
  }[];
  return rows.map((row) => ({
    ...row,
    transactionCategory: categories(context).get(row.category_id)!,
  }));
};

const resolvers: Resolvers = {
  RootQueryType: { customTransactionCategoryIconKeys: () => CUSTOM_ICON_KEYS },
  User: {
    transactionCategories: (_, { includeOther }, context) =>
      [...categories(context).values()].filter(
        ({ icon_key: key }) => includeOther || key !== 'other',
      ),

    refundsByCategories,
  },
  TransactionCategory: {
    iconKey: (row) => row.icon_key,
    categoryType: (row) => row.category_type,
    colors: colorsOf,
    // Uncategorized transactions count as spending too, while `ignored` categories count as
    // neither spending nor earnings.
    includeInSpending: ({ category_type: type }) =>
      type === 'expense' || type === 'no_category_type',
    includeInEarnings: ({ category_type: type }) => type === 'earning',
    taxDeductible: (row) => Boolean(row.tax_deductible),
    canCreateBudget,
  },
};

export default resolvers;
