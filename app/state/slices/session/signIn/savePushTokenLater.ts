import { saveDevicePushToken } from '~/api/saveDevicePushToken';
import { runLaterInSession } from '../runLaterInSession';

/** Saves the token unless the session has ended by then: it must not follow an old user. */
export const savePushTokenLater = (pushNotificationToken: string, delayMs: number): void =>
  runLaterInSession(
    // The next sign-in saves it again.
    () => void saveDevicePushToken({ pushNotificationToken }).catch(() => {}),
    delayMs,
  );
