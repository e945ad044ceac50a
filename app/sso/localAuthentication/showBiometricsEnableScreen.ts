import { navigateRoot } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { TOUCH_ID_STATUSES } from '~/state/slices/appState/appStateReducer';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { getSupportedAuthenticationType } from './getSupportedAuthenticationType';
import { isFasterLoginEnabled } from './isFasterLoginEnabled';
import { presentTouchId } from './presentTouchId';
import { toggleTouchId } from './toggleTouchId';

/**
 * Offers to unlock the app with biometrics or the device's passcode, and waits for the user's
 * decision.
 */
export async function showBiometricsEnableScreen({
  pageName,
}: {
  pageName: string;
}): Promise<'enabled' | 'not-available' | 'skipped'> {
  if (isFasterLoginEnabled()) return 'enabled';
  const supportedAuthenticationType = await getSupportedAuthenticationType();
  if (!supportedAuthenticationType) {
    toggleTouchId(false, pageName, 'not_supported');
    return 'not-available';
  }
  const isWanted = await new Promise<boolean>((onContinue) => {
    void navigateRoot(Route.Authentication_EnableBiometrics, {
      supportedAuthenticationType,
      onContinue,
    });
  });
  if (!isWanted) {
    toggleTouchId(false, pageName, 'not_enabled');
    return 'skipped';
  }
  const isPassed = await presentTouchId({
    onTouchIdStatusChange: setTouchIdStatus,
    location: 'showBiometricsEnabledScreen',
  });
  toggleTouchId(isPassed, pageName, 'verified');
  // Resets the status "failed", because the app lock must not start with it if the user turns the
  // lock on later.
  if (!isPassed) setTouchIdStatus(TOUCH_ID_STATUSES.NONE);
  return isPassed ? 'enabled' : 'skipped';
}
