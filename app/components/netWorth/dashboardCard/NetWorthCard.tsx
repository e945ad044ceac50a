/*
 * Draws the dashboard card that shows a net worth as an amount, a note about the recent change and
 * a small chart. The viewer fragment feeds two separate paths: assets and debts give the amount,
 * while the daily history goes through the chart hook and then supplies both the curve and the
 * note. Without activation an activation card appears, and zero totals with a waiting master
 * account give an empty chart. The hooks run before these early returns, because React needs the
 * same hooks in the same order on every render.
 */
import { memo, useMemo } from 'react';
import { Box, Card, ContentRow, hapticFeedback, Pressable } from '~/component-library';
import { useNetWorthChartData } from '~/component-library/charts';
import type { ChartCardProps } from '~/components/dashboard/cardTypes';
import { ChartCardHeader } from '~/components/dashboard/chartCard/ChartCardHeader';
import {
  CARD_CHART_HEIGHT,
  CARD_CONTENT_HEIGHT,
} from '~/components/dashboard/chartCard/chartCardSizes';
import { EmptyChart } from '~/components/dashboard/chartCard/EmptyChart';
import { SwipeyCardsFooter } from '~/components/dashboard/chartCard/SwipeyCardsFooter';
import { trackDashboard_ChartCardInteracted } from '~/components/dashboard/chartCard/trackDashboard_ChartCardInteracted';
import { useCardPartHeight } from '~/components/dashboard/chartCard/useCardPartHeight';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { getAssetsTotal, getDebtsTotal } from '~/models/netWorth/totals';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { AssetGroup_AssetFragmentDoc } from '../AssetGroup.generated';
import { VELMOR_ASSET_COLOR, VELMOR_DEBT_COLOR } from '../look';
import { NetWorthChart } from '../NetWorthChart';
import { ActivateNetWorthCard } from './ActivateNetWorthCard';
import { getNetWorthState } from './getNetWorthState';
import { NetWorthCard_ViewerFragmentDoc } from './NetWorthCard.generated';

const COLORS = [VELMOR_ASSET_COLOR, VELMOR_DEBT_COLOR] as const;

export const NetWorthCard = memo(function NetWorthCard(props: ChartCardProps) {
  const viewer = getFragment(
    NetWorthCard_ViewerFragmentDoc,
    props.viewer as FragmentType<typeof NetWorthCard_ViewerFragmentDoc>,
  );
  const { netWorth, attributes } = viewer;
  const { isAnyMasterAccountWaiting } = useMasterAccountStatus(viewer);
  // Goes into both totals below, so that assets and debts are counted on the same basis and can be
  // subtracted.
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const isActivated = attributes.growActivated === true;
  // The memo hands the chart hook the same data object until netWorth changes, whereas a plain
  // object literal would be new on every render.
  const chart = useNetWorthChartData({
    data: useMemo(() => ({ sixMonthDailyHistory: netWorth.netWorthHistory }), [netWorth]),
    userSelectedHistoryRange: null,
    touchedCoordinates: null,
  });

  const contentSize = useCardPartHeight(CARD_CONTENT_HEIGHT);

  // Shared by the activation card, the chart area and the footer row, so a tap on any of them
  // gives the same haptic, event and navigation. The active flag tells taps on the activation card
  // apart.
  const open = () => {
    hapticFeedback.impact();
    trackDashboard_ChartCardInteracted({
      interaction: 'Tapped',
      feature: SwipeyCardsType.netWorth,
      active: isActivated,
    });
    void jumpToHomeScreen(Route.Home_NetWorth);
  };
  if (!isActivated) return <ActivateNetWorthCard onPress={open} />;

  const owned = getAssetsTotal(
    getFragment(AssetGroup_AssetFragmentDoc, netWorth.assets),
    useEquity,
  );
  const owed = getDebtsTotal(netWorth.debts, useEquity);
  // Zero totals without a waiting account go on to the full card, with an amount of zero.
  if (owned === 0 && owed === 0 && isAnyMasterAccountWaiting) {
    return <Card slot={<EmptyChart text="See what you own and owe over time." />} />;
  }

  // Both ends are undefined if there is no chart or its history is empty. A history with a single
  // entry makes them the same entry, so the difference is 0 and not null.
  const [first, last] = [chart?.relevantHistory[0], chart?.relevantHistory.at(-1)];
  // The difference is the end minus the start: totals of 4,000 and then 4,500 give 500. A 'medium'
  // heading size is passed to the header as 'regular'.
  const { icon, message, amountHeadingSize } = getNetWorthState({
    monthlyDifference: first && last ? last.total - first.total : null,
  });
  // Becomes negative when debts exceed assets: 10,000 owned and 12,500 owed give -2,500.
  const amount = formatWholeAmount(owned - owed);
  return (
    <Card>
      <Pressable
        {...contentSize}
        accessibilityLabel="Net Worth Card"
        accessibilityValue={{ text: amount }}
        onPress={open}
      >
        <ChartCardHeader
          label="Net Worth"
          amount={amount}
          icon={icon}
          subText={message}
          amountHeadingSize={amountHeadingSize === 'large' ? 'large' : 'regular'}
        />
        {chart && (
          <Box pl={2}>
            <NetWorthChart
              data={chart.relevantHistory}
              getX={chart.getX}
              getY={chart.getY}
              xMin={chart.xMin}
              xMax={chart.xMax}
              yMin={chart.yMin}
              yMax={chart.yMax}
              formatYAxisLabel={formatScaledAmount}
              colors={COLORS}
              height={CARD_CHART_HEIGHT}
              isInteractive={false}
              bb
            />
          </Box>
        )}
      </Pressable>
      <SwipeyCardsFooter>
        <ContentRow
          label="View Net Worth"
          icon={{ name: 'chartUp', containerColor: 'qz-color-fill-iconContainer' }}
          indicator="chevronRight"
          onPress={open}
        />
      </SwipeyCardsFooter>
    </Card>
  );
});
