import { DateTime } from 'luxon';

import { createStandardTimePeriod } from './createStandardTimePeriod';
import { rememberForToday } from './rememberForToday';

/** The week, month, quarter and year that hold today. */
export const getStandardTimePeriods = rememberForToday(() => {
  const dateParts = DateTime.now();
  return (['week', 'month', 'quarter', 'year'] as const).map((type) =>
    createStandardTimePeriod({ type, dateParts }),
  );
});
