/*
 * Tests the chart helpers: placing dates on the horizontal axis, choosing and reducing points,
 * setting the vertical bounds, writing labels and sampling the drawn path. The history tests go
 * through `getChartData`, which combines several helpers, while the others call a helper directly.
 * `getChartData` reads the current time and luxon’s default zone, so its tests must call `setNow`
 * first; `afterEach` undoes both settings. Totals are in cents.
 */
import { DateTime, Settings } from 'luxon';
import type { ChartDataPoint } from './ChartDataPoint';
import { dateToISODateString } from './dateToISODateString';
import { findClosestDataPoint } from './findClosestDataPoint';
import { formatWeekRange } from './formatWeekRange';
import { getChartData } from './getChartData';
import { getHistoryRangeOptions } from './getHistoryRangeOptions';
import { getVerticalBounds } from './getVerticalBounds';
import { intervalDiffFromStartDate } from './intervalDiffFromStartDate';
import { reducePoints } from './reducePoints';
import { samplePath } from './samplePath';

const setNow = (now: string, zone = 'America/New_York') => {
  // Must come before `fromISO`, which reads a time without an offset in the default zone.
  Settings.defaultZone = zone;
  jest.useFakeTimers({ now: DateTime.fromISO(now).toMillis() });
};

afterEach(() => {
  jest.useRealTimers();
  Settings.defaultZone = 'system';
});

/**
 * Builds consecutive days, oldest first, that end on `last`. For 2026-06-15 and a count of 3,
 * these are June 13, 14 and 15 with totals of 100, 101 and 102. Counting in UTC keeps clock
 * changes out of the dates.
 */
const daysUpTo = (last: string, count: number, total = (index: number) => 100 + index) =>
  Array.from({ length: count }, (_, index): ChartDataPoint => ({
    date: DateTime.fromISO(last, { zone: 'utc' })
      .minus({ days: count - 1 - index })
      .toISODate()!,
    total: total(index),
  }));

const shape = (
  daily: ChartDataPoint[],
  options: { weekly?: ChartDataPoint[]; range?: number; isManualAccount?: boolean } = {},
) =>
  getChartData({
    data: { sixMonthDailyHistory: daily, allWeeklyHistory: options.weekly },
    range: options.range ?? 1,
    isManualAccount: options.isManualAccount ?? false,
  });

describe('intervalDiffFromStartDate', () => {
  // In New York, only 6 + 23 = 29 hours lie between March 7 at 18:00 and the start of March 9, yet
  // the result must be 2 days. Dividing hours by 24 and rounding down would give 1. Weeks begin on
  // Monday, so one minute can be enough to move a date into the next week.
  test.each<[string, 'day' | 'week', string, string, number]>([
    ['when clocks go forward', 'day', '2026-03-07T18:00', '2026-03-09', 2],
    ['from the day on which clocks go forward', 'day', '2026-03-08T18:00', '2026-03-09', 1],
    ['when clocks go back', 'day', '2026-10-31T23:59', '2026-11-02', 2],
    ['late in the evening', 'day', '2026-06-30T23:59', '2026-06-30', 0],
    ['for a date before the start', 'day', '2026-06-30T08:00', '2026-06-28', -2],
    ['across February 29', 'day', '2028-02-28T08:00', '2028-03-01', 2],
    [
      'from a Sunday to the next day, on which a new week begins',
      'week',
      '2026-06-14T23:59',
      '2026-06-15',
      1,
    ],
    ['from a Monday to the last day of the same week', 'week', '2026-06-15T00:00', '2026-06-21', 0],
    ['across a week in which clocks go forward', 'week', '2026-03-02T12:00', '2026-03-09', 1],
  ])(
    'a date’s place in a chart is counted in calendar days or weeks, not in hours, %s',
    (_, interval, start, date, expected) => {
      // Tests the earliest and the latest time zone, too, because the result must not depend on the
      // time zone.
      for (const zone of ['America/New_York', 'Pacific/Kiritimati', 'Pacific/Pago_Pago']) {
        // `start` has no offset, so each zone gives a different moment but the same calendar day.
        const startDate = DateTime.fromISO(start, { zone });
        expect(intervalDiffFromStartDate({ date, interval, startDate })).toBe(expected);
      }
    },
  );
});

