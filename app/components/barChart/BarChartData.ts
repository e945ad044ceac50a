import type { ColorName, IconName } from '~/component-library';

export interface BarChartPoint {
  /** In cents if the chart shows money. */
  value: number;
  /** Appears above the bar. */
  outerLabel?: string | undefined;
  outerLabelColor?: ColorName | undefined;
  opacity?: number | undefined;
  icon?: IconName | undefined;
}

export interface BarChartDataset {
  key: string;
  /** One point per column. */
  data: readonly BarChartPoint[];
  color: ColorName;
  /** The width of the dataset's bars, in px. */
  width: number;
}

export interface BarChartData {
  /** One label per column. */
  labels: readonly string[];
  datasets: readonly BarChartDataset[];
  activeIndexes?: readonly number[] | undefined;
  onPressTouches?: readonly ((() => void) | undefined)[] | undefined;
  additionalLines?: readonly { value: number; color: ColorName }[] | undefined;
}
