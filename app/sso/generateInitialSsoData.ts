import { getAnonymousId } from '~/analytics/getAnonymousId';
import { oauth, type InitialSsoData } from './oauth';

export type SsoFlow =
  | { kind: 'signup'; email: string; firstName?: string | undefined; lastName?: string | undefined }
  | { kind: 'login'; email: string };

/**
 * Returns the URL of the web page where the user signs in or signs up. Also returns the secret that
 * `handleOauthWebviewCallback` needs afterwards.
 */
export async function generateInitialSsoData({
  flow,
  darkMode,
}: {
  flow: SsoFlow;
  darkMode?: boolean;
}): Promise<InitialSsoData> {
  const anonymousId = await getAnonymousId();
  return oauth.generateInitialSsoData({
    email: flow.email,
    extraQueryParams: {
      ...(flow.kind === 'signup' && {
        screen_hint: 'signup',
        'ext-firstName': flow.firstName ?? '',
        'ext-lastName': flow.lastName ?? '',
      }),
      'ext-anonymousId': anonymousId,
      ...(darkMode && { 'ext-darkModeEnabled': 'true' }),
    },
  });
}
