import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import type { PushNotificationStatus } from '../slices/session/sessionState';

const PUSH_NOTIFICATION_REMINDER_DURATION_MS = 30 * 24 * 3600 * 1000;

/** Android 13: before it, notifications need no permission. */
const MINIMUM_API_LEVEL = 33;

/** Whether the app may offer push notifications now. */
export const shouldAskForNotificationPermission = ({
  status,
  lastSeen,
}: {
  status: PushNotificationStatus;
  /** When an offer was last shown, in ms since the epoch; 0 for never. */
  lastSeen: number;
}): boolean =>
  status !== 'approved' &&
  Date.now() - lastSeen > PUSH_NOTIFICATION_REMINDER_DURATION_MS &&
  deviceInfo.apiLevel >= MINIMUM_API_LEVEL;
