/*
 * Tests signing in, signing up, single sign-on and logging out against the real store, while a
 * fake `fetch` records the requests in `sent` and answers from `replies`. A test sets its replies,
 * runs an action and compares the places that hold a session: the store, `CarvolinManager` and the
 * tokens of the single sign-on. The tests share these places, so `beforeEach` logs out first and
 * then empties the recordings. Time stands still unless a test advances it, so a call that waits
 * for a delay must be started, moved on with the timers and awaited last.
 */
import { setUserTraits } from '~/analytics/setUserTraits';
import { deleteAccount } from '~/api/deleteAccount';
import { getKnownAccountsForDevice } from '~/api/getKnownAccountsForDevice';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import {
  closeAuthenticationModal,
  openAuthenticationModal,
  showAuthenticationAlert,
} from '~/navigation/helpers/authenticationModal';
import { navigateRoot } from '~/navigation/helpers/navigate';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo.fake';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { localFiles } from '~/platform/localFiles/localFiles.fake';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager.fake';
import { push } from '~/platform/push/push.fake';
import { secureStorage } from '~/platform/secureStorage/secureStorage.fake';
import { supportChat } from '~/platform/supportChat/supportChat.fake';
import { webCookies } from '~/platform/webCookies/webCookies.fake';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';
import { returnToWelcome } from '~/sso/returnToWelcome';
import { getSsoTokensSynchronous, storeSsoTokens } from '~/sso/ssoStore';
import { dismiss } from '~/state/dismissibles/dismiss';
import { getRootReducer } from '~/state/store/getRootReducer';
import { getStore } from '~/state/store/getStore';
import { loadStore } from '~/state/store/loadStore';
import { useSignupIntentStore } from '~/state/stores/signupIntent/useSignupIntentStore';
import { setUserHasDebtPaydownPlan } from '../appState/setUserHasDebtPaydownPlan';
import { setEnrolledUserId } from '../chatBot/setEnrolledUserId';
import { financeFeelingToggled, goalToggled } from '../goals/goalsReducer';
import { clearLoginError } from './clearLoginError';
import { setPushNotificationToken } from './setPushNotificationToken';
import { takeEndNotice } from './endNotice';
import { loginEmail } from './loginEmail';
import { loginSSO } from './loginSSO';
import { logOut } from './logOut';
import { resetSession } from './resetSession';
import { afterLoggedIn } from './signIn/afterLoggedIn';
import { signUp } from './signUp';

// Jest moves these calls above the imports, so the names imported above are already the mocks. A
// bare `jest.fn()` returns `undefined`, which is why `beforeEach` gives `executeGraphQLQuery` an
// answer that the sign-in can read.
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('~/analytics/setUserTraits', () => ({ setUserTraits: jest.fn() }));
jest.mock('~/analytics/forgetUser', () => ({ forgetUser: jest.fn() }));
jest.mock('~/analytics/firebase', () => ({ enableOnDeviceMeasurement: jest.fn() }));
jest.mock('~/graphql/executeGraphQLQuery', () => ({ executeGraphQLQuery: jest.fn() }));
jest.mock('~/experiments/fetchCohorts', () => ({ fetchCohorts: jest.fn() }));
jest.mock('../appState/fetchBottomTabBarConfig', () => ({
  fetchBottomTabBarConfig: jest.fn(),
}));
jest.mock('~/sso/returnToWelcome', () => ({ returnToWelcome: jest.fn() }));
jest.mock('~/navigation/helpers/navigate', () => ({ navigateRoot: jest.fn() }));
jest.mock('~/navigation/helpers/authenticationModal', () => ({
  closeAuthenticationModal: jest.fn(),
  openAuthenticationModal: jest.fn(),
  showAuthenticationAlert: jest.fn(),
}));

const HOUR = 3600_000;
/**
 * The session id and the tokens in `storeTokens` end in `of-ann`, so that the logout test can
 * search for leftovers of this user with one pattern.
 */
