import { type ReactNode, useState } from 'react';
import { Box, ScrollBox } from '~/component-library';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import type { Histories } from '~/models/netWorth/padHistory';
import { AccountInfoSection } from './AccountInfoSection';
import { BalanceBadge } from './BalanceBadge';
import { ChartSection } from './ChartSection';
import { useChartData } from './useChartData';

export interface HistoryPageProps extends Histories {
  /** In cents. */
  amount: number | null | undefined;
  description?: string | undefined;
  /** Of an account. Without it the amounts are the user's own entries. */
  customType?: string | undefined;
  /** Keeps the highest balance ever reached in sight. */
  isManualAccount?: boolean;
  showLabel?: boolean;
  /** In months. */
  historyRange: number;
  setHistoryRange: (months: number) => void;
  /** Stands below the chart. A finger on the chart doesn't draw it anew. */
  children: ReactNode;
}

const FILLING = { flexGrow: 1 };

/** An amount over its history, at the top of a page that scrolls. */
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
