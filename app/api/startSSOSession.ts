import { trackEvent } from '~/analytics/trackEvent';
import { getDeviceCarrier } from './getDeviceCarrier';
import { requestJson } from './requestJson';
import type { SignInAnswer } from './SignInAnswer';
import { withRetries } from './withRetries';

/**
 * Starts a session for the Velmor account whose sign-in tokens are in memory. Tries up to three
 * times.
 */
export async function startSSOSession({
  userCreated,
}: {
  userCreated: boolean;
}): Promise<SignInAnswer> {
  const body = { deviceCarrier: await getDeviceCarrier(), userCreated };
  return withRetries(
    (attemptNumber) => {
      if (attemptNumber > 1) {
        trackEvent('Authentication Retrying sso-start-session', { attemptNumber });
      }
      return requestJson<SignInAnswer>('auth/sso/start-sso-session', body);
    },
    { delaysMs: [250, 750] },
  );
}
