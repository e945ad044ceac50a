import { type ReactNode, useState } from 'react';
import { Box, ScrollBox } from '~/component-library';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import type { Histories } from '~/models/netWorth/padHistory';
import { AccountInfoSection } from './AccountInfoSection';
import { BalanceBadge } from './BalanceBadge';
import { ChartSection } from './ChartSection';
import { useChartData } from './useChartData';

export interface HistoryPageProps extends Histories {
  /** Today's balance, value or equity, in cents. */
  amount: number | null | undefined;
  description?: string | undefined;
  /** The type of the account. If missing, the page shows the value or equity of an asset. */
  customType?: string | undefined;
  /**
   * Whether the user enters the balances manually. If true, the chart is high enough for the
   * highest balance of the whole history, not only of the time range.
   */
  isManualAccount?: boolean;
  showLabel?: boolean;
  /** The time range of the chart, in months. */
  historyRange: number;
  setHistoryRange: (months: number) => void;
  /** The content below the chart. */
  children: ReactNode;
}

const FILLING = { flexGrow: 1 };

/** A scrolling page that shows an amount and its history at the top. */
export function HistoryPage({
  amount,
  description,
  customType,
  isManualAccount = false,
  showLabel,
  historyRange,
  setHistoryRange,
  children,
  ...histories
}: HistoryPageProps) {
  const [touchedCoordinates, setTouchedCoordinates] = useState<TouchedCoordinates | null>(null);
  const chartData = useChartData({
    ...histories,
    userSelectedHistoryRange: historyRange,
    touchedCoordinates,
    isManualAccount,
  });
  const touchedBalance = chartData?.touchedBalance ?? null;
  return (
    <ScrollBox
      flex={1}
      backgroundColor="qz-color-surface-default"
      contentContainerStyle={FILLING}
      onScroll={chartData?.onScroll}
      scrollEnabled={chartData?.scrollEnabled ?? true}
      scrollEventThrottle={16}
    >
      <Box pt={3} pb={chartData ? 0 : 3} gap={1.5}>
        <AccountInfoSection
          touchedBalance={touchedBalance}
          displayedBalance={amount}
          {...{ showLabel, description }}
        />
        {chartData && (
          <BalanceBadge
            displayedBalance={amount}
            customType={customType}
            balanceHistory={chartData.relevantBalanceHistory}
            touchedBalanceHistory={touchedBalance}
            isManual={isManualAccount || customType === undefined}
          />
        )}
      </Box>
      <ChartSection
        {...{ chartData, setHistoryRange, touchedCoordinates, setTouchedCoordinates }}
      />
      {children}
    </ScrollBox>
  );
}
