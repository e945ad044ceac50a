import { getRelativeTimePeriod } from './getRelativeTimePeriod';
import { isRelativeTimePeriodName } from './isRelativeTimePeriodName';
import type { TimePeriod } from './TimePeriod';

/**
 * Returns undefined for `allTime`, which has no start date, and for unknown names, which a link may
 * contain.
 */
export const getTimePeriodByName = (relativeName: string | undefined): TimePeriod | undefined =>
  relativeName && isRelativeTimePeriodName(relativeName) && relativeName !== 'allTime'
    ? getRelativeTimePeriod(relativeName)
    : undefined;
