import { getAnonymousId } from '~/analytics/getAnonymousId';
import { oauth, type InitialSsoData } from './oauth';

export type SsoFlow =
  | { kind: 'signup'; email: string; firstName?: string | undefined; lastName?: string | undefined }
  | { kind: 'login'; email: string };

/** Prepares a sign-in or sign-up on the web pages of the single sign-on service. */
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
