import { DateTime } from 'luxon';

import { formatDate } from '~/utilities/dates/formatDate';

/** Returns the name of the month that comes `months` after the current one. */
export const createCalendarTitle = (months: number): string =>
  formatDate(DateTime.now().startOf('month').plus({ months }), 'MMMM', 'MMMM yyyy');
