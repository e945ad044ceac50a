/*
 * Tests how access tokens reach requests and what happens when they expire or are refused. The
 * store, the token storage and the header functions work together here, while `fetch`, the token
 * refresh, the network and the device are replaced. Tests first choose how the user stays signed
 * in, then store tokens of a given age, then act and check the token, the outcome or the number of
 * refreshes. The store and the modules are shared by all tests, so `beforeEach` puts back the
 * tokens, the fakes and the mocked refresh.
 */
import { gql, type CombinedError } from '@urql/core';
import { isNetworkFailure } from '~/api/isNetworkFailure';
import { sendJson } from '~/api/sendJson';
import { configureGraphQL } from '~/graphql/configureGraphQL';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo.fake';
import { getUserAgent } from '~/platform/deviceInfo/getUserAgent';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager.fake';
import { changeNetwork, network } from '~/platform/network/network.fake';
import { LOGIN_EMAIL_COMPLETE, TOGGLE_REMEMBER_ME, TOGGLE_TOUCH_ID } from '~/api/sessionConstants';
import { getStore } from '~/state/store/getStore';
import { loadStore } from '~/state/store/loadStore';
import { getAccessToken } from './getAccessToken';
import { getApiHttpHeaders } from './getApiHttpHeaders';
import { getCarvolinHttpHeaders } from './getCarvolinHttpHeaders';
import { initializeSso } from './initializeSso';
import { writeSsoTokensToKeychain } from './keychain';
import { oauth } from './oauth';
import { onAppOpen } from './onAppOpen';
import { renewAuthorization } from './renewAuthorization';
import {
  clearSsoTokens,
  getCachedTokenState,
  getSsoTokens,
  getSsoTokensSynchronous,
  refreshAndGetSsoTokens,
  storeSsoTokens,
} from './ssoStore';
import type { SsoTokens } from './SsoTokens';
import { TokenParseError } from './TokenParseError';

jest.mock('~/analytics/forgetUser', () => ({ forgetUser: jest.fn() }));
// Replaces the whole object, so only `refreshAccessToken` exists on `oauth` in these tests.
jest.mock('./oauth', () => ({ oauth: { refreshAccessToken: jest.fn() } }));

const HOUR = 3600_000;
/**
 * `expiresIn` is relative to now, and the lifetime is one hour in each case. With -1, the token
 * expired a millisecond ago and was issued an hour before that.
 */
const makeTokens = (accessToken: string, expiresIn: number): SsoTokens => ({
  accessToken,
  idToken: 'identity',
  refreshToken: 'refresh',
  issuedAt: Date.now() + expiresIn - HOUR,
  expiresAt: Date.now() + expiresIn,
  originalTokenIssuedAt: Date.now(),
});

/**
 * Sets both settings each time, so that a choice from an earlier test can't remain: true means
 * "Remember Me", `'by the lock'` means touch id, and false means neither.
 */
const keepSignedIn = (isKept: boolean | 'by the lock') => {
  getStore().dispatch({ type: TOGGLE_REMEMBER_ME, payload: isKept === true });
  getStore().dispatch({ type: TOGGLE_TOUCH_ID, payload: isKept === 'by the lock' });
};

beforeAll(() => loadStore(getStore()));

beforeEach(async () => {
  globalThis.fetch = jest.fn(async () => new Response('{}'));
  network.reset();
  CarvolinManager.reset();
  getStore().dispatch({ type: TOGGLE_TOUCH_ID, payload: false });
  await clearSsoTokens();
  jest.mocked(oauth.refreshAccessToken).mockReset();
  // `mockReset` also removes the implementation, so the default must be set again after it.
  jest.mocked(oauth.refreshAccessToken).mockImplementation(async () => makeTokens('fresh', HOUR));
});

