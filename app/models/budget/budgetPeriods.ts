import { DateTime } from 'luxon';
import {
  getStandardLastMonthPeriod,
  getStandardThisMonthPeriod,
} from '~/utilities/timePeriods/getStandardMonthPeriods';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

/**
 * Returns the previous month during the first three days of a month, because the current one has
 * little data yet.
 */
export const getDefaultTimePeriod = (date: DateTime): TimePeriod =>
  date.day < 4 ? getStandardLastMonthPeriod() : getStandardThisMonthPeriod();

export const getDisplayedTimePeriod = (period?: TimePeriod | null): TimePeriod =>
  !period || (period.name === 'month' && period.interval.contains(DateTime.now()))
    ? getStandardThisMonthPeriod()
    : period;

export const isInThisMonth = (date: DateTime): boolean => date.hasSame(DateTime.now(), 'month');
