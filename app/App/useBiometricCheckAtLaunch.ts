import { useEffect } from 'react';
import { getBiometricType } from '~/sso/localAuthentication/getBiometricType';
import { getCurrentEnrollment } from '~/sso/localAuthentication/getCurrentEnrollment';
import { presentTouchId } from '~/sso/localAuthentication/presentTouchId';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { setBiometricType } from '~/state/slices/device/setBiometricType';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';

function isLockWanted(): boolean {
  const session = getState_UNSAFE()?.session;
  return Boolean(session?.sessionId && session.touchIdEnabled);
}

async function checkAtLaunch(): Promise<void> {
  setTouchIdStatus('loading');
  const type = await getBiometricType();
  setBiometricType(type);
  const isLocked = isLockWanted();
  if (type && isLocked) {
    await presentTouchId({
      onTouchIdStatusChange: setTouchIdStatus,
      location: 'App.presentTouchID',
    });
  } else if (!type && (await getCurrentEnrollment()) === 'NONE') {
    toggleTouchId(false, 'App', 'app_launch');
    setTouchIdStatus('none');
  } else {
    // Keeps a locked app locked if the device cannot say whether it has an unlock method.
    setTouchIdStatus(isLocked ? 'failed' : 'none');
  }
}

/** When the app starts, asks the user to unlock it if they have enabled the lock. */
export function useBiometricCheckAtLaunch(): void {
  useEffect(() => {
    checkAtLaunch().catch((error: unknown) => {
      logger.error('Failed to present biometric authentication on app launch', { error });
      setTouchIdStatus(isLockWanted() ? 'failed' : 'none');
    });
  }, []);
}
