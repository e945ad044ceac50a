import type { ServiceContext } from '../../context.ts';
import type { Resolvers, UserResolvers, SpendLimitResolvers } from '../../schema.generated.ts';
import { addDays, addMonths, daysInMonth, startOfMonth } from '../../support/days.ts';
import { householdSettings } from '../../support/settings.ts';
import { categories } from '../categories/rows.ts';
import { STANDARD_CATEGORIES } from '../categories/standardCategories.ts';
import { tags } from '../tags/rows.ts';
import { standardTags } from '../tags/standardTags.ts';
import { transactionCondition, type TransactionFilter } from '../transactions/transactionFilter.ts';
import { asTransactions, filteredPage, transactionPage } from '../transactions/transactionPage.ts';
import {
  countTransactions,
  sumTransactions,
  transactionHistory,
} from '../transactions/transactionSums.ts';

const BILLS = 'category_bills_utilities';

const share = (part: number, whole: number) => (whole > 0 ? Math.max(0, (part / whole) * 100) : 0);

const spendingByCategories: UserResolvers['spendingByCategories'] = (_, args, context) => {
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
    .all(...values) as unknown as { id: string; amount: number; transactionCount: number }[];
  const total = rows.reduce((sum, { amount }) => sum + amount, 0);
  const bills = rows.find(({ id }) => id === BILLS)?.amount ?? 0;
  return rows.map((row) => ({
    ...row,
    transactionCategory: categories(context).get(row.id)!,
    percentSpend: share(row.amount, total),
    percentSpendExcludingBills: row.id === BILLS ? 0 : share(row.amount, total - bills),
  }));
};

const spendingByTags: UserResolvers['spendingByTransactionTags'] = (_, args, context) => {
  const period = { gteDate: args.gteDate ?? null, ltDate: args.ltDate ?? null };
  const statuses = args.transactionTagStatuses ?? ['active', 'standard'];
  const total = sumTransactions(context, { ...period, metaCategory: 'spent' });
  const rows = [
    ...(statuses.includes('standard') ? standardTags() : []),
    ...(statuses.includes('active') ? tags(context).values() : []),
  ];
  return rows
    .map((tag) => {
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
};

const frequentTransactions: UserResolvers['frequentNonSubscriptionTransactions'] = (
  _,
  { limit, ...period },
  context,
) => {
  const { sql, values } = transactionCondition(context, {
    ...period,
    metaCategory: 'spentExcludeSubscriptions',
  });
  const groups = context.db
    .prepare(
      `SELECT clean_name, sum(amount) AS total, count(*) AS count,
         max(date || printf('%012d', sequence)) AS latest, *
       FROM transactions WHERE ${sql} AND amount > 0 GROUP BY clean_name HAVING count(*) > 1
       ORDER BY count(*) DESC, total DESC LIMIT ?`,
    )
    .all(...values, limit ?? 8);
  const transactions = asTransactions(context, groups);
  return groups.map((group, index) => ({
    mostRecentTransaction: transactions[index]!,
    amount: group['total'] as number,
    count: group['count'] as number,
  }));
};

const largestTransactions: UserResolvers['largestNonSubscriptionTransactions'] = (
  _,
  args,
  context,
) => {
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
};

const feeTransactions: UserResolvers['feeTransactions'] = (_, { limit, ...period }, context) => {
  const { sql, values } = transactionCondition(context, period);
  const page = transactionPage(
    context,
    { sql: `${sql} AND type = 'fee'`, values },
    { first: limit ?? 100 },
  );
  return page.edges.map(({ node }) => node);
};

const refunds = (args: TransactionFilter): TransactionFilter => ({
  gteDate: args.gteDate ?? null,
  ltDate: args.ltDate ?? null,
  transactionCategoryIds: args.transactionCategoryIds ?? null,
  metaCategory: 'spent',
  transactionFilterType: 'credit',
});

function medianIncome(context: ServiceContext): number {
  const month = startOfMonth(context.now().toISODate()!);
  const incomes = transactionHistory(context, {
    interval: 'month',
    metaCategory: 'earned',
    gteDate: addMonths(month, -3),
    ltDate: month,
  }).map(({ amount }) => -amount);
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
    const usual = [1, 2, 3].map((count) => spent.get(addMonths(date, -count)) ?? 0);
    const average = Math.round(usual.reduce((sum, amount) => sum + amount, 0) / 3);
    total += date <= today ? (spent.get(date) ?? 0) : Math.max(0, average);
    return total;
  });
}

