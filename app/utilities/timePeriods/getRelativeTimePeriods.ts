/*
 * Lists six relative periods, taken from the same store as single lookups, so both return
 * identical objects.
 */
import { getRelativeTimePeriod } from './getRelativeTimePeriod';
import { rememberForToday } from './rememberForToday';

export const getRelativeTimePeriods = rememberForToday(() =>
  (['lastWeek', 'thisMonth', 'lastMonth', 'past3Months', 'thisYear', 'lastYear'] as const).map(
    getRelativeTimePeriod,
  ),
);
