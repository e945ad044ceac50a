import { sendJson } from './sendJson';

interface DisableAnswer {
  status: string;
  errors?: Record<string, string>;
}

/**
 * Stops push notifications to this device when the user signs out. Returns an error instead of
 * throwing, because the user is signed out in any case.
 */
export async function disableDevicePushToken({
  pushNotificationToken,
}: {
  pushNotificationToken: string;
}): Promise<DisableAnswer> {
  try {
    const response = await sendJson('api/device-tokens/disable-token', {
      token: pushNotificationToken,
      device_type: 'android',
    });
    return (await response.json()) as DisableAnswer;
  } catch {
    return { status: 'error', errors: { name: 'Internal error please try again later' } };
  }
}
