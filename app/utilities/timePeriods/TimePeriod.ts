import type { Interval } from 'luxon';

export const IntervalTypeName = {
  week: 'week',
  month: 'month',
  quarter: 'quarter',
  year: 'year',
} as const;

export type IntervalType = (typeof IntervalTypeName)[keyof typeof IntervalTypeName];

export const StandardTimePeriodName = {
  weekly: 'Weekly',
  monthly: 'Monthly',
  quarterly: 'Quarterly',
  yearly: 'Yearly',
} as const;

export const RelativeTimePeriodName = {
  lastYear: 'lastYear',
  lastWeek: 'lastWeek',
  lastMonth: 'lastMonth',
  thisMonth: 'thisMonth',
  past3Months: 'past3Months',
  lastQuarter: 'lastQuarter',
  thisYear: 'thisYear',
  allTime: 'allTime',
} as const;

export type RelativeTimePeriod =
  (typeof RelativeTimePeriodName)[keyof typeof RelativeTimePeriodName];

export interface TimePeriod {
  key: string;
  label: string;
  name: IntervalType;
  /** From the start of the first day to the start of the day after the period. */
  interval: Interval<true>;
  previous?: TimePeriod;
  relativeName?: RelativeTimePeriod;
  /**
   * Whether the user chose the current period, such as this month. Once the next month begins, that
   * month is shown instead.
   */
  isRunning?: boolean;
}

/**
 * Identifies a period, for example by `year` and `quarter`. A `DateTime` is accepted, too, because
 * it has the same fields.
 */
export interface DateParts {
  weekNumber?: number;
  weekYear?: number;
  day?: number;
  month?: number;
  quarter?: number;
  year?: number;
}