test('of two chart points that are equally near to a position, the first is selected', () => {
  const startDate = DateTime.fromISO('2026-06-01');
  const find = (intervalsFromFirstDate: number, xMax: number, ...dates: string[]) =>
    findClosestDataPoint({
      intervalsFromFirstDate,
      dataPoints: dates.map((date) => ({ date, total: 1 })),
      xMax,
      startDate,
      interval: 'day',
    })?.date;
  // Position 15 is June 16, so both dates are 1 day away. Only a strictly shorter distance
  // replaces the point found so far.
  expect(find(15, 30, '2026-06-15', '2026-06-17')).toBe('2026-06-15');
  // An exact match wins even though it comes last in the list.
  expect(find(15, 30, '2026-06-15', '2026-06-17', '2026-06-16')).toBe('2026-06-16');
  // June 11 is 10 days from the start, and a distance equal to `xMax` is already too far.
  expect(find(0, 10, '2026-06-11')).toBeUndefined();
  expect(find(0, 10)).toBeUndefined();
});

describe('getChartData', () => {
  test.each([
    // March 31 minus one month is the last day of February, also in a leap year.
    ['2026-03-31T09:00', 1, '2026-02-28', 31],
    ['2028-03-31T09:00', 1, '2028-02-29', 31],
    // A 12-month chart has one point per week, so 53 is a number of weeks, not days.
    ['2028-02-29T09:00', 12, '2027-02-28', 53],
    ['2026-05-31T23:59', 3, '2026-02-28', 92],
    ['2026-01-01T00:00', 1, '2025-12-01', 31],
  ])('on %s, a history chart with a range of %p months starts on %s', (now, range, first, xMax) => {
    setNow(now);
    const today = now.slice(0, 10);
    // 400 days reach back further than the longest range in the table, so the first point shows
    // where the range cuts the history off.
    const chart = shape(daysUpTo(today, 400), { range })!.chart;
    expect(chart.relevantHistory[0]!.date).toBe(first);
    expect(chart.relevantHistory.at(-1)!.date).toBe(today);
    expect([chart.xMin, chart.xMax]).toEqual([0, xMax]);
    // The first and last points must lie exactly on the chart’s edges, or the line would leave a
    // gap there.
    expect(chart.getX({ index: 0 })).toBe(0);
    expect(chart.getX({ index: chart.relevantHistory.length - 1 })).toBe(xMax);
  });

  test('a history chart has a point per day for up to six months, and otherwise a point per week', () => {
    setNow('2026-06-15T12:00');
    const daily = daysUpTo('2026-06-15', 150);
    // The point from 2024 makes the history about 30 months long. The 150 daily points alone cover
    // about 5 months, which keeps a chart daily whatever range is chosen.
    const weekly = [{ date: '2024-01-01', total: 5 }, ...daily.filter((_, i) => i % 7 === 0)];
    const kind = (range: number, history?: ChartDataPoint[]) =>
      shape(daily, { range, ...(history && { weekly: history }) })!.chart.interval;
    // An empty weekly history counts as a missing one, so the last case falls back to the daily
    // points.
    expect([kind(6, weekly), kind(12, weekly), kind(12), kind(12, [])]).toEqual([
      'day',
      'week',
      'day',
      'day',
    ]);
  });

  test('a history chart leaves out dates outside its range and days without a total', () => {
    setNow('2026-06-15T12:00');
    // The range runs from May 15 to June 15, and both of these days belong to it. The dates are
    // out of order, so the result also shows that the points get sorted.
    const points = ['2026-06-16', '2026-06-15', '2026-05-15', '2026-05-14', '2026-06-01'].map(
      (date, index) => ({ date, total: index }),
    );
    // The cast lets a missing total past the type check, to stand for a day whose balance is not
    // known.
    const unknown = { date: '2026-06-02', total: undefined as unknown as number };
    const { chart } = shape([...points, unknown])!;
    expect(chart.relevantHistory.map(({ date }) => date)).toEqual([
      '2026-05-15',
      '2026-06-01',
      '2026-06-15',
    ]);
    // An index past the last point gives 0 instead of undefined, so callers can rely on getting a
    // number.
    expect(chart.getX({ index: 9 })).toBe(0);
    expect(chart.getY({ index: 9 })).toBe(0);
  });

  test('there is no history chart without daily points', () => {
    setNow('2026-06-15T12:00');
    // Weekly points alone are not enough, because the check looks at the daily history.
    expect(shape([], { weekly: daysUpTo('2026-06-15', 9) })).toBeNull();
  });

  test('a finger on the history chart selects the nearest day, even if the line has no point for it', () => {
    setNow('2026-06-30T12:00');
    // These are the days from January 1 to June 30. At 181 points they exceed the limit of 90, so
    // some are missing from the line.
    const daily = daysUpTo('2026-06-30', 181);
    const { chart, findTouchedPoint } = shape(daily, { range: 6 })!;
    const drawn = new Set(chart.relevantHistory);
    // Compares objects, not dates, because the chart hands on the same point objects that it was
    // given.
    const hidden = daily.findIndex((point) => point.date > '2026-01-01' && !drawn.has(point));
    const position = intervalDiffFromStartDate({
      date: daily[hidden]!.date,
      interval: 'day',
      startDate: DateTime.now().minus({ months: 6 }),
    });
    // `findTouchedPoint` multiplies the ratio by `xMax` again and rounds, which leads back to the
    // hidden day’s whole position.
    expect(findTouchedPoint(position / chart.xMax)).toBe(daily[hidden]);
  });
});

