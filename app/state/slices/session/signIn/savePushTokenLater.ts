import { saveDevicePushToken } from '~/api/saveDevicePushToken';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';

/** Saves the token unless the session has ended by then: it must not follow an old user. */
export function savePushTokenLater(pushNotificationToken: string, delayMs: number): void {
  const sessionId = CarvolinManager.getSessionId();
  setTimeout(() => {
    if (CarvolinManager.getSessionId() !== sessionId) return;
    // The next sign-in saves it again.
    saveDevicePushToken({ pushNotificationToken }).catch(() => {});
  }, delayMs);
}
