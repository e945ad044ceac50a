import { getRelativeTimePeriod } from './getRelativeTimePeriod';
import { rememberForToday } from './rememberForToday';

/** Returns the periods that a link may name, although the user can't choose them in the app. */
export const getOtherDeepLinkTimePeriods = rememberForToday(() => [
  getRelativeTimePeriod('lastQuarter'),
]);
