/*
 * Wraps `challenge` with status reports for the caller and an analytics event about the outcome.
 * The caller hears that the prompt is presented, then either "none" or "failed".
 */
import { trackEvent } from '~/analytics/trackEvent';
import { TOUCH_ID_STATUSES, type TouchIdStatus } from '~/state/slices/appState/appStateReducer';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { challenge, type ChallengeOptions } from './challenge';
import { getSupportedAuthenticationType } from './getSupportedAuthenticationType';

interface Options extends ChallengeOptions {
  onTouchIdStatusChange: (status: TouchIdStatus) => void;
}

/** Shows the unlock prompt and reports its status. Returns whether the user unlocked the app. */
export async function presentTouchId({
  onTouchIdStatusChange,
  promptMessage,
  location,
}: Options): Promise<boolean> {
  onTouchIdStatusChange(TOUCH_ID_STATUSES.PRESENTED);
  // The method and the setting are read before the prompt, so the event describes the situation in
  // which the user was asked.
  const method = await getSupportedAuthenticationType();
  const biometricsEnabled = getState_UNSAFE()?.session.touchIdEnabled ?? false;
  const isPassed = await challenge({ promptMessage, location });
  // An error in the prompt also arrives here as false and counts as a failure.
  onTouchIdStatusChange(isPassed ? TOUCH_ID_STATUSES.NONE : TOUCH_ID_STATUSES.FAILED);
  trackEvent(isPassed ? 'Biometrics success' : 'Biometrics failed', {
    method,
    biometricsAvailable: method !== null,
    biometricsEnabled,
  });
  return isPassed;
}
