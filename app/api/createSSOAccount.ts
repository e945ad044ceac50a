import { getSsoTokens } from '~/sso/ssoStore';
import { getOnboardingGoals } from '~/state/slices/session/getOnboardingGoals';
import { ApiError } from './ApiError';
import { isNetworkFailure } from './isNetworkFailure';
import { requestJson } from './requestJson';
import { withRetries } from './withRetries';

/**
 * Whether the failure is probably temporary, such as a lost connection or a restart of the service.
 */
const isWorthAnotherTry = (error: unknown): boolean =>
  error instanceof ApiError ? error.statusCode > 500 : isNetworkFailure(error);

/**
 * Creates an account of this app for the Velmor account that has just signed in. The request can be
 * repeated safely, because the service does not create a second account.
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
