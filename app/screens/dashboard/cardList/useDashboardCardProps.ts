/*
 * Gives four cards a visibility tracker each and builds the scroll handler that updates them. The
 * trackers are keyed by card type, so that the column can hand each card its own.
 */
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { CardVisibility } from '~/components/dashboard/cardTypes';
import type { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { useBottomOfScreenTracking } from '~/navigation/frames/tracking/useBottomOfScreenTracking';
import { Route } from '~/navigation/helpers/Route';
import { useIsCardMidpointVisible } from './useIsCardMidpointVisible';

export type CardVisibilities = Partial<Record<DashboardCardType, CardVisibility>>;

/**
 * Tracks when cards become visible, because some cards start an animation or report a view at that
 * moment.
 */
export function useDashboardCardProps() {
  const trackBottom = useBottomOfScreenTracking(Route.Home_Dashboard);
  const props = {
    smartRecommendation: useIsCardMidpointVisible(),
    recentTransactions: useIsCardMidpointVisible(),
    financialEducationCenter: useIsCardMidpointVisible(),
    debtPaydownPlan: useIsCardMidpointVisible(),
  };

  // The event is optional, so a caller can also recheck the cards without a scroll. The bottom
  // tracking needs the scroll event and is skipped in that case.
  const onScroll = (event?: NativeSyntheticEvent<NativeScrollEvent>) => {
    for (const tracker of Object.values(props)) tracker.checkIsCardVisible();
    if (event) trackBottom(event);
  };
  return { onScroll, props };
}
