/*
 * Reports a screen view on focus and then stores the route as the focused one, which the hooks in
 * `focusedScreenRoute` read.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { trackScreen } from '~/analytics/trackScreen';
import type { Route } from '~/navigation/helpers/Route';
import { useStableValue } from '~/utilities/react/useStableValue';
import { setFocusedScreenRoute } from './focusedScreenRoute';
import { routeToAnalyticsConfig } from './routeToAnalyticsConfig';

export type ScreenType = 'full' | 'sheet' | 'alert' | 'drawer';

/** Tracks a screen view each time that the screen gets focus. */
export function useScreenTracking(
  route: Route,
  screenType: ScreenType,
  properties?: Record<string, unknown>,
): void {
  // A new identity of `extra` would run the focus effect again and track a second view while the
  // screen stays focused.
  const extra = useStableValue(properties);
  useFocusEffect(
    useCallback(() => {
      const { name, category } = routeToAnalyticsConfig(route);
      // Not awaited, so the store is updated without waiting for analytics. The fixed properties
      // follow `extra` and win over equal keys in it.
      void trackScreen(name, {
        ...extra,
        route,
        screenType,
        nav_source: 'react-navigation',
        ...(category && { category }),
      });
      setFocusedScreenRoute(route);
    }, [route, screenType, extra]),
  );
}
