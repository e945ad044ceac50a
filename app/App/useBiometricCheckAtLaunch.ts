import { useEffect } from 'react';
import { getBiometricType } from '~/sso/localAuthentication/getBiometricType';
import { getCurrentEnrollment } from '~/sso/localAuthentication/getCurrentEnrollment';
import { presentTouchId } from '~/sso/localAuthentication/presentTouchId';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { setBiometricType } from '~/state/slices/device/setBiometricType';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';

/** An enrolment that can't be read is no reason to open a locked app. */
async function isEnrollmentGone(): Promise<boolean> {
  try {
    return (await getCurrentEnrollment()) === 'NONE';
  } catch (error) {
    logger.error('error getting biometric type', { error });
    return false;
  }
}

function isLockWanted(): boolean {
  const session = getState_UNSAFE()?.session;
  return Boolean(session?.sessionId && session.touchIdEnabled);
}

async function checkAtLaunch(): Promise<void> {
  setTouchIdStatus('loading');
  const type = await getBiometricType().catch((error: unknown) => {
    logger.error('error getting biometric type', { error });
    return null;
  });
  setBiometricType(type);
  const isLocked = isLockWanted();
  if (type && isLocked) {
    await presentTouchId({
      onTouchIdStatusChange: setTouchIdStatus,
      location: 'App.presentTouchID',
    });
  } else if (!type && (await isEnrollmentGone())) {
    toggleTouchId(false, 'App', 'app_launch');
    setTouchIdStatus('none');
  } else {
    setTouchIdStatus(isLocked ? 'failed' : 'none');
  }
}

/** Asks for the device's unlock once per launch, when the user has chosen it. */
export function useBiometricCheckAtLaunch(): void {
  useEffect(() => {
    checkAtLaunch().catch((error: unknown) => {
      logger.error('Failed to present biometric authentication on app launch', { error });
      setTouchIdStatus(isLockWanted() ? 'failed' : 'none');
    });
  }, []);
}