const ANSWER = {
  status: 'ok',
  session: 'session-of-ann',
  userId: '7',
  name: 'Ann',
  email: 'ann@example.com',
  intercomHash: 'hash',
};
const CREDENTIALS = { email: 'ann@example.com', password: 'correct horse' };
const FIELDS = { ...CREDENTIALS, name: 'Ann', confirmEmail: CREDENTIALS.email, token: '' };

interface Sent {
  path: string;
  headers: Record<string, string>;
  body: unknown;
}

let sent: Sent[] = [];
/**
 * A function instead of a ready response, because the body of a `Response` can be read once, and a
 * retried request needs a new one.
 */
type Reply = () => Response | Promise<Response>;
let replies: Record<string, Reply> = {};

const json = (body: unknown, status = 200, headers = {}): Response =>
  new Response(JSON.stringify(body), {
    status,
    headers: { 'Content-Type': 'application/json; charset=utf-8', ...headers },
  });

// Records the request before answering, so `sent` also has requests whose reply is still pending
// or fails. The key in `replies` is the part of the URL after `/client-api/`, such as `login`, and
// a path without an entry gets a successful answer.
globalThis.fetch = jest.fn(async (url, options) => {
  const path = (url as string).split('/client-api/')[1] ?? '';
  sent.push({
    path,
    headers: (options?.headers ?? {}) as Record<string, string>,
    body: options?.body && JSON.parse(options.body as string),
  });
  return (replies[path] ?? (() => json({ status: 'ok' })))();
});

const sentTo = (path: string): Sent[] => sent.filter((request) => request.path === path);
const session = () => getStore().getState().session;

const storeTokens = () =>
  storeSsoTokens({
    accessToken: 'token-of-ann',
    idToken: 'identity-of-ann',
    refreshToken: 'refresh-of-ann',
    issuedAt: Date.now(),
    expiresAt: Date.now() + HOUR,
    originalTokenIssuedAt: Date.now(),
  });

beforeAll(() => loadStore(getStore()));

beforeEach(() => {
  // Delays and retries follow the fake clock, but the three excluded functions stay real, so code
  // that waits for them continues without advancing the clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  // Ends the session that the previous test left in the shared store. This itself sends requests
  // and calls mocks, so `sent` and the mock calls are emptied afterwards.
  logOut();
  supportChat.reset();
  sent = [];
  replies = { login: () => json(ANSWER), register: () => json(ANSWER) };
  // Survives `jest.clearAllMocks()` below, which removes recorded calls but keeps implementations.
  jest.mocked(executeGraphQLQuery).mockResolvedValue({ data: { viewer: null } } as never);
  jest.clearAllMocks();
});

afterEach(() => jest.useRealTimers());

