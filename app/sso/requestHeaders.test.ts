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
jest.mock('./oauth', () => ({ oauth: { refreshAccessToken: jest.fn() } }));

const HOUR = 3600_000;
const makeTokens = (accessToken: string, expiresIn: number): SsoTokens => ({
  accessToken,
  idToken: 'identity',
  refreshToken: 'refresh',
  issuedAt: Date.now() + expiresIn - HOUR,
  expiresAt: Date.now() + expiresIn,
  originalTokenIssuedAt: Date.now(),
});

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
  jest.mocked(oauth.refreshAccessToken).mockImplementation(async () => makeTokens('fresh', HOUR));
});

describe('the bearer token of a request', () => {
  test.each([
    ['kept, offline, even with a valid token', true, false, HOUR, 'DEVICE_OFFLINE'],
    ['kept, expired', true, true, -1, 'fresh'],
    ['kept by the lock, expired', 'by the lock', true, -1, 'fresh'],
    ['not kept, offline', false, false, HOUR, 'token'],
    ['not kept, expired', false, true, -1, null],
  ] as const)('%s', async (_, isKept, isOnline, expiresIn, answer) => {
    keepSignedIn(isKept);
    if (!isOnline) changeNetwork(false);
    await storeSsoTokens(makeTokens('token', expiresIn));
    const token = getAccessToken().catch((error: { code: string }) => error.code);
    expect(await token).toBe(answer);
  });

  test('a network that nobody can judge counts as there', async () => {
    keepSignedIn(true);
    network.script({ getState: () => Promise.reject(new Error('Broken')) });
    await storeSsoTokens(makeTokens('token', HOUR));
    expect(await getAccessToken()).toBe('token');
  });
});

