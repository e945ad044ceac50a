import type { DateTime } from 'luxon';

import { getRelativeTimePeriods } from './getRelativeTimePeriods';
import { getTimePeriodsSinceDate } from './getTimePeriodsSinceDate';
import type { TimePeriod } from './TimePeriod';

/** Returns the periods that the user can choose, including each month since the oldest data. */
export const getAvailableRelativeTimePeriods = (firstDate?: DateTime | null): TimePeriod[] => [
  ...getRelativeTimePeriods(),
  ...(firstDate ? getTimePeriodsSinceDate(firstDate) : []),
];
