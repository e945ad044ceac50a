import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ReactNode, useMemo, useState } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { openLaunchTab } from '~/navigation/helpers/launchTab';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { screenFor } from '../../screenFor';
import { BottomTabBar } from './BottomTabBar';
import { TabBehindMoreMenu } from './TabBehindMoreMenu';
import { usePreparedTabs } from './usePreparedTabs';

/**
 * Removes the system bar's height from the pages' safe area, because the tab bar already leaves
 * room for it.
 */
function AboveTabBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const remaining = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return <SafeAreaInsetsContext value={remaining}>{children}</SafeAreaInsetsContext>;
}

const { Navigator, Screen } = createBottomTabNavigator();

/** The home tabs. The app opens on the first one, or on the tab that a link leads to. */
const TABS = [
  Route.Home_Dashboard,
  Route.Home_Recurring,
  Route.Home_Spending,
  Route.Home_Goals,
  Route.Home_Transactions,
  Route.Home_CreditReport,
  Route.Home_NetWorth,
  Route.Home_Learning,
];

export function HomeNavigator({ navigation }: ScreenProps) {
  useNavigationPropSyncedToGlobalRef('homeOrOnboarding', navigation);
  // If a link launched the app, home opens directly on the link's tab. Rendering the dashboard
  // first would cost time.
  const [launchTab] = useState(openLaunchTab);
  usePreparedTabs();
  return (
    <Navigator
      initialRouteName={launchTab}
      tabBar={(props) => <BottomTabBar {...props} />}
      screenOptions={{ headerShown: false, lazy: true }}
      screenLayout={({ route, children }) => (
        <TabBehindMoreMenu>
          {/* During bulk edits, the transactions tab hides the tab bar. So this tab itself has
              to leave room for the system bar. */}
          {route.name === Route.Home_Transactions ? (
            children
          ) : (
            <AboveTabBar>{children}</AboveTabBar>
          )}
        </TabBehindMoreMenu>
      )}
    >
      {TABS.map((route) => (
        <Screen key={route} name={route} component={screenFor(route)} />
      ))}
    </Navigator>
  );
}
