import { forgetUser } from '~/analytics/forgetUser';
import { createBoundAction } from '~/api/createBoundAction';
import { disableDevicePushToken } from '~/api/disableDevicePushToken';
import { logout } from '~/api/logout';
import { RESET_SESSION } from '~/api/sessionConstants';
import { localFiles } from '~/platform/localFiles/localFiles';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { push } from '~/platform/push/push';
import { supportChat } from '~/platform/supportChat/supportChat';
import { webCookies } from '~/platform/webCookies/webCookies';
import { resetFasterLoginTraits } from '~/sso/localAuthentication/resetFasterLoginTraits';
import { clearSsoTokens } from '~/sso/ssoStore';
import { resetSessionAtoms } from '~/state/atoms/resetSessionAtoms';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { resetStoresOnLogout } from '~/state/stores/resetStoresOnLogout';
import { logger } from '~/utilities/logger/logger';

const dispatchReset = createBoundAction<string>(RESET_SESSION);

/** Runs one step of signing out. If it fails, the other steps must still delete the user's data. */
function attempt(step: () => unknown): void {
  const report = (error: unknown) => logger.warn('Error ending the session', { error });
  try {
    Promise.resolve(step()).catch(report);
  } catch (error) {
    report(error);
  }
}

/**
 * Signs the user out. The requests to the service come first, because they need the session and the
 * token that are deleted below.
 */
export function endSession(reason: string): void {
  const pushNotificationToken = getState_UNSAFE()?.session.pushNotificationToken;
  if (pushNotificationToken) attempt(() => disableDevicePushToken({ pushNotificationToken }));
  attempt(logout);
  attempt(clearSsoTokens);
  attempt(CarvolinManager.handleSessionInvalidated);
  dispatchReset(reason);
  // Without a signed-in user, there is nothing to unlock.
  setTouchIdStatus('none');
  attempt(resetStoresOnLogout);
  attempt(resetSessionAtoms);
  attempt(localFiles.removeAll);
  // Deletes the cookies, so that the next user is not signed in to web pages as this user.
  attempt(webCookies.clear);
  attempt(resetFasterLoginTraits);
  attempt(forgetUser);
  // Removes the number on the app's icon, because anyone who holds the phone can see it.
  attempt(() => push.setBadgeCount(0));
  attempt(() => supportChat.logout());
}
