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
import { oauth } from './oauth';
import { onAppOpen } from './onAppOpen';
import { clearSsoTokens, getCachedTokenState, getSsoTokens, storeSsoTokens } from './ssoStore';
import type { SsoTokens } from './SsoTokens';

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

  test('a session that began with a password has no token, and goes on', async () => {
    keepSignedIn(false);
    const { dispatch, getState } = getStore();
    dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session', userId: 7 } });
    await onAppOpen();
    expect(getState().session.sessionId).toBe('session');
  });
});