describe('signing in with a password', () => {
  test.each([
    [0, false],
    [1, true],
  ])(
    'dismissed hints appear again only at the first sign-in on a phone (earlier sign-ins: %s)',
    async (loginCount, stays) => {
      dismiss('onboardingRecurringProTip');
      // Receives the count directly, because the one in the store depends on the tests that ran
      // before. With 0, the dismissed hint goes back to `false`; with 1, it stays `true`.
      await afterLoggedIn({
        sessionState: { ...session(), loginCount },
        answer: ANSWER as never,
        signedUp: false,
      });
      expect(getStore().getState().dismissables.onboardingRecurringProTip).toBe(stays);
    },
  );

  test('the app does not show the user as signed in until the data for the sign-in has loaded', async () => {
    // The lookup runs in the middle of the sign-in, so its mock can see that `CarvolinManager`
    // already has the new session id at that moment.
    let sessionDuringLookup: string | null = null;
    jest.mocked(executeGraphQLQuery).mockImplementation((async () => {
      sessionDuringLookup = CarvolinManager.getSessionId();
      return { data: { viewer: null } };
    }) as never);
    // `loginCount` survives a logout, so the test compares with the count from before instead of a
    // fixed number.
    const before = session();
    const pending = loginEmail(CREDENTIALS);
    // `loginEmail` dispatches its start before its first `await`, so the flag is already set
    // although nothing has been awaited here.
    expect(session()).toMatchObject({ isLoggingInEmail: true, sessionId: null });
    await pending;
    expect(sessionDuringLookup).toBe('session-of-ann');
    expect(session()).toMatchObject({
      sessionId: 'session-of-ann',
      userId: '7',
      isLoggingInEmail: false,
      loginCount: before.loginCount + 1,
      signedUp: false,
    });
    const onAndroid = { android_api: 36, android_navigation_mode: 'gesture' };
    expect(setUserTraits).toHaveBeenCalledWith('7', onAndroid);
    // Checks that the previous user is signed out of the chat before the new one signs in.
    expect(supportChat.calls.map(({ method }) => method).slice(0, 2)).toEqual([
      'logout',
      'setUserHash',
    ]);
  });

  test('signing in with a password does not use the tokens of an abandoned single sign-on', async () => {
    // These tokens play the part of the abandoned single sign-on. If `loginEmail` left them in
    // place, the headers would contain `Authorization`, as they do in the logout test.
    await storeTokens();
    await loginEmail(CREDENTIALS);
    expect(getCarvolinHttpHeaders()).toMatchObject({ 'X-Carvolin-Session': 'session-of-ann' });
    expect(getCarvolinHttpHeaders()).not.toHaveProperty('Authorization');
  });

  test('a push token that arrives after signing in is registered with the service', async () => {
    setPushNotificationToken('push-token');
    await jest.advanceTimersByTimeAsync(2000);
    expect(sentTo('api/device-tokens/save')).toEqual([]);
    // Takes the token away, so that the one below arrives only after the sign-in.
    getStore().dispatch({ type: 'session/SET_PUSH_NOTIFICATION_TOKEN', payload: null });
    await loginEmail(CREDENTIALS);
    setPushNotificationToken('push-token');
    await jest.advanceTimersByTimeAsync(2000);
    expect(sentTo('api/device-tokens/save')).toHaveLength(1);
  });

  // Returns a reply, not a response, so a row can use the result as it is. The keys of `errors`
  // are the names of the refused fields.
  const refuse =
    (errors: object, status = 401) =>
    () =>
      json({ errors }, status);

  // An unknown email and a wrong password give the same text, so the message does not tell which
  // of the two was refused. The content of an error matters too: `Temporarily unavailable` and
  // `This was leaked` lead to messages of their own.
  test.each<[string, Reply, string | null]>([
    ['an unknown email', refuse({ email: 'No' }), 'Invalid email or password'],
    ['a wrong password', refuse({ password: 'No' }), 'Invalid email or password'],
    [
      'a disabled sign-in',
      refuse({ email: 'Temporarily unavailable' }),
      'Temporarily unavailable.',
    ],
    [
      'a leaked password',
      refuse({ password: 'This was leaked' }),
      "We found your password on a public list of leaked information. To keep your Velmor Money account secure, we've sent you a password reset email.",
    ],
    [
      'an internal error of the service',
      () => json({}, 500),
      'Unexpected error. Please try again later',
    ],
    [
      'a response that is not JSON',
      () => new Response('<html>'),
      'Unexpected error. Please try again later',
    ],
    [
      'a lost connection',
      () => Promise.reject(new TypeError('Failed to fetch')),
      'Request failed. Please check your internet connection',
    ],
  ])('after %s, a message explains why signing in failed', async (_, reply, text) => {
    replies['login'] = reply;
    await loginEmail(CREDENTIALS);
    expect(session()).toMatchObject({
      sessionId: null,
      isLoggingInEmail: false,
      loginError: text,
    });
    expect(CarvolinManager.getSessionId()).toBeNull();

    // The next attempt removes the old message at its start. It is awaited, although its result is
    // not checked, so that it does not run on into the next test.
    const again = loginEmail(CREDENTIALS);
    expect(session()).toMatchObject({ isLoggingInEmail: true, loginError: null });
    await again;
  });

  test.each(['the response', 'the lookups have ended'])(
    'a sign-in that the user abandons does not affect the next sign-in (case %#)',
    async (moment) => {
      const late = Promise.withResolvers<void>();
      const isLookUp = moment !== 'the response';
      replies['login'] = async () => {
        if (!isLookUp) await late.promise;
        return json(ANSWER);
      };
      // Applies to one call. If the response to `login` is held back instead, Bob's lookup is that
      // call, and it passes at once because `isLookUp` is false.
      jest.mocked(executeGraphQLQuery).mockImplementationOnce((async () => {
        if (isLookUp) await late.promise;
        return { data: { viewer: null } };
      }) as never);
      let isLeft = false;
      // Not awaited, because the promise of a cancelled `loginEmail` stays pending.
      void loginEmail(CREDENTIALS, undefined, () => isLeft);
      await jest.advanceTimersByTimeAsync(1000);
      isLeft = true;
      // `loginEmail` returns at once while `isLoggingInEmail` is true, so Bob's sign-in depends on
      // this call lowering that flag as well.
      clearLoginError();

      replies['login'] = () => json({ ...ANSWER, session: 'session-of-bob', userId: '8' });
      const next = loginEmail({ ...CREDENTIALS, email: 'bob@example.com' });
      await next;
      late.resolve();
      await jest.advanceTimersByTimeAsync(1000);
      expect(session()).toMatchObject({ sessionId: 'session-of-bob', userId: '8' });
      expect(CarvolinManager.getSessionId()).toBe('session-of-bob');
      // In the lookup case, the logout must carry Ann's session id. Bob's id here would mean that
      // the abandoned sign-in had closed his session.
      const closed = sentTo('logout').map(({ headers }) => headers['X-Carvolin-Session']);
      expect(closed).toEqual(isLookUp ? ['session-of-ann'] : []);
    },
  );

  test.each([
    ['login', () => loginEmail(CREDENTIALS), 'loginError'],
    ['sign-up', () => signUp(FIELDS), 'signupErrors'],
  ] as const)(
    'a %s that fails after the service has responded leaves no open session',
    async (_, run, field) => {
      // The chat breaks after the service has answered, so a session is already open there and has
      // to be closed again.
      supportChat.script({ setUserHash: () => Promise.reject(new Error('Broken')) });
      await run();
      expect(session()).toMatchObject({ sessionId: null, loginCount: expect.any(Number) });
      // `loginError` is a string and `signupErrors` an object, so both are searched as JSON.
      expect(JSON.stringify(session()[field])).toMatch('Unexpected error. Please try again later');
      expect(CarvolinManager.getSessionId()).toBeNull();
      expect(sentTo('logout')[0]?.headers['X-Carvolin-Session']).toBe('session-of-ann');
    },
  );

  test('a failed response with the maintenance header turns on maintenance mode', async () => {
    replies['login'] = () => json({}, 503, { 'x-carvolin-maintenance': 'on' });
    await loginEmail(CREDENTIALS);
    expect(session().isInMaintenanceMode).toBe(true);
  });
});

