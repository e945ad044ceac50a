import type { ColorName, IconName } from '~/component-library';

export interface BarChartPoint {
  /** In cents, on a chart of money. */
  value: number;
  /** Stands over the bar. */
  outerLabel?: string | undefined;
  outerLabelColor?: ColorName | undefined;
  opacity?: number | undefined;
  icon?: IconName | undefined;
}

export interface BarChartDataset {
  key: string;
  /** One point for each column. */
  data: readonly BarChartPoint[];
  color: ColorName;
  /** Of its bars, in px. */
  width: number;
}

export interface BarChartData {
  /** One for each column. */
  labels: readonly string[];
  datasets: readonly BarChartDataset[];
  activeIndexes?: readonly number[] | undefined;
  onPressTouches?: readonly ((() => void) | undefined)[] | undefined;
  additionalLines?: readonly { value: number; color: ColorName }[] | undefined;
}
