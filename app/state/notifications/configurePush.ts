/*
 * Sets how notifications look while the app is open, then brings the stored push token and status
 * in line with the phone. The second part runs in the background, so `configurePush` returns
 * before it is done.
 */
import { push } from '~/platform/push/push';
import { fetchPushEnabledStatus } from '~/state/slices/session/fetchPushEnabledStatus';
import { setPushNotificationStatus } from '~/state/slices/session/setPushNotificationStatus';
import { setPushNotificationToken } from '~/state/slices/session/setPushNotificationToken';
import { logger } from '~/utilities/logger/logger';
import { isEligibleToReceivePushNotificationPrompt, isPushEnabled } from './pushEligibility';

async function hydratePushTokenAndStatus(): Promise<void> {
  try {
    // Below API level 33 no permission is needed, so the phone is not even asked. If a needed
    // permission is missing, token and status stay as they are.
    if (!isEligibleToReceivePushNotificationPrompt() || (await isPushEnabled())) {
      setPushNotificationToken(await push.getDevicePushToken());
      setPushNotificationStatus('approved');
    }
  } catch (error) {
    logger.error('configurePush - Unable to set push notification state', { error });
  }
  // Outside the `try`, so it also runs after a failure or without permission.
  await fetchPushEnabledStatus();
}

/** Shows notifications while the app is open, and updates the device's push token. */
export function configurePush(): void {
  push.setPresentation(
    {
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: true,
    },
    (error) => logger.error('Push notification error', { error }),
  );
  void hydratePushTokenAndStatus();
}