describe('signing up with a password', () => {
  test('a sign-up sends the chosen goals to the service and signs the user in', async () => {
    // The answers come from two stores: the intents from `useSignupIntentStore` and the goals from
    // the Redux store. `getOnboardingGoals` joins them for the request, where the goal's `id`
    // appears as `goalId`.
    const goal = { id: 'goal_debt', goalName: 'Pay off debt', slug: 'debt' };
    useSignupIntentStore.setState({ intents: ['budget'] });
    getStore().dispatch(goalToggled({ goal }));
    await signUp(FIELDS);
    expect(sentTo('register').map(({ body }) => body)).toMatchObject([
      {
        ...FIELDS,
        signup_intent: ['budget'],
        signup_goals: [{ goalId: 'goal_debt', isPrimary: false }],
      },
    ]);
    expect(session()).toMatchObject({
      sessionId: 'session-of-ann',
      userId: '7',
      signedUp: true,
      isSigningUp: false,
      signupErrors: null,
    });
  });

  test('the sign-up form receives the service’s messages about refused fields', async () => {
    // An error about the password goes to the form alone. An email address that already exists, as
    // in the next test, opens an alert.
    replies['register'] = () => json({ errors: { password: 'Too short' } }, 422);
    await signUp(FIELDS);
    expect(session()).toMatchObject({
      sessionId: null,
      isSigningUp: false,
      signupErrors: { password: 'Too short' },
    });
    expect(showAuthenticationAlert).not.toHaveBeenCalled();

    const again = signUp(FIELDS);
    expect(session()).toMatchObject({ isSigningUp: true, signupErrors: null });
    await again;
  });

  test('a user who signs up with the email address of an existing account can log in instead', async () => {
    replies['register'] = () => json({ errors: { email: 'This user already exists' } }, 409);
    await signUp(FIELDS);
    expect(showAuthenticationAlert).toHaveBeenCalledWith(
      expect.objectContaining({
        message:
          'The email address ann@example.com is already associated with a Velmor Money account. Tap below to log in instead.',
      }),
    );
    // The alert is a mock and shows nothing, so the test presses its first button itself.
    jest.mocked(showAuthenticationAlert).mock.lastCall![0].buttons![0]!.onPress!();
    expect(navigateRoot).toHaveBeenCalledWith('Authentication_LogIn', { email: 'ann@example.com' });
  });

  test('a sign-up that fails in the service starts no session', async () => {
    // The response names no refused field, so the message is stored under `form`.
    replies['register'] = () => json({}, 500);
    const pending = signUp(FIELDS);
    expect(session().isSigningUp).toBe(true);
    await pending;
    expect(session()).toMatchObject({
      sessionId: null,
      isSigningUp: false,
      signupErrors: { form: 'Unexpected error. Please try again later' },
    });
  });
});

