/*
 * Pins the results of the date helpers to a fixed clock. Before each test, fake timers set the
 * time to noon on March 15, 2026, so that texts such as "yesterday" can be compared literally.
 * Tests that need another moment or time zone set it themselves, and real timers return after each
 * test.
 */
import { DateTime, Settings } from 'luxon';

import { dayAfter } from './dayAfter';
import { formatDate } from './formatDate';
import { formatDayToNth } from './formatDayToNth';
import { formatFrequency } from './formatFrequency';
import { formatRelativeCalendar } from './formatRelativeCalendar';
import { formatTimeAgo } from './formatTimeAgo';
import { formatTransactionDate } from './formatTransactionDate';
import { getTimeZone } from './getTimeZone';
import { isWithinSevenDays } from './isWithinSevenDays';
import { isYoungerThan } from './isYoungerThan';
import { upcomingDateDistance } from './upcomingDateDistance';

/**
 * The times passed here have no offset, so `Date` reads them as local time. The calendar day is
 * therefore the same in whatever zone the tests run.
 */
const setNow = (now: string) => jest.useFakeTimers({ now: new Date(now) });

beforeEach(() => setNow('2026-03-15T12:00:00'));
afterEach(() => jest.useRealTimers());

// The year is shown only if it differs from the current one, 2026. Text that is not a date gives
// an empty string.
test.each([
  ['2026-03-04', 'March 4'],
  ['2025-12-31', 'December 31, 2025'],
  ['2026-01-01', 'January 1'],
  ['never', ''],
])('formatTransactionDate of %p is %p', (date, text) => {
  expect(formatTransactionDate(date)).toBe(text);
});

test('formatTransactionDate adds the year to a date as soon as that year is over', () => {
  expect(formatTransactionDate('2026-03-04')).toBe('March 4');
  // Moves the clock to the first moment of 2027 within the test. A helper that remembered the
  // current year from an earlier call would fail here.
  setNow('2027-01-01T00:00:00');
  expect(formatTransactionDate('2026-03-04')).toBe('March 4, 2026');
});

// Calendar units count, not elapsed time: 00:01 on March 16 is only about 12 hours away, yet it is
// "tomorrow". Once the month differs, months are counted, so February 28 is "last month" after 15
// days, while March 1 is "14 days ago".
test.each([
  ['2026-03-15T00:01', 'today'],
  ['2026-03-14T23:59', 'yesterday'],
  ['2026-03-16T00:01', 'tomorrow'],
  ['2026-03-17', 'in 2 days'],
  ['2026-03-01', '14 days ago'],
  ['2026-02-28', 'last month'],
  ['2026-04-30', 'next month'],
  ['2026-01-31', '2 months ago'],
  ['2025-12-31', 'last year'],
  ['2028-01-01', 'in 2 years'],
])('formatRelativeCalendar of %s is "%s"', (date, text) => {
  expect(formatRelativeCalendar(DateTime.fromISO(date))).toBe(text);
});

test('a person whose 18th birthday is today is not younger than 18', () => {
  const isMinor = (born: string) => isYoungerThan(18, DateTime.fromISO(born));
  // The second person was born at 23:00, eleven hours later than the current time of day, but
  // already counts as 18. Only the day matters.
  expect(['2008-03-14', '2008-03-15T23:00', '2008-03-16'].map(isMinor)).toEqual([
    false,
    false,
    true,
  ]);
});

test('formatDate accepts a date as text or as a DateTime', () => {
  expect(formatDate('2024-08-06', 'DD')).toBe('Aug 6, 2024');
  expect(formatDate(DateTime.local(2026, 8, 6), 'EEE, MMM d')).toBe('Thu, Aug 6');
});

// Incomplete units are dropped, so 59,999 ms is not yet a minute. A negative age lies in the
// future.
test.each([
  [0, 'less than a minute ago'],
  [59_999, 'less than a minute ago'],
  [60_000, '1 minute ago'],
  [3 * 86_400_000, '3 days ago'],
  [-2 * 3_600_000, 'in 2 hours'],
])('formatTimeAgo of %p ms ago is %p', (age, text) => {
  expect(formatTimeAgo(new Date(Date.now() - age).toISOString())).toBe(text);
});