describe('a refused request', () => {
  const resetSession = jest.fn();
  const refuse = () =>
    Response.json({ data: { a: null }, errors: [{ message: 'unauthorized' }] }, { status: 401 });
  const client = () => createClientForSessionCacheKey(`refused ${Math.random()}`, false);
  type Outcome = 'answered' | 'lost' | 'refused' | 'signed out';
  const judge = ({ data, error }: { data?: unknown; error?: CombinedError }): Outcome => {
    if (!error) return 'answered';
    if (!isUnauthenticatedError(error)) return data ? 'answered' : 'lost';
    return resetSession.mock.calls.length ? 'signed out' : 'refused';
  };

  const ways: Record<string, () => Promise<Outcome>> = {
    'a query': async () => judge(await client().query(gql('{ __typename }'), {})),
    'a change': async () => judge(await client().mutation(gql('mutation { a }'), {})),
    'a REST call': async () => {
      try {
        return (await sendJson('userstats')).ok ? 'answered' : 'refused';
      } catch (error) {
        expect(isNetworkFailure(error)).toBe(true);
        return 'lost';
      }
    },
  };

  const unreachable = () => Promise.reject(new TypeError('Network request failed'));
  const refused = () => Promise.reject(new TokenParseError('invalid_grant', 'Used up'));
  const replaced = () => refreshAndGetSsoTokens({ from: 'another request' });

  interface Case {
    what: string;
    expiresIn: number;
    isKept?: boolean;
    isOnline?: boolean;
    refresh?: () => Promise<SsoTokens>;
    /** Happens while the request is on its way. */
    meanwhile?: () => unknown;
    accepted?: string;
    outcome: Outcome;
    refreshes?: number;
  }
  const CASES: Case[] = [
    { what: 'replaced on the way', expiresIn: HOUR, meanwhile: replaced, outcome: 'answered' },
    { what: 'valid by a clock that was set back', expiresIn: HOUR, outcome: 'answered' },
    {
      what: 'held back by a phone that takes itself for offline',
      expiresIn: HOUR,
      isOnline: false,
      accepted: 'token',
      outcome: 'answered',
      refreshes: 0,
    },
    { what: 'refused anew', expiresIn: HOUR, accepted: 'none', outcome: 'signed out' },
    { what: 'expired', expiresIn: -1, outcome: 'answered' },
    {
      what: 'expired, not kept',
      expiresIn: -1,
      isKept: false,
      outcome: 'signed out',
      refreshes: 0,
    },
    { what: 'expired for good', expiresIn: -1, refresh: refused, outcome: 'signed out' },
    { what: 'expired in a dead spot', expiresIn: -1, refresh: unreachable, outcome: 'lost' },
    {
      what: 'replaced by the sign-in of somebody else',
      expiresIn: HOUR,
      meanwhile: () => CarvolinManager.handleSessionAuthenticated('of the next user', '8'),
      outcome: 'refused',
      refreshes: 0,
    },
  ];

  beforeEach(() => {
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

  test.each(
    CASES.flatMap((each) => Object.keys(ways).map((way) => [way, each.what, each] as const)),
  )('%s, its token %s', async (way, _, each) => {
    const { expiresIn, isKept = true, refresh, meanwhile, accepted = 'fresh', outcome } = each;
    keepSignedIn(isKept);
    if (each.isOnline === false) changeNetwork(false);
    CarvolinManager.handleSessionAuthenticated('session', '7');
    await storeSsoTokens(makeTokens('token', expiresIn));
    if (refresh) jest.mocked(oauth.refreshAccessToken).mockImplementation(refresh);
    globalThis.fetch = jest.fn(async (_url, options) => {
      const authorization = new Headers(options?.headers).get('authorization');
      if (authorization === `Bearer ${accepted}`)
        return Response.json({ data: { __typename: 'Query', a: 1 } });
      await meanwhile?.();
      return refuse();
    });
    const asked = ways[way]!();
    await jest.advanceTimersByTimeAsync(20_000);
    // The end of the session is left to the screens' own requests.
    const isRest = way === 'a REST call' && outcome === 'signed out';
    expect(await asked).toBe(isRest ? 'refused' : outcome);
    if (each.refreshes === 0) expect(oauth.refreshAccessToken).not.toHaveBeenCalled();
  });

  test('many that stay refused have the token refreshed once', async () => {
    keepSignedIn(true);
    CarvolinManager.handleSessionAuthenticated('session', '7');
    await storeSsoTokens(makeTokens('token', HOUR));
    let count = 0;
    const refresh = async () => makeTokens(`fresh ${(count += 1)}`, HOUR);
    jest.mocked(oauth.refreshAccessToken).mockImplementation(refresh);
    // The later ones are refused when the first have the next token already.
    let delayMs = 0;
    globalThis.fetch = jest.fn(async () => {
      await new Promise((resolve) => setTimeout(resolve, (delayMs += 100)));
      return refuse();
    });
    const asked = Promise.all(Array.from({ length: 10 }, () => ways['a query']!()));
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await asked).toContain('signed out');
    expect(count).toBe(1);
  });
});

test.each([
  ['the session', 'session', 'token'],
  ['a sign-in that the end of the app cut short', null, undefined],
])('a start keeps the tokens of %s as they should be', async (_, sessionId, accessToken) => {
  await storeSsoTokens(makeTokens('token', HOUR));
  const state = getStore().getState();
  const read = jest
    .spyOn(getStore(), 'getState')
    .mockReturnValue({ ...state, session: { ...state.session, sessionId } });
  await initializeSso();
  read.mockRestore();
  expect((await getSsoTokens({ canRefresh: false }))?.accessToken).toBe(accessToken);
});

test('REST headers name the session and the token only while there are any', async () => {
  keepSignedIn(false);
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
  expect(await getApiHttpHeaders()).toEqual({
    ...signedOut,
    'X-Carvolin-Session': 'session',
    Authorization: 'Bearer stale',
  });
});

test('a phone model’s name never holds what a header can’t carry', () => {
  deviceInfo.script({ modelName: 'INCO AIR®' });
  expect(getUserAgent()).toMatch(/^[\x20-\x7e]*; INCO AIR\)$/);
  deviceInfo.reset();
});

describe('coming back to the app', () => {
  test.each([
    ['a valid token is refreshed', false, HOUR, 1, 'valid'],
    ['an expired one ends the session', false, -1, 0, 'none'],
    ['a kept session waits for the next request', true, -1, 0, 'expired'],
    ['so does one that is kept by the lock', 'by the lock', -1, 0, 'expired'],
  ] as const)('%s', async (_, isKept, expiresIn, refreshes, state) => {
    keepSignedIn(isKept);
    await storeSsoTokens(makeTokens('token', expiresIn));
    await onAppOpen();
    expect(oauth.refreshAccessToken).toHaveBeenCalledTimes(refreshes);
    expect(getCachedTokenState()).toBe(state);
  });

  test('one that another tab has renewed meanwhile goes on, for an hour from now', async () => {
    keepSignedIn(false);
    await storeSsoTokens(makeTokens('token', -1));
    await writeSsoTokensToKeychain(makeTokens('of another tab', HOUR / 2));
    await onAppOpen();
    expect(getSsoTokensSynchronous()?.accessToken).toBe('fresh');
  });

  test('a session that began with a password has no token, and goes on', async () => {
    keepSignedIn(false);
    const { dispatch, getState } = getStore();
    dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session', userId: 7 } });
    await onAppOpen();
    expect(getState().session.sessionId).toBe('session');
  });
});
