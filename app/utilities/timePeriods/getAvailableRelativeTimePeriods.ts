import type { DateTime } from 'luxon';

import { getRelativeTimePeriods } from './getRelativeTimePeriods';
import { getTimePeriodsSinceDate } from './getTimePeriodsSinceDate';
import type { TimePeriod } from './TimePeriod';

/** What a history offers to look at, given its oldest date: every month of it is there. */
export const getAvailableRelativeTimePeriods = (firstDate?: DateTime | null): TimePeriod[] => [
  ...getRelativeTimePeriods(),
  ...(firstDate ? getTimePeriodsSinceDate(firstDate) : []),
];
