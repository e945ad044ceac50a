import { getSsoTokens } from '~/sso/ssoStore';
import { getOnboardingGoals } from '~/state/slices/session/getOnboardingGoals';
import { isNetworkFailure } from './isNetworkFailure';
import { requestJson } from './requestJson';
import { withRetries } from './withRetries';

/**
 * Creates the app's account for the family account that has just signed in. After a network failure it
 * is asked for again: one that was made meanwhile is answered like a new one.
 */
export async function createSSOAccount(): Promise<void> {
  const tokens = await getSsoTokens({ canRefresh: false, operationName: 'createSSOAccount' });
  const headers = { VelmorAccountIdToken: tokens?.idToken ?? '' };
  const { status } = await withRetries(
    () =>
      requestJson<{ status?: string }>('auth/sso/create-app-account', getOnboardingGoals(), {
        headers,
      }),
    { delaysMs: [1000, 3000, 5000], isWorthIt: isNetworkFailure },
  );
  if (status !== 'ok') throw new Error('Something went wrong');
}
