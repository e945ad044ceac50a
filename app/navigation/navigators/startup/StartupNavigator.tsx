/*
 * Renders the root stack, in which a splash screen that also serves as the lock screen can lie on
 * top of the app. Store flags go through `useSplashDecision`, whose `isLocked` picks the first
 * route and is passed down to hide the app's content. Later moves between the screens come from
 * that hook's call of `showSplash`, not from this component. The remaining hooks run side effects
 * when the app becomes active or the session changes.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CoveredContext, useInertRef } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { supportChat } from '~/platform/supportChat/supportChat';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';
import { onAppOpen } from '~/sso/onAppOpen';
import { logModuleStats } from '~/startup/logModuleStats';
import { startupLog } from '~/startup/startupLog';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { createStackNavigator } from '../createStackNavigator';
import { AppNavigator } from './AppNavigator';
import { NavigationThemeWithBackground } from './NavigationThemeWithBackground';
import { SplashScreen } from './SplashScreen';
import { useHiddenInTaskSwitcher } from './useHiddenInTaskSwitcher';
import { useSplashDecision } from './useSplashDecision';

const { Navigator, Screen } = createStackNavigator();

/**
 * Catches the error here so that a failed write cannot keep `onAppOpen` from running after it in
 * the same effect.
 */
function handOverHeaders(): void {
  try {
    CarvolinManager.setWidgetConfig(getCarvolinHttpHeaders());
  } catch (error) {
    logger.error('Error writing app settings to keychain', { error });
  }
}

/**
 * Selects a boolean rather than the raw state, so the effect runs on mount if the app is already
 * active and then once for each return to the foreground. A change between two inactive states
 * does nothing.
 */
function useOnActive(): void {
  const isActive = useRedux((state) => state.appState.state === 'active');
  useEffect(() => {
    if (!isActive) return;
    handOverHeaders();
    onAppOpen().catch((error: unknown) => logger.error('Error in sso client app open', { error }));
  }, [isActive]);
}

/**
 * Needs both values, which may arrive in either order. The token is sent again if either changes,
 * for example when another session starts with the same token.
 */
function usePushTokenForSupportChat(): void {
  const sessionId = useRedux((state) => state.session.sessionId);
  const token = useRedux((state) => state.session.pushNotificationToken);
  useEffect(() => {
    if (sessionId && token) void supportChat.sendTokenToIntercom(token);
  }, [sessionId, token]);
}

interface LockProps {
  isLocked: boolean;
}

/**
 * The app below the splash screen. While it is locked, it is invisible, and neither focus nor
 * screen readers can enter it.
 */
function StartedApp({ navigation, isLocked }: Pick<ScreenProps, 'navigation'> & LockProps) {
  // Stores `navigation` here as well as in `SplashScreen`, because the app can start without a
  // splash screen.
  useNavigationPropSyncedToGlobalRef('startup', navigation);
  // `collapsable={false}` keeps Android from flattening this view away, so the native views around
  // the app do not depend on the lock. Only property values change with `isLocked`, never the
  // tree's structure, and the content therefore stays mounted.
  return (
    <View
      ref={useInertRef(isLocked)}
      collapsable={false}
      style={{ flex: 1 }}
      aria-hidden={isLocked}
      importantForAccessibility={isLocked ? 'no-hide-descendants' : 'auto'}
    >
      <NavigationThemeWithBackground color="qz-color-surface-subtle">
        <CoveredContext value={isLocked}>
          <AppNavigator />
        </CoveredContext>
      </NavigationThemeWithBackground>
    </View>
  );
}

export function StartupNavigator() {
  startupLog.startTimespan('SplashScreen');
  const appStarted = useRedux((state) => state.appState.appStarted);

  // Runs once after the first commit. React runs the effects of children first, so their mount is
  // part of the measured time.
  useEffect(() => {
    startupLog.stopTimespan('App_mount');
    logModuleStats('StartupNavigator');
  }, []);
  useOnActive();
  usePushTokenForSupportChat();
  useHiddenInTaskSwitcher();
  const { isLocked } = useSplashDecision();
  // If the app is not locked, it starts without the splash screen, which would only delay it.
  const [firstRoute] = useState(isLocked ? Route.Startup_Splash : Route.Startup_App);

  // `firstRoute` cannot name an unregistered screen: while `appStarted` is false, `isLocked` is
  // true and the stack begins with the splash screen. The app's screen uses a render function so
  // that a new `isLocked` reaches it through the closure.
  return (
    <NavigationThemeWithBackground color="transparent">
      <Navigator
        initialRouteName={firstRoute}
        screenOptions={{ gestureEnabled: false, headerShown: false }}
      >
        <Screen
          name={Route.Startup_Splash}
          component={SplashScreen}
          options={{ animation: 'none' }}
        />
        {appStarted && (
          <Screen name={Route.Startup_App} options={{ animation: 'fade' }}>
            {({ navigation }) => <StartedApp navigation={navigation} isLocked={isLocked} />}
          </Screen>
        )}
      </Navigator>
    </NavigationThemeWithBackground>
  );
}
