import { DateTime } from 'luxon';

import { formatDate } from '~/utilities/dates/formatDate';

/** Returns the title for a month. `months` is 0 for the current month and 1 for the next. */
export const createCalendarTitle = (months: number): string =>
  formatDate(DateTime.now().startOf('month').plus({ months }), 'MMMM', 'MMMM yyyy');
