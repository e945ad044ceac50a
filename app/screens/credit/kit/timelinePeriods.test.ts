/*
 * Checks how the timeline's periods are numbered, measured and grouped, with the clock of luxon
 * fixed in January 2027 and restored afterwards.
 */
import { Settings } from 'luxon';
import { formatPeriod, getSpan, getTimelinePeriods, groupByPeriod } from './timelinePeriods';

const realNow = Settings.now;
beforeAll(() => (Settings.now = () => new Date('2027-01-15T21:00').getTime()));
afterAll(() => (Settings.now = realNow));

test('the credit history’s timeline by month continues across the end of the year', () => {
  // A span of 1 gives three months: the current one, the one before, and the extra one at the
  // start.
  expect(getTimelinePeriods(1, 'month').map((period) => formatPeriod(period, 'month'))).toEqual([
    'November 2026',
    'December 2026',
    'January 2027',
  ]);
});

test.each([
  ['year', 5],
  ['month', 60],
] as const)(
  'the credit history’s timeline by %s starts at the oldest known date',
  (interval, span) => {
    // From 10 January 2022 to the fixed date is slightly over 5 years, or 60 months, and is
    // rounded down.
    expect(getSpan(['2025-06-01', null, '2022-01-10', 'unknown'], interval)).toBe(span);
    expect(getSpan([null, ''], interval)).toBeNull();
  },
);

test('entries of the credit history are grouped by month, earliest first', () => {
  const dates = ['2027-01-01', '2026-12-31', null, '2027-01-31'];
  const groups = groupByPeriod(dates, (date) => date, 'month');
  expect([...groups].map(([period, entries]) => [formatPeriod(period, 'month'), entries])).toEqual([
    ['December 2026', ['2026-12-31']],
    ['January 2027', ['2027-01-01', '2027-01-31']],
  ]);
});
