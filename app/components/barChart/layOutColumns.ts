import type { BarChartData } from './BarChartData';
import type { Column } from './GraphBarGroup';
import { Scale, type ScaleName } from './Scale';

interface Options {
  height: number;
  stacked: boolean;
  scale: ScaleName;
}

/**
 * Calculates the columns of a chart. The highest column or additional line gets the full height.
 */
export function layOutColumns(data: BarChartData, { height, stacked, scale }: Options) {
  const { labels, datasets, activeIndexes = [], onPressTouches = [], additionalLines = [] } = data;
  const values = datasets.flatMap((dataset) => dataset.data.map(({ value }) => value));
  const totals = stacked
    ? labels.map((_, index) =>
        datasets.reduce((sum, set) => sum + Math.max(0, set.data[index]?.value ?? 0), 0),
      )
    : values;
  const highest = Math.max(0, ...totals, ...additionalLines.map(({ value }) => value));
  // Shows negative bars, such as income in a spending chart, as short stubs. If no value in the
  // chart is positive, scales negative bars to the chart's height instead.
  const collapseNegatives = highest > 0;
  const maximum = collapseNegatives ? highest : -Math.min(0, ...values);
  const toBar = (value: number) => Scale[scale].calcBarHeight(value, maximum, height);

  const columns = labels.map((label, index): Column => ({
    label,
    isActive: activeIndexes.includes(index),
    onPress: onPressTouches[index],
    bars: datasets.flatMap(({ key, color, width, data: points }) => {
      const point = points[index];
      if (!point) return [];
      const { value, outerLabel: barLabel, outerLabelColor: barLabelColor, opacity, icon } = point;
      return [{ key, color, width, barLabel, barLabelColor, opacity, icon, ...toBar(value) }];
    }),
  }));
  return {
    columns,
    values,
    maximum,
    collapseNegatives,
    minBarHeight: collapseNegatives
      ? 0
      : Math.min(0, ...values.map((value) => toBar(value).barHeight)),
    lines: additionalLines.map(({ value, color }) => ({ color, height: toBar(value).barHeight })),
  };
}