// Without a unit, a distant date is given in months. With `day`, the same date is 66 days away: 16
// in March, 30 in April and 20 in May.
test.each<[string, 'day' | undefined, string]>([
  ['2026-03-14', undefined, 'yesterday'],
  ['2026-03-15T23:59', undefined, 'today'],
  ['2026-03-16', undefined, 'tomorrow'],
  ['2026-03-20', undefined, 'in 5 days'],
  ['2026-03-12', undefined, '3 days ago'],
  ['2026-05-20', undefined, 'in 2 months'],
  ['2026-05-20', 'day', 'in 66 days'],
  ['never', undefined, ''],
])('upcomingDateDistance of %p (unit: %p) is %p', (date, unit, text) => {
  expect(upcomingDateDistance(date, unit)).toBe(text);
});

test('the next day is still "tomorrow" if the clocks change at midnight', () => {
  // In Santiago, the clocks skip the first hour of September 6, 2026, so that day has only 23
  // hours. Dividing the time between the starts of two days by 24 hours and rounding down would
  // make September 7 "today".
  Settings.defaultZone = 'America/Santiago';
  jest.setSystemTime(DateTime.local(2026, 9, 6, 12).toMillis());
  const texts = ['2026-09-05', '2026-09-06', '2026-09-07', '2026-09-08'].map((date) =>
    upcomingDateDistance(date),
  );
  // In Santiago, the clocks are set back at midnight after April 4, so that day has 25 hours.
  const next = ['2026-04-04', '2026-12-31', null].map(dayAfter);
  // Resets the zone before the assertions, because a failed one would end the test and leave
  // Santiago's zone to the tests after it.
  Settings.defaultZone = 'system';
  // Adding 24 hours to the start of April 4 would only reach 23:00 on the same day. A missing date
  // gives undefined.
  expect(next).toEqual(['2026-04-05', '2027-01-01', undefined]);
  expect(texts).toEqual(['yesterday', 'today', 'tomorrow', 'in 2 days']);
});

// The limit is a day, not 168 hours from now: 08:00 on March 22 is less than seven days away but
// already outside, while the start of that day is inside. Dates long past count as within, and a
// missing date does not.
test.each([
  ['2026-03-22', true],
  ['2026-03-22T08:00', false],
  ['2026-03-23', false],
  ['2020-01-01', true],
  [null, false],
])('isWithinSevenDays of %p is %p', (date, isWithin) => {
  expect(isWithinSevenDays(date)).toBe(isWithin);
});

// The count is the number of times per year, as a number or as text. A count without a word of its
// own becomes "3x per year", and zero, empty text or null is "Irregular".
test.each<[number | string | null, boolean, string]>([
  [1, false, 'Annual'],
  [1, true, 'Annually'],
  ['12', false, 'Monthly'],
  [52, true, 'Weekly'],
  [26, false, 'Bi-weekly'],
  [24, false, 'Twice a Month'],
  [6, false, 'Bi-monthly'],
  [4, false, 'Quarterly'],
  [2, true, 'Bi-annually'],
  [3, true, '3x per year'],
  [0, false, 'Irregular'],
  ['', false, 'Irregular'],
  [null, false, 'Irregular'],
])('formatFrequency of %p (adverb: %p) is %p', (count, isAdverb, text) => {
  expect(formatFrequency(count, isAdverb)).toBe(text);
});

// The days 11 to 13 are the exception: they take "th", although 21, 22 and 23 follow their last
// digit.
test('formatDayToNth returns the English ordinal suffix of each day', () => {
  const said = [1, 2, 3, 4, 11, 12, 13, 20, 21, 22, 23, 30, 31].map(
    (day) => `${day}${formatDayToNth(day)}`,
  );
  expect(said.join(' ')).toBe('1st 2nd 3rd 4th 11th 12th 13th 20th 21st 22nd 23rd 30th 31st');
});

test('the time zone changes when the user travels while the app runs', () => {
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset');
  // Changes the zone and the offset together, as a journey would. `getTimezoneOffset` counts the
  // minutes behind UTC, so New York at UTC-5 has 300 and Kolkata at UTC+5:30 has -330.
  const zoneAt = (zone: string, minutes: number) => {
    globalThis.Temporal = { Now: { timeZoneId: () => zone } };
    offset.mockReturnValue(minutes);
    return getTimeZone();
  };
  expect(zoneAt('America/New_York', 300)).toBe('America/New_York');
  // A zone kept from the first call would fail here.
  expect(zoneAt('Asia/Kolkata', -330)).toBe('Asia/Kolkata');
  offset.mockRestore();
  // `mockRestore` only undoes the spy, so the global that was assigned directly is cleared by
  // hand.
  globalThis.Temporal = undefined;
});
