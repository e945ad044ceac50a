/*
 * Answers the GraphQL fields of a budget plan, its category items and the four summary items for
 * earnings, bills, discretionary spending and everything else. Planned amounts come from the plan
 * row itself, while actual amounts for a month come from actuals.ts. The summary items have no
 * rows of their own: their resolvers receive the whole plan and pick the figures that they need.
 */
import type { ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { colorFamily } from '../../support/colors.ts';
import { categories, colorsOf } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { yearlyCost } from '../recurring/monthlySums.ts';
import { activeSubscriptions } from '../recurring/subscriptions.ts';
import * as actual from './actuals.ts';
import {
  amountBudgetedWithRecurring,
  savingsTarget,
  spendingTarget,
  type PlanRow,
} from './plans.ts';

const category = (context: ServiceContext, id: string) => categories(context).get(id)!;

/**
 * Rounds each subscription's monthly share before adding, so the total can differ slightly from a
 * twelfth of the yearly sum. Two yearly costs of 1,000 give 83 + 83 = 166, not 167.
 */
const expectedBills = (context: ServiceContext): number =>
  activeSubscriptions(context)
    .filter((row) => row.category_id === actual.BILLS)
    .reduce((sum, row) => sum + Math.round(yearlyCost(context, row) / 12), 0);

const itself = (plan: PlanRow) => plan;

const resolvers: Resolvers = {
  BudgetPlan: {
    expected_bills: (_, __, context) => expectedBills(context),
    savings_target: savingsTarget,
    // The flag chooses here in the same way as in amountBudgeted, so that the spent and the
    // budgeted amount stay comparable: both with recurring costs or both without.
    amountSpent: ({ month }, { includeRecurring }, context) =>
      (includeRecurring ? actual.spent : actual.spending)(context, month),
    amountBudgeted: (plan, { includeRecurring }) =>
      (includeRecurring ? amountBudgetedWithRecurring : spendingTarget)(plan),
    amountBudgetedWithRecurring,
    earningsBudgetItem: itself,
    billsAndUtilitiesBudgetItem: itself,
    everythingElseBudgetItem: itself,
    discretionarySpendBudgetItem: itself,
    budgetItems: (plan) => plan.items,
    savingsHistory: (plan, _, context) =>
      actual.history(plan, (month) => actual.earned(context, month) - actual.spent(context, month)),
  },
  BudgetItem: {
    amountSpent: (item, _, context) => actual.spentIn(context, item.month, item.category_id),
    transactionCategory: (item, _, context) => category(context, item.category_id),
  },
  EarningsBudgetItem: {
    targetAmount: (plan) => plan.custom_income,
    actualAmount: ({ month }, _, context) => actual.earned(context, month),
    colors: (_, __, context) => colorsOf(category(context, categoryId('income'))),
    // The sign is flipped, so income appears as negative amounts here, while actualAmount keeps
    // its sign. Subtracting from 0 gives 0 rather than -0 for a month without income.
    transactionHistory: (plan, _, context) =>
      actual.history(plan, (month) => 0 - actual.earned(context, month)),
  },
  BillsAndUtilitiesBudgetItem: {
    targetAmount: (plan) => plan.custom_bills,
    actualAmount: ({ month }, _, context) => actual.bills(context, month),
    colors: (_, __, context) => colorsOf(category(context, actual.BILLS)),
    transactionHistory: (plan, _, context) =>
      actual.history(plan, (month) => actual.bills(context, month)),
  },
  DiscretionarySpendBudgetItem: {
    targetAmount: spendingTarget,
    actualAmount: ({ month }, _, context) => actual.spending(context, month),
    transactionHistory: (plan, _, context) =>
      actual.history(plan, (month) => actual.spending(context, month)),
  },
  EverythingElseBudgetItem: {
    amount: (plan) => plan.everything_else,
    targetAmount: (plan) => plan.everything_else,
    amount_spent: (plan, _, context) => actual.everythingElse(context, plan),
    actualAmount: (plan, _, context) => actual.everythingElse(context, plan),
    colors: () => colorFamily('#646D62', 'qz-color-category-spending-everythingElse'),
    everythingElseCategories: (plan, _, context) =>
      actual
        .unbudgeted(context, plan)
        .map(([id, amount]) => ({ transactionCategory: category(context, id), amount }))
        .sort((a, b) => b.amount - a.amount),
    // Applies this plan to the three earlier months instead of loading the plans of those months.
    budgetsLastThreeMonthsAmountSpent: (plan, _, context) =>
      actual
        .threeMonthsBefore(plan.month)
        .map((month) => actual.everythingElse(context, plan, month)),
  },
};

export default resolvers;
