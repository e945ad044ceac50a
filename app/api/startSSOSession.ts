import { trackEvent } from '~/analytics/trackEvent';
import { sleep } from '~/utilities/timing/sleep';
import { getDeviceCarrier } from './getDeviceCarrier';
import { sendJson } from './sendJson';
import type { SignInAnswer } from './SignInAnswer';
import { withErrorHandling } from './withErrorHandling';

const RETRY_DELAYS_MS = [250, 750];

/** Begins the app's session for the tokens in memory; tries three times. */
export async function startSSOSession({
  userCreated,
}: {
  userCreated: boolean;
}): Promise<SignInAnswer> {
  const body = { deviceCarrier: await getDeviceCarrier(), userCreated };
  for (let attemptNumber = 1; ; attemptNumber += 1) {
    if (attemptNumber > 1) {
      trackEvent('Authentication Retrying sso-start-session', { attemptNumber });
    }
    try {
      const response = await withErrorHandling(sendJson('auth/sso/start-sso-session', body));
      return (await response.json()) as SignInAnswer;
    } catch (error) {
      const delay = RETRY_DELAYS_MS[attemptNumber - 1];
      if (delay === undefined) throw error;
      await sleep(delay);
    }
  }
}
