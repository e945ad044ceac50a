/*
 * Checks a monthly spending limit from several sides: its status, the axis and curves of its
 * chart, and the dates that delimit its month. The `chart` helper fills in the settings that don't
 * vary, so a test passes only a date, daily totals and a limit in cents. Tables in dollars
 * therefore multiply by 100 first.
 */
import { DateTime } from 'luxon';
import { getDaysRemaining } from './getDaysRemaining';
import { getSpendLimitChartData } from './getSpendLimitChartData';
import { getSpendLimitFragmentArgs } from './getSpendLimitFragmentArgs';
import { getSpendLimitStatus } from './getSpendLimitStatus';

const day = (iso: string) => DateTime.fromISO(iso) as DateTime<true>;

const chart = (date: string, spendData: number[], targetValue = 0) =>
  getSpendLimitChartData({
    date: day(date),
    spendData,
    targetValue,
    chartHeight: 120,
    loading: false,
    spendProjectionEnabled: true,
    targetDataLabelText: 'Limit',
  });

// The share that is left is rounded before it is compared. At 955 it is 4.5, which becomes 5 and
// is still `Best`; at 1055 it is -5.5, which becomes -5 and is still `Ok`.
test.each([
  [1000, 955, true, 'Best'],
  [1000, 956, true, 'Good'],
  [1000, 1005, true, 'Good'],
  [1000, 1006, true, 'Ok'],
  [1000, 1055, true, 'Ok'],
  [1000, 1056, true, 'Bad'],
  [0, 0, true, 'Bad'],
  [1000, 2000, false, 'NotEnabled'],
])(
  'a spending limit of $%d with projected spending of $%d (available: %s) has the status "%s"',
  (limit, projected, isOn, status) => {
    expect(
      getSpendLimitStatus({
        targetSpendLimit: limit * 100,
        projectedSpendAmount: projected * 100,
        spendProjectionEnabled: isOn,
      }),
    ).toBe(status);
  },
);

// The middle label is rounded down too: half of $1100 is $550, shown as $500. For $260, rounding
// down to hundreds would give $200, below the limit, so the top is $300.
test.each([
  [1000, 1100, '$500', '$1.1k'],
  [2000, 2200, '$1.1k', '$2.2k'],
  [90_000, 100_000, '$50.0k', '$100.0k'],
  [100, 100, '$50', '$100'],
  [260, 300, '$100', '$300'],
])(
  'the chart for a spending limit of $%d has an axis up to $%d',
  (limit, top, middleLabelText, topLabelText) => {
    const { yAxisStartAndEnd, yAxisLabels } = chart('2026-02-10', [], limit * 100);
    expect(yAxisStartAndEnd).toEqual([0, top * 100]);
    expect(yAxisLabels).toEqual({ bottomLabelText: '$0', middleLabelText, topLabelText });
  },
);

test('the axis of the spending limit’s chart always reaches the limit', () => {
  // Rounding up makes even a limit of 1 cent grow, so the loop ends. The range crosses each change
  // of step size, the last at $100,000.
  for (let limit = 1; limit < 30_000_000; limit = Math.ceil(limit * 1.07)) {
    expect(chart('2026-02-10', [], limit).yAxisStartAndEnd[1]).toBeGreaterThanOrEqual(limit);
  }
});

// Both curves contain today's point, so they join without a gap. Days beyond the data end at the
// last value, 400, and values beyond the end of February are dropped.
test('in the spending limit’s chart, the projected curve starts today, where the actual curve ends', () => {
  const short = chart('2026-02-02', [100, 250, 400]);
  expect(short.actualDataPoints.map(({ y }) => y)).toEqual([100, 250]);
  expect(short.projectedDataPoints).toHaveLength(27);
  expect(short.projectedDataPoints[0]).toEqual({ x: 2, y: 250 });
  expect(short.projectedDataPoints.at(-1)).toEqual({ x: 28, y: 400 });
  expect(short.xAxisStartAndEnd).toEqual([1, 30.5]);

  const long = chart('2026-02-28', [...Array(31).keys()]);
  expect(long.projectedDataPoints).toEqual([{ x: 28, y: 27 }]);
});

test.each([
  ['2023-12-31T23:30', '2023-12-01', '2024-01-01', 0],
  ['2024-02-10T00:00', '2024-02-01', '2024-03-01', 19],
  ['2026-03-01T00:10', '2026-03-01', '2026-04-01', 30],
])(
  'the month of %s starts on %s, ends before %s, and has %i days left',
  (now, from, until, daysLeft) => {
    expect(getSpendLimitFragmentArgs({ date: day(now) })).toEqual({
      spendLimitSpendingGteDate: from,
      spendLimitSpendingLtDate: until,
      spendLimitDate: now.slice(0, 10),
    });
    expect(getDaysRemaining(day(now))).toBe(daysLeft);
  },
);