test('an account is deleted even if the support chat fails', async () => {
  supportChat.script({ logout: () => Promise.reject(new Error('down')) });
  await expect(deleteAccount(7)).resolves.toMatchObject({ status: 200 });
  expect(sentTo('delete-account')[0]?.body).toMatchObject({ user_id: 7 });
  // `beforeEach` logs out before it resets the chat, so without this line the next logout would
  // still meet the broken one.
  supportChat.reset();
});

test('phones that share an id do not see each other’s accounts', async () => {
  replies['api/existing-accounts'] = () => json({ emails: ['ann@example.com'] });
  deviceInfo.script({ uniqueId: 'unknown' });
  expect(await getKnownAccountsForDevice()).toEqual([]);
  deviceInfo.script({ uniqueId: 'phone' });
  expect(await getKnownAccountsForDevice()).toEqual(['ann@example.com']);
  // `beforeEach` does not reset this fake, so the test does it itself.
  deviceInfo.reset();
});

describe('starting a session after single sign-on', () => {
  const START = 'auth/sso/start-sso-session';

  // The status decides which sheet opens at the end. The flag decides what happens before: with
  // `true` the app returns to the welcome screen, with `false` it closes the sign-in sheet.
  test.each([
    [404, 'AuthenticationModal_NoVelmorMoneyAccount', false],
    [500, 'AuthenticationModal_SSOSessionInitFailure', false],
    [500, 'AuthenticationModal_SSOSessionInitFailure', true],
  ])(
    'if starting the session fails three times with status %i, the app opens %s',
    async (status, sheet, returnToWelcomeOnError) => {
      await storeTokens();
      replies[START] = () => json({}, status);
      const pending = loginSSO({ userCreated: false, returnToWelcomeOnError });
      // The retries wait for the fake clock, so awaiting `pending` first would hang. Two seconds
      // are enough for the three attempts.
      await jest.advanceTimersByTimeAsync(2000);
      await pending;
      await jest.advanceTimersByTimeAsync(500);
      expect(sentTo(START)).toHaveLength(3);
      expect(returnToWelcome).toHaveBeenCalledTimes(returnToWelcomeOnError ? 1 : 0);
      expect(jest.mocked(closeAuthenticationModal).mock.calls).toEqual(
        returnToWelcomeOnError ? [] : [['AuthenticationModal_LoginSSO']],
      );
      expect(openAuthenticationModal).toHaveBeenCalledWith(sheet);
      expect(getSsoTokensSynchronous()).toBeNull();
      expect(session().sessionId).toBeNull();
    },
  );

  type Answers = Record<string, boolean>;
  const ASKED = ['Authentication_EnableBiometrics', 'Authentication_EnableRememberMe'];
  const [biometrics, rememberMe] = ASKED as [string, string];

  // The options say which questions may come. With `both`, a yes to biometrics ends the questions,
  // and a no leads to the second one. Without options, nothing is asked and both settings are off.
  test.each<['both' | 'only-remember-me' | undefined, Answers, string[], object]>([
    ['both', { [biometrics]: true }, [biometrics], { touchIdEnabled: true }],
    [
      'both',
      { [biometrics]: false, [rememberMe]: true },
      ASKED,
      { touchIdEnabled: false, rememberMeEnabled: true },
    ],
    ['only-remember-me', { [rememberMe]: false }, [rememberMe], { rememberMeEnabled: false }],
    [undefined, {}, [], { touchIdEnabled: false, rememberMeEnabled: false }],
  ])(
    'on single sign-on, the user’s choice of how to stay signed in is stored (options: %s)',
    async (sessionKeepingOptions, answers, asked, chosen) => {
      replies[START] = () => json(ANSWER);
      // Answers in the user's place by calling the `onContinue` that the screen receives. A screen
      // without an entry in `answers` counts as a no.
      jest.mocked(navigateRoot).mockImplementation(async (route, params) => {
        // Checks that the session has not started yet, because its start would close the offer to
        // stay signed in.
        expect(session().sessionId).toBeNull();
        (params as { onContinue: (isWanted: boolean) => void }).onContinue(answers[route] ?? false);
      });
      await storeTokens();
      await loginSSO({
        userCreated: false,
        sessionKeepingOptions,
        inputtedEmail: 'ann@example.com',
      });
      expect(sentTo(START)[0]?.body).toMatchObject({ userCreated: false });
      expect(jest.mocked(navigateRoot).mock.calls.map(([route]) => route)).toEqual(asked);
      expect(session()).toMatchObject({ ...chosen, sessionId: 'session-of-ann' });
      expect(getStore().getState().sso.username).toBe('ann@example.com');
    },
  );
});

