import { DateTime } from 'luxon';

interface Statement {
  date?: string | null | undefined;
}

interface HistoricalMonth<Balance> {
  key: string;
  label: string;
  /** Undefined if the month’s statement is missing. */
  balance: Balance | undefined;
}

/** Returns all months from the oldest statement to the previous month, newest first. */
export function getHistoricalMonths<Balance extends Statement>(
  balances: readonly Balance[],
): HistoricalMonth<Balance>[] {
  const oldest = balances.at(-1)?.date;
  if (!oldest) return [];
  const months: HistoricalMonth<Balance>[] = [];
  const first = DateTime.fromISO(oldest).startOf('month');
  let month = DateTime.now().startOf('month').minus({ months: 1 });
  for (; month >= first; month = month.minus({ months: 1 })) {
    const yearAndMonth = month.toFormat('yyyy-MM');
    months.push({
      key: month.toISODate(),
      label: month.toFormat('LLLL yyyy'),
      balance: balances.find(({ date }) => date?.startsWith(yearAndMonth)),
    });
  }
  return months;
}
