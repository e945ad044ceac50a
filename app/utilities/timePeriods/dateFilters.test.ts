/*
 * Checks the first and last day of each preset filter against fixed dates, including leap years
 * and the turn of a year.
 */
import { DateTime } from 'luxon';

import { FILTER_TYPE_TO_DATE_RANGE, type NonCustomFilter } from './dateFilters';

// March 31 is a hard case for `last-month`, because February has no such day: the result must
// still be February, with 28 or 29 days.
test.each<[NonCustomFilter, string, string, string]>([
  ['last-seven-days', '2025-01-31', '2025-01-24', '2025-02-01'],
  ['this-month', '2025-01-31', '2025-01-01', '2025-01-31'],
  ['last-month', '2025-03-31', '2025-02-01', '2025-02-28'],
  ['last-month', '2028-03-31', '2028-02-01', '2028-02-29'],
  ['last-month', '2026-01-01', '2025-12-01', '2025-12-31'],
  ['last-thirty-days', '2025-03-01', '2025-01-30', '2025-03-02'],
  ['last-ninety-days', '2025-12-31', '2025-10-02', '2026-01-01'],
  ['this-year', '2025-12-31', '2025-01-01', '2025-12-31'],
  ['last-year', '2028-02-29', '2027-01-01', '2027-12-31'],
  ['all-dates', '2025-01-31', '1900-01-01', '3000-01-01'],
])('the filter "%s" on %s covers %s to %s', (filter, now, from, to) => {
  // The first and last minute of a day must give the same range.
  for (const time of ['T00:00', 'T23:59']) {
    const reference = DateTime.fromISO(now + time);
    expect(FILTER_TYPE_TO_DATE_RANGE[filter](reference)).toEqual({ from, to });
  }
});
