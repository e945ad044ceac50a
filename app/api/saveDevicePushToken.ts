/*
 * Sends this device's push token to the service for the current session; the response status is
 * not checked.
 */
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { sendJson } from './sendJson';

export async function saveDevicePushToken({
  pushNotificationToken,
}: {
  pushNotificationToken: string;
}): Promise<void> {
  await sendJson('api/device-tokens/save', {
    token: pushNotificationToken,
    device_type: 'android',
    deviceUniqueId: deviceInfo.uniqueId,
  });
}
