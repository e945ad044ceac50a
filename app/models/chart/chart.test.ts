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
  Settings.defaultZone = zone;
  jest.useFakeTimers({ now: DateTime.fromISO(now).toMillis() });
};

afterEach(() => {
  jest.useRealTimers();
  Settings.defaultZone = 'system';
});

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

describe('positions count days and weeks of the calendar', () => {
  test.each<[string, 'day' | 'week', string, string, number]>([
    ['clocks go forward', 'day', '2026-03-07T18:00', '2026-03-09', 2],
    ['the day after they did', 'day', '2026-03-08T18:00', '2026-03-09', 1],
    ['clocks go back', 'day', '2026-10-31T23:59', '2026-11-02', 2],
    ['late in the evening', 'day', '2026-06-30T23:59', '2026-06-30', 0],
    ['before the start', 'day', '2026-06-30T08:00', '2026-06-28', -2],
    ['over 29 February', 'day', '2028-02-28T08:00', '2028-03-01', 2],
    ['from Sunday to Monday', 'week', '2026-06-14T23:59', '2026-06-15', 1],
    ['from Monday to Sunday', 'week', '2026-06-15T00:00', '2026-06-21', 0],
    ['over clocks that go forward', 'week', '2026-03-02T12:00', '2026-03-09', 1],
  ])('%s', (_, interval, start, date, expected) => {
    // Once at each end of the world: the device's zone must not move a day.
    for (const zone of ['America/New_York', 'Pacific/Kiritimati', 'Pacific/Pago_Pago']) {
      const startDate = DateTime.fromISO(start, { zone });
      expect(intervalDiffFromStartDate({ date, interval, startDate })).toBe(expected);
    }
  });
});

test('of two equally near points the first wins, and none that is too far', () => {
  const startDate = DateTime.fromISO('2026-06-01');
  const find = (intervalsFromFirstDate: number, xMax: number, ...dates: string[]) =>
    findClosestDataPoint({
      intervalsFromFirstDate,
      dataPoints: dates.map((date) => ({ date, total: 1 })),
      xMax,
      startDate,
      interval: 'day',
    })?.date;
  expect(find(15, 30, '2026-06-15', '2026-06-17')).toBe('2026-06-15');
  expect(find(15, 30, '2026-06-15', '2026-06-17', '2026-06-16')).toBe('2026-06-16');
  expect(find(0, 10, '2026-06-11')).toBeUndefined();
  expect(find(0, 10)).toBeUndefined();
});

describe('the range', () => {
  test.each([
    // 31 March less one month is the last of February, also in a leap year.
    ['2026-03-31T09:00', 1, '2026-02-28', 31],
    ['2028-03-31T09:00', 1, '2028-02-29', 31],
    // Drawn by week: from the Monday before the one day to the Monday before the other.
    ['2028-02-29T09:00', 12, '2027-02-28', 53],
    ['2026-05-31T23:59', 3, '2026-02-28', 92],
    ['2026-01-01T00:00', 1, '2025-12-01', 31],
  ])('on %s, %p months reach back to %s', (now, range, first, xMax) => {
    setNow(now);
    const today = now.slice(0, 10);
    const chart = shape(daysUpTo(today, 400), { range })!.chart;
    expect(chart.relevantHistory[0]!.date).toBe(first);
    expect(chart.relevantHistory.at(-1)!.date).toBe(today);
    expect([chart.xMin, chart.xMax]).toEqual([0, xMax]);
    expect(chart.getX({ index: 0 })).toBe(0);
    expect(chart.getX({ index: chart.relevantHistory.length - 1 })).toBe(xMax);
  });

  test('is drawn by day up to six months of range or history, then by week', () => {
    setNow('2026-06-15T12:00');
    const daily = daysUpTo('2026-06-15', 150);
    const weekly = [{ date: '2024-01-01', total: 5 }, ...daily.filter((_, i) => i % 7 === 0)];
    const kind = (range: number, history?: ChartDataPoint[]) =>
      shape(daily, { range, ...(history && { weekly: history }) })!.chart.interval;
    expect([kind(6, weekly), kind(12, weekly), kind(12), kind(12, [])]).toEqual([
      'day',
      'week',
      'day',
      'day',
    ]);
  });

  test('leaves out other days, the future and days without a total, and sorts', () => {
    setNow('2026-06-15T12:00');
    const points = ['2026-06-16', '2026-06-15', '2026-05-15', '2026-05-14', '2026-06-01'].map(
      (date, index) => ({ date, total: index }),
    );
    const unknown = { date: '2026-06-02', total: undefined as unknown as number };
    const { chart } = shape([...points, unknown])!;
    expect(chart.relevantHistory.map(({ date }) => date)).toEqual([
      '2026-05-15',
      '2026-06-01',
      '2026-06-15',
    ]);
    expect(chart.getX({ index: 9 })).toBe(0);
    expect(chart.getY({ index: 9 })).toBe(0);
  });

  test('without daily points there is no chart', () => {
    setNow('2026-06-15T12:00');
    expect(shape([], { weekly: daysUpTo('2026-06-15', 9) })).toBeNull();
  });

  test('a finger finds the nearest day, also one that is not drawn', () => {
    setNow('2026-06-30T12:00');
    const daily = daysUpTo('2026-06-30', 181);
    const { chart, findTouchedPoint } = shape(daily, { range: 6 })!;
    const drawn = new Set(chart.relevantHistory);
    const hidden = daily.findIndex((point) => point.date > '2026-01-01' && !drawn.has(point));
    const position = intervalDiffFromStartDate({
      date: daily[hidden]!.date,
      interval: 'day',
      startDate: DateTime.now().minus({ months: 6 }),
    });
    expect(findTouchedPoint(position / chart.xMax)).toBe(daily[hidden]);
  });
});

