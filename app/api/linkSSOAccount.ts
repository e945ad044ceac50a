import { requestJson } from './requestJson';

/** Links the app account that `token` belongs to with the signed-in Velmor account. */
export async function linkSSOAccount({ token }: { token: string }): Promise<void> {
  const { status } = await requestJson<{ status?: string }>('auth/sso/link-app-vlr-accounts', {
    token,
  });
  if (status !== 'linked-sso-account') throw new Error('Something went wrong');
}
