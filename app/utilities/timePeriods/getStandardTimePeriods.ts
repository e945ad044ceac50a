/*
 * Creates one standard period of each type and keeps the list for the local day.
 */
import { DateTime } from 'luxon';

import { createStandardTimePeriod } from './createStandardTimePeriod';
import { rememberForToday } from './rememberForToday';

/** Returns the current week, month, quarter and year. */
export const getStandardTimePeriods = rememberForToday(() => {
  // The four intervals share one reading of the clock, so they all contain the same moment.
  const dateParts = DateTime.now();
  return (['week', 'month', 'quarter', 'year'] as const).map((type) =>
    createStandardTimePeriod({ type, dateParts }),
  );
});
