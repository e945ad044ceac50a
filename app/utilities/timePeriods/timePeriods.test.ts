/*
 * Tests the periods against a fake clock, in New York time unless a test sets another zone. Tables
 * of fixed dates cover limits, labels and comparisons, and a loop over hard days checks in several
 * zones that periods join without gaps. Other tests check when a period stays the same object. The
 * remembered lists outlast a single test, but they are rebuilt when the start of the local day
 * changes, so each test sets its own time first.
 */
import { DateTime, Settings } from 'luxon';

import { bringToToday } from './bringToToday';
import { createStandardTimePeriod } from './createStandardTimePeriod';
import { generateEndOfPreviousTimePeriod } from './generateEndOfPreviousTimePeriod';
import { getAvailableRelativeTimePeriods } from './getAvailableRelativeTimePeriods';
import { getIntervalName } from './getIntervalName';
import { getOtherDeepLinkTimePeriods } from './getOtherDeepLinkTimePeriods';
import { getPreviousPeriod } from './getPreviousPeriod';
import { getRelativeTimePeriods } from './getRelativeTimePeriods';
import { getStandardTimePeriods } from './getStandardTimePeriods';
import { getTimeLabel } from './getTimeLabel';
import { getTimePeriodByName } from './getTimePeriodByName';
import { getTimePeriodsSinceDate } from './getTimePeriodsSinceDate';
import {
  canGoNextTimePeriod,
  canGoPreviousTimePeriod,
  getNextTimePeriod,
  getPreviousTimePeriod,
} from './neighbouringTimePeriods';
import type { DateParts, IntervalType, RelativeTimePeriod, TimePeriod } from './TimePeriod';

/**
 * Time zones with difficult days. In some of them, the clocks change at midnight. Two of them are a
 * whole day apart.
 */
const ZONES = [
  'UTC',
  'America/New_York',
  'America/Havana',
  'Africa/Cairo',
  'Asia/Kolkata',
  'Pacific/Kiritimati',
  'Pacific/Pago_Pago',
];

/**
 * `fromISO` reads a text without an offset in Luxon's default zone, so the zone must be set before
 * this call. A date alone means midnight.
 */
const setNow = (now: string): void => {
  jest.useFakeTimers({ now: DateTime.fromISO(now).toMillis() });
};

/**
 * Returns days that often break date calculations: the first and last of each month, and those near
 * a clock change.
 */
function getHardDays(): DateTime[] {
  // The 370 days run to 2029-01-03, so they include the whole leap year 2028 and the turn of the
  // year on both sides. `DateTime.local` uses the default zone, so the result depends on the zone
  // set by the test.
  const first = DateTime.local(2027, 12, 31);
  return Array.from({ length: 370 }, (_, day) => first.plus({ days: day })).filter((date) => {
    // Different offsets mean that the clocks change between this date and the next.
    const next = date.plus({ days: 1 });
    return next.day === 1 || date.day === 1 || date.offset !== next.offset;
  });
}

/**
 * The second date is the exclusive end, so May 2026 reads "2026-05-01 2026-06-01".
 */
const days = ({ interval }: TimePeriod): string =>
  `${interval.start.toISODate()} ${interval.end.toISODate()}`;

beforeEach(() => {
  Settings.defaultZone = 'America/New_York';
});

// The zone and the fake timers are global, so they would otherwise carry over into the next test.
afterEach(() => {
  jest.useRealTimers();
  Settings.defaultZone = 'system';
});

