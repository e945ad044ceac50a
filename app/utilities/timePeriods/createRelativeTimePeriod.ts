/*
 * Turns a fixed name such as `lastMonth` into a period with dates. Each recipe holds a label, a
 * unit and a function of the current time, which runs when the period is created, so the dates
 * follow the clock. The unit also decides which earlier period becomes `previous`.
 */
import { DateTime, Interval } from 'luxon';

import { calendarInterval } from './calendarInterval';
import { getPreviousPeriod } from './getPreviousPeriod';
import type { IntervalType, RelativeTimePeriod, TimePeriod } from './TimePeriod';

type Recipe = [label: string, name: IntervalType, makeInterval: (now: DateTime) => Interval<true>];

const calendar =
  (type: IntervalType, away: number) =>
  (now: DateTime): Interval<true> =>
    calendarInterval(type, now, away);

/** The current month and the two before it. */
const pastThreeMonths = (now: DateTime): Interval<true> =>
  Interval.fromDateTimes(
    calendarInterval('month', now, -2).start,
    calendarInterval('month', now).end,
  ) as Interval<true>;

export type RecipeName = Exclude<RelativeTimePeriod, 'allTime'>;

/**
 * `past3Months` has the unit `quarter`, so its `previous` is a calendar quarter and not the three
 * months before it. On 2026-05-15 the period starts on March 1, which is in Q1, so `previous` is
 * Q4 2025.
 */
const RECIPES: Record<RecipeName, Recipe> = {
  lastWeek: ['Last Week', 'week', calendar('week', -1)],
  thisMonth: ['This Month', 'month', calendar('month', 0)],
  lastMonth: ['Last Month', 'month', calendar('month', -1)],
  past3Months: ['Past 3 Months', 'quarter', pastThreeMonths],
  thisYear: ['This Year', 'year', calendar('year', 0)],
  lastYear: ['Last Year', 'year', calendar('year', -1)],
  lastQuarter: ['Last Quarter', 'quarter', calendar('quarter', -1)],
};

export function createRelativeTimePeriod(relativeName: RecipeName): TimePeriod {
  const [label, name, makeInterval] = RECIPES[relativeName];
  const interval = makeInterval(DateTime.now());
  return {
    key: label,
    label,
    name,
    interval,
    previous: getPreviousPeriod({ type: name, dateParts: interval.start }),
    relativeName,
  };
}
