import type { DateTime } from 'luxon';
import { byDate } from '~/utilities/dates/byDate';

interface Point {
  date: string;
  balanceCents: number;
}

export interface Histories {
  sixMonthDailyHistory: readonly Point[];
  allWeeklyHistory: readonly Point[];
}

const oldestFirst = (points: readonly Point[]) => points.toSorted(byDate);

/** Adds the amount that held when the range began, and today's, so that the line spans the chart. */
export function padHistory(histories: Histories, months: number, now: DateTime<true>): Histories {
  const daily = oldestFirst(histories.sixMonthDailyHistory);
  const weekly = oldestFirst(histories.allWeeklyHistory);
  const latest = daily.at(-1) ?? weekly.at(-1);
  const start = now.minus({ months }).toISODate();
  if (![...daily, ...weekly].some(({ date }) => date === start)) {
    const isEarlier = ({ date }: Point) => date < start;
    const held =
      (months < 12 ? daily.findLast(isEarlier) : undefined) ?? weekly.findLast(isEarlier);
    if (held)
      (months > 6 ? weekly : daily).unshift({ date: start, balanceCents: held.balanceCents });
  }
  const today = latest ? [{ date: now.toISODate(), balanceCents: latest.balanceCents }] : [];
  return { sixMonthDailyHistory: [...daily, ...today], allWeeklyHistory: [...weekly, ...today] };
}