describe('a single sign-on with a late response', () => {
  const START = 'auth/sso/start-sso-session';

  test.each([
    ['a session', () => json({ ...ANSWER, session: 'session-of-bob' })],
    ['a failure', () => json({}, 500)],
  ])(
    'a late response with %s has no effect once the user has given up the single sign-on',
    async (_, reply) => {
      replies[START] = () => new Promise((resolve) => setTimeout(() => resolve(reply()), 5000));
      const untouched = () => {
        expect(navigateRoot).not.toHaveBeenCalled();
        expect(openAuthenticationModal).not.toHaveBeenCalled();
      };
      await storeTokens();
      const cancelled = loginSSO({ userCreated: false, isCancelled: () => true });
      // Long enough for three failing attempts of five seconds each, 15 seconds in total, and the
      // pauses between them.
      await jest.advanceTimersByTimeAsync(20_000);
      await cancelled;
      expect(getSsoTokensSynchronous()).toBeNull();
      expect(session().sessionId).toBeNull();
      untouched();

      await storeTokens();
      const overtaken = loginSSO({ userCreated: false, sessionKeepingOptions: 'both' });
      await jest.advanceTimersByTimeAsync(100);
      // This sign-in starts 100 ms after the single sign-on, whose response takes 5000 ms, so it
      // finishes first.
      await loginEmail(CREDENTIALS);
      await jest.advanceTimersByTimeAsync(20_000);
      await overtaken;
      expect(session().sessionId).toBe('session-of-ann');
      expect(CarvolinManager.getSessionId()).toBe('session-of-ann');
      expect(sentTo('logout')).toEqual([]);
      untouched();
    },
  );
});

