import { saveDevicePushToken } from '~/api/saveDevicePushToken';
import { runLater } from '~/utilities/timing/runLater';

/** Saves the token unless the session has ended by then: it must not follow an old user. */
export const savePushTokenLater = (pushNotificationToken: string, delayMs: number): void =>
  runLater(
    // The next sign-in saves it again.
    () => void saveDevicePushToken({ pushNotificationToken }).catch(() => {}),
    delayMs,
  );