describe('getAccessToken', () => {
  // The columns are: how the user stays signed in, whether the phone is online, the remaining
  // lifetime, and the expected token or error code.
  test.each([
    [
      'cannot be used offline if the user stays signed in, even if it is valid',
      true,
      false,
      HOUR,
      'DEVICE_OFFLINE',
    ],
    ['is refreshed if it has expired and the user stays signed in', true, true, -1, 'fresh'],
    [
      'is refreshed if it has expired and the user unlocks the app with biometrics',
      'by the lock',
      true,
      -1,
      'fresh',
    ],
    ['is used offline if the user does not stay signed in', false, false, HOUR, 'token'],
    ['is missing if it has expired and the user does not stay signed in', false, true, -1, null],
  ] as const)('the access token %s', async (_, isKept, isOnline, expiresIn, answer) => {
    keepSignedIn(isKept);
    if (!isOnline) changeNetwork(false);
    await storeSsoTokens(makeTokens('token', expiresIn));
    // Turns a rejection into its error code, so that one expectation covers tokens, null and
    // errors.
    const token = getAccessToken().catch((error: { code: string }) => error.code);
    expect(await token).toBe(answer);
  });

  test('the access token is used if the state of the network cannot be read', async () => {
    keepSignedIn(true);
    // A failed reading must not count as offline, because this user would then get
    // `DEVICE_OFFLINE` instead of the token.
    network.script({ getState: () => Promise.reject(new Error('Broken')) });
    await storeSsoTokens(makeTokens('token', HOUR));
    expect(await getAccessToken()).toBe('token');
  });
});

