import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getStoreAsync } from '~/state/store/getStoreAsync';
import { getCachedTokenState, getSsoTokensSynchronous, refreshAndGetSsoTokens } from './ssoStore';
import type { SsoTokens } from './SsoTokens';
import { TokenRefreshError } from './TokenRefreshError';

type Headers = Record<string, string>;

/**
 * Headers whose token was refreshed after a refusal. If the service refuses them, too, another
 * refresh would not help.
 */
const renewed = new WeakSet<Headers>();
/**
 * The last token that was refreshed after a refusal. Many requests may be refused at once, and only
 * the first one must refresh the token.
 */
let renewedToken: string | undefined;

async function mayRefresh({ accessToken }: SsoTokens): Promise<boolean> {
  const state = getCachedTokenState();
  // A refused token can look valid if this phone's clock was set back, so it can be refreshed, too.
  if (state !== 'expired') return state === 'valid' && accessToken !== renewedToken;
  const { touchIdEnabled, rememberMeEnabled } = (await getStoreAsync()).getState().session;
  return touchIdEnabled || rememberMeEnabled;
}

/**
 * Returns the headers for another try of a refused request: the same ones, with the current access
 * token. Returns null if the refusal is final, which ends the session. Throws a `TokenRefreshError`
 * if the token can't be refreshed at the moment.
 */
export async function renewAuthorization(sent: Headers): Promise<Headers | null> {
  const sessionId = CarvolinManager.getSessionId();
  // The request belongs to an earlier session.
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
