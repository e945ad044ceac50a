/*
 * Keeps the selected time range for a history chart card and places optional content beneath it.
 * That content is a sibling of the card, so it stays visible even when the card renders nothing
 * for lack of chart data.
 */
import { type ReactNode, useState } from 'react';
import type { ColorName } from '~/component-library';
import type { ChartDataPoint, ChartHistory } from '~/models/chart/ChartDataPoint';
import type { TouchPointDisplayData } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { HistoryChartCard } from './HistoryChartCard';
import type { GoalDirection } from './NetWorthChartHeader';

type Point = ChartDataPoint & Pick<TouchPointDisplayData, 'groups'>;

interface Props {
  history: ChartHistory<Point>;
  totalAmount: number;
  color: ColorName;
  subText: string;
  goalDirection: GoalDirection;
  showChart?: boolean;
  isRecounting?: boolean;
  awaited?: string | false;
  belowChartContent?: ReactNode;
}

const describePoint = ({ total, groups }: Point) => ({ total, groups });

export function AssetsDebtChartWrapper({ belowChartContent, ...card }: Props) {
  // Starts at one month. The card may also call the setter without a press, to keep a range above
  // 12 in step with the longest option.
  const [range, setHistoryRange] = useState(1);
  return (
    <>
      <HistoryChartCard {...card} {...{ range, setHistoryRange, describePoint }} />
      {belowChartContent}
    </>
  );
}