describe('a request that the service refuses', () => {
  const resetSession = jest.fn();
  const refuse = () =>
    Response.json({ data: { a: null }, errors: [{ message: 'unauthorized' }] }, { status: 401 });
  // The random key gives each call a client of its own, so that no client or cached result is
  // shared between tests.
  const client = () => createClientForSessionCacheKey(`refused ${Math.random()}`, false);
  type Outcome = 'answered' | 'lost' | 'refused' | 'signed out';
  // Separates the outcomes step by step. An error other than a refusal counts as answered if data
  // came with it, and as lost if not. A refusal counts as signed out only if `resetSession` was
  // called.
  const judge = ({ data, error }: { data?: unknown; error?: CombinedError }): Outcome => {
    if (!error) return 'answered';
    if (!isUnauthenticatedError(error)) return data ? 'answered' : 'lost';
    return resetSession.mock.calls.length ? 'signed out' : 'refused';
  };

  const ways: Record<string, () => Promise<Outcome>> = {
    'a query': async () => judge(await client().query(gql('{ __typename }'), {})),
    'a mutation': async () => judge(await client().mutation(gql('mutation { a }'), {})),
    'a REST call': async () => {
      try {
        return (await sendJson('userstats')).ok ? 'answered' : 'refused';
      } catch (error) {
        // `sendJson` may throw only for network failures here. A refusal must come back as a
        // response that is not ok.
        expect(isNetworkFailure(error)).toBe(true);
        return 'lost';
      }
    },
  };

  const unreachable = () => Promise.reject(new TypeError('Network request failed'));
  const refused = () => Promise.reject(new TokenParseError('invalid_grant', 'Used up'));
  // Refreshes the token on behalf of another request, so that the refused one finds a newer token
  // and needs no refresh of its own.
  const replaced = () => refreshAndGetSsoTokens({ from: 'another request' });

  interface Case {
    what: string;
    /**
     * Milliseconds from now until the token expires; a negative number means that it has expired.
     */
    expiresIn: number;
    isKept?: boolean;
    isOnline?: boolean;
    /**
     * Replaces the default refresh, which returns the token `fresh`.
     */
    refresh?: () => Promise<SsoTokens>;
    /** Runs while the request is on its way. */
    meanwhile?: () => unknown;
    /**
     * The one access token that the fake service accepts. It is `fresh` by default, so a request
     * succeeds only with the refreshed token. No token is called `none`, so that value refuses
     * everything.
     */
    accepted?: string;
    outcome: Outcome;
    /**
     * Only 0 is checked, as proof that no refresh took place. Leave it out if a refresh is
     * expected.
     */
    refreshes?: number;
  }
  const CASES: Case[] = [
    {
      what: 'replaced while the request is in progress',
      expiresIn: HOUR,
      meanwhile: replaced,
      outcome: 'answered',
    },
    { what: 'valid only because the clock was set back', expiresIn: HOUR, outcome: 'answered' },
    {
      what: 'not sent because the phone seems to be offline',
      expiresIn: HOUR,
      isOnline: false,
      accepted: 'token',
      outcome: 'answered',
      refreshes: 0,
    },
    {
      what: 'refused again after a refresh',
      expiresIn: HOUR,
      accepted: 'none',
      outcome: 'signed out',
    },
    { what: 'expired', expiresIn: -1, outcome: 'answered' },
    {
      what: 'expired, for a user who does not stay signed in,',
      expiresIn: -1,
      isKept: false,
      outcome: 'signed out',
      refreshes: 0,
    },
    {
      what: 'expired and cannot be refreshed',
      expiresIn: -1,
      refresh: refused,
      outcome: 'signed out',
    },
    {
      what: 'expired while the service is unreachable',
      expiresIn: -1,
      refresh: unreachable,
      outcome: 'lost',
    },
    {
      what: 'replaced because another user has signed in',
      expiresIn: HOUR,
      // Changes the session while the request is under way. The session header of the request then
      // no longer matches, so `renewAuthorization` returns null and the request is not repeated
      // for the next user. The outcome is `refused` and not `signed out`, because the new session
      // must survive.
      meanwhile: () => CarvolinManager.handleSessionAuthenticated('of the next user', '8'),
      outcome: 'refused',
      refreshes: 0,
    },
  ];

  beforeEach(() => {
    // `Date` stays real, so advancing the timers by many seconds does not make the stored tokens
    // expire.
    jest.useFakeTimers({ doNotFake: ['Date'] });
    resetSession.mockReset();
    const unused = () => {};
    configureGraphQL({
      getAccessToken,
      getUserId: () => '7',
      renewAuthorization,
      resetSession,
      enterMaintenanceMode: unused,
      confirmLostChange: unused,
    });
  });
  afterEach(() => jest.useRealTimers());

  // Runs each case once for each way of sending a request, so a new case adds three tests.
  test.each(
    CASES.flatMap((each) => Object.keys(ways).map((way) => [way, each.what, each] as const)),
  )(
    'the refusal of %s whose token is %s causes a retry only if that can succeed',
    async (way, _, each) => {
      const { expiresIn, isKept = true, refresh, meanwhile, accepted = 'fresh', outcome } = each;
      keepSignedIn(isKept);
      if (each.isOnline === false) changeNetwork(false);
      // Without a session, `renewAuthorization` returns null at once and no case could reach a
      // retry.
      CarvolinManager.handleSessionAuthenticated('session', '7');
      // `renewAuthorization` remembers the last renewed token across tests. The name `token`
      // differs from the names of refreshed tokens, so a first refusal can still cause a refresh.
      await storeSsoTokens(makeTokens('token', expiresIn));
      if (refresh) jest.mocked(oauth.refreshAccessToken).mockImplementation(refresh);
      globalThis.fetch = jest.fn(async (_url, options) => {
        const authorization = new Headers(options?.headers).get('authorization');
        // One body serves all three ways: the query reads `__typename`, the mutation reads `a`,
        // and the REST call only needs the status.
        if (authorization === `Bearer ${accepted}`)
          return Response.json({ data: { __typename: 'Query', a: 1 } });
        // Finishes before the refusal is delivered, so the app handles the refusal with the
        // changed token or session.
        await meanwhile?.();
        return refuse();
      });
      const asked = ways[way]!();
      // The request must be started but not awaited before this line, because its delays pass only
      // while the fake timers advance.
      await jest.advanceTimersByTimeAsync(20_000);
      // Only a refused GraphQL request ends the session, not a refused REST request.
      const isRest = way === 'a REST call' && outcome === 'signed out';
      expect(await asked).toBe(isRest ? 'refused' : outcome);
      if (each.refreshes === 0) expect(oauth.refreshAccessToken).not.toHaveBeenCalled();
    },
  );

  test('the token is refreshed only once for many refused requests', async () => {
    keepSignedIn(true);
    CarvolinManager.handleSessionAuthenticated('session', '7');
    await storeSsoTokens(makeTokens('token', HOUR));
    let count = 0;
    // Numbers the tokens, so a second refresh would produce `fresh 2` and raise the count that is
    // checked below.
    const refresh = async () => makeTokens(`fresh ${(count += 1)}`, HOUR);
    jest.mocked(oauth.refreshAccessToken).mockImplementation(refresh);
    // Refuses each request at a different time, because a late refusal must not cause a second
    // refresh.
    let delayMs = 0;
    // The first call is refused after 100 ms, the second after 200 ms and the tenth after 1000 ms.
    // Late refusals thus arrive when `fresh 1` is already stored, and must reuse it.
    globalThis.fetch = jest.fn(async () => {
      await new Promise((resolve) => setTimeout(resolve, (delayMs += 100)));
      return refuse();
    });
    const asked = Promise.all(Array.from({ length: 10 }, () => ways['a query']!()));
    await jest.advanceTimersByTimeAsync(60_000);
    // The service refuses `fresh 1` as well, so the retries fail and the session ends without
    // another refresh.
    expect(await asked).toContain('signed out');
    expect(count).toBe(1);
  });
});

