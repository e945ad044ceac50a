import { getSsoTokens } from '~/sso/ssoStore';
import { getOnboardingGoals } from '~/state/slices/session/getOnboardingGoals';
import { requestJson } from './requestJson';

/** Creates the app's account for the family account that has just signed in. */
export async function createSSOAccount(): Promise<void> {
  const tokens = await getSsoTokens({ canRefresh: false, operationName: 'createSSOAccount' });
  const { status } = await requestJson<{ status?: string }>(
    'auth/sso/create-app-account',
    getOnboardingGoals(),
    { headers: { VelmorAccountIdToken: tokens?.idToken ?? '' } },
  );
  if (status !== 'ok') throw new Error('Something went wrong');
}
