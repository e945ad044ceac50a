/*
 * Checks the short captions of the category pages: date and amount filters, chart periods, account
 * logos and custom colors. Several captions depend on the current date, so the clock of Luxon is
 * fixed before each test and given back afterwards.
 */
import { DateTime, Settings } from 'luxon';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import type { IntervalType } from '~/utilities/timePeriods/TimePeriod';
import { getAccountsToVisualize } from './getAccountsToVisualize';
import { getAmountFilterDisplay } from './getAmountFilterDisplay';
import { getCustomColorLabel } from './getCustomColorLabel';
import { getDateFilterDisplay } from './getDateFilterDisplay';
import { getLabelFromTimePeriod } from './getLabelFromTimePeriod';

beforeEach(() => {
  // The month counts from 0 here, so this is noon on April 17, 2024, local time.
  Settings.now = () => new Date(2024, 3, 17, 12).getTime();
});
afterEach(() => {
  Settings.now = Date.now;
});

/**
 * Luxon counts months from 1, unlike `Date`. The 10th is merely a day inside the wanted month.
 */
const period = (type: IntervalType, year: number, month: number) =>
  createStandardTimePeriod({ type, dateParts: DateTime.local(year, month, 10) });

// A day gets its year if that lies before the current one, hence `Dec 20, 2023` but `Jan 4`. A
// range with one open end has no dates to write and is called `Custom`.
test.each([
  [
    { datesFilter: 'custom', dates: { from: '2023-12-20', to: '2024-01-04' } },
    'Dec 20, 2023 - Jan 4',
  ],
  [{ datesFilter: 'custom', dates: { from: '2023-12-20', to: null } }, 'Custom'],
  [
    { datesFilter: 'last-seven-days', dates: { from: '2024-04-10', to: '2024-04-18' } },
    'Last 7 days',
  ],
  [{ dates: { from: '2024-02-01', to: '2024-02-29' } }, 'Feb 1 - Feb 29'],
  [{ dates: { from: null, to: null } }, 'All dates'],
  [{ dates: { from: null, to: '2024-02-29' } }, 'Custom'],
] as const)('the date filter %j is shown as "%s"', (filter, text) => {
  expect(getDateFilterDisplay(filter)).toBe(text);
});

test.each([
  [{}, 'All'],
  [{ eqAmount: 50 }, '$0.50'],
  [{ gteAmount: 2500 }, '$25.00+'],
  [{ ltAmount: 5000 }, '$0 - $50.00'],
  [{ gteAmount: 2500, ltAmount: 10_000 }, '$25.00 - $100.00'],
])('the amount filter %j is shown as "%s"', (amountFilter, text) => {
  expect(getAmountFilterDisplay({ amountFilter })).toBe(text);
});

test('a chart is labeled “This Month”, “Last Month” or with the name of an older month', () => {
  expect([4, 3, 2].map((month) => getLabelFromTimePeriod(period('month', 2024, month)))).toEqual([
    'This Month',
    'Last Month',
    'February 2024',
  ]);
  // March 31 minus one month has no matching day; Luxon then takes the last day of February, so
  // the label still holds at both ends of March.
  for (const day of [new Date(2024, 2, 1), new Date(2024, 2, 31)]) {
    Settings.now = () => day.getTime();
    expect(getLabelFromTimePeriod(period('month', 2024, 2))).toBe('Last Month');
  }
});

test('of five or more accounts, only three are shown, with the number of the others', () => {
  const shown = ['abcd', 'abcde'].map((ids) => getAccountsToVisualize(ids.split('')));
  expect(shown).toMatchObject([
    { visibleAccountIds: ['a', 'b', 'c', 'd'], showPlusIcon: false, numberOfAdditionalAccounts: 0 },
    { visibleAccountIds: ['a', 'b', 'c'], showPlusIcon: true, numberOfAdditionalAccounts: 2 },
  ]);
});

test('a custom color gets the name of its hue, which is red at both 0 and 360 degrees', () => {
  // Each name covers 36 degrees, and red is centered on 0. So 18 is the last red hue (18 / 36 −
  // 0.5 = 0) and 19 rounds up to orange; 343 rounds up to 10, which wraps around to red.
  expect([0, 18, 19, 342, 343, 360, 361].map(getCustomColorLabel)).toEqual([
    'Custom Red',
    'Custom Red',
    'Custom Orange',
    'Custom Magenta',
    'Custom Red',
    'Custom Red',
    'Custom Color',
  ]);
});
