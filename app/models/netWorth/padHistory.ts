import type { DateTime } from 'luxon';
import type { BalanceEntry } from '~/models/accounts/BalanceEntry';
import { byDate } from '~/utilities/dates/byDate';

export interface Histories {
  sixMonthDailyHistory: readonly BalanceEntry[];
  allWeeklyHistory: readonly BalanceEntry[];
}

const oldestFirst = (points: readonly BalanceEntry[]) => points.toSorted(byDate);

/**
 * Adds a point at the start of the range and one for today, so the line covers the whole chart.
 * Each new point repeats the last balance before it.
 */
export function padHistory(histories: Histories, months: number, now: DateTime<true>): Histories {
  const daily = oldestFirst(histories.sixMonthDailyHistory);
  const weekly = oldestFirst(histories.allWeeklyHistory);
  const latest = daily.at(-1) ?? weekly.at(-1);
  const start = now.minus({ months }).toISODate();
  if (![...daily, ...weekly].some(({ date }) => date === start)) {
    const isEarlier = ({ date }: BalanceEntry) => date < start;
    const held =
      (months < 12 ? daily.findLast(isEarlier) : undefined) ?? weekly.findLast(isEarlier);
    if (held)
      (months > 6 ? weekly : daily).unshift({ date: start, balanceCents: held.balanceCents });
  }
  const today = latest ? [{ date: now.toISODate(), balanceCents: latest.balanceCents }] : [];
  return { sixMonthDailyHistory: [...daily, ...today], allWeeklyHistory: [...weekly, ...today] };
}
