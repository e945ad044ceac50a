import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getStoreAsync } from '~/state/store/getStoreAsync';
import { getCachedTokenState, getSsoTokensSynchronous, refreshAndGetSsoTokens } from './ssoStore';
import type { SsoTokens } from './SsoTokens';
import { TokenRefreshError } from './TokenRefreshError';

type Headers = Record<string, string>;

/**
 * The headers that `renewAuthorization` has returned after a refresh. If the service refuses these
 * headers, too, the request fails, because another refresh would not help.
 */
const renewed = new WeakSet<Headers>();
/**
 * The last access token that replaced a refused one. If the service refuses this token before it
 * expires, the request fails, because another refresh would not help.
 */
let renewedToken: string | undefined;

async function mayRefresh({ accessToken }: SsoTokens): Promise<boolean> {
  const state = getCachedTokenState();
  // A refused token may be refreshed even if it looks valid, because the phone's clock may have
  // been set back.
  if (state !== 'expired') return state === 'valid' && accessToken !== renewedToken;
  const { touchIdEnabled, rememberMeEnabled } = (await getStoreAsync()).getState().session;
  return touchIdEnabled || rememberMeEnabled;
}

/**
 * Returns headers with a newer access token, so that a refused request can be sent again. Returns
 * null if that would not help. Throws a `TokenRefreshError` if the token can't be refreshed at the
 * moment.
 */
export async function renewAuthorization(sent: Headers): Promise<Headers | null> {
  const sessionId = CarvolinManager.getSessionId();
  // Does not repeat a request of an earlier session, because another user may have signed in since.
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
  // Uses the message of a network failure, so that `isNetworkFailure` recognizes the error.
  if (result.shouldRetry) throw new TokenRefreshError('Network request failed', 'UNREACHABLE');
  return null;
}