// The columns are the current day, the name, the limits, and the label and limits of the previous
// period. On 2026-01-31, "Past 3 Months" starts in November, which is in Q4, so it is compared
// with Q3 2025.
test.each<[string, RelativeTimePeriod, string, string | undefined, string | undefined]>([
  ['2026-05-15', 'thisMonth', '2026-05-01 2026-06-01', 'last month', '2026-04-01 2026-05-01'],
  ['2026-03-31', 'lastMonth', '2026-02-01 2026-03-01', 'January', '2026-01-01 2026-02-01'],
  ['2028-02-29', 'lastYear', '2027-01-01 2028-01-01', '2026', '2026-01-01 2027-01-01'],
  ['2028-02-29', 'thisYear', '2028-01-01 2029-01-01', '2027', '2027-01-01 2028-01-01'],
  ['2026-05-15', 'past3Months', '2026-03-01 2026-06-01', 'Q4 2025', '2025-10-01 2026-01-01'],
  ['2026-01-31', 'past3Months', '2025-11-01 2026-02-01', 'Q3 2025', '2025-07-01 2025-10-01'],
  ['2025-01-10', 'lastQuarter', '2024-10-01 2025-01-01', 'Q3 2024', '2024-07-01 2024-10-01'],
  ['2027-01-01', 'lastWeek', '2026-12-21 2026-12-28', '2026-12-14', '2026-12-14 2026-12-21'],
])(
  'on %s, the start and end of the period "%s" are: %s',
  (now, name, dates, previousLabel, previousDates) => {
    setNow(now);
    const period = getTimePeriodByName(name)!;
    expect(days(period)).toBe(dates);
    expect(period.previous?.label).toBe(previousLabel);
    expect(days(period.previous!)).toBe(previousDates);
  },
);

test('users can select six time periods, and links can also select "Last Quarter"', () => {
  setNow('2026-05-15');
  expect(getRelativeTimePeriods().map(({ label }) => label)).toEqual([
    'Last Week',
    'This Month',
    'Last Month',
    'Past 3 Months',
    'This Year',
    'Last Year',
  ]);
  // This period has its own list, so it must not appear among the six above.
  expect(getOtherDeepLinkTimePeriods().map(({ label }) => label)).toEqual(['Last Quarter']);
  expect(getStandardTimePeriods().map(({ key, name }) => [key, name])).toEqual([
    ['Weekly', 'week'],
    ['Monthly', 'month'],
    ['Quarterly', 'quarter'],
    ['Yearly', 'year'],
  ]);
  // `allTime` is a known name without dates and "soon" is unknown; both must give undefined
  // instead of throwing.
  expect([getTimePeriodByName('allTime'), getTimePeriodByName('soon')]).toEqual([
    undefined,
    undefined,
  ]);
});

test.each(ZONES)(
  'in %s, periods follow each other without gaps, even if the clocks change',
  (zone) => {
    Settings.defaultZone = zone;
    for (const date of getHardDays()) {
      // The first and the last moment of a day reveal limits that are off by a little. Both fall
      // on the same local day, so the second pass checks the remembered periods.
      for (const now of [date.startOf('day'), date.endOf('day')]) {
        jest.useFakeTimers({ now: now.toMillis() });
        for (const period of getStandardTimePeriods()) {
          const { interval, previous } = period;
          const where = `${zone} ${now.toISO()} ${period.key}`;
          // An interval includes its start but not its end, so a period that ended exactly now
          // would fail here.
          if (!interval.contains(now))
            throw new Error(`${where}: the period does not contain the current time`);
          // The plus sign turns each `DateTime` into milliseconds, because `!==` on the objects
          // would compare identity.
          if (+previous!.interval.end !== +interval.start)
            throw new Error(`${where}: the previous period does not end where this one starts`);
          for (const edge of [interval.start, interval.end]) {
            // Compares with `startOf('day')` and not with hour 0, because midnight doesn't exist
            // on some of these days.
            if (+edge !== +edge.startOf('day'))
              throw new Error(`${where}: the period starts or ends in the middle of a day`);
          }
          // Passes just the interval, so this also checks that the type is inferred correctly from
          // the limits, even when a month contains a clock change.
          const next = getNextTimePeriod(interval);
          if (+next.interval.start !== +interval.end)
            throw new Error(`${where}: the next period does not start where this one ends`);
          // Compares dates instead of objects, because each move creates a new period.
          if (days(getPreviousTimePeriod(next.interval)) !== days(period)) {
            throw new Error(`${where}: going forward and back leads to another period`);
          }
        }
      }
    }
  },
);

