/*
 * Shows an amount, its chart and the caller's children in one scrolling page. The chosen range
 * goes through padHistory into useChartData, whose result feeds the header, the badge and the
 * chart. A touch on the chart comes back as touchedCoordinates and runs through the same hook, so
 * the header and badge can follow the finger. When there is no chart data, the badge is left out
 * and scrolling stays enabled.
 */
import { DateTime } from 'luxon';
import { type ReactNode, useMemo, useState } from 'react';
import { Box, SafeAreaBox, ScrollBox } from '~/component-library';
import { AccountInfoSection } from '~/components/accounts/balance/AccountInfoSection';
import { BalanceBadge } from '~/components/accounts/balance/BalanceBadge';
import { ChartSection } from '~/components/accounts/balance/ChartSection';
import { useChartData } from '~/components/accounts/balance/useChartData';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { type Histories, padHistory } from '~/models/netWorth/padHistory';

interface Props extends Histories {
  /** In cents. */
  amount: number;
  description?: string | undefined;
  /** Of a loan's account. Without it the amounts are the user's own entries. */
  customType?: string;
  /** Stands below the chart. A finger on the chart doesn't draw it anew. */
  children: ReactNode;
}

/**
 * Lets short content stretch to the full height of the scroll view, so the growing box below the
 * chart can reach the bottom.
 */
const FILLING = { flexGrow: 1 };
const EDGES = ['bottom'] as const;

/**
 * The two arrays are separate memo keys because the rest object passed in by the page is new on
 * every render and would defeat the memo. The current date is not a key: it is read again only
 * when a history or the range changes.
 */
function usePaddedChartData({ sixMonthDailyHistory, allWeeklyHistory }: Histories, months: number) {
  return useMemo(
    () => padHistory({ sixMonthDailyHistory, allWeeklyHistory }, months, DateTime.local()),
    [sixMonthDailyHistory, allWeeklyHistory, months],
  );
}

/** An amount over its history, at the top of a page that scrolls. */
export function HistoryPage({ amount, description, customType, children, ...histories }: Props) {
  // Counted in months, since it is handed to padHistory as such; the page opens on one month.
  const [historyRange, setHistoryRange] = useState(1);
  const [touchedCoordinates, setTouchedCoordinates] = useState<TouchedCoordinates | null>(null);
  const chartData = useChartData({
    ...usePaddedChartData(histories, historyRange),
    userSelectedHistoryRange: historyRange,
    touchedCoordinates,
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
      <Box pt={3} gap={1.5}>
        <AccountInfoSection
          touchedBalance={touchedBalance}
          displayedBalance={amount}
          showLabel={false}
          description={description}
        />
        {chartData && (
          <BalanceBadge
            displayedBalance={amount}
            customType={customType}
            balanceHistory={chartData.relevantBalanceHistory}
            touchedBalanceHistory={touchedBalance}
            isManual={customType === undefined}
          />
        )}
      </Box>
      <ChartSection
        {...{ chartData, setHistoryRange, touchedCoordinates, setTouchedCoordinates }}
      />
      <SafeAreaBox edges={EDGES} flexGrow={1}>
        {children}
      </SafeAreaBox>
    </ScrollBox>
  );
}
