/*
 * Frames the recurring screen: a gradient behind, a header with the add button, and the tab
 * navigator, which receives all screen props unchanged. Two side effects accompany the render:
 * focusing the screen dismisses its onboarding badge, and a route parameter can send the user
 * straight on to the calendar.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { GradientSurfaceSunbeam, HomeScreenHeaderLeft_Deprecated } from '~/component-library';
import { HomeStreakBadge } from '~/components/streaks/StreakBadge';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { AddBillButton } from './AddBillButton';
import { RecurringTabNavigator } from './RecurringTabNavigator';

/**
 * The ref makes this fire at most once per mount, even if the flag goes from true to false and
 * back. A flag that is undefined at first and turns true later still opens the calendar.
 */
function useOpenCalendarOnce(shouldOpen: boolean | undefined): void {
  const wasOpened = useRef(false);
  useEffect(() => {
    if (!shouldOpen || wasOpened.current) return;
    wasOpened.current = true;
    void navigateHomeStack(Route.HomeStack_RecurringCalendar);
  }, [shouldOpen]);
}

export function RecurringTab(screen: ScreenProps<Route.Home_Recurring>) {
  const wasVisited = useDismissedValue('onboardingTabBadgeRecurring');
  useFocusEffect(
    useCallback(() => {
      // The guard skips the dismissal on later visits, once the value is recorded.
      if (!wasVisited) dismiss('onboardingTabBadgeRecurring');
    }, [wasVisited]),
  );
  useOpenCalendarOnce(screen.route.params?.openCalendarOnMount);

  return (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.Home_Recurring}
      statusBarColor="transparent"
      backgroundColor="qz-color-surface-subtle"
    >
      <GradientSurfaceSunbeam height={375} />
      <HomeScreenPseudoHeader
        headerLeft={<HomeScreenHeaderLeft_Deprecated badge={<HomeStreakBadge />} />}
        title="Recurring"
        headerRight={<AddBillButton />}
      />
      <RecurringTabNavigator {...screen} />
    </ScreenWrapper_Deprecated>
  );
}