test('a time period is returned as the same object until its dates change', () => {
  setNow('2026-03-30');
  const [before, standard] = [getRelativeTimePeriods(), getStandardTimePeriods()];
  expect(getRelativeTimePeriods()).toBe(before);

  // A new day rebuilds the list, but every period equals its old one, so even the array stays the
  // same. March 30 to April 1 lie in one week, which keeps "Last Week" unchanged below.
  setNow('2026-03-31T23:59');
  expect(getRelativeTimePeriods()).toBe(before);

  setNow('2026-04-01T00:00');
  const after = getRelativeTimePeriods();
  expect(after.map((period, index) => period === before[index])).toEqual([
    true, // "Last Week" stays the same, because no new week has begun.
    false,
    false,
    false,
    true, // "This Year" and "Last Year" stay the same until a new year begins.
    true,
  ]);
  // Index 3 is the year, whose label, limits and previous period are the same in April.
  expect(getStandardTimePeriods()[3]).toBe(standard[3]);
});

test('a selected "This Month" moves on with the calendar, but a fixed month keeps its dates', () => {
  setNow('2026-03-31');
  const relative = getTimePeriodByName('thisMonth')!;
  // Made from fixed parts, this period has no `relativeName`, unlike the one above.
  const certain = createStandardTimePeriod({ type: 'month', dateParts: { month: 3, year: 2026 } });
  expect(bringToToday(relative)).toBe(relative);
  expect(bringToToday(certain)).toBe(certain);

  setNow('2026-04-01');
  // The April period must be the very object that a lookup by name returns, because callers
  // compare by identity.
  expect(bringToToday(relative)).toBe(getTimePeriodByName('thisMonth'));
  expect(days(bringToToday(relative))).toBe('2026-04-01 2026-05-01');
  // The dates stay in March, but the label is relative to today, so "This Month" has to become
  // "Last Month".
  expect(bringToToday(certain)).toMatchObject({ label: 'Last Month', key: 'Monthly' });
  expect(days(bringToToday(certain))).toBe('2026-03-01 2026-04-01');
  // Two calls on the same day must return one object, not two equal ones.
  expect(bringToToday(certain)).toBe(bringToToday(certain));
});

// On March 15, the previous period ends on March 1, in the current month, so the result is
// February 15 plus one day. March 28 and 31 both go back to February 28, and one day more is March
// 1. For `lastMonth` and `thisYear`, the result is simply the end of the previous period.
test.each<[string, RelativeTimePeriod, IntervalType, string]>([
  ['2026-03-15', 'thisMonth', 'month', '2026-02-16'],
  ['2026-03-27', 'thisMonth', 'month', '2026-02-28'],
  ['2026-03-28', 'thisMonth', 'month', '2026-03-01'],
  ['2026-03-31', 'thisMonth', 'month', '2026-03-01'],
  ['2028-03-31', 'thisMonth', 'month', '2028-03-01'],
  ['2026-01-31', 'thisMonth', 'month', '2026-01-01'],
  ['2026-03-15', 'lastMonth', 'month', '2026-02-01'],
  ['2026-03-15', 'thisYear', 'year', '2026-01-01'],
])(
  'on %s, "%s" is compared with the previous %s up to, but not including, %s',
  (now, name, type, end) => {
    setNow(now);
    expect(generateEndOfPreviousTimePeriod(getTimePeriodByName(name)!, type)).toBe(end);
  },
);

// Week 1 of 2025 begins on 2024-12-30, so its previous week is named 2024-12-23. A quarter may be
// given by any of its months: month 11 of 2025 means Q4, which is "Last Quarter" in March 2026.
test.each<[string, IntervalType, DateParts, string, string]>([
  ['2025-01-01', 'week', { weekNumber: 1, weekYear: 2025 }, 'This Week', '2024-12-23'],
  ['2025-01-06', 'week', { weekNumber: 1, weekYear: 2025 }, 'Last Week', '2024-12-23'],
  ['2024-05-01', 'week', { weekNumber: 10, weekYear: 2024 }, 'Week of 3/4', '2024-02-26'],
  ['2026-03-31', 'month', { month: 2, year: 2026 }, 'Last Month', 'January'],
  ['2026-03-31', 'month', { month: 3, year: 2026 }, 'This Month', 'last month'],
  ['2026-03-31', 'month', { month: 1, year: 2026 }, 'January 2026', 'December'],
  ['2026-03-31', 'month', { month: 3, year: 2025 }, 'March 2025', 'February'],
  ['2026-03-31', 'quarter', { month: 11, year: 2025 }, 'Last Quarter', 'Q3 2025'],
  ['2026-03-31', 'quarter', { quarter: 2, year: 2024 }, 'Q2 2024', 'Q1 2024'],
  ['2028-02-29', 'year', { month: 5, year: 2027 }, 'Last Year', '2026'],
  ['2028-02-29', 'year', { year: 2020 }, '2020', '2019'],
])('on %s, the %s %p is called "%s"', (now, type, dateParts, label, previous) => {
  setNow(now);
  expect(getTimeLabel({ type, dateParts })).toBe(label);
  expect(getPreviousPeriod({ type, dateParts })?.label).toBe(previous);
});

