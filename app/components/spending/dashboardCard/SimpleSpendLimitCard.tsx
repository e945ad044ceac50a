/*
 * Renders the dashboard card for this month's spending, or an empty state if spending data is
 * missing. One viewer fragment feeds both the check for missing data and the projection, whose
 * result is divided among the header, the chart and the footer. A tap on the header or chart opens
 * the spending tab.
 */
import { memo } from 'react';
import { Box, Card, Pressable } from '~/component-library';
import { CARD_CONTENT_HEIGHT } from '~/components/dashboard/chartCard/chartCardSizes';
import { CurrentSpendGraphEmpty } from '~/components/dashboard/chartCard/CurrentSpendGraphEmpty';
import { SwipeyCardsFooter } from '~/components/dashboard/chartCard/SwipeyCardsFooter';
import { useCardPartHeight } from '~/components/dashboard/chartCard/useCardPartHeight';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { SpendLimitEntryPoint } from '~/models/spending/SpendLimitEntryPoint';
import { navigateToSpendTab } from '~/navigation/helpers/spending/spendLimitNavigation';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { MemoizedSpendLimitChart } from '../chart/SpendLimitChart';
import { useMissingSpending } from '../useMissingSpending';
import { useSpendLimitProjection } from '../useSpendLimitProjection';
import { SimpleSpendLimitDashboardCard_ViewerFragmentDoc as ViewerDocument } from './SimpleSpendLimitCard.generated';
import { SimpleSpendLimitCardFooter } from './SimpleSpendLimitCardFooter';
import { SimpleSpendLimitCardHeader } from './SimpleSpendLimitCardHeader';

/** A card in the dashboard's carousel that compares this month's spending with the spend limit. */
export const SimpleSpendLimitCard = memo(function SimpleSpendLimitCard(props: {
  viewer: FragmentType<typeof ViewerDocument>;
}) {
  const viewer = getFragment(ViewerDocument, props.viewer);
  const missing = useMissingSpending(viewer);
  // Runs even if `missing` is set, because hooks must not come after the early return below.
  const { currentSpend, chartData, footerData } = useSpendLimitProjection({
    spendLimitViewerFragment: viewer,
    chartHeight: 105,
    entryPoint: SpendLimitEntryPoint.dashboardEnableButton,
  });
  const contentSize = useCardPartHeight(CARD_CONTENT_HEIGHT);
  // `missing` is empty if there is something to show. The value 'bank' selects the empty state for
  // a missing account, and other values the general one.
  if (missing) {
    return <Card slot={<CurrentSpendGraphEmpty isNoMasterAccount={missing === 'bank'} />} />;
  }
  // The footer is outside the `Pressable`, so a tap on it does not open the spending tab. The
  // chart ignores touches itself, which lets taps on it reach the `Pressable`. Its props are
  // spread because `memo` compares them one by one: a new `chartData` object with unchanged values
  // does not redraw the chart.
  return (
    <Card>
      <Pressable
        {...contentSize}
        justifyContent="space-between"
        accessibilityRole="button"
        accessibilityHint="Opens this month's spending"
        onPress={navigateToSpendTab}
      >
        <SimpleSpendLimitCardHeader
          formattedAmount={formatWholeAmount(currentSpend)}
          shouldShowProjection={chartData.showProjectionData}
        />
        <Box ph={2} mt={-1}>
          <MemoizedSpendLimitChart {...chartData} />
        </Box>
      </Pressable>
      <SwipeyCardsFooter>
        <SimpleSpendLimitCardFooter {...footerData} />
      </SwipeyCardsFooter>
    </Card>
  );
});