test.each([
  ['single sign-on', () => loginSSO({ userCreated: false })],
  ['sign-up', () => signUp(FIELDS)],
])('an unfinished %s does not affect the sign-in of another user', async (_, begin) => {
  // `mockImplementationOnce` is used up in the order of the calls: the first lookup belongs to the
  // unfinished sign-in, the second to Bob's.
  const lookUps = [Promise.withResolvers<void>(), Promise.withResolvers<void>()];
  for (const { promise } of lookUps) {
    jest.mocked(executeGraphQLQuery).mockImplementationOnce((async () => {
      await promise;
      return { data: { viewer: null } };
    }) as never);
  }
  replies['auth/sso/start-sso-session'] = () => json(ANSWER);
  replies['login'] = () => json({ ...ANSWER, session: 'session-of-bob', userId: '8' });
  await storeTokens();
  const begun = [begin()];
  await jest.advanceTimersByTimeAsync(1000);
  begun.push(loginEmail({ ...CREDENTIALS, email: 'bob@example.com' }));
  await jest.advanceTimersByTimeAsync(1000);
  // Releases the unfinished sign-in first, while Bob's still waits for its own lookup. The older
  // one must therefore give way to a sign-in that has begun but not finished.
  for (const [index, { resolve }] of lookUps.entries()) {
    resolve();
    await begun[index];
  }
  expect(session().sessionId).toBe('session-of-bob');
  expect(CarvolinManager.getSessionId()).toBe('session-of-bob');
  expect(openAuthenticationModal).not.toHaveBeenCalled();
});

