/*
 * Works out what the user usually spends apart from bills, for setting up a budget. isBill decides
 * which subscriptions spendHistory leaves out of its monthly sums.
 */
import type { ServiceContext } from '../../context.ts';
import { median } from '../../support/median.ts';
import { fullMonthsBefore } from '../spending/fullMonths.ts';
import { subscriptions } from '../recurring/subscriptions.ts';
import { sumTransactions } from '../transactions/transactionSums.ts';
import { inBudgetMonth, thisMonth, threeMonthsBefore } from './actuals.ts';

export const isBill = ({ service_type: type }: { service_type: string | null }): boolean =>
  type === 'bill' || type === 'utility';

/**
 * Returns the spending without bills, because the budget set-up plans bills separately. Leaves out
 * a bill’s payments, whatever category they have.
 */
export function spendHistory(context: ServiceContext) {
  const others = [...subscriptions(context).values()].filter((row) => !isBill(row));
  // A negative monthly sum counts as 0, both for the median and for the single months.
  const spentWithoutBills = (month: string) =>
    Math.max(
      0,
      sumTransactions(context, {
        ...inBudgetMonth(month),
        metaCategory: 'spentExcludeBillsAndUtilities',
        subscriptionIds: [null, ...others.map(({ id }) => id)],
      }),
    );
  const month = thisMonth(context);
  const [lastMonthSpend = 0, twoMonthsAgoSpend = 0, threeMonthsAgoSpend = 0] =
    threeMonthsBefore(month).map(spentWithoutBills);
  // The median uses just the full months before this one, while the three single months are
  // reported even if the history covers them in part.
  return {
    medianSpend: median(fullMonthsBefore(context, month).map(spentWithoutBills)),
    lastMonthSpend,
    twoMonthsAgoSpend,
    threeMonthsAgoSpend,
  };
}