test('getIntervalName returns names for use inside a sentence', () => {
  setNow('2026-03-04');
  // The arrow function matters: `map` would otherwise pass the index as `isShort`.
  const names = getStandardTimePeriods().map((period) => getIntervalName(period));
  expect(names).toEqual(['week of Mar. 2', 'March', 'Q1 2026', '2026']);
  expect(getIntervalName(getTimePeriodByName('thisMonth')!, true)).toBe('Mar');
  // On March 4, the three months are January to March, exactly one quarter, so the quarter's name
  // is used.
  expect(getIntervalName(getTimePeriodByName('past3Months')!)).toBe('Q1 2026');
  // The first month decides: April (4 % 3 = 1) begins a quarter, but March (0) and November (2)
  // don't, so those two show a range of months.
  for (const [now, name] of [
    ['2026-05-15', 'Mar - May'],
    ['2026-06-30', 'Q2 2026'],
    ['2027-01-31', 'Nov - Jan'],
  ] as const) {
    setNow(now);
    expect(getIntervalName(getTimePeriodByName('past3Months')!)).toBe(name);
  }
});

test('the list of months goes back to the oldest data, but at most 30 years', () => {
  setNow('2026-02-28');
  const labels = (date: string) =>
    getTimePeriodsSinceDate(DateTime.fromISO(date)).map(({ label }) => label);
  // The count is 12 + 2 - 12 + 1 = 3, which includes both the current month and the oldest one.
  // The year appears in labels outside the current year.
  expect(labels('2025-12-31')).toEqual(['February', 'January', 'December 2025']);
  expect(labels('2026-02-01')).toEqual(['February']);
  // A date in the next month gives 2 - 3 + 1 = 0 months, so the list is empty.
  expect(labels('2026-03-01')).toEqual([]);
  expect(labels('0001-01-01').length).toBe(360);

  // The relative months cover just January and February here, so a match for November must come
  // from the months since the oldest data.
  const month = getAvailableRelativeTimePeriods(DateTime.fromISO('2025-11-20')).find(
    ({ name, interval }) => name === 'month' && interval.contains(DateTime.fromISO('2025-11-01')),
  );
  expect(days(month!)).toBe('2025-11-01 2025-12-01');
});

test('users cannot move to a future time period or to one before their oldest data', () => {
  setNow('2026-03-31');
  const february = getTimePeriodByName('lastMonth')!;
  // February ends on March 1, which has passed, while March ends on April 1, which is still to
  // come.
  expect(canGoNextTimePeriod(february)).toBe(true);
  expect(canGoNextTimePeriod(getTimePeriodByName('thisMonth')!)).toBe(false);
  expect(canGoPreviousTimePeriod(february, DateTime.fromISO('2026-01-31'))).toBe(true);
  // Data that begins exactly at the start of the period leaves nothing earlier to show, so the
  // comparison is strict.
  expect(canGoPreviousTimePeriod(february, DateTime.fromISO('2026-02-01'))).toBe(false);
  expect(canGoPreviousTimePeriod(february, null)).toBe(false);
  // On March 31, these months are January to March, which count as a quarter, so one step back is
  // Q4 2025.
  expect(days(getPreviousTimePeriod(getTimePeriodByName('past3Months')!.interval))).toBe(
    '2025-10-01 2026-01-01',
  );
  // Keeps the March period while the clock moves on. At midnight on April 1, its end equals the
  // current time, and that must already allow the move.
  const march = getTimePeriodByName('thisMonth')!;
  setNow('2026-04-01');
  expect(canGoNextTimePeriod(march)).toBe(true);
});
