/*
 * Decides what the spending tab shows once there is a viewer: the page with its charts and cards,
 * or a placeholder when spending is missing. useMissingSpending makes the choice from the viewer;
 * 'bank' leads to the screen for users without accounts, and any other truthy result to the
 * waiting screen. The page and the waiting screen both receive refetch, and the refetching flag
 * tells them that a refresh is running.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useDeferredValue, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box } from '~/component-library';
import { MasterAccountWaiting } from '~/components/linking/MasterAccountWaiting';
import { NoMasterAccounts } from '~/components/linking/NoMasterAccounts';
import { ScreenName } from '~/components/linking/ScreenName';
import { RefreshableScrollBox } from '~/components/refresh/RefreshableScrollBox';
import { useMissingSpending } from '~/components/spending/useMissingSpending';
import { useBottomOfScreenTracking } from '~/navigation/frames/tracking/useBottomOfScreenTracking';
import { Route } from '~/navigation/helpers/Route';
import { MemoizedSpendChartBlurred } from './blurred/MemoizedSpendChartBlurred';
import { ExposedNavigationBarChartCarousel } from './periods/ExposedNavigationBarChartCarousel';
import { ExposedNavigationTimePeriodChips } from './periods/ExposedNavigationTimePeriodChips';
import { SpendingCards, type SpendingViewer } from './SpendingCards';
import { SpendingSummaryCard } from './summary/SpendingSummaryCard';

export interface InnerProps {
  viewer: SpendingViewer;
  fetching: boolean;
  refetching: boolean;
  refetch: () => void;
}

function Page({ viewer, fetching, refetching, refetch }: InnerProps) {
  const page = useRef<ScrollViewInstance>(null);
  // React Navigation scrolls the view behind this ref to the top when the user presses the tab
  // that is already active. The ref must therefore reach the scroll box below.
  useScrollToTop(page);
  const onScroll = useBottomOfScreenTracking(Route.Home_Spending);
  // Renders the cards after everything above them, so that the most important amounts appear
  // sooner.
  const hasCards = useDeferredValue(true, false);
  // The throttle of 16 ms lets the tracking handler run about once per frame at 60 frames per
  // second.
  return (
    <RefreshableScrollBox
      ref={page}
      testID="spending-page"
      refreshing={refetching}
      onRefresh={() => refetch()}
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      <ExposedNavigationTimePeriodChips showWeek />
      <ExposedNavigationBarChartCarousel viewer={viewer} fetching={fetching} />
      {viewer.hasLowAccountBalanceAfterFLA && <MemoizedSpendChartBlurred />}
      <SpendingSummaryCard viewer={viewer} />
      {hasCards && <SpendingCards viewer={viewer} />}
    </RefreshableScrollBox>
  );
}

/**
 * Page is a component of its own, so its hooks, including the scroll tracking, run only while the
 * page is shown. Inside Inner they would have to run for the placeholders too.
 */
export function Inner(props: InnerProps) {
  const missing = useMissingSpending(props.viewer);
  if (!missing) return <Page {...props} />;
  return (
    <Box flex={1} backgroundColor="qz-color-surface-subtle">
      {missing === 'bank' ? (
        <NoMasterAccounts screen={ScreenName.Spending} />
      ) : (
        <MasterAccountWaiting
          screen="Spending"
          onRefresh={props.refetch}
          isRefreshing={props.refetching}
        />
      )}
    </Box>
  );
}
