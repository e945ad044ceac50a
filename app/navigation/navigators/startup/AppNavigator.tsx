/*
 * Chooses the root of the app by whether a session exists. Just one of the two screens is declared
 * at a time, so when the session begins or ends, React Navigation drops the old route and shows
 * the other without a call to `navigate`. The first mount also marks the end of startup.
 */
import { memo, useEffect } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { splash } from '~/platform/splash/splash';
import { logModuleStats } from '~/startup/logModuleStats';
import { startupLog } from '~/startup/startupLog';
import {
  addTimespanSinceInitializeCore,
  reportStartupPerformance,
} from '~/startup/startupPerformance';
import { useRedux } from '~/state/store/useRedux';
import { createStackNavigator } from '../createStackNavigator';
import { useHeaderStyles } from '../useHeaderStyles';
import { MoreMenuProvider } from '../home/moreMenu/MoreMenuProvider';
import { SignedInApp, SignedOutApp } from './rootScreens';

const { Navigator, Screen } = createStackNavigator();

/**
 * The timespans are recorded before the report starts, so that it can include them.
 */
function finishStartup(): void {
  startupLog.stopTimespan('SplashScreen');
  addTimespanSinceInitializeCore('initializeCore_to_doneSplashScreen');
  addTimespanSinceInitializeCore('initializeCore_to_firstInteractive');
  void reportStartupPerformance();
  void splash.hide();
  logModuleStats('AppNavigator');
}

/**
 * Shows the signed-in app or the sign-in screens. A logout unmounts the signed-in app, so its
 * screens keep no data for the next user.
 */
export const AppNavigator = memo(function AppNavigator() {
  // Reduced to a boolean, so one session ID replacing another doesn't switch screens.
  const hasSession = useRedux((state) => Boolean(state.session.sessionId));
  const { headerTitleDefault } = useHeaderStyles();
  // Runs once per mount. A login or logout swaps the screens inside this component and doesn't
  // repeat it.
  useEffect(finishStartup, []);

  return (
    <MoreMenuProvider>
      <Navigator
        screenOptions={{
          gestureEnabled: false,
          presentation: 'modal',
          animation: 'fade',
          headerShown: false,
          headerTitleStyle: headerTitleDefault,
        }}
      >
        {hasSession ? (
          <Screen name={Route.App_Main}>{() => <SignedInApp />}</Screen>
        ) : (
          <Screen name={Route.App_Authentication}>
            {({ navigation }) => <SignedOutApp navigation={navigation} />}
          </Screen>
        )}
      </Navigator>
    </MoreMenuProvider>
  );
});
