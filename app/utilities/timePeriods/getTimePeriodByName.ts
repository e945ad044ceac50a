import { getRelativeTimePeriod } from './getRelativeTimePeriod';
import { isRelativeTimePeriodName } from './isRelativeTimePeriodName';
import type { TimePeriod } from './TimePeriod';

/** Accepts any text, because the name may come from a link. */
export const getTimePeriodByName = (relativeName: string | undefined): TimePeriod | undefined =>
  relativeName && isRelativeTimePeriodName(relativeName) && relativeName !== 'allTime'
    ? getRelativeTimePeriod(relativeName)
    : undefined;
