import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { useAbTest } from '~/experiments/useAbTest';
import { TabNavigationPrimaryOnDark } from '~/navigation/frames/topTabs/TabNavigationPrimaryOnDark';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { getRecurringTabRouteFromMode } from '~/navigation/helpers/jumpToHomeScreen';
import { type AppNavigation, navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { AllSubscriptions } from '../all/AllSubscriptions';
import { UpcomingSubscriptions } from '../upcoming/UpcomingSubscriptions';
import { InnerTab } from './InnerTab';

const { Navigator, Screen } = createMaterialTopTabNavigator();

/** The bar is there whichever tab is drawn, so links reach the tabs through it. */
function TabBar(props: MaterialTopTabBarProps) {
  useNavigationPropSyncedToGlobalRef('recurringTab', props.navigation as unknown as AppNavigation);
  useEffect(
    () => () => {
      navigationRefs.recurringTab.current = null;
    },
    [],
  );
  return <TabNavigationPrimaryOnDark {...props} />;
}

const SEE_THROUGH = { backgroundColor: 'transparent' };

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
