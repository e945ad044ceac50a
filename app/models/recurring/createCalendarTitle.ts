import { DateTime } from 'luxon';

import { formatDate } from '~/utilities/dates/formatDate';

/** Names the month that lies so many months from this one. */
export const createCalendarTitle = (months: number): string =>
  formatDate(DateTime.now().startOf('month').plus({ months }), 'MMMM', 'MMMM yyyy');
