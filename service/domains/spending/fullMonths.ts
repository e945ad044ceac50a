import { todayOf, type ServiceContext } from '../../context.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { median } from '../../support/median.ts';
import { historyStart, sumTransactions } from '../transactions/transactionSums.ts';

/**
 * The first days of up to three months before that one, oldest first. Left out are those that have
 * not ended, and those that the history doesn't cover from their beginning.
 */
export function fullMonthsBefore(context: ServiceContext, month: string): string[] {
  const thisMonth = startOfMonth(todayOf(context));
  const end = month < thisMonth ? month : thisMonth;
  const first = historyStart(context, end);
  return [-3, -2, -1].map((away) => addMonths(end, away)).filter((day) => first && day >= first);
}

type Meta = 'earned' | 'spent';

/** As a positive amount. */
function sumOf(context: ServiceContext, metaCategory: Meta, month: string): number {
  const period = { gteDate: month, ltDate: addMonths(month, 1) };
  const sum = sumTransactions(context, { metaCategory, ...period });
  return metaCategory === 'earned' ? -sum : sum;
}

/** The middle of those months' income or spending; 0 without any. */
export const monthlyMedian = (
  context: ServiceContext,
  metaCategory: Meta,
  month = startOfMonth(todayOf(context)),
): number =>
  median(
    fullMonthsBefore(context, month).map((day) => Math.max(0, sumOf(context, metaCategory, day))),
  );

/**
 * Those without any income or spending count. Null where the history covers none. An income that is next
 * to nothing beside the spending, such as cents of interest, is none to compare anything with.
 */
export function monthlyAverage(
  context: ServiceContext,
  metaCategory: Meta,
  month = startOfMonth(todayOf(context)),
): number | null {
  const months = fullMonthsBefore(context, month);
  if (months.length === 0) return null;
  const averageOf = (meta: Meta): number => {
    const total = months.reduce((sum, day) => sum + sumOf(context, meta, day), 0);
    return Math.max(0, Math.round(total / months.length));
  };
  const average = averageOf(metaCategory);
  return metaCategory === 'earned' && average * 10 <= averageOf('spent') ? 0 : average;
}

/** As it was known then; the very first months of a history go by what is known today. */
export const usualIncome = (context: ServiceContext, month: string): number =>
  monthlyAverage(context, 'earned', month) ??
  monthlyAverage(context, 'earned') ??
  Math.max(0, sumOf(context, 'earned', addMonths(startOfMonth(todayOf(context)), -1)));
