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

/** One failing step must not keep the others from forgetting the user. */
function attempt(step: () => unknown): void {
  const report = (error: unknown) => logger.warn('Error ending the session', { error });
  try {
    Promise.resolve(step()).catch(report);
  } catch (error) {
    report(error);
  }
}

/**
 * Signs the user out. The service is told first, since those calls need the session and the token
 * that are gone a moment later; nobody waits for its answer.
 */
export function endSession(reason: string): void {
  const pushNotificationToken = getState_UNSAFE()?.session.pushNotificationToken;
  if (pushNotificationToken) attempt(() => disableDevicePushToken({ pushNotificationToken }));
  attempt(logout);
  attempt(clearSsoTokens);
  attempt(CarvolinManager.handleSessionInvalidated);
  dispatchReset(reason);
  // With nobody signed in there is nothing to unlock.
  setTouchIdStatus('none');
  attempt(resetStoresOnLogout);
  attempt(resetSessionAtoms);
  attempt(localFiles.removeAll);
  // A partner's page, or the sign-on pages, would greet the next user as this one.
  attempt(webCookies.clear);
  attempt(resetFasterLoginTraits);
  attempt(forgetUser);
  // The app's icon is in sight of whoever holds the phone.
  attempt(() => push.setBadgeCount(0));
  attempt(() => supportChat.logout());
}
