/*
 * Shows an account's balance, its badge and its chart above the caller's content. The account's
 * two histories, the chosen range and the touched point go into `useChartData`, whose result feeds
 * the texts, the badge, the chart and the scroll view. The chart section gets the setters, so a
 * touch or a new range changes the state here and runs the hook again.
 */
import { type ReactNode, useState } from 'react';
import { Box, ScrollBox } from '~/component-library';
import { AccountChartTimeFrames_AccountFragmentDoc } from '~/components/accounts/balance/AccountChartTimeFrames.generated';
import { AccountInfoSection } from '~/components/accounts/balance/AccountInfoSection';
import { BalanceBadge } from '~/components/accounts/balance/BalanceBadge';
import { ChartSection } from '~/components/accounts/balance/ChartSection';
import { useChartData } from '~/components/accounts/balance/useChartData';
import type { useAccountScreenQuery } from '~/components/accounts/detail/useAccountScreenQuery';
import { getFragment } from '~/graphql/getFragment';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';

interface Props {
  account: NonNullable<ReturnType<typeof useAccountScreenQuery>['account']>;
  /** Stands below the chart. A finger on the chart doesn't draw it anew. */
  children: ReactNode;
}

/**
 * Lets short content grow to the full height of the view, while longer content still scrolls.
 */
const FILLING = { flexGrow: 1 };

/** The balance over its history, at the top of a page that scrolls. */
export function BalancePage({ account, children }: Props) {
  const { displayedBalance, customType, source } = account;
  const isManual = source === 'manual';
  const [historyRange, setHistoryRange] = useState(1);
  // Held here and not in the chart, because the balance and the badge above the chart follow the
  // touched point too.
  const [touchedCoordinates, setTouchedCoordinates] = useState<TouchedCoordinates | null>(null);
  const history = getFragment(AccountChartTimeFrames_AccountFragmentDoc, account);
  // Without chart data the badge is left out, scrolling stays enabled and the top box gets its own
  // bottom padding.
  const chartData = useChartData({
    sixMonthDailyHistory: history.sixMonthDailyHistory,
    allWeeklyHistory: history.allWeeklyHistory,
    userSelectedHistoryRange: historyRange,
    touchedCoordinates,
    isManualAccount: isManual,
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
        <AccountInfoSection touchedBalance={touchedBalance} displayedBalance={displayedBalance} />
        {chartData && (
          <BalanceBadge
            displayedBalance={displayedBalance}
            customType={customType}
            balanceHistory={chartData.relevantBalanceHistory}
            touchedBalanceHistory={touchedBalance}
            isManual={isManual}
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
