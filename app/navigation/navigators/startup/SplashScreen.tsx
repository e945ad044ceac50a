/*
 * Shows the branded cover and, if unlocking has failed, the ways out of it. `touchIdStatus` in the
 * store drives this: a failed attempt makes `LockButtons` appear, and a retry, a logout or the
 * removal of the phone's lock writes a new status. The native splash lies above this screen at
 * first, so the buttons hide it when they mount.
 */
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { Box, Button, CVStatusBar, GradientSurfaceSunbeam, LogoMark } from '~/component-library';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { splash } from '~/platform/splash/splash';
import { getCurrentEnrollment } from '~/sso/localAuthentication/getCurrentEnrollment';
import { presentTouchId } from '~/sso/localAuthentication/presentTouchId';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { useSupportedAuthenticationType } from '~/sso/localAuthentication/useSupportedAuthenticationType';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { logOut } from '~/state/slices/session/logOut';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';

/**
 * Resets the status as well, so that a failed attempt doesn't carry over to the next session.
 */
function endSession(): void {
  setTouchIdStatus('none');
  logOut();
}

/**
 * Opens the app and turns its lock off if the user has removed the phone's own lock. Otherwise, no
 * attempt to unlock the app could succeed.
 */
async function openWithoutPhoneLock(): Promise<void> {
  // Any result other than `NONE` means that the phone can still authenticate the user, so the app
  // stays locked.
  if ((await getCurrentEnrollment()) !== 'NONE') return;
  toggleTouchId(false, 'SplashScreen', 'not_supported');
  setTouchIdStatus('none');
}

/** Appears after each failed attempt to unlock the app. */
function LockButtons({ method }: { method: string }) {
  useEffect(() => void splash.hide(), []);
  // Runs on each mount, so the phone's lock is checked again whenever the buttons reappear.
  useEffect(() => void openWithoutPhoneLock(), []);
  return (
    <Box position="absolute" bottom={120} width="100%" ph={3} gap={2}>
      <Button
        variant="secondaryOnDark"
        label={`Continue with ${method}`}
        onPress={() =>
          void presentTouchId({
            onTouchIdStatusChange: setTouchIdStatus,
            location: 'SplashScreen',
          })
        }
      />
      <Button variant="secondaryOnDark" label="Log out" onPress={endSession} />
    </Box>
  );
}

/** Covers the app until it has started, and again whenever it is locked. */
export function SplashScreen({ navigation }: ScreenProps) {
  // Needs a session too, because without one there is nothing to unlock.
  const touchIdEnabled = useRedux(({ session }) =>
    Boolean(session.sessionId && session.touchIdEnabled),
  );
  const touchIdStatus = useRedux((state) => state.appState.touchIdStatus);
  const supported = useSupportedAuthenticationType();

  useNavigationPropSyncedToGlobalRef('startup', navigation);
  useEffect(() => {
    logger.info('Rendering SplashScreen', { touchIdEnabled, touchIdStatus, supported });
  }, [touchIdEnabled, touchIdStatus, supported]);
  useEffect(() => {
    // Returning `true` marks the press as handled, so Android's back button can't leave this
    // screen. The cleanup restores it.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, []);

  // Waits until the supported method is known, so the label doesn't change under the user's
  // finger. If none is found, it reads “Continue with Login”.
  const canUnlock = touchIdEnabled && touchIdStatus === 'failed' && !supported.fetching;
  return (
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      backgroundColor="qz-color-surface-sunbeam-end"
    >
      <CVStatusBar config="qz-utility-statusBar-alwaysLight" />
      <GradientSurfaceSunbeam height={2000} />
      <LogoMark size={200} variant="white" />
      {canUnlock && <LockButtons method={supported.authType ?? 'Login'} />}
    </Box>
  );
}
