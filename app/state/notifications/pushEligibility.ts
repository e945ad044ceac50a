import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { push } from '~/platform/push/push';
import type { PushNotificationStatus } from '~/state/slices/session/sessionState';

/** Three weeks: often enough to be found, seldom enough not to nag. */
export const PUSH_NOTIFICATION_REMINDER_DURATION_MS = 21 * 24 * 60 * 60 * 1000;

/** From this platform version on, notifications need the user's permission at run time. */
export const minAPILevelForAndroidNotificationOptIn = 33;

export const getAndroidAPILevel = (): number => deviceInfo.apiLevel;

export const isEligibleToReceivePushNotificationPrompt = (): boolean =>
  getAndroidAPILevel() >= minAPILevelForAndroidNotificationOptIn;

interface Asked {
  status: PushNotificationStatus;
  /** 0 for never. */
  lastSeen: number;
}

/** Whether a screen may ask the user to allow notifications now. */
export function shouldAskForNotificationPermission({ status, lastSeen }: Asked): boolean {
  if (status === 'approved') return false;
  if (Date.now() - lastSeen <= PUSH_NOTIFICATION_REMINDER_DURATION_MS) return false;
  return isEligibleToReceivePushNotificationPrompt();
}

export const isPushEnabled = async (): Promise<boolean> =>
  (await push.checkPermission()) === 'granted';
