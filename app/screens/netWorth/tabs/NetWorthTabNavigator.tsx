/*
 * Builds the Summary, Assets and Debt tabs and draws the box for a touched chart point over them.
 * The tab bar publishes its `navigation` in a global ref, through which code outside the tabs can
 * read or change the open tab. The net worth store links the charts to this navigator: while a
 * point is touched, swiping between tabs is off and the box appears. The Debt tab first asks
 * whether the user is in a cohort and then shows one of two debt screens.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { memo, type ReactNode, useEffect } from 'react';
import { SkeletonScreen } from '~/component-library';
import { useVariantInTime } from '~/experiments/useVariantInTime';
import { useQuery } from '~/graphql/useQuery';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { TabNavigationPrimaryOnDark } from '~/navigation/frames/topTabs/TabNavigationPrimaryOnDark';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { getNetWorthTabRouteFromMode } from '~/navigation/helpers/jumpToHomeScreen';
import { type AppNavigation, navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { NetWorthAssets } from '../assets/NetWorthAssets';
import { DebtManager } from '../debtManager/DebtManager';
import { NetWorthDebt } from '../debts/NetWorthDebt';
import { NetWorthSummary } from '../summary/NetWorthSummary';
import { ViewerIsInDebtManagerCohortDataDocument } from './NetWorthTab.generated';
import { TouchedDataPointBoxWrapper } from './TouchedDataPointBox';

/**
 * Created once at module level, because a navigator created during render would be a new component
 * type each time, and React would remount the tabs and lose their state.
 */
const { Navigator, Screen } = createMaterialTopTabNavigator();

/** Stores the `navigation` of the tabs, so that a link can open a certain tab. */
function TabBar(props: MaterialTopTabBarProps) {
  useNavigationPropSyncedToGlobalRef('netWorthTab', props.navigation as unknown as AppNavigation);
  // The empty dependency list makes this cleanup run at unmount and not between renders. Without
  // it the ref would keep the `navigation` of tabs that are gone, and readers such as the header's
  // button would act on stale state.
  useEffect(
    () => () => {
      navigationRefs.netWorthTab.current = null;
    },
    [],
  );
  return <TabNavigationPrimaryOnDark {...props} />;
}

const NetWorthScreenWrapper = (props: { route: Route; children: ReactNode }) => (
  <ScreenWrapper_Deprecated type="full" statusBarColor="transparent" {...props} />
);

function useIsInDebtManagerCohort() {
  const [state] = useQuery({ query: ViewerIsInDebtManagerCohortDataDocument });
  const answer = state.data?.viewer?.isInDebtManagerCohort?.slug;
  const { slug, fetching } = useVariantInTime('debt-manager', answer, state);
  // Any other slug, or none at all, counts as outside the cohort. `as const` keeps the pair a
  // tuple, so that callers get a boolean first and not a union.
  return [slug === 'debt-manager_on', fetching] as const;
}

function DebtContent() {
  const [isInCohort, fetching] = useIsInDebtManagerCohort();
  // A positive answer wins even while `fetching` is still true. Otherwise the skeleton covers the
  // wait, so that the ordinary debt screen does not flash up before the cohort's screen.
  if (isInCohort) return <DebtManager />;
  return fetching ? <SkeletonScreen.NetWorthDebt /> : <NetWorthDebt />;
}

/**
 * Lets the gradient that `NetWorthTab` draws behind the navigator show through the scenes.
 */
const SEE_THROUGH = { backgroundColor: 'transparent' };

/**
 * `mode` only chooses the initial route. React Navigation reads that when the navigator mounts, so
 * a later change of `mode` does not switch tabs; that takes the `navigation` in the global ref.
 */
export const NetWorthTabNavigator = memo(function NetWorthTabNavigator({
  mode,
}: {
  mode: string | undefined;
}) {
  const options = useTabBarOptions('primaryOnDark');
  // Stops a horizontal drag over a chart from also changing the tab. The selector returns a
  // boolean, so moving the finger from 120 to 121 leaves it false and does not re-render the
  // navigator. A position of 0 still counts as touched, because the test is against null.
  const swipeEnabled = useNetWorthTabStore(
    (state) => state.touchedXPosition === null && !state.hideTabBar,
  );
  return (
    <>
      <Navigator
        initialRouteName={getNetWorthTabRouteFromMode(mode)}
        tabBar={(props) => <TabBar {...props} />}
        screenOptions={{ ...options, lazy: true, sceneStyle: SEE_THROUGH, swipeEnabled }}
      >
        <Screen name={Route.Grow_Summary} options={{ tabBarLabel: 'Summary' }}>
          {({ navigation }) => (
            <NetWorthScreenWrapper route={Route.Grow_Summary}>
              <NetWorthSummary
                navigateToGrowAssets={() => navigation.navigate(Route.Grow_Assets)}
                navigateToGrowDebts={() => navigation.navigate(Route.Grow_Debt)}
              />
            </NetWorthScreenWrapper>
          )}
        </Screen>
        <Screen name={Route.Grow_Assets} options={{ tabBarLabel: 'Assets' }}>
          {() => (
            <NetWorthScreenWrapper route={Route.Grow_Assets}>
              <NetWorthAssets />
            </NetWorthScreenWrapper>
          )}
        </Screen>
        <Screen name={Route.Grow_Debt} options={{ tabBarLabel: 'Debt' }}>
          {() => (
            <NetWorthScreenWrapper route={Route.Grow_Debt}>
              <DebtContent />
            </NetWorthScreenWrapper>
          )}
        </Screen>
      </Navigator>
      <TouchedDataPointBoxWrapper />
    </>
  );
});