describe('vertical bounds', () => {
  const points = (...totals: number[]) => totals.map((total) => ({ date: '2026-06-15', total }));
  test.each<[string, number[], number, number]>([
    ['one point', [5000], 0, 10_000],
    ['one negative point', [-5000], -10_000, 0],
    ['one point of nothing', [0], 0, 0],
    ['a flat line', [5000, 5000], 0, 5000],
    ['padded to three quarters', [40_000, 100_000], 30_000, 110_000],
    ['never padded below nothing', [1000, 61_000], 0, 71_000],
    ['rounded outwards', [5_050_000, 11_000_000], 4_000_000, 12_000_000],
    ['all negative', [-3000, -1000], -3000, 0],
    ['negative and rounded', [-1_250_000, -1000], -1_300_000, 0],
    ['an exact multiple stays', [-1_200_000, 0], -1_200_000, 0],
  ])('%s', (_, totals, yMin, yMax) => {
    const drawn = points(...totals);
    expect(getVerticalBounds({ points: drawn, history: drawn, isManualAccount: false })).toEqual({
      yMin,
      yMax,
    });
  });

  test('a manual account keeps its highest value in sight, an empty range its latest', () => {
    const history = points(90_000, 20_000);
    const bounds = (drawn: ChartDataPoint[], isManualAccount: boolean) =>
      getVerticalBounds({ points: drawn, history, isManualAccount });
    expect(bounds(points(30_000, 30_000), true)).toEqual({ yMin: 20_000, yMax: 100_000 });
    expect(bounds(points(30_000, 30_000), false)).toEqual({ yMin: 0, yMax: 30_000 });
    expect(bounds([], false)).toEqual({ yMin: 0, yMax: 40_000 });
  });
});

describe('long lines are thinned out', () => {
  test('90 points stay as they are', () => {
    const points = daysUpTo('2026-06-15', 90);
    expect(reducePoints(points, 90)).toBe(points);
  });

  test('ends, peaks and days at $0 stay', () => {
    const peak = 57;
    const points = daysUpTo('2026-06-15', 183, (index) => (index === peak ? 90_000 : 100));
    points.at(-1)!.total = 0;
    const reduced = reducePoints(points, 90);
    expect(reduced).toHaveLength(90);
    expect(new Set(reduced).size).toBe(90);
    expect(reduced[0]).toBe(points[0]);
    expect(reduced.at(-1)).toBe(points.at(-1));
    expect(reduced).toContain(points[peak]);
    expect(reduced.map(({ date }) => date)).toEqual(reduced.map(({ date }) => date).toSorted());
  });
});

test.each([
  [12, ['1M', '3M', '6M', '1Y'], 12],
  [13, ['1M', '3M', '6M', '1Y', 'ALL'], 18],
  [18, ['1M', '3M', '6M', '1Y', 'ALL'], 18],
  [19, ['1M', '3M', '6M', '1Y', 'ALL'], 24],
])('%p months of history', (months, labels, longest) => {
  const options = getHistoryRangeOptions(months);
  expect(options.map(({ label }) => label)).toEqual(labels);
  expect(options.at(-1)!.value).toBe(longest);
});

test('week labels', () => {
  const label = (start: string, style?: 'long') =>
    Object.values(formatWeekRange(DateTime.fromISO(start), style));
  expect(label('2025-04-28')).toEqual(['Apr 28–May 4', 'Week of April 28 to May 4']);
  expect(label('2025-03-03')).toEqual(['Mar 3–9', 'Week of March 3 to 9']);
  expect(label('2025-12-29', 'long')).toEqual([
    'December 29–January 4',
    'Week of December 29 to January 4',
  ]);
});

test('an instant is dated in UTC', () => {
  expect(dateToISODateString(new Date('2026-03-09T23:30:00-05:00'))).toBe('2026-03-10');
});

describe('samples of a drawn line', () => {
  test('lie on it, evenly spaced, at most one in each column of px', () => {
    const straight = samplePath('M0,10L100,10', 20);
    expect(straight).toHaveLength(21);
    expect(straight[7]).toEqual({ x: 35, y: 10, position: 35 });
    expect(straight.at(-1)).toEqual({ x: 100, y: 10, position: 100 });
    // No finer than 1 px.
    expect(samplePath('M0,0L40,0', 200).map(({ position }) => position)).toEqual(
      Array.from({ length: 41 }, (_, index) => index),
    );
    expect(samplePath('M5,0L5,100', 200)).toEqual([{ x: 5, y: 100, position: 5 }]);
  });

  test('follow curves', () => {
    // A quarter of a circle.
    const samples = samplePath('M0,100C55.228,100,100,55.228,100,0', 50);
    expect(samples.length).toBeGreaterThan(40);
    for (const { x, y } of samples) expect(Math.hypot(x, y)).toBeCloseTo(100, 0);
  });

  test.each(['', 'M10,10Z'])('there are none of %p', (path) => {
    expect(samplePath(path, 200)).toEqual([]);
  });
});
