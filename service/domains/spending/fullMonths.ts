import { todayOf, type ServiceContext } from '../../context.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { median } from '../../support/median.ts';
import { historyStart, sumTransactions } from '../transactions/transactionSums.ts';

/**
 * The first days of up to three months before that one, oldest first. Left out are those that have
 * not ended, and those that the history doesn't cover from their beginning.
 */
export function fullMonthsBefore(context: ServiceContext, month: string): string[] {
  const first = historyStart(context);
  const thisMonth = startOfMonth(todayOf(context));
  const end = month < thisMonth ? month : thisMonth;
  return [-3, -2, -1].map((away) => addMonths(end, away)).filter((day) => first && day >= first);
}

const sumOf = (context: ServiceContext, metaCategory: 'earned' | 'spent', month: string) => {
  const period = { gteDate: month, ltDate: addMonths(month, 1) };
  const sum = sumTransactions(context, { metaCategory, ...period });
  return Math.max(0, metaCategory === 'earned' ? -sum : sum);
};

/** The middle of those months' income or spending, as a positive amount; 0 without any. */
export function monthlyMedian(
  context: ServiceContext,
  metaCategory: 'earned' | 'spent',
  month = startOfMonth(todayOf(context)),
): number {
  return median(fullMonthsBefore(context, month).map((day) => sumOf(context, metaCategory, day)));
}

/** Months without pay count. Where the history holds no full month, there is only what it has of the last. */
export function averageIncome(context: ServiceContext, month: string): number {
  const full = fullMonthsBefore(context, month);
  const months = full.length > 0 ? full : [addMonths(month, -1)];
  const total = months.reduce((sum, day) => sum + sumOf(context, 'earned', day), 0);
  return Math.floor(total / months.length);
}
