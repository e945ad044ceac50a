/*
 * Checks the month grid and the range of allowed days against fixed dates. `today` is passed in as
 * a constant, so the results do not change with the clock.
 */
import { DateTime } from 'luxon';
import { getDayBounds, getMonthWeeks, isWithinBounds } from './monthDays';

// August 2026 starts on a Saturday, so its 31 days fill cells 6 to 36, counted from 0, and cell 36
// lies in the sixth week.
test.each([
  // The first month fills exactly four weeks, the second needs six, and the third has a leap day.
  ['2026-02-28', 0, 28],
  ['2026-08-15', 6, 31],
  ['2024-02-29', 4, 29],
])('the month of %s starts on weekday %i, where 0 is Sunday', (date, weekday, length) => {
  const weeks = getMonthWeeks(DateTime.fromISO(date));
  expect(weeks.map((week) => week.length)).toEqual([7, 7, 7, 7, 7, 7]);
  expect(weeks[0]!.findIndex(Boolean)).toBe(weekday);
  const days = weeks.flat().filter(Boolean);
  expect(days).toHaveLength(length);
  // The first eight characters hold the year, the month and both hyphens, so `2026-02-` plus 28
  // gives `2026-02-28`.
  expect(days.at(-1)).toBe(`${date.slice(0, 8)}${length}`);
});

const today = '2026-03-10';

test.each([
  ['days up to today by default', {}, '2026-03-10', '2026-03-11'],
  ['all future days with `allowFutureDates`', { allowFutureDates: true }, '2031-01-01', undefined],
  [
    'all days from a future `minDate` on if there is no `maxDate`',
    { minDate: '2026-03-20' },
    '2031-01-01',
    '2026-03-19',
  ],
  [
    'days up to a `maxDate`, even in the future',
    { maxDate: '2026-04-01' },
    '2026-04-01',
    '2026-04-02',
  ],
  [
    'days up to the `maxDate`, whatever its time',
    { maxDate: '2026-03-05T23:00:00Z' },
    '2026-03-05',
    '2026-03-06',
  ],
])('a calendar allows %s', (_, options, allowed, refused) => {
  const bounds = getDayBounds({ ...options, today });
  expect(isWithinBounds(allowed, bounds)).toBe(true);
  // An open-ended range has no day to refuse, so its row passes undefined.
  if (refused) expect(isWithinBounds(refused, bounds)).toBe(false);
});
