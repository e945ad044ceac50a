import { byDate } from '~/utilities/dates/byDate';
import type { BalanceEntry } from './BalanceEntry';

const newestFirst = (entries: readonly BalanceEntry[]) =>
  entries
    .filter(({ isReckoned }) => !isReckoned)
    .sort(byDate)
    .reverse();

const monthOf = ({ date }: BalanceEntry) => date.slice(0, 7);

/** Merges the daily balances and the older weekly ones into one history, newest first. */
export function mergeBalanceHistories(
  daily: readonly BalanceEntry[],
  weekly: readonly BalanceEntry[],
): BalanceEntry[] {
  const days = newestFirst(daily);
  const weeks = newestFirst(weekly);
  const oldestDay = days.at(-1)?.date;
  const older = weeks.slice(weeks.findIndex(({ date }) => date === oldestDay) + 1);

  const byDay = new Map<string, BalanceEntry>();
  for (const entry of [...days, ...older]) {
    if (!byDay.has(entry.date)) byDay.set(entry.date, entry);
  }
  // Lists an unchanged balance only once a month.
  return newestFirst([...byDay.values()]).filter((entry, index, merged) => {
    const previous = merged[index - 1];
    return (
      !previous ||
      previous.balanceCents !== entry.balanceCents ||
      monthOf(previous) !== monthOf(entry)
    );
  });
}