test.each([
  ['keeps the tokens of a signed-in user', 'session', 'token'],
  ['deletes the tokens of a sign-in that was interrupted', null, undefined],
])('at launch, the app %s', async (_, sessionId, accessToken) => {
  await storeSsoTokens(makeTokens('token', HOUR));
  const state = getStore().getState();
  // Changes only the session id that `initializeSso` reads, without dispatching an action that
  // could have other effects on the tokens.
  const read = jest
    .spyOn(getStore(), 'getState')
    .mockReturnValue({ ...state, session: { ...state.session, sessionId } });
  await initializeSso();
  // Restores the real state before the check, and for the tests that follow.
  read.mockRestore();
  // Forbids a refresh, so that the result is the stored token or nothing.
  expect((await getSsoTokens({ canRefresh: false }))?.accessToken).toBe(accessToken);
});

test('REST headers contain the session and the token only if there are any', async () => {
  keepSignedIn(false);
  // Serves as the baseline: the comparison below allows exactly two more headers after the
  // sign-in.
  const signedOut = getCarvolinHttpHeaders();
  expect(Object.keys(signedOut).toSorted()).toEqual([
    'User-Agent',
    'X-Analytics-Session',
    'X-Carvolin-Device-UID',
    'X-Carvolin-Timezone',
    'X-CarvolinApp',
  ]);
  CarvolinManager.handleSessionAuthenticated('session', '7');
  await storeSsoTokens(makeTokens('stale', -1));
  // The expired token is sent as it is. `getAccessToken` differs, because it returns null for this
  // user.
  expect(await getApiHttpHeaders()).toEqual({
    ...signedOut,
    'X-Carvolin-Session': 'session',
    Authorization: 'Bearer stale',
  });
});

test('the user agent contains only characters that are allowed in a header', () => {
  deviceInfo.script({ modelName: 'INCO AIR®' });
  // Allows only printable ASCII characters before the model name. The "®" lies outside that range
  // and must be gone, which leaves `INCO AIR`.
  expect(getUserAgent()).toMatch(/^[\x20-\x7e]*; INCO AIR\)$/);
  deviceInfo.reset();
});

describe('onAppOpen', () => {
  // The last two columns are the number of refreshes and the state of the token afterwards. `none`
  // shows that ending the session also removed the tokens, while `expired` shows that they were
  // left alone.
  test.each([
    ['refreshes a valid token', false, HOUR, 1, 'valid'],
    ['ends the session if the token has expired', false, -1, 0, 'none'],
    ['changes nothing if the user stays signed in', true, -1, 0, 'expired'],
    [
      'changes nothing if the user unlocks the app with biometrics',
      'by the lock',
      -1,
      0,
      'expired',
    ],
  ] as const)('returning to the app %s', async (_, isKept, expiresIn, refreshes, state) => {
    keepSignedIn(isKept);
    await storeSsoTokens(makeTokens('token', expiresIn));
    await onAppOpen();
    expect(oauth.refreshAccessToken).toHaveBeenCalledTimes(refreshes);
    expect(getCachedTokenState()).toBe(state);
  });

  test('returning to the app continues the session if another browser tab has refreshed the token', async () => {
    keepSignedIn(false);
    await storeSsoTokens(makeTokens('token', -1));
    // Writes to storage only, so the cached token is still the expired one when the app opens.
    await writeSsoTokensToKeychain(makeTokens('of another tab', HOUR / 2));
    await onAppOpen();
    // The token of the other tab is valid, so it is refreshed in turn. That is why the result is
    // `fresh` and not `of another tab`.
    expect(getSsoTokensSynchronous()?.accessToken).toBe('fresh');
  });

  test('returning to the app continues a session that began with a password and has no token', async () => {
    keepSignedIn(false);
    const { dispatch, getState } = getStore();
    // Signs in without storing tokens. The token state is then `none`, which must not be treated
    // like `expired`, or the session would end here.
    dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session', userId: 7 } });
    await onAppOpen();
    expect(getState().session.sessionId).toBe('session');
  });
});
