import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { push } from '~/platform/push/push';
import type { PushNotificationStatus } from '~/state/slices/session/sessionState';

/** How long to wait before asking again for permission to send notifications: three weeks. */
export const PUSH_NOTIFICATION_REMINDER_DURATION_MS = 21 * 24 * 60 * 60 * 1000;

/** From this API level on (Android 13), notifications need the user's permission. */
export const minAPILevelForAndroidNotificationOptIn = 33;

export const getAndroidAPILevel = (): number => deviceInfo.apiLevel;

export const isEligibleToReceivePushNotificationPrompt = (): boolean =>
  getAndroidAPILevel() >= minAPILevelForAndroidNotificationOptIn;

interface Asked {
  status: PushNotificationStatus;
  /** In milliseconds since the epoch, or 0 if the user was never asked. */
  lastSeen: number;
}

/** Whether the app may ask for permission now. The user is asked at most every three weeks. */
export function shouldAskForNotificationPermission({ status, lastSeen }: Asked): boolean {
  if (status === 'approved') return false;
  if (Date.now() - lastSeen <= PUSH_NOTIFICATION_REMINDER_DURATION_MS) return false;
  return isEligibleToReceivePushNotificationPrompt();
}

export const isPushEnabled = async (): Promise<boolean> =>
  (await push.checkPermission()) === 'granted';