describe('getVerticalBounds', () => {
  const points = (...totals: number[]) => totals.map((total) => ({ date: '2026-06-15', total }));
  // For totals of 40,000 and 100,000, the line spans 60,000 of a height of 80,000, which leaves
  // 10,000 above and below. For 1,000 and 61,000, the same padding would start at -9,000, so the
  // lower bound becomes 0 instead.
  test.each<[string, number[], number, number]>([
    ['place a single value in the middle', [5000], 0, 10_000],
    ['place a single negative value in the middle', [-5000], -10_000, 0],
    ['are both 0 for a single value of 0', [0], 0, 0],
    ['start at 0 for a flat line', [5000, 5000], 0, 5000],
    ['let the line fill three quarters of the height', [40_000, 100_000], 30_000, 110_000],
    ['are never padded below 0', [1000, 61_000], 0, 71_000],
    ['are rounded outward', [5_050_000, 11_000_000], 4_000_000, 12_000_000],
    ['end at 0 if all values are negative', [-3000, -1000], -3000, 0],
    ['are rounded outward for negative values', [-1_250_000, -1000], -1_300_000, 0],
    ['stay the same if they are already round', [-1_200_000, 0], -1_200_000, 0],
  ])('the vertical bounds of a chart %s', (_, totals, yMin, yMax) => {
    const drawn = points(...totals);
    expect(getVerticalBounds({ points: drawn, history: drawn, isManualAccount: false })).toEqual({
      yMin,
      yMax,
    });
  });

  test('the chart of a manual account has room for the highest balance of its whole history', () => {
    const history = points(90_000, 20_000);
    const bounds = (drawn: ChartDataPoint[], isManualAccount: boolean) =>
      getVerticalBounds({ points: drawn, history, isManualAccount });
    // The height must cover 30,000 up to the history’s peak of 90,000, plus 10,000 on each side.
    // Without the manual account, the same flat line ends at its own value.
    expect(bounds(points(30_000, 30_000), true)).toEqual({ yMin: 20_000, yMax: 100_000 });
    expect(bounds(points(30_000, 30_000), false)).toEqual({ yMin: 0, yMax: 30_000 });
    // With no points drawn, the bounds still leave a height above 0, and the history’s 90,000
    // plays no part in them.
    expect(bounds([], false)).toEqual({ yMin: 0, yMax: 40_000 });
  });
});

