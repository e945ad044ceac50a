/*
 * Tests the OAuth requests against a mocked `fetch`, from the sign-in URL to the exchange of the
 * code and the refresh of the tokens. The sign-in tests read the generated URL and the form fields
 * that were sent. The refresh tests run on fake timers and check two things: whether a failure is
 * final, which a `TokenParseError` signals, and how many requests were made.
 */
import { createHash } from 'node:crypto';
import { generateInitialSsoData } from './generateInitialSsoData';
import { oauth } from './oauth';
import type { SsoTokens } from './SsoTokens';
import { TokenParseError } from './TokenParseError';

const ANSWER = { access_token: 'new', id_token: 'identity', refresh_token: 'next', expires_in: 60 };
/**
 * Differs from `ANSWER` in each token, so that a result shows which values were replaced and which
 * were kept.
 */
const TOKENS: SsoTokens = {
  accessToken: 'old',
  idToken: 'old identity',
  refreshToken: 'refresh',
  issuedAt: 0,
  expiresAt: 1,
  originalTokenIssuedAt: 5,
};

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
globalThis.fetch = fetchMock as typeof fetch;

/**
 * Returns a function that builds a new `Response` for each call, because a body can be read only
 * once and a retry needs its own.
 */
const json =
  (body: unknown, status = 200) =>
  async () =>
    new Response(JSON.stringify(body), { status });
const sentFields = (call: number) =>
  Object.fromEntries(new URLSearchParams(fetchMock.mock.calls[call]?.[1].body as string));

beforeEach(() => fetchMock.mockReset());

/**
 * The plus sign, the ampersand and the "ë" would arrive changed if the URL were not encoded
 * correctly.
 */
const start = () =>
  oauth.generateInitialSsoData({
    email: 'o+neil@example.com',
    extraQueryParams: { screen_hint: 'signup', 'ext-firstName': 'Zoë & co' },
  });

test('a sign-in does not accept the callback of another sign-in', async () => {
  const attempt = await start();
  const query = Object.fromEntries(new URL(attempt.loginUrl).searchParams);
  // Computes the expected challenge with Node's own SHA-256, independently of the code under test.
  expect(query).toMatchObject({
    code_challenge: createHash('sha256').update(attempt.codeVerifier).digest('base64url'),
    code_challenge_method: 'S256',
    redirect_uri: attempt.redirectUri,
    login_hint: 'o+neil@example.com',
    'ext-firstName': 'Zoë & co',
  });
  expect(attempt.loginUrl).not.toContain(attempt.codeVerifier);

  fetchMock.mockImplementation(json(ANSWER));
  const callback = `${attempt.redirectUri}?${new URLSearchParams({ code: 'c+1', state: query['state'] ?? '' }).toString()}`;
  const tokens = await oauth.getSsoTokensAfterLogin({
    callbackUrlWithCode: callback,
    codeVerifier: attempt.codeVerifier,
  });
  expect(tokens).toMatchObject({ accessToken: 'new', idToken: 'identity', refreshToken: 'next' });
  // The service counts in seconds and the app in milliseconds: 60 * 1000 = 60,000. At a first
  // sign-in, `originalTokenIssuedAt` equals `issuedAt`.
  expect(tokens.expiresAt - tokens.originalTokenIssuedAt).toBe(60_000);
  expect(sentFields(0)).toMatchObject({
    grant_type: 'authorization_code',
    code: 'c+1',
    code_verifier: attempt.codeVerifier,
    redirect_uri: attempt.redirectUri,
  });

  // Another attempt has another verifier and thus another `state`. The old callback is refused
  // before anything is sent, so the count below stays at the one request from above.
  const other = await start();
  await expect(
    oauth.getSsoTokensAfterLogin({
      callbackUrlWithCode: callback,
      codeVerifier: other.codeVerifier,
    }),
  ).rejects.toThrow('invalid_state');
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

// Null means that the parameter is missing from the URL, not that it is empty.
test.each([
  [{ kind: 'login' }, false, [null, null, null]],
  [{ kind: 'signup', firstName: 'Zoë' }, true, ['signup', 'Zoë', 'true']],
] as const)(
  'the sign-in URL contains the email address and, if given, the first name and dark mode (case %#)',
  async (flow, darkMode, expected) => {
    const { loginUrl } = await generateInitialSsoData({
      flow: { ...flow, email: 'zoe@example.com' },
      darkMode,
    });
    const query = new URL(loginUrl).searchParams;
    const names = ['screen_hint', 'ext-firstName', 'ext-darkModeEnabled'];
    expect(names.map((name) => query.get(name))).toEqual(expected);
    expect(query.get('login_hint')).toBe('zoe@example.com');
  },
);

describe('refreshing the tokens', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Catches the error at once, so that the rejection is handled while the timers advance. The 30
  // seconds cover the longest course: two timeouts of 10 seconds and the pause of one second
  // between them.
  const refresh = async () => {
    const result = oauth.refreshAccessToken(TOKENS).catch((error: unknown) => error);
    await jest.advanceTimersByTimeAsync(30_000);
    return result;
  };

  test('without a refresh token, the app does not ask the service for new tokens', async () => {
    const refresh = oauth.refreshAccessToken({ ...TOKENS, refreshToken: '' });
    await expect(refresh).rejects.toBeInstanceOf(TokenParseError);
    expect(fetchMock).not.toHaveBeenCalled();
  });

  test('if the service returns only a new access token, the app keeps its other tokens', async () => {
    fetchMock.mockImplementation(json({ access_token: 'new', expires_in: 60 }));
    expect(await refresh()).toMatchObject({
      accessToken: 'new',
      idToken: 'old identity',
      refreshToken: 'refresh',
      originalTokenIssuedAt: 5,
    });
  });

  // Never answers by itself and rejects only when the caller aborts the request, which is how a
  // timeout shows.
  const noAnswer = (_: string, { signal }: RequestInit) =>
    new Promise<Response>((_resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });

  // The last two columns tell whether the error is a `TokenParseError` and how many requests are
  // expected. A 400 with an error code is a clear refusal, so there is one request. A 503 or a
  // body that is not JSON says nothing about the tokens, so there are two.
  test.each([
    ['fails for good after a refusal', json({ error: 'invalid_grant' }, 400), true, 1],
    ['fails for good after a response without tokens', json({}), true, 1],
    [
      'is tried twice if the service is unavailable',
      json({ error: 'temporarily_unavailable' }, 503),
      false,
      2,
    ],
    [
      'is tried twice if a public network returns its login page',
      async () => new Response('<html>'),
      false,
      2,
    ],
    ['is tried twice if there is no response', noAnswer, false, 2],
  ])('refreshing the tokens %s', async (_, reply, isFinal, requests) => {
    fetchMock.mockImplementation(reply);
    const error = await refresh();
    expect(error).toBeInstanceOf(Error);
    expect(error instanceof TokenParseError).toBe(isFinal);
    expect(fetchMock).toHaveBeenCalledTimes(requests);
  });

  test('refreshing the tokens succeeds on the second try after a lost connection', async () => {
    fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    fetchMock.mockImplementation(json(ANSWER));
    expect(await refresh()).toMatchObject({ accessToken: 'new' });
  });
});
