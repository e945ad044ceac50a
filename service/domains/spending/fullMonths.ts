import { todayOf, type ServiceContext } from '../../context.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { median } from '../../support/median.ts';
import { firstTransactionDay, sumTransactions } from '../transactions/transactionSums.ts';

/**
 * The first days of up to three months before that one, oldest first. Left out are those that have
 * not ended, and those that the history doesn't cover from their beginning.
 */
export function fullMonthsBefore(context: ServiceContext, month: string): string[] {
  const first = firstTransactionDay(context);
  const thisMonth = startOfMonth(todayOf(context));
  const end = month < thisMonth ? month : thisMonth;
  return [-3, -2, -1].map((away) => addMonths(end, away)).filter((day) => first && day >= first);
}

/** The middle of those months' income or spending, as a positive amount; 0 without any. */
export function monthlyMedian(
  context: ServiceContext,
  metaCategory: 'earned' | 'spent',
  month = startOfMonth(todayOf(context)),
): number {
  const sums = fullMonthsBefore(context, month)
    .map((gteDate) =>
      sumTransactions(context, { metaCategory, gteDate, ltDate: addMonths(gteDate, 1) }),
    )
    .map((sum) => Math.max(0, metaCategory === 'earned' ? -sum : sum));
  return median(sums);
}
