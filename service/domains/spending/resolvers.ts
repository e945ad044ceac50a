/*
 * Answers queries about sums, counts and history of transactions, for a user, a category or a meta
 * category. The resolvers translate their arguments into a `TransactionFilter` and leave the
 * calculation to the transaction sums. Spending counts as positive and income as negative.
 */
import type { ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { accounts } from '../accounts/rows.ts';
import type { CategoryRow } from '../categories/rows.ts';
import { STANDARD_CATEGORIES } from '../categories/standardCategories.ts';
import type { TransactionFilter } from '../transactions/transactionFilter.ts';
import {
  countTransactions,
  historyStart,
  sumTransactions,
  transactionHistory,
} from '../transactions/transactionSums.ts';
import { monthlyMedian } from './fullMonths.ts';

/**
 * In cents. A balance of exactly 5000 still counts as low.
 */
const LOW_BALANCE = 5000;

/**
 * Returns whether all linked checking accounts are almost empty. If so, the user’s main account is
 * probably not linked.
 */
function hasLowBalance(context: ServiceContext): boolean {
  const linked = [...accounts(context).values()].filter(({ source }) => source !== 'manual');
  // One checking account above the limit is enough to return false. A user who linked only other
  // kinds of accounts gets true, and one who linked none gets false.
  const holdsMoney = linked.some(
    (account) => account.custom_type === 'checking' && account.balance > LOW_BALANCE,
  );
  return linked.length > 0 && !holdsMoney;
}

function summarize(context: ServiceContext, filter: TransactionFilter) {
  // The count leaves out transactions that are ignored from everything. A summary of 'ignored' is
  // about ignored transactions, so there the exclusion is lifted.
  const excludeIgnoredFrom = filter.metaCategory === 'ignored' ? null : ['everything'];
  return {
    totalAmount: sumTransactions(context, filter),
    totalNumTransactions: countTransactions(context, { ...filter, excludeIgnoredFrom }),
  };
}

/**
 * Sums of an income category include only income. Sums of "Uncategorized" include only spending and
 * refunds, because other received money may be a gift.
 */
const COUNTED_AS: Partial<Record<CategoryRow['category_type'], string>> = {
  earning: 'earned',
  no_category_type: 'spent',
};

/**
 * Other category types get null, which sets no meta category for the sum.
 */
const inCategory = ({ id, category_type: type }: CategoryRow): TransactionFilter => ({
  transactionCategoryIds: [id],
  metaCategory: COUNTED_AS[type] ?? null,
});

const COLORS_OF: Record<string, string> = {
  earned: 'income',
  taxDeductible: 'income',
  ignored: 'investment',
};

const resolvers: Resolvers = {
  User: {
    transactionMetaCategory: (_, { metaCategoryName: name }) => ({
      id: `meta_category_${name}`,
      name,
    }),
    spendingSummary: (_, { category, ...period }, context) =>
      summarize(context, { ...period, categories: [category] }),
    // Turns the sign around, so that a sum of -250000 is returned as earnings of 250000.
    amountEarned: (_, period, context) =>
      -sumTransactions(context, { ...period, metaCategory: 'earned' }),
    historyStart: (_, __, context) => historyStart(context),
    medianMonthlyIncome: (_, __, context) => monthlyMedian(context, 'earned'),
    hasLowAccountBalanceAfterFLA: (_, __, context) => hasLowBalance(context),
  },
  TransactionCategory: {
    // The category's filter is spread last, so that the arguments can't replace its id or meta
    // category.
    transactionAmountSum: (category, args, context) =>
      sumTransactions(context, { ...args, ...inCategory(category) }),
    transactionHistory: (category, args, context) =>
      transactionHistory(context, { ...args, ...inCategory(category) }),
  },
  TransactionMetaCategoryNode: {
    colorSet: ({ name }) => {
      // Meta categories borrow the colors of a standard category. Those missing from `COLORS_OF`,
      // such as 'spent', use 'transfer'. Each key used here must exist in `STANDARD_CATEGORIES`,
      // or reading the colors throws.
      const key = COLORS_OF[name] ?? 'transfer';
      const { base, light, faded } = STANDARD_CATEGORIES.find((category) => category.key === key)!;
      return { base, light, faded };
    },
    transactionAmountSum: ({ name }, args, context) =>
      sumTransactions(context, { ...args, metaCategory: name }),
    transactionHistory: ({ name }, args, context) =>
      transactionHistory(context, { ...args, metaCategory: name }),
    spendingSummary: ({ name }, period, context) =>
      summarize(context, { ...period, metaCategory: name }),
  },
};

export default resolvers;
