import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getStoreAsync } from '~/state/store/getStoreAsync';
import { getCachedTokenState, getSsoTokensSynchronous, refreshAndGetSsoTokens } from './ssoStore';
import type { SsoTokens } from './SsoTokens';
import { TokenRefreshError } from './TokenRefreshError';

type Headers = Record<string, string>;

/** Headers whose token is the fruit of a refusal. Refused as well, it is not worth another one. */
const renewed = new WeakSet<Headers>();
/** That token. Many requests are refused at once, and each would have the next one refreshed. */
let renewedToken: string | undefined;

async function mayRefresh({ accessToken }: SsoTokens): Promise<boolean> {
  const state = getCachedTokenState();
  // The service refuses what looks valid here when this phone's clock has been set back.
  if (state !== 'expired') return state === 'valid' && accessToken !== renewedToken;
  const { touchIdEnabled, rememberMeEnabled } = (await getStoreAsync()).getState().session;
  return touchIdEnabled || rememberMeEnabled;
}

/**
 * With which headers a refused request is worth another try: those that it was sent with, and the
 * token that holds now. Null where the refusal stands, and with it the end of the session. Raises a
 * `TokenRefreshError` while the token can't be refreshed: then nobody knows yet.
 */
export async function renewAuthorization(sent: Headers): Promise<Headers | null> {
  const sessionId = CarvolinManager.getSessionId();
  // Who has signed in since is not meant by it.
  if (!sessionId || sent['X-Carvolin-Session'] !== sessionId) return null;
  const withToken = (token: string) => ({ ...sent, Authorization: `Bearer ${token}` });

  const present = getSsoTokensSynchronous();
  if (!present) return null;
  const isPresent = sent['Authorization'] === withToken(present.accessToken).Authorization;
  if (!isPresent && getCachedTokenState() === 'valid') return withToken(present.accessToken);
  if (renewed.has(sent) || !(await mayRefresh(present))) return null;

  const result = await refreshAndGetSsoTokens({ from: 'refused-request' });
  if (result.success) {
    renewedToken = result.tokens.accessToken;
    const headers = withToken(renewedToken);
    renewed.add(headers);
    return headers;
  }
  // In the words of a request without an answer, which is what it is to the user.
  if (result.shouldRetry) throw new TokenRefreshError('Network request failed', 'UNREACHABLE');
  return null;
}
