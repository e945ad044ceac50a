/*
 * Checks the arithmetic that turns values into bar heights, first through layOutColumns with the
 * linear scale and then through the exponential functions directly. Nothing is rendered, so the
 * expected numbers are plain px values.
 */
import type { BarChartData } from './BarChartData';
import {
  calcExponentialBarHeight,
  calcExponentialGridLineOffsets,
  getClosestPowerOfTen,
  roundTensPowersWithUnits,
} from './exponentialScale';
import { layOutColumns } from './layOutColumns';

/**
 * Builds a chart with one dataset and one column per value. A line of 0 is treated like a missing
 * one.
 */
const chart = (values: number[], line?: number): BarChartData => ({
  labels: values.map(String),
  datasets: [{ key: 'a', color: 'white', width: 36, data: values.map((value) => ({ value })) }],
  additionalLines: line ? [{ value: line, color: 'white' }] : [],
});

// All cases use a height of 80. With a line at 200, a bar of 50 gets 80 * 50 / 200 = 20. If all
// values are 0, the maximum is 0 too, and the scale divides by 1 instead.
test.each([
  ['the highest bar gets the full height', chart([50, 100]), [40, 80]],
  [
    'if an additional line is above all bars, the line is at the full height, and the bars are lower',
    chart([50, 100], 200),
    [20, 40],
  ],
  ['bars of 0 have no height', chart([0, 0]), [0, 0]],
  ['if all bars are negative, the lowest one gets the full height', chart([-25, -100]), [-20, -80]],
])('heights of chart bars: %s', (_, data, heights) => {
  const { columns, minBarHeight } = layOutColumns(data, {
    height: 80,
    stacked: false,
    scale: 'MoneyLinear',
  });
  expect(columns.map(({ bars }) => bars[0]?.barHeight)).toEqual(heights);
  // `minBarHeight` reserves the space for bars below the axis, so it equals the lowest negative
  // height.
  expect(minBarHeight).toBe(Math.min(0, ...heights));
});

test('stacked bars share the chart’s height in proportion to their values', () => {
  // Joins two datasets in one column. The total of 40 fills the 80 px, so 30 takes 60 and 10 takes
  // 20.
  const data = { ...chart([30]), datasets: [...chart([30]).datasets, ...chart([10]).datasets] };
  const { columns } = layOutColumns(data, { height: 80, stacked: true, scale: 'MoneyLinear' });
  expect(columns[0]?.bars.map(({ barHeight }) => barHeight)).toEqual([60, 20]);
});

test('the exponential scale ends at the closest power of ten', () => {
  // 1301 is just above 1.3 times 1000, so it goes up to 10000.
  expect([0, 9, 130, 131, 1301].map(getClosestPowerOfTen)).toEqual([0, 10, 100, 1000, 10000]);
  // The scale ends at 100, not at 45, so the highest bar stays below the full height: 88 * log(45)
  // / 2.
  expect(calcExponentialBarHeight(45, 45, 88).barHeight).toBeCloseTo(72.74);
  // A maximum of 1 has a logarithm of 0, which must not become a divisor.
  expect(calcExponentialBarHeight(0, 1, 88).barHeight).toBe(0);
  // 120 is rounded down to 100, so the grid line for 100 lies slightly below the top.
  expect(calcExponentialGridLineOffsets(120, 88).top).toBeCloseTo(3.35);
  expect(calcExponentialGridLineOffsets(5000, 88)).toEqual({ top: 0, middle: -22 });
  // Thousands are rounded down, but millions are rounded to the nearest whole number.
  expect([999, 1500, 2_500_000].map(roundTensPowersWithUnits)).toEqual(['999', '1K', '3M']);
});
