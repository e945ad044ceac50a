/*
 * Loads net worth data and lays out the summary tab: the history chart on top, then onboarding,
 * content and summary cards and the FAQ. The equity setting from the store goes into the query and
 * into both totals, so the server's history and the local sums follow the same choice. The
 * selected range is state of this screen, because it steers the chart card and also the history
 * given to the summary card. Until the data and the chart are there, a skeleton takes the place of
 * the whole page.
 */
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { CardClickable, ContentRow, SkeletonScreen } from '~/component-library';
import { useNetWorthChartData } from '~/component-library/charts';
import { ContentCardWrapper } from '~/components/contentCards/ContentCardWrapper';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { AssetGroup_AssetFragmentDoc } from '~/components/netWorth/AssetGroup.generated';
import {
  VELMOR_ASSET_COLOR,
  VELMOR_DEBT_COLOR,
  VELMOR_NET_WORTH_COLOR,
} from '~/components/netWorth/look';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { getAssetsTotal, getDebtsTotal } from '~/models/netWorth/totals';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { HistoryChartCard } from '../page/HistoryChartCard';
import { NetWorthFAQ } from '../page/NetWorthFAQ';
import { NetWorthPageWrapper } from '../page/NetWorthPageWrapper';
import { useScreenLoader } from '../page/useScreenLoader';
import { useTrackTabPress } from '../page/useTrackTabPress';
import { DelayedOnboardingCard } from './DelayedOnboardingCard';
import { NetWorthSummaryDocument } from './NetWorthSummary.generated';
import { SummaryCard, type SummaryPoint } from './SummaryCard';

/**
 * Passed straight on to the summary card; this screen doesn't call them itself.
 */
interface Props {
  navigateToGrowAssets: () => void;
  navigateToGrowDebts: () => void;
}

/**
 * Stands in while the query has no net worth yet, since the chart hook can't be skipped. As a
 * constant it is the same object on every render, so it doesn't look like new data.
 */
const NO_HISTORY = { sixMonthDailyHistory: [] };

/**
 * Turns a history point into the three labelled values of the chart card. The debt is passed as it
 * is, without a change of sign, and each colour goes with one group.
 */
const describePoint = ({ asset, debt, total }: SummaryPoint) => ({
  groups: [
    { label: 'Assets', value: asset, stackOrder: 2, color: VELMOR_ASSET_COLOR },
    { label: 'Debt', value: debt, stackOrder: 1, color: VELMOR_DEBT_COLOR },
    { label: 'Net Worth', value: total, stackOrder: 0, color: VELMOR_NET_WORTH_COLOR },
  ],
});

/**
 * The whole card is the button: a press records the event first and then opens the settings for
 * financial accounts.
 */
const MasterAccountError = () => (
  <CardClickable
    mt={2}
    onPress={() => {
      trackEvent('Net Worth Link Account Banner Pressed');
      void navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts);
    }}
  >
    <ContentRow
      icon={{ name: 'info', color: 'qz-color-icon-semantic-metricWarning' }}
      label={{
        text: 'An account requires attention',
        color: 'qz-color-text-semantic-metricWarning',
        numberOfLines: 2,
      }}
      indicator="chevronRight"
    />
  </CardClickable>
);

/**
 * The equity flag is a query variable, so switching it asks for a different result. The viewer
 * stays undefined until data arrives, and callers must allow for that.
 */
function useNetWorthSummary({ useEquity }: { useEquity: boolean }) {
  const [{ data, fetching, stale }] = useQuery({
    query: NetWorthSummaryDocument,
    variables: { sixMonthsAgo: getSixMonthsAgo(), useEquity },
  });
  return { viewer: data?.viewer, fetching, stale };
}

export function NetWorthSummary(tabs: Props) {
  // The empty dependency list clears the tab badge once when the screen mounts, not on every
  // render.
  useEffect(() => dismiss('onboardingTabBadgeGrow'), []);
  useTrackTabPress('Dizo Summary Tab Tapped');
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const { viewer, fetching, stale } = useNetWorthSummary({ useEquity });
  const { isAnyMasterAccountRequiringAttention } = useMasterAccountStatus(viewer);
  const netWorth = viewer?.netWorth;
  // One state serves two readers: the chart card shows and changes it, and the hook below uses it
  // to choose the history for the summary card. A separate range for either would let them drift
  // apart.
  const [range, setHistoryRange] = useState(1);
  // Called before the early return because hooks must run in the same order on every render. Its
  // touch input is fixed at null, so a finger on the chart doesn't change the points that the
  // summary card gets.
  const chart = useNetWorthChartData<SummaryPoint>({
    data: netWorth ?? NO_HISTORY,
    userSelectedHistoryRange: range,
    touchedCoordinates: null,
  });
  // A stale result counts as loading just as a running fetch does.
  const isLoading = useScreenLoader(fetching || stale);
  // The checks for chart and netWorth also narrow their types, so the code below can use both
  // without optional access.
  if (isLoading || !chart || !netWorth) return <SkeletonScreen.NetWorthSummary />;

  const assets = getFragment(AssetGroup_AssetFragmentDoc, netWorth.assets);
  // Both totals must be given the same equity flag, or the subtraction would mix two ways of
  // counting. With assets of 500 and debts of 200 the chart card shows 300; debts above the assets
  // give a negative amount.
  const assetTotal = getAssetsTotal(assets, useEquity);
  const debtTotal = getDebtsTotal(netWorth.debts, useEquity);
  return (
    <NetWorthPageWrapper
      graph={
        <>
          <HistoryChartCard
            history={netWorth}
            totalAmount={assetTotal - debtTotal}
            color={VELMOR_ASSET_COLOR}
            subText="Net Worth"
            goalDirection="up"
            {...{ range, setHistoryRange, describePoint }}
          />
          {isAnyMasterAccountRequiringAttention && <MasterAccountError />}
        </>
      }
      content={
        <>
          <DelayedOnboardingCard />
          <ContentCardWrapper placement="NetWorth_1" mb={3} />
          <SummaryCard
            {...tabs}
            {...{ assetTotal, debtTotal }}
            relevantHistory={chart.relevantHistory}
            homeAssets={assets.filter(
              (asset) => 'assetType' in asset && asset.assetType === 'property',
            )}
          />
          <NetWorthFAQ />
        </>
      }
    />
  );
}
