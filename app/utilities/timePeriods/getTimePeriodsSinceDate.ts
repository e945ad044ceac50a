import { DateTime } from 'luxon';

import { formatEnglish } from '../dates/formatEnglish';
import { createStandardTimePeriod } from './createStandardTimePeriod';
import type { TimePeriod } from './TimePeriod';

/**
 * Thirty years. Without a limit, a wrong date, such as one in the year 1, would create thousands of
 * periods.
 */
const MOST_MONTHS = 360;

/** Returns the months from the current one back to the one that contains the date. */
export function getTimePeriodsSinceDate(date: DateTime): TimePeriod[] {
  const thisMonth = DateTime.now().startOf('month');
  const { year, month } = date.toLocal();
  const count = (thisMonth.year - year) * 12 + thisMonth.month - month + 1;
  return Array.from({ length: Math.max(0, Math.min(count, MOST_MONTHS)) }, (_, away) => {
    const dateParts = thisMonth.minus({ months: away });
    const isThisYear = dateParts.year === thisMonth.year;
    return createStandardTimePeriod({
      type: 'month',
      dateParts,
      label: formatEnglish(dateParts, isThisYear ? 'MMMM' : 'MMMM yyyy'),
    });
  });
}
