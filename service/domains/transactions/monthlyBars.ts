import { todayOf, type ServiceContext } from '../../context.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { dollars } from '../../support/dollars.ts';
import { IS_NOT_IGNORED, type Condition } from './transactionFilter.ts';

/**
 * Returns the totals of the last months for a bar chart, oldest first. Includes the current month.
 */
export function monthlyBars(
  context: ServiceContext,
  { sql, values }: Condition,
  months?: number | null,
) {
  const count = Math.min(Math.max(months ?? 12, 1), 60);
  const first = addMonths(startOfMonth(todayOf(context)), 1 - count);
  const rows = context.db
    .prepare(
      `SELECT substr(date, 1, 7) AS month, sum(amount) AS total FROM transactions
       WHERE ${sql} AND ${IS_NOT_IGNORED} AND date >= ? GROUP BY 1`,
    )
    .all(...values, first);
  const totals = new Map(rows.map((row) => [row['month'], row['total'] as number]));
  const sums = [...totals.values()];
  const highest = Math.max(1, ...sums.map(Math.abs));
  // Spending has positive totals, and income negative ones. Flips the signs if most of the money is
  // income, so that its bars point up, too.
  const sign = sums.reduce((sum, total) => sum + total, 0) < 0 ? -1 : 1;
  return Array.from({ length: count }, (_, index) => {
    const month = addMonths(first, index).slice(0, 7);
    const total = sign * (totals.get(month) ?? 0) || 0;
    return {
      label: String(Number(month.slice(5))),
      height: total / highest,
      value: dollars(total),
    };
  });
}
