/*
 * Hands a new push token to attribution and to the session state at once, and tries to save it on
 * the service two seconds later. The state gets the token whether or not that save succeeds.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { createBoundAction } from '~/api/createBoundAction';
import { saveDevicePushToken } from '~/api/saveDevicePushToken';
import { SET_PUSH_NOTIFICATION_TOKEN } from '~/api/sessionConstants';
import { attribution } from '~/platform/attribution/attribution';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getCachedTokenState } from '~/sso/ssoStore';
import { logger } from '~/utilities/logger/logger';
import { runLater } from '~/utilities/timing/runLater';

const SAVE_DELAY_MS = 2000;

/**
 * Whether the service will accept a request to save the push token. A user who signed in with a
 * password has no access token, only a session.
 */
function isAuthorized(): boolean {
  const state = getCachedTokenState();
  // With state `none`, a session id is enough; any other state except `valid` is refused even if
  // there is a session.
  return state === 'valid' || (state === 'none' && CarvolinManager.getSessionId() !== null);
}

async function save(pushNotificationToken: string): Promise<void> {
  // Checked after the delay, so a sign-in during those two seconds counts.
  if (!isAuthorized()) {
    logger.warn('No access token when setting push notification token');
    return;
  }
  try {
    await saveDevicePushToken({ pushNotificationToken });
  } catch (error) {
    // Handled here because the caller discards the promise.
    logger.error('Error saving push token to server', { error });
  }
}

export const setPushNotificationToken = createBoundAction(
  SET_PUSH_NOTIFICATION_TOKEN,
  (token: string) => {
    trackEvent('Push Notification Permission Saved');
    attribution.setUninstallToken(token);
    runLater(() => void save(token), SAVE_DELAY_MS);
    return token;
  },
);
