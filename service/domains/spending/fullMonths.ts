import { todayOf, type ServiceContext } from '../../context.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { median } from '../../support/median.ts';
import { historyStart, sumTransactions } from '../transactions/transactionSums.ts';

/**
 * Returns the first days of up to three months before `month`, oldest first. Leaves out months that
 * have not ended, or that the history covers only in part.
 */
export function fullMonthsBefore(context: ServiceContext, month: string): string[] {
  const thisMonth = startOfMonth(todayOf(context));
  const end = month < thisMonth ? month : thisMonth;
  const first = historyStart(context, end);
  return [-3, -2, -1].map((away) => addMonths(end, away)).filter((day) => first && day >= first);
}

type Meta = 'earned' | 'spent';

/** Returns a month’s income or spending as a positive amount. */
function sumOf(context: ServiceContext, metaCategory: Meta, month: string): number {
  const period = { gteDate: month, ltDate: addMonths(month, 1) };
  const sum = sumTransactions(context, { metaCategory, ...period });
  return metaCategory === 'earned' ? -sum : sum;
}

/** Returns the median income or spending of the last full months, or 0 if there are none. */
export const monthlyMedian = (
  context: ServiceContext,
  metaCategory: Meta,
  month = startOfMonth(todayOf(context)),
): number =>
  median(
    fullMonthsBefore(context, month).map((day) => Math.max(0, sumOf(context, metaCategory, day))),
  );

/**
 * Returns the average income or spending of the last full months, or null if there are none. An
 * income of at most a tenth of the spending counts as 0, because it is probably only interest.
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

/**
 * Returns the average income of the full months before `month`. If the history covers none of them,
 * uses the latest months instead.
 */
export const usualIncome = (context: ServiceContext, month: string): number =>
  monthlyAverage(context, 'earned', month) ??
  monthlyAverage(context, 'earned') ??
  Math.max(0, sumOf(context, 'earned', addMonths(startOfMonth(todayOf(context)), -1)));
