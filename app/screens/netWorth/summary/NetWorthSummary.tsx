/*
 * Puts together the summary tab: chart, banners, summary card and FAQ. One query delivers the
 * history, assets, debts and account status. Totals are computed here from the assets and debts,
 * while the chart hook picks the part of the history that fits the selected range. Chart and
 * summary card share that range and the recounting state, so they change together.
 */
import { useEffect, useState } from 'react';
import { SkeletonScreen } from '~/component-library';
import { useNetWorthChartData } from '~/component-library/charts';
import { ContentCardWrapper } from '~/components/contentCards/ContentCardWrapper';
import { WaitingBankBanner } from '~/components/linking/WaitingBankBanner';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { AssetGroup_AssetFragmentDoc } from '~/components/netWorth/AssetGroup.generated';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { getAssetsTotal, getDebtsTotal } from '~/models/netWorth/totals';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { NetWorthFAQ } from '../page/NetWorthFAQ';
import { NetWorthPageWrapper } from '../page/NetWorthPageWrapper';
import { useRecount } from '../page/useRecount';
import { useTrackTabPress } from '../page/useTrackTabPress';
import { ChartWrapper } from './ChartWrapper';
import { DelayedOnboardingCard } from './DelayedOnboardingCard';
import { NetWorthSummaryDocument } from './NetWorthSummary.generated';
import { SummaryCard, type SummaryPoint } from './SummaryCard';

interface Props {
  navigateToGrowAssets: () => void;
  navigateToGrowDebts: () => void;
}

/**
 * Stands in for the history until the query has data, because the chart hook runs on each render.
 * As a constant, it stays the same object between renders.
 */
const NO_HISTORY = { sixMonthDailyHistory: [] };

function useNetWorthSummary({ useEquity }: { useEquity: boolean }) {
  const [state] = useQuery({
    query: NetWorthSummaryDocument,
    variables: { sixMonthsAgo: getSixMonthsAgo(), useEquity },
    isEssential: true,
  });
  // Takes the query state in and gives back its data along with the loading and recounting flags
  // and runChange.
  const { data, ...runChange } = useRecount(state);
  return { viewer: data?.viewer, ...runChange };
}

export function NetWorthSummary(tabs: Props) {
  useEffect(() => dismiss('onboardingTabBadgeGrow'), []);
  useTrackTabPress('Dizo Summary Tab Tapped');
  // Goes into both the query variables and the totals below, so that the history and the current
  // amounts follow the same setting.
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const { viewer, isLoading, isRecounting, runChange } = useNetWorthSummary({ useEquity });
  const { isAnyMasterAccountRequiringAttention, isAnyMasterAccountWaiting } =
    useMasterAccountStatus(viewer);
  const netWorth = viewer?.netWorth;
  // Starts at one month. The query loads six months of daily history, so a longer range within
  // that span needs no new request.
  const [range, setHistoryRange] = useState(1);
  const chart = useNetWorthChartData<SummaryPoint>({
    data: netWorth ?? NO_HISTORY,
    userSelectedHistoryRange: range,
    touchedCoordinates: null,
  });
  // This return must stay below the hooks, since React needs the same hooks to run on each render.
  if (isLoading || !chart || !netWorth) return <SkeletonScreen.NetWorthSummary />;

  const assets = getFragment(AssetGroup_AssetFragmentDoc, netWorth.assets);
  const assetTotal = getAssetsTotal(assets, useEquity);
  const debtTotal = getDebtsTotal(netWorth.debts, useEquity);
  // Both totals are checked, not their difference: assets and debts of 5,000 each give a net worth
  // of 0 but are real data. While awaited, the chart gets an explanatory text, and the waiting
  // banner and summary card are left out.
  const isAwaited = isAnyMasterAccountWaiting && assetTotal === 0 && debtTotal === 0;
  return (
    <NetWorthPageWrapper
      graph={
        <ChartWrapper
          history={netWorth}
          totalAmount={assetTotal - debtTotal}
          shouldShowLinkBanner={isAnyMasterAccountRequiringAttention}
          awaited={isAwaited && 'See what you own and owe over time.'}
          {...{ range, setHistoryRange, isRecounting }}
        />
      }
      content={
        <>
          {!isAwaited && <WaitingBankBanner viewer={viewer} mb={3} />}
          <DelayedOnboardingCard />
          <ContentCardWrapper placement="NetWorth_1" mb={3} />
          {!isAwaited && (
            <SummaryCard
              {...tabs}
              {...{ assetTotal, debtTotal, isRecounting, runChange }}
              relevantHistory={isRecounting ? [] : chart.relevantHistory}
              homeAssets={assets.filter(
                (asset) => 'assetType' in asset && asset.assetType === 'property',
              )}
            />
          )}
          <NetWorthFAQ />
        </>
      }
    />
  );
}
