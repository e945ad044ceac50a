import { requestJson } from './requestJson';

/** Joins an app account, proven by the token, to the family account that is signed in. */
export async function linkSSOAccount({ token }: { token: string }): Promise<void> {
  const { status } = await requestJson<{ status?: string }>('auth/sso/link-app-vlr-accounts', {
    token,
  });
  if (status !== 'linked-sso-account') throw new Error('Something went wrong');
}
