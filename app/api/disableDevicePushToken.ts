import { sendJson } from './sendJson';

interface DisableAnswer {
  status: string;
  errors?: Record<string, string>;
}

/** Never fails: the session ends whether or not the service could be told. */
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
