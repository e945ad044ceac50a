/*
 * Provides the current and the previous month from one list that is kept for the local day, so
 * that repeated calls return the same objects.
 */
import { DateTime } from 'luxon';

import { createStandardTimePeriod } from './createStandardTimePeriod';
import { rememberForToday } from './rememberForToday';
import type { TimePeriod } from './TimePeriod';

const getMonths = rememberForToday(() => {
  const now = DateTime.now();
  // On March 31, `minus` gives the last day of February, so the second entry is still the previous
  // month.
  return [now, now.minus({ months: 1 })].map((dateParts) =>
    createStandardTimePeriod({ type: 'month', dateParts }),
  );
});

export const getStandardThisMonthPeriod = (): TimePeriod => getMonths()[0]!;

export const getStandardLastMonthPeriod = (): TimePeriod => getMonths()[1]!;
