import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { firstScreenDrawn } from '~/navigation/helpers/firstScreenDrawn';
import { getLaunchTab } from '~/navigation/helpers/launchTab';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { logger } from '~/utilities/logger/logger';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { screenFor } from '../../screenFor';
import { BottomTabBar } from './BottomTabBar';
import { TabBehindMoreMenu } from './TabBehindMoreMenu';

const { Navigator, Screen } = createBottomTabNavigator();

/** In the order of registration; the first is where the app opens. */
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

/** One touch away from the dashboard, so their code comes while nothing else is to be done. */
const TABS_AHEAD = [Route.Home_Spending, Route.Home_Transactions, Route.Home_Recurring] as const;

async function preloadTabs(): Promise<void> {
  await firstScreenDrawn;
  try {
    for (const route of TABS_AHEAD) {
      await new Promise<void>((resolve) => void whenIdle(resolve));
      await screenFor(route).preload();
    }
  } catch (error) {
    // Opening the tab asks for its code again, and tells the user when that fails too.
    logger.warn('The tabs could not be loaded ahead', { error });
  }
}

export function HomeNavigator({ navigation }: ScreenProps) {
  useNavigationPropSyncedToGlobalRef('homeOrOnboarding', navigation);
  // Drawing the dashboard first would make whoever follows a link wait for it.
  const [launchTab] = useState(getLaunchTab);
  useEffect(() => void preloadTabs(), []);
  return (
    <Navigator
      initialRouteName={launchTab}
      tabBar={(props) => <BottomTabBar {...props} />}
      screenOptions={{ headerShown: false, lazy: true }}
      screenLayout={({ children }) => <TabBehindMoreMenu>{children}</TabBehindMoreMenu>}
    >
      {TABS.map((route) => (
        <Screen key={route} name={route} component={screenFor(route)} />
      ))}
    </Navigator>
  );
}
