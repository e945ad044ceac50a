/*
 * Hosts the two recurring tabs under a shared top tab bar. The route parameters choose the
 * starting tab and the first sort order of the full list, and an A/B test flag is passed to that
 * list. While the bar is mounted, its navigation object sits in a global ref, through which code
 * outside this tree can switch tabs.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { type ReactNode, useEffect } from 'react';
import { useAbTest } from '~/experiments/useAbTest';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { TabNavigationPrimaryOnDark } from '~/navigation/frames/topTabs/TabNavigationPrimaryOnDark';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { getRecurringTabRouteFromMode } from '~/navigation/helpers/jumpToHomeScreen';
import { type AppNavigation, navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { AllSubscriptions } from '../all/AllSubscriptions';
import { UpcomingSubscriptions } from '../upcoming/UpcomingSubscriptions';

/**
 * Wraps a tab in a screen of its own, so that analytics counts the tab's views and an error does
 * not affect the other tab.
 */
const InnerTab = ({ route, children }: { route: Route; children: ReactNode }) => (
  <ScreenWrapper_Deprecated type="full" route={route} statusBarColor="transparent">
    {children}
  </ScreenWrapper_Deprecated>
);

/**
 * Created once at module level: a navigator made during render would be a new component type each
 * time, and the tabs would remount and lose their state.
 */
const { Navigator, Screen } = createMaterialTopTabNavigator();

/** Renders the tab bar. Also stores the navigation of the tabs, so that links can open a tab. */
function TabBar(props: MaterialTopTabBarProps) {
  // The cast through `unknown` turns off type checking between the tab bar's navigation type and
  // the one the ref holds.
  useNavigationPropSyncedToGlobalRef('recurringTab', props.navigation as unknown as AppNavigation);
  useEffect(
    () => () => {
      // Clears the ref on unmount, so that no caller keeps a navigation object whose tabs are
      // gone.
      navigationRefs.recurringTab.current = null;
    },
    [],
  );
  return <TabNavigationPrimaryOnDark {...props} />;
}

const SEE_THROUGH = { backgroundColor: 'transparent' };

/**
 * The starting tab is read when the navigator mounts; a later change of `mode` alone does not
 * switch tabs. With `lazy`, a tab renders only when first opened. The screens use render callbacks
 * because the full list needs props from this scope.
 */
export function RecurringTabNavigator({ route: { params } }: ScreenProps<Route.Home_Recurring>) {
  const options = useTabBarOptions('primaryOnDark');
  const isSubManageV2 = useAbTest('subscriptionManagementV2');
  return (
    <Navigator
      initialRouteName={getRecurringTabRouteFromMode(params?.mode)}
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ ...options, lazy: true, sceneStyle: SEE_THROUGH }}
    >
      <Screen name={Route.Recurring_Upcoming} options={{ tabBarLabel: 'Upcoming' }}>
        {() => (
          <InnerTab route={Route.Recurring_Upcoming}>
            <UpcomingSubscriptions />
          </InnerTab>
        )}
      </Screen>
      <Screen name={Route.Recurring_All} options={{ tabBarLabel: 'All' }}>
        {() => (
          <InnerTab route={Route.Recurring_All}>
            <AllSubscriptions initialSort={params?.initialSort} isSubManageV2={isSubManageV2} />
          </InnerTab>
        )}
      </Screen>
    </Navigator>
  );
}
