import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import type { Route } from '~/navigation/helpers/Route';
import { routeToAnalyticsConfig } from './routeToAnalyticsConfig';

const NEAR_ENOUGH = 20;

/**
 * Returns a scroll handler that tracks, once per visit, that the user has reached the bottom of the
 * screen.
 */
export function useBottomOfScreenTracking(route: Route) {
  const isReached = useRef(false);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    const seen = layoutMeasurement.height + contentOffset.y;
    if (isReached.current || seen < contentSize.height - NEAR_ENOUGH) return;
    isReached.current = true;
    trackEvent('Bottom of Screen Viewed', { name: routeToAnalyticsConfig(route).name });
  };
}
