import { getOtherDeepLinkTimePeriods } from './getOtherDeepLinkTimePeriods';
import { getRelativeTimePeriods } from './getRelativeTimePeriods';
import type { TimePeriod } from './TimePeriod';

/** Takes any text, since links bring the name. */
export const getTimePeriodByName = (relativeName: string | undefined): TimePeriod | undefined =>
  relativeName === undefined
    ? undefined
    : [...getRelativeTimePeriods(), ...getOtherDeepLinkTimePeriods()].find(
        (period) => period.relativeName === relativeName,
      );
