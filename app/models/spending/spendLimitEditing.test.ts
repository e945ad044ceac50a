/*
 * Checks the steps of choosing a spending limit: the suggestion from past months, the dragging,
 * the comparison with income and the wording of dates. Amounts are in cents, and only the date
 * wording changes luxon's global settings.
 */
import { DateTime, Settings } from 'luxon';
import { getDateText } from './getDateText';
import {
  compareLimit,
  getDraggedLimit,
  getEditSpendLimitFragmentArgs,
  getMedianSpendFromSpendingHistory,
  getStartLimit,
} from './spendLimitEditing';

// Refunds and empty months are left out before the median is taken. The row with 300 needs a
// numeric sort, since sorting as text would make 300 the median.
test.each([
  [[120_000, -500, 90_000], 105_000, 101_850],
  [[0, 100_001, 0], 100_001, 97_000],
  [[300, 123_457, 900_000], 123_457, 119_753],
  [[], 0, 0],
])(
  'for monthly spending of %j, the median is %d and the first suggested limit is %d',
  (amounts, median, start) => {
    const history = amounts.map((amount) => ({ amount }));
    expect(getMedianSpendFromSpendingHistory(history)).toBe(median);
    expect(getStartLimit(median)).toBe(start);
  },
);

test('a new spending limit is compared with the spending of the three previous months', () => {
  const today = DateTime.local(2027, 1, 31) as DateTime<true>;
  expect(getEditSpendLimitFragmentArgs({ today })).toEqual({
    spendLimitDate: '2027-01-31',
    spendingHistoryGteDate: '2026-10-01',
    spendingHistoryLtDate: '2027-01-01',
  });
});

// The chart's height stands for the larger of 300,000 and the base, so 30 px upward add 30 / 90 *
// 300,000 = 100,000. Results snap to multiples of 500 before the cap applies, because the cap
// itself is not such a multiple.
test.each([
  [200_000, -30, 300_000],
  [200_000, 15, 150_000],
  [200_000, 500, 0],
  [12_345, 0, 12_500],
  [600_000, 45, 300_000],
  [99_999_900, -1, 99_999_900],
])('dragging a spending limit of %d by %d px changes it to %d', (base, dy, limit) => {
  expect(getDraggedLimit({ base, dy, historyMaximum: 300_000, chartHeight: 90 })).toBe(limit);
});

test.each([
  [4500, 4000, 20, 'savings rate'],
  [4500, 5000, 0, 'savings rate'],
  [4500, 6000, 33, 'increase'],
  [6000, 5500, 8, 'improvement'],
  [0, 6000, 0, 'increase'],
])(
  'with an income of 5000 and usual spending of %d, a limit of %d means a %d percent %s',
  (average, limit, percent, kind) => {
    expect(
      compareLimit({
        monthlyIncomeCents: 5000,
        averageSpendCents: average,
        spendLimitCents: limit,
      }),
    ).toEqual({ kind, percent });
  },
);

describe.each(['Pacific/Auckland', 'America/Los_Angeles'])('in the time zone %s', (zone) => {
  afterEach(() => {
    Settings.now = () => Date.now();
    Settings.defaultZone = 'system';
  });

  // At 23:59, tomorrow is one minute away, and in Los Angeles November 1 lasts 25 hours. Counting
  // elapsed hours instead of calendar days would therefore give wrong texts.
  test.each(['00:00', '23:59'])(
    'at %s, a date is described by its distance from today in calendar days',
    (time) => {
      const now = DateTime.fromISO(`2026-10-31T${time}`, { zone }).toMillis();
      Settings.defaultZone = zone;
      Settings.now = () => now;
      expect(
        ['10-28', '10-30', '10-31', '11-01', '11-05'].map((day) => getDateText(`2026-${day}`)),
      ).toEqual(['3 days ago', 'Yesterday', 'Today', 'Tomorrow', 'In 5 days on November 05, 2026']);
    },
  );
});
