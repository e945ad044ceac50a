import { getSsoTokens } from '~/sso/ssoStore';
import { getOnboardingGoals } from '~/state/slices/session/getOnboardingGoals';
import { ApiError } from './ApiError';
import { isNetworkFailure } from './isNetworkFailure';
import { requestJson } from './requestJson';
import { withRetries } from './withRetries';

/** The request was lost, or something in between has answered for a service that restarts. */
const isWorthAnotherTry = (error: unknown): boolean =>
  error instanceof ApiError ? error.statusCode > 500 : isNetworkFailure(error);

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
    { delaysMs: [1000, 3000, 5000], isWorthIt: isWorthAnotherTry },
  );
  if (status !== 'ok') throw new Error('Something went wrong');
}
