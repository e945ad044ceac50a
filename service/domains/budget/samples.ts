/*
 * Creates sample plans for the current month and the six before it, calculated from transactions
 * that exist already. Past targets are worked backwards from the actual amounts and the fractions
 * in OUTCOMES, so that some months end over budget and others under it. The same category items go
 * into every plan.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { addMonths } from '../../support/days.ts';
import { median } from '../../support/median.ts';
import { categoryId } from '../categories/standardCategories.ts';
import * as actual from './actuals.ts';
import { insertPlan } from './plans.ts';

const BUDGETED = [
  'groceries',
  'dining_drinks',
  'shopping',
  'auto_transport',
  'entertainment_recreation',
];

/**
 * Spending, bills and income of past months, as fractions of the planned amounts. The first row is
 * last month.
 */
const OUTCOMES = [
  [0.94, 1, 1],
  [1, 1.06, 1],
  [1.05, 0.93, 1.08],
  [1.15, 1, 0.95],
  [0.9, 1, 1],
  [1, 1.04, 1],
] as const;

const LEAST_TARGET = 40_000;

/**
 * Rounds cents to a multiple of whole dollars: 43,210 with 25 becomes 17 * 25 * 100 = 42,500.
 */
const rounded = (cents: number, dollars: number) =>
  Math.round(cents / dollars / 100) * dollars * 100;

/** Adds plans whose amounts are calculated from the existing transactions. */
function addPlans({ context }: UserDay): void {
  const current = actual.thisMonth(context);
  const months = OUTCOMES.map((_, index) => addMonths(current, -index - 1));
  const usual = (amountOf: (month: string) => number) => median(months.map(amountOf));

  const items = BUDGETED.map(categoryId).map((id) => ({
    category_id: id,
    amount: rounded(
      usual((month) => actual.spentIn(context, month, id)),
      25,
    ),
  }));
  const budgeted = items.reduce((sum, item) => sum + item.amount, 0);

  const add = (month: string, spending: number, bills: number, income: number) =>
    insertPlan(context, month, {
      custom_income: rounded(income, 50),
      custom_bills: rounded(bills, 5),
      everything_else: Math.max(0, rounded(spending, 25) - budgeted),
      has_savings_target: 1,
      items,
    });

  // Actual spending of 94,000 at a fraction of 0.94 gives a target of 100,000 before rounding.
  OUTCOMES.forEach(([spent, paid, earned], index) => {
    const month = months[index]!;
    add(
      month,
      actual.spending(context, month) / spent,
      actual.bills(context, month) / paid,
      actual.earned(context, month) / earned,
    );
  });

  const income = usual((month) => actual.earned(context, month));
  const bills = Math.max(...months.map((month) => actual.bills(context, month)));
  const spending = usual((month) => actual.spending(context, month));
  // Plans for the highest recent bills. The cap on spending leaves 40,000 cents of income for
  // savings before rounding, unless the category items alone exceed it.
  add(current, Math.min(spending, income - bills - LEAST_TARGET), bills, income);
}

export default {
  after: ['categories', 'transactionRules', 'recurring', 'tags', 'transactions'],
  additions: { sam: addPlans, admin: addPlans },
} satisfies Samples;
