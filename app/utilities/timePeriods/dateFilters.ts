/*
 * Maps each preset filter to a pair of calendar days, calculated from the `now` that the caller
 * passes in. The presets count days back from `now`, take a whole month or year, or return
 * constant limits. `custom` has a label but no entry among the range functions.
 */
import type { DateTime } from 'luxon';

export const NonCustomFilterType = {
  lastSevenDays: 'last-seven-days',
  thisMonth: 'this-month',
  lastMonth: 'last-month',
  lastThirtyDays: 'last-thirty-days',
  lastNinetyDays: 'last-ninety-days',
  thisYear: 'this-year',
  lastYear: 'last-year',
  allDates: 'all-dates',
} as const;

export const CustomFilterType = { custom: 'custom' } as const;

export type NonCustomFilter = (typeof NonCustomFilterType)[keyof typeof NonCustomFilterType];
export type DateFilter = NonCustomFilter | typeof CustomFilterType.custom;

/** Calendar days as `yyyy-MM-dd`. */
export interface DateRange {
  from: string;
  to: string;
}

export const FILTER_TYPE_LABELS: Record<DateFilter, string> = {
  'last-seven-days': 'Last 7 days',
  'this-month': 'This month',
  'last-month': 'Last month',
  'last-thirty-days': 'Last 30 days',
  'last-ninety-days': 'Last 90 days',
  'this-year': 'This year',
  'last-year': 'Last year',
  'all-dates': 'All dates',
  custom: 'Custom',
};

/**
 * `toISODate` returns null for an invalid date, so both dates must be valid.
 */
const range = (from: DateTime, to: DateTime): DateRange => ({
  from: from.toISODate()!,
  to: to.toISODate()!,
});

/**
 * `to` is the day after `now`: seven days on 2025-01-31 give 2025-01-24 to 2025-02-01.
 */
const lastDays =
  (days: number) =>
  (now: DateTime): DateRange =>
    range(now.minus({ days }), now.plus({ days: 1 }));

/**
 * `endOf` is the last millisecond of the unit, so `to` is the last day inside it.
 */
const wholeUnit = (unit: 'month' | 'year', date: DateTime): DateRange =>
  range(date.startOf(unit), date.endOf(unit));

/**
 * Luxon shortens a day that the target month lacks: March 31 minus one month is February 28 or 29,
 * so it can't slip back into March.
 */
export const FILTER_TYPE_TO_DATE_RANGE: Record<NonCustomFilter, (now: DateTime) => DateRange> = {
  'last-seven-days': lastDays(7),
  'this-month': (now) => wholeUnit('month', now),
  'last-month': (now) => wholeUnit('month', now.minus({ months: 1 })),
  'last-thirty-days': lastDays(30),
  'last-ninety-days': lastDays(90),
  'this-year': (now) => wholeUnit('year', now),
  'last-year': (now) => wholeUnit('year', now.minus({ years: 1 })),
  'all-dates': () => ({ from: '1900-01-01', to: '3000-01-01' }),
};
