import { todayOf, type ServiceContext } from '../../context.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { once } from '../../support/once.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { countedCondition } from '../transactions/transactionFilter.ts';
import { sumTransactions } from '../transactions/transactionSums.ts';
import type { PlanRow } from './plans.ts';

export const BILLS = categoryId('bills_utilities');

export const inBudgetMonth = (month: string) => ({
  gteDate: month,
  ltDate: addMonths(month, 1),
  excludeIgnoredFrom: ['budget'],
});

/** Returns the spending by category id. All sums of a month use this one result, so they add up. */
const spentByCategory = (context: ServiceContext, month: string): Map<string, number> =>
  once(context, `budget:${month}`, () => {
    const { sql, values } = countedCondition(context, {
      ...inBudgetMonth(month),
      metaCategory: 'spent',
    });
    const rows = context.db
      .prepare(
        `SELECT category_id, sum(amount) AS amount FROM transactions WHERE ${sql} GROUP BY 1`,
      )
      .all(...values);
    return new Map(rows.map((row) => [row['category_id'] as string, row['amount'] as number]));
  });

const total = (entries: Iterable<[string, number]>) =>
  [...entries].reduce((sum, [, amount]) => sum + amount, 0);

export const spentIn = (context: ServiceContext, month: string, category: string): number =>
  spentByCategory(context, month).get(category) ?? 0;

export const spent = (context: ServiceContext, month: string): number =>
  total(spentByCategory(context, month));

export const bills = (context: ServiceContext, month: string) => spentIn(context, month, BILLS);

export const spending = (context: ServiceContext, month: string): number =>
  spent(context, month) - bills(context, month);

/** Returns the income of a month as a positive amount. */
export const earned = (context: ServiceContext, month: string): number =>
  0 - sumTransactions(context, { ...inBudgetMonth(month), metaCategory: 'earned' });

/** Returns the spending of each category without a budget of its own. Leaves out bills. */
export const unbudgeted = (context: ServiceContext, plan: PlanRow, month = plan.month) =>
  [...spentByCategory(context, month)].filter(
    ([id]) => id !== BILLS && !plan.items.some((item) => item.category_id === id),
  );

export const everythingElse = (context: ServiceContext, plan: PlanRow, month = plan.month) =>
  total(unbudgeted(context, plan, month));

/** The latest month comes first. */
export const threeMonthsBefore = (month: string): string[] =>
  [-1, -2, -3].map((away) => addMonths(month, away));

export const thisMonth = (context: ServiceContext): string => startOfMonth(todayOf(context));

/** Returns the amounts of the three months before the plan’s month, oldest first. */
export const history = (plan: PlanRow, amountOf: (month: string) => number) =>
  threeMonthsBefore(plan.month)
    .map((date) => ({ date, amount: amountOf(date) }))
    .reverse();