describe('reducePoints', () => {
  test('a chart line keeps all of its points if there are at most 90', () => {
    const points = daysUpTo('2026-06-15', 90);
    // `toBe` expects the very same array, not a copy.
    expect(reducePoints(points, 90)).toBe(points);
  });

  test('a chart line keeps its ends and peaks when it is reduced to 90 points', () => {
    const peak = 57;
    // The line is flat except for one high day, so that day is lost unless the reduction looks at
    // the totals.
    const points = daysUpTo('2026-06-15', 183, (index) => (index === peak ? 90_000 : 100));
    points.at(-1)!.total = 0;
    const reduced = reducePoints(points, 90);
    expect(reduced).toHaveLength(90);
    // A point that was picked twice would still give a length of 90, but a smaller set.
    expect(new Set(reduced).size).toBe(90);
    expect(reduced[0]).toBe(points[0]);
    expect(reduced.at(-1)).toBe(points.at(-1));
    expect(reduced).toContain(points[peak]);
    // ISO dates sort correctly as text, so this shows that the points are still in order of time.
    expect(reduced.map(({ date }) => date)).toEqual(reduced.map(({ date }) => date).toSorted());
  });
});

// The longest range is rounded up to a multiple of 6 months: 13 months give 18, and 19 give 24. At
// exactly 12 months, the 1-year range already covers everything, so there is no `ALL`.
test.each([
  [12, ['1M', '3M', '6M', '1Y'], 12],
  [13, ['1M', '3M', '6M', '1Y', 'ALL'], 18],
  [18, ['1M', '3M', '6M', '1Y', 'ALL'], 18],
  [19, ['1M', '3M', '6M', '1Y', 'ALL'], 24],
])(
  'a chart with %p months of history offers the ranges %j, the longest with %p months',
  (months, labels, longest) => {
    const options = getHistoryRangeOptions(months);
    expect(options.map(({ label }) => label)).toEqual(labels);
    expect(options.at(-1)!.value).toBe(longest);
  },
);

test('a week’s label names the month once, or both months if there are two', () => {
  const label = (start: string, style?: 'long') =>
    Object.values(formatWeekRange(DateTime.fromISO(start), style));
  // Without a style, the visible label shortens the month, while the accessibility label still
  // writes it out.
  expect(label('2025-04-28')).toEqual(['Apr 28–May 4', 'Week of April 28 to May 4']);
  expect(label('2025-03-03')).toEqual(['Mar 3–9', 'Week of March 3 to 9']);
  expect(label('2025-12-29', 'long')).toEqual([
    'December 29–January 4',
    'Week of December 29 to January 4',
  ]);
});

test('a moment is converted to its calendar day in UTC', () => {
  // 23:30 at five hours behind UTC is 04:30 on the next day in UTC.
  expect(dateToISODateString(new Date('2026-03-09T23:30:00-05:00'))).toBe('2026-03-10');
});

describe('samplePath', () => {
  test('the sample points of a chart’s line are evenly spaced, at most one per px of width', () => {
    // 20 steps need 21 points, because both ends are included. Over 100 px, they are 5 px apart,
    // so index 7 lies at 35.
    const straight = samplePath('M0,10L100,10', 20);
    expect(straight).toHaveLength(21);
    expect(straight[7]).toEqual({ x: 35, y: 10, position: 35 });
    expect(straight.at(-1)).toEqual({ x: 100, y: 10, position: 100 });
    // Although 200 samples are requested, a line from 0 to 40 px has only 41: one for each px.
    expect(samplePath('M0,0L40,0', 200).map(({ position }) => position)).toEqual(
      Array.from({ length: 41 }, (_, index) => index),
    );
    // A vertical line has no width to spread samples over, so a single one remains, at the line’s
    // end.
    expect(samplePath('M5,0L5,100', 200)).toEqual([{ x: 5, y: 100, position: 5 }]);
  });

  test('the sample points of a chart’s line follow its curves', () => {
    // A quarter of a circle with a radius of 100.
    const samples = samplePath('M0,100C55.228,100,100,55.228,100,0', 50);
    // Without this check, the loop below would also pass for an empty list.
    expect(samples.length).toBeGreaterThan(40);
    // The circle’s center is at 0,0, so `hypot` gives a sample’s distance from it. With 0 decimal
    // places, it may differ from 100 by less than 0.5.
    for (const { x, y } of samples) expect(Math.hypot(x, y)).toBeCloseTo(100, 0);
  });

  test.each(['', 'M10,10Z'])('the path %p has no sample points', (path) => {
    expect(samplePath(path, 200)).toEqual([]);
  });
});