describe('the end of a session', () => {
  // Leaves data of the user in several stores, so that a logout has something to delete. `sent` is
  // emptied at the end, so the tests see the requests made after the sign-in.
  const signIn = async () => {
    await storeTokens();
    setPushNotificationToken('push-token');
    replies['auth/sso/start-sso-session'] = () => json(ANSWER);
    await loginSSO({ userCreated: false, inputtedEmail: 'ann@example.com' });
    useSignupIntentStore.setState({ intents: ['netWorth'] });
    setEnrolledUserId('7');
    setUserHasDebtPaydownPlan(true);
    getStore().dispatch(financeFeelingToggled(['ashamed']));
    sent = [];
  };

  test('a logout deletes the user’s data from the phone and ends the session in the service', async () => {
    await signIn();
    // Read before the logout for two opposite checks: `loginCount` must keep its value, and
    // `graphQLCacheKey` must change.
    const { graphQLCacheKey, loginCount } = session();
    push.reset();
    localFiles.reset();
    webCookies.reset();
    logOut();
    expect(push.calls).toEqual([{ method: 'setBadgeCount', args: [0] }]);
    expect(localFiles.calls.map(({ method }) => method)).toEqual(['removeAll']);
    expect(webCookies.calls.map(({ method }) => method)).toEqual(['clear']);
    expect(session()).toMatchObject({
      sessionId: null,
      userId: null,
      pushNotificationToken: 'push-token',
      loginCount,
    });
    expect(session().graphQLCacheKey).not.toBe(graphQLCacheKey);
    expect(useSignupIntentStore.getState().intents).toEqual([]);
    // Nothing has been awaited since `logOut`, so both requests must leave within the call itself.
    // The headers below show that they were built before `endSession` deleted the session and the
    // tokens.
    expect(sent.map(({ path }) => path)).toEqual(['api/device-tokens/disable-token', 'logout']);
    expect(sent[0]?.body).toEqual({ token: 'push-token', device_type: 'android' });
    for (const { headers } of sent) {
      expect(headers).toMatchObject({
        'X-Carvolin-Session': 'session-of-ann',
        Authorization: 'Bearer token-of-ann',
      });
    }
    // Lets work that is still scheduled run, such as the registration of the push token, which
    // must not follow after the logout.
    await jest.advanceTimersByTimeAsync(20_000);
    const keys = await keyValueStorage.getAllKeys();
    const onDevice = await Promise.all([
      ...keys.map((key) => keyValueStorage.getItem(key)),
      secureStorage.getInternetCredentials('carvolin.velmor-money'),
      secureStorage.getInternetCredentials('carvolin.velmor-money.session'),
    ]);
    const left = JSON.stringify([onDevice, getStore().getState(), getCarvolinHttpHeaders()]);
    expect(left).not.toMatch(/of-ann|ann@example|"7"|ashamed|"userHasDebtPaydownPlan":true/);
    expect(sentTo('api/device-tokens/save')).toEqual([]);
  });

  test('after a logout, only the store’s fields without user data keep their values', () => {
    const store = getStore();
    const slices = Object.entries<object>({ ...store.getState() });
    // Gives the fields of the slices the same marker, whatever their type. A field that the logout
    // resets loses the marker, and a field that it leaves alone keeps it.
    const used = slices.map(([name, fields]) => [
      name,
      Object.fromEntries(Object.keys(fields).map((field) => [field, 'used'])),
    ]);
    // `replaceReducer` dispatches an action, so the first call fills the store with the markers.
    // The second puts the real reducers back, and they go on from that state.
    store.replaceReducer(() => Object.fromEntries(used));
    store.replaceReducer(getRootReducer());
    logOut();
    const left = Object.entries<object>({ ...store.getState() }).flatMap(([name, fields]) => {
      const names = Object.entries(fields).flatMap(([field, value]) =>
        value === 'used' ? field : [],
      );
      return names.length > 0 ? `${name}: ${names.join(', ')}` : [];
    });
    // Lists the fields that survive a logout. If a new field contains user data, do not add it
    // here, but reset it on `RESET_SESSION`.
    expect(left.filter((line) => !/^(abtests|dismissables):/.test(line))).toEqual([
      'appState: appStarted, state, previousState, androidPlaidBackground, androidDeserveBackground, androidMiscBackground, analyticSessionId, currentOauthFlowId',
      'chatBot: toolTipDismissed, chatBotEnabled',
      'commitment: commitmentTimeline, lastSeenCommitmentModal',
      'contentCards: dismissedContentCardIds',
      'dashboard: userDashboardCardsConfig, userSwipeyCardsConfig, refreshing, editMode, currentSwipeyCardIndex',
      'device: biometricType, localAuthentication',
      'finEdContent: contentViews',
      'nativeReview: requests',
      'reports: autoFillCreditScoreOnboarding, autoFillMockCreditScoreData, injectMockPaymentHistoryAccounts',
      'session: pushNotificationStatus, pushNotificationToken, lastSeenEnablePushNotificationModal, isPushEnabledInSettings, loginCount, sessionCount, hasUserRegistered, lastActivatedAt, offerToRateAtCount, loginBiometricType, environmentOverride, environmentSwitchingEnabled, fixtureConfig, isInMaintenanceMode',
      'spendingQuiz: currentRoute, correctAnswers, interests',
    ]);
  });

  test('several refused requests end a session only once, and do not end the user’s next session', async () => {
    await signIn();
    // The first call ends the session. The other nine find neither a `sessionId` nor a `userId`
    // and return early, so one logout is sent.
    for (let count = 0; count < 10; count += 1) resetSession('unauthenticated');
    expect(sentTo('logout')).toHaveLength(1);
    // Reading the notice also clears it, so the second call returns `false`.
    expect([takeEndNotice(), takeEndNotice()]).toEqual([true, false]);
    // Tokens without a session are the state in the middle of the next sign-in. A refused request
    // must leave them, but expired tokens are deleted even then. No notice follows, because there
    // was no session to end.
    await storeTokens();
    resetSession('unauthenticated');
    expect(getSsoTokensSynchronous()).not.toBeNull();
    resetSession('sso access token expired');
    expect([getSsoTokensSynchronous(), takeEndNotice()]).toEqual([null, false]);
  });
});
