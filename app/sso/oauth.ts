import * as Crypto from 'expo-crypto';
import { fetchWithTimeout } from '~/api/fetchWithTimeout';
import { getConfig } from '~/config/getConfig';
import { sleepAcrossSessions } from '~/utilities/timing/sleepAcrossSessions';
import type { SsoTokens } from './SsoTokens';
import { TokenParseError } from './TokenParseError';

const CLIENT_ID = 'velmor-money-app';
const TIMEOUT_MS = 10_000;
const RETRY_DELAY_MS = 1000;

/** The data of one sign-in on the web pages of the single sign-on service. */
export interface InitialSsoData {
  loginUrl: string;
  redirectUri: string;
  codeVerifier: string;
}

interface TokenAnswer {
  access_token?: string;
  id_token?: string;
  refresh_token?: string;
  expires_in?: number;
  error?: string;
  error_description?: string;
}

const toUrlSafe = (base64: string): string =>
  base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

async function digest(text: string): Promise<string> {
  const { SHA256 } = Crypto.CryptoDigestAlgorithm;
  const encoding = Crypto.CryptoEncoding.BASE64;
  return toUrlSafe(await Crypto.digestStringAsync(SHA256, text, { encoding }));
}

const createCodeVerifier = (): string =>
  toUrlSafe(btoa(String.fromCharCode(...Crypto.getRandomBytes(32))));

/**
 * Returns the `state` parameter of a sign-in. A callback URL with another `state` is refused,
 * because it belongs to another sign-in.
 */
const getState = (codeVerifier: string): Promise<string> => digest(`state ${codeVerifier}`);

async function readAnswer(response: Response): Promise<TokenAnswer & { status: number }> {
  // These statuses mean that the service is busy or down, not that it refuses the tokens.
  const isUnsettled = response.status >= 500 || [408, 425, 429].includes(response.status);
  const answer = isUnsettled ? null : ((await response.json().catch(() => null)) as unknown);
  if (!answer || typeof answer !== 'object') {
    throw new Error(`The sign-on service gave no answer (status ${response.status})`);
  }
  return { ...answer, status: response.status };
}

async function requestTokens(
  fields: Record<string, string>,
  previous?: SsoTokens,
): Promise<SsoTokens> {
  const issuedAt = Date.now();
  const answer = await fetchWithTimeout(
    `${getConfig('baseSsoUrl')}/token`,
    {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/x-www-form-urlencoded',
      },
      body: new URLSearchParams({ client_id: CLIENT_ID, ...fields }).toString(),
    },
    TIMEOUT_MS,
    readAnswer,
  );
  const { access_token: accessToken, expires_in: lifetimeSeconds } = answer;
  const idToken = answer.id_token ?? previous?.idToken;
  if (answer.status !== 200 || !accessToken || !idToken || !Number.isFinite(lifetimeSeconds)) {
    throw new TokenParseError(
      answer.error ?? 'invalid_response',
      answer.error_description ?? `Status ${answer.status}`,
    );
  }
  return {
    accessToken,
    idToken,
    // The service may keep the old refresh token valid instead of sending a new one.
    refreshToken: answer.refresh_token ?? previous?.refreshToken ?? null,
    issuedAt,
    expiresAt: issuedAt + Number(lifetimeSeconds) * 1000,
    originalTokenIssuedAt: previous?.originalTokenIssuedAt ?? issuedAt,
  };
}

/**
 * Requests tokens from the single sign-on service: first with the OAuth code of a sign-in (with
 * PKCE), later with refresh tokens.
 */
export const oauth = {
  async generateInitialSsoData({
    email,
    extraQueryParams,
  }: {
    email: string;
    extraQueryParams: Record<string, string>;
  }): Promise<InitialSsoData> {
    const baseUrl = getConfig('baseSsoUrl');
    const redirectUri = `${baseUrl}/callback`;
    const codeVerifier = createCodeVerifier();
    const query = new URLSearchParams({
      response_type: 'code',
      client_id: CLIENT_ID,
      redirect_uri: redirectUri,
      scope: 'openid profile email offline_access',
      code_challenge: await digest(codeVerifier),
      code_challenge_method: 'S256',
      state: await getState(codeVerifier),
      login_hint: email,
      ...extraQueryParams,
    });
    return { loginUrl: `${baseUrl}/authorize?${query.toString()}`, redirectUri, codeVerifier };
  },

  async getSsoTokensAfterLogin({
    callbackUrlWithCode,
    codeVerifier,
  }: {
    callbackUrlWithCode: string;
    codeVerifier: string;
  }): Promise<SsoTokens> {
    const [redirectUri = '', query = ''] = callbackUrlWithCode.split(/[?#]/);
    const parameters = new URLSearchParams(query);
    const code = parameters.get('code');
    if (parameters.get('state') !== (await getState(codeVerifier))) {
      throw new TokenParseError('invalid_state', 'The callback belongs to another attempt');
    }
    if (!code) throw new TokenParseError('invalid_callback', 'The callback has no code');
    return requestTokens({
      grant_type: 'authorization_code',
      code,
      code_verifier: codeVerifier,
      redirect_uri: redirectUri,
    });
  },

  async refreshAccessToken(tokens: SsoTokens): Promise<SsoTokens> {
    const { refreshToken } = tokens;
    if (!refreshToken) throw new TokenParseError('invalid_grant', 'There is no refresh token');
    const request = () =>
      requestTokens({ grant_type: 'refresh_token', refresh_token: refreshToken }, tokens);
    try {
      return await request();
    } catch (error) {
      if (error instanceof TokenParseError) throw error;
      // Tries a second time, because all waiting requests need the new token, and most network
      // failures are short.
      await sleepAcrossSessions(RETRY_DELAY_MS);
      return request();
    }
  },
};