const spendLimit: UserResolvers['spendLimit'] = (_, { date }, context) => {
  const amount = householdSettings(context).get('spend_limit') ?? null;
  const day = date ?? context.now().toISODate()!;
  return {
    amountInCents: amount === null ? null : Number(amount),
    incomeFallbackAmountInCents: medianIncome(context),
    spendLimitType: amount === null ? 'income' : 'spendLimit',
    day,
  };
};

const spendProjection: SpendLimitResolvers['spendProjection'] = ({ day }, _, context) => {
  const earliest = addMonths(startOfMonth(day), -3);
  const hasHistory = countTransactions(context, { ltDate: addMonths(earliest, 1) }) > 0;
  return {
    status: hasHistory ? 'ok' : 'not_enough_data',
    spendProjectionEnabled: householdSettings(context).get('spend_projection') === 'on',
    spendingCurve: spendingCurve(context, day),
  };
};

const resolvers: Resolvers = {
  User: {
    spendingByCategories,
    spendingByTransactionTags: spendingByTags,
    billsUtilitiesTransactionCategory: (_, __, context) => categories(context).get(BILLS),
    transactionMetaCategory: (_, args) => ({
      id: `meta_category_${args.metaCategoryName}`,
      name: args.metaCategoryName,
    }),
    spendingSummary: (_, { category, ...period }, context) => {
      const filter = { ...period, categories: [category] };
      return {
        totalAmount: sumTransactions(context, filter),
        totalNumTransactions: countTransactions(context, filter),
      };
    },
    frequentNonSubscriptionTransactions: frequentTransactions,
    largestNonSubscriptionTransactions: largestTransactions,
    feeTransactions,
    flaggedTransaction: () => ({}),
    spendLimit,
    amountEarned: (_, period, context) =>
      -sumTransactions(context, { ...period, metaCategory: 'earned' }),
    medianMonthlyIncome: (_, __, context) => medianIncome(context),
    shouldShowManualIncome: (_, __, context) => medianIncome(context) === 0,
    hasLowAccountBalanceAfterFLA: () => false,
  },
  SpendLimit: { spendProjection },
  FlaggedTransaction: {
    negativeSpendTransactions: (_, args, context) =>
      filteredPage(context, refunds(args), { first: args.first ?? null }),
    totalCount: (_, args, context) => countTransactions(context, refunds(args)),
  },
  TransactionCategory: {
    transactionAmountSum: ({ id }, args, context) =>
      sumTransactions(context, { ...args, transactionCategoryIds: [id] }),
    transactionHistory: ({ id }, args, context) =>
      transactionHistory(context, { ...args, transactionCategoryIds: [id] }),
  },
  TransactionMetaCategoryNode: {
    colorSet: ({ name }) => {
      const key = name === 'earned' || name === 'taxDeductible' ? 'income' : 'transfer';
      const { base, light, faded } = STANDARD_CATEGORIES.find((category) => category.key === key)!;
      return { base, light, faded };
    },
    transactionAmountSum: ({ name }, args, context) =>
      sumTransactions(context, { ...args, metaCategory: name }),
    transactionHistory: ({ name }, args, context) =>
      transactionHistory(context, { ...args, metaCategory: name }),
    spendingSummary: ({ name }, period, context) => {
      const filter = { ...period, metaCategory: name };
      return {
        totalAmount: sumTransactions(context, filter),
        totalNumTransactions: countTransactions(context, filter),
      };
    },
  },
};

export default resolvers;
