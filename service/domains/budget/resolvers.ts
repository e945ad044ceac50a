/*
 * Answers the budget fields that hang on the user and on transaction categories, such as the plan
 * for a month, the figures for setting up a budget, bill payments and recently used categories.
 * Plans come from plans.ts and typical spending from typicalSpend.ts; other fields combine
 * categories with sums or lists of transactions. Asking for a plan can also write, because planOf
 * adds missing months.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { requireDay } from '../../validation.ts';
import { categories } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { fullMonthsBefore } from '../spending/fullMonths.ts';
import { subscriptions } from '../recurring/subscriptions.ts';
import { listTransactions } from '../transactions/listTransactions.ts';
import { transactionCondition } from '../transactions/transactionFilter.ts';
import { sumTransactions } from '../transactions/transactionSums.ts';
import { once } from '../../support/once.ts';
import { spentIn, thisMonth, threeMonthsBefore } from './actuals.ts';
import { firstPlan, isSetUp, planOf } from './plans.ts';
import { isBill, spendHistory } from './typicalSpend.ts';

/** Returns the ids of categories with transactions since `day`, the most recently used first. */
function categoriesUsedSince(context: ServiceContext, day: string): string[] {
  const { sql, values } = transactionCondition(context, {
    gteDate: requireDay('endOfRecencyPeriod', day),
  });
  // Sorting by the latest date and then by the highest sequence settles ties between categories
  // used on the same day.
  return context.db
    .prepare(
      `SELECT category_id FROM transactions WHERE ${sql}
       GROUP BY 1 ORDER BY max(date) DESC, max(sequence) DESC`,
    )
    .all(...values)
    .map((row) => row['category_id'] as string);
}

/**
 * Averages only full months that the history covers. Earlier months would count as 0 and lower the
 * average.
 */
function averageSpend(context: ServiceContext, category: string): number | null {
  const months = once(context, 'budget:fullMonths', () =>
    fullMonthsBefore(context, thisMonth(context)),
  );
  // Monthly sums of 100, 200 and 50 give 350 / 3, rounded to 117. A negative average counts as 0,
  // and without a full month there is no average but null.
  const sum = months.reduce((total, month) => total + spentIn(context, month, category), 0);
  return months.length > 0 ? Math.max(0, Math.round(sum / months.length)) : null;
}

const resolvers: Resolvers = {
  User: {
    budgetPlan: (_, { month }, context) => planOf(context, requireDay('month', month)),
    firstBudgetPlan: (_, __, context) => firstPlan(context),
    // Looks at the plan for today, so this may first create it from an earlier month.
    hasActivatedBudget: (_, __, context) => isSetUp(planOf(context, todayOf(context))),
    isEligibleForSavingsInBudgets: (_, { everythingElseBudget }) => everythingElseBudget > 0,
    spendHistoryAndDefaultSavingsTargetForBudgetActivation(
      _,
      { everythingElseAmountCents },
      context,
    ) {
      const history = spendHistory(context);
      // If 250,000 cents are left for everything else and the median is 180,000, the suggestion is
      // 70,000. A median of 300,000 gives 0, because nothing would remain to save.
      const canBeSaved = everythingElseAmountCents - history.medianSpend;
      return {
        spendHistory: history,
        // Suggests no savings before the first full month, because the usual spending is still
        // unknown.
        defaultSavingsTarget: history.medianSpend > 0 ? Math.max(0, canBeSaved) : 0,
        calculatedSpendingBudgetCents: history.medianSpend,
      };
    },
    billPayments(_, period, context) {
      const ids = [...subscriptions(context).values()].filter(isBill).map(({ id }) => id);
      // The fixed filters come after `period`, so they win if it has fields of the same name.
      const filter = { ...period, subscriptionIds: ids, transactionFilterType: 'debit' };
      return ids.length > 0
        ? listTransactions(context, { ...filter, excludeIgnoredFrom: ['budget'] })
        : [];
    },
    transactionCategoryByIconKey: (_, { iconKey }, context) =>
      categories(context).get(categoryId(iconKey)) ?? null,
    recentlyUsedCategories(_, { endOfRecencyPeriod, order }, context) {
      const used = categoriesUsedSince(context, endOfRecencyPeriod);
      // The list follows the order of the categories map unless `order` is 'recent'. Filtering
      // creates a new array, so sorting it leaves the map's order alone.
      const rows = [...categories(context).values()].filter(({ id }) => used.includes(id));
      return order === 'recent'
        ? rows.sort((a, b) => used.indexOf(a.id) - used.indexOf(b.id))
        : rows;
    },
    notRecentlyUsedCategories(_, { endOfRecencyPeriod }, context) {
      const used = categoriesUsedSince(context, endOfRecencyPeriod);
      return [...categories(context).values()].filter(({ id }) => !used.includes(id));
    },
  },
  TransactionCategory: {
    amountSpent: ({ id }, period, context) =>
      sumTransactions(context, { ...period, transactionCategoryIds: [id], metaCategory: 'spent' }),
    average3MonthSpend: ({ id }, _, context) => averageSpend(context, id),
    // Unlike average3MonthSpend, this also includes months that the history may not fully cover.
    budgetsLastThreeMonthsAmountSpent: ({ id }, _, context) =>
      threeMonthsBefore(thisMonth(context)).map((month) => spentIn(context, month, id)),
  },
};

export default resolvers;
