/*
 * Adapts `expo-notifications` to the app's push interface, reducing its permission details to
 * three states and returning the device token as text.
 */
import { applicationId } from 'expo-application';
import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import type { Push, PushPermission } from './types';

const toPermission = ({
  granted,
  canAskAgain,
}: Notifications.NotificationPermissionsStatus): PushPermission => {
  if (granted) return 'granted';
  // For example, a refusal with `canAskAgain` false gives "blocked": another request would show no
  // prompt, so the user has to change the system settings.
  return canAskAgain ? 'denied' : 'blocked';
};

export const push: Push = {
  checkPermission: async () => toPermission(await Notifications.getPermissionsAsync()),
  requestPermission: async () => toPermission(await Notifications.requestPermissionsAsync()),
  getDevicePushToken: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  setPresentation: (presentation, onError) =>
    Notifications.setNotificationHandler({
      // Each notification gets this same presentation until another `setPresentation` call
      // replaces the handler.
      handleNotification: async () => presentation,
      handleError: (_notificationId, error) => onError(error),
    }),
  // The extra names the app whose notification settings Android opens.
  openNotificationSettings: () =>
    Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
    ]),
  // Awaits the call without returning its result, so callers learn only when it has finished or
  // failed.
  setBadgeCount: async (count) => {
    await Notifications.setBadgeCountAsync(count);
  },
};
