import { getRelativeTimePeriod } from './getRelativeTimePeriod';
import { rememberForToday } from './rememberForToday';

/** What a link may name beside the periods that are offered. */
export const getOtherDeepLinkTimePeriods = rememberForToday(() => [
  getRelativeTimePeriod('lastQuarter'),
]);
