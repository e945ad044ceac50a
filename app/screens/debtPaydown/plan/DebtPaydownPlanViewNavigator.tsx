/*
 * Splits the plan page into two swipeable tabs, monthly progress and the plan itself, and opens on
 * progress. The plan's parameters go to the progress tab, while `goHome` goes to both.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { PlanViewParams } from '~/models/debtPaydown/setUpNames';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { TabNavigationPrimaryOnDark } from '~/navigation/frames/topTabs/TabNavigationPrimaryOnDark';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { Route } from '~/navigation/helpers/Route';
import { DebtPaydownPlanMyPlan } from './DebtPaydownPlanMyPlan';
import { DebtPaydownPlanProgress } from './DebtPaydownPlanProgress';

/**
 * Created once for the module; doing this inside the component would make new component types on
 * each render and remount the tabs.
 */
const { Navigator, Screen } = createMaterialTopTabNavigator();

const PROGRESS = Route.DebtManager_PaydownPlan_View_MonthlyProgress;
const MY_PLAN = Route.DebtManager_PaydownPlan_View_MyPlan;
/**
 * Keeps each tab's background clear so that the gradient drawn behind the navigator shows through.
 */
const SEE_THROUGH = { backgroundColor: 'transparent' };

export function DebtPaydownPlanViewNavigator({
  goHome,
  ...params
}: PlanViewParams & { goHome: () => void }) {
  // These options are spread first, so `lazy` and `sceneStyle` below win over them. With `lazy`, a
  // tab renders only when it is first opened, and `backBehavior="none"` keeps the back action from
  // switching tabs.
  const options = useTabBarOptions('primaryOnDark');
  return (
    <Navigator
      initialRouteName={PROGRESS}
      backBehavior="none"
      tabBar={(props) => <TabNavigationPrimaryOnDark {...props} />}
      screenOptions={{ ...options, lazy: true, sceneStyle: SEE_THROUGH }}
    >
      {/* On Android, a swipe over the months would open the other tab instead of scrolling them. */}
      <Screen name={PROGRESS} options={{ tabBarLabel: 'Monthly progress', swipeEnabled: false }}>
        {() => (
          <ScreenWrapper_Deprecated type="full" route={PROGRESS} statusBarColor="transparent">
            <DebtPaydownPlanProgress {...params} goHome={goHome} />
          </ScreenWrapper_Deprecated>
        )}
      </Screen>
      <Screen name={MY_PLAN} options={{ tabBarLabel: 'My plan' }}>
        {() => (
          <ScreenWrapper_Deprecated type="full" route={MY_PLAN} statusBarColor="transparent">
            <DebtPaydownPlanMyPlan goHome={goHome} />
          </ScreenWrapper_Deprecated>
        )}
      </Screen>
    </Navigator>
  );
}
