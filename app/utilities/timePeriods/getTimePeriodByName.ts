import { getRelativeTimePeriod } from './getRelativeTimePeriod';
import { isRelativeTimePeriodName } from './isRelativeTimePeriodName';
import type { TimePeriod } from './TimePeriod';

/** Takes any text, since links bring the name. */
export const getTimePeriodByName = (relativeName: string | undefined): TimePeriod | undefined =>
  relativeName && isRelativeTimePeriodName(relativeName) && relativeName !== 'allTime'
    ? getRelativeTimePeriod(relativeName)
    : undefined;
