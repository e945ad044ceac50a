/*
 * Tests the token store together with the keychain and storage code below it, on fakes of the
 * platform modules and a mocked `oauth`. Tokens are told apart by their access token, which
 * doubles as a name such as "old" or "fresh". A listener collects the emitted events, and the
 * setup before each test empties the storage, the tokens in memory and that list. To test a logout
 * in the middle of a refresh, gates hold one asynchronous step open until the test releases it.
 */
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager.fake';
import { secureStorage } from '~/platform/secureStorage/secureStorage.fake';
import { parseKeychainPassword, writeSsoTokensToKeychain } from './keychain';
import { oauth } from './oauth';
import { ssoEventEmitter } from './ssoEventEmitter';
import {
  clearSsoTokens,
  getCachedTokenState,
  getSsoTokens,
  getSsoTokensSynchronous,
  refreshAndGetSsoTokens,
  storeSsoTokens,
  syncWithKeychain,
} from './ssoStore';
import type { SsoTokens } from './SsoTokens';
import { TokenParseError } from './TokenParseError';

jest.mock('./oauth', () => ({ oauth: { refreshAccessToken: jest.fn() } }));

const HOUR = 3600_000;
const refreshAccessToken = jest.mocked(oauth.refreshAccessToken);

/**
 * `expiresIn` is in milliseconds from now, so -1 makes a token that has just expired. The token's
 * lifetime is always an hour: with 30_000, it was issued 59.5 minutes ago.
 */
const makeTokens = (name: string, expiresIn: number, more?: Partial<SsoTokens>): SsoTokens => {
  const expiresAt = Date.now() + expiresIn;
  const issuedAt = expiresAt - HOUR;
  return {
    accessToken: name,
    idToken: `id of ${name}`,
    refreshToken: `refresh of ${name}`,
    issuedAt,
    expiresAt,
    // The user signed in 90 days before this token was issued. That must not make the token
    // invalid.
    originalTokenIssuedAt: issuedAt - 90 * 24 * HOUR,
    ...more,
  };
};

/**
 * Reads the storage directly and not through the store, so that a test can tell the stored tokens
 * from those in memory.
 */
async function readStored(): Promise<string | undefined> {
  // A destructuring default replaces undefined but not null, so a null answer is turned into
  // undefined first. The password is then null, and the result is undefined.
  const [{ password } = { password: null }] = [
    (await secureStorage.getInternetCredentials('carvolin.velmor-money')) ?? undefined,
  ];
  return parseKeychainPassword(password)?.accessToken;
}

/**
 * `setImmediate` runs after the promise callbacks that are already due, so a lookup gets as far as
 * the gate that holds it.
 */
const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

/** Creates a promise that the test resolves itself. */
function makeGate<Value>() {
  // The promise runs its callback immediately, so `open` is set before it is returned. The
  // compiler can't see this, hence the `!`.
  let open!: (value: Value) => void;
  const gate = new Promise<Value>((resolve) => {
    open = resolve;
  });
  return { gate, open };
}

let events: string[] = [];
// Stays registered for all tests. It looks up `events` at each call, so a test can start a new
// list by assigning an empty array.
ssoEventEmitter.addListener((event) => {
  // A sync is recorded by its kind, for example "Overwriting Cache", because its event name is the
  // same for all outcomes.
  events.push('kind' in event ? event.kind : event.event);
});

beforeEach(async () => {
  secureStorage.reset();
  keyValueStorage.reset();
  // Also removes the implementation, so a test that gets as far as a refresh must set its own.
  refreshAccessToken.mockReset();
  // The tokens in memory belong to a module and would outlast the test. Clearing them emits an
  // event itself, so the list is emptied afterwards.
  await clearSsoTokens();
  events = [];
});

describe('reading and refreshing the tokens', () => {
  const refreshed = () => Promise.resolve(makeTokens('fresh', HOUR));
  // The store takes a `TokenParseError` as a final refusal and returns null. After other errors,
  // such as the one below, it falls back to the old tokens.
  const refused = () => Promise.reject(new TokenParseError('invalid_grant', 'Used up'));
  const unreachable = () => Promise.reject(new TypeError('Network request failed'));

  // Columns: title, milliseconds until the token expires, `canRefresh`, the answer of the service,
  // the expected access token (undefined if the result is null) and the expected number of
  // refreshes.
  test.each([
    ['returns a valid token', HOUR, true, refreshed, 'old', 0],
    [
      'refreshes a token that would expire on its way to the service',
      30_000,
      true,
      refreshed,
      'fresh',
      1,
    ],
    ['refreshes an expired token', -1, true, refreshed, 'fresh', 1],
    [
      'returns null for an expired token that may not be refreshed',
      -1,
      false,
      refreshed,
      undefined,
      0,
    ],
    ['returns null after a refused refresh', -1, true, refused, undefined, 1],
    ['returns the old token if there is no network', -1, true, unreachable, 'old', 1],
    [
      'refreshes even a token that expired long ago, because the clock may be wrong',
      -400 * 24 * HOUR,
      true,
      refreshed,
      'fresh',
      1,
    ],
  ])('getSsoTokens %s', async (_, expiresIn, canRefresh, refresh, answer, refreshes) => {
    await storeSsoTokens(makeTokens('old', expiresIn));
    refreshAccessToken.mockImplementation(refresh);
    expect((await getSsoTokens({ canRefresh }))?.accessToken).toBe(answer);
    expect(refreshAccessToken).toHaveBeenCalledTimes(refreshes);
  });

  test('the tokens are refreshed only once, even if several requests need them at the same time', async () => {
    await storeSsoTokens(makeTokens('old', -1));
    refreshAccessToken.mockImplementation(refreshed);
    // The first call starts the refresh before it returns, and the other nine get its pending
    // promise. The call with "app-open" bypasses that promise, but finds the refresh running and
    // shares its result.
    const lookups = Array.from({ length: 10 }, () => getSsoTokens({ canRefresh: true }));
    const opened = refreshAndGetSsoTokens({ from: 'app-open' });
    const answers = await Promise.all(lookups);
    expect(new Set(answers.map((tokens) => tokens?.accessToken))).toEqual(new Set(['fresh']));
    expect(await opened).toMatchObject({ success: true });
    expect(refreshAccessToken).toHaveBeenCalledTimes(1);
    expect(await readStored()).toBe('fresh');
  });

  test('simultaneous calls of getSsoTokens all get the result of the first one', async () => {
    await storeSsoTokens(makeTokens('old', -1));
    const first = getSsoTokens({ canRefresh: false });
    // Gets null despite its own `canRefresh`, because it joins the first lookup, which may not
    // refresh.
    expect(await getSsoTokens({ canRefresh: true })).toBeNull();
    expect(await first).toBeNull();
    // The first lookup has settled and is no longer pending, so the next call starts a new one
    // with its own options.
    refreshAccessToken.mockImplementation(refreshed);
    expect((await getSsoTokens({ canRefresh: true }))?.accessToken).toBe('fresh');
  });

  test.each([true, false])(
    'with `canRefresh` %s, getSsoTokens returns a newer stored token instead of refreshing',
    async (canRefresh) => {
      await storeSsoTokens(makeTokens('old', -1));
      // Changes only the storage, so memory still has the old tokens. The stored ones expire later
      // and therefore win. With `canRefresh`, this happens inside the refresh, which syncs before
      // it asks the service.
      await writeSsoTokensToKeychain(makeTokens('of the widget', HOUR));
      expect((await getSsoTokens({ canRefresh }))?.accessToken).toBe('of the widget');
      expect(getSsoTokensSynchronous()?.accessToken).toBe('of the widget');
      expect(refreshAccessToken).not.toHaveBeenCalled();
    },
  );

  test('the app waits while a widget refreshes the tokens, unless the widget’s lock has expired', async () => {
    await storeSsoTokens(makeTokens('old', -1));
    refreshAccessToken.mockImplementation(refreshed);
    // Locks count in seconds, whereas tokens count in milliseconds.
    const now = Date.now() / 1000;
    // The first two locks are valid for another minute, and the third expired a second ago. The
    // app has to ask three times before it may go on, which leaves the list empty.
    const locks = [now + 60, now + 60, now - 1].map((expiresAt) => ({
      lockSource: 'widget',
      expiresAt,
    }));
    CarvolinManager.script({
      getCurrentLock: async () => {
        expect(refreshAccessToken).not.toHaveBeenCalled();
        return locks.shift() ?? null;
      },
      // The refresh must succeed even if the app can't write a lock of its own.
      writeNewLock: () => Promise.reject(new Error('Broken')),
    });
    expect((await getSsoTokens({ canRefresh: true }))?.accessToken).toBe('fresh');
    expect(locks).toEqual([]);
    expect(CarvolinManager.calls.at(-1)?.method).toBe('removeCurrentLock');
    // The setup before each test does not reset this fake, so the script would otherwise affect
    // later tests.
    CarvolinManager.reset();
  });

  test('getSsoTokens returns null if there are no tokens, and does not try to refresh them', async () => {
    expect(await getSsoTokens({ canRefresh: true })).toBeNull();
    expect(await refreshAndGetSsoTokens({ from: 'app-open' })).toEqual({
      success: false,
      shouldRetry: false,
    });
    // Without tokens in memory, both functions return before they emit anything or read the
    // storage.
    expect(events).toEqual([]);
    expect(getCachedTokenState()).toBe('none');
  });
});

describe('logging out during a token refresh', () => {
  // Expires before the "late" tokens, which last an hour. If those got into storage, a sync would
  // take them for the newer ones, and the test would notice.
  const next = () => makeTokens('of the next user', HOUR / 2);
  const leave = {
    'logs out': { run: () => clearSsoTokens(), left: undefined },
    'logs out, and another user signs in': {
      run: async () => {
        // Not awaited, so that the next sign-in begins while the deletion is still under way. The
        // storage runs its operations in order, so the deletion can't remove the new tokens.
        void clearSsoTokens();
        await storeSsoTokens(next());
      },
      left: 'of the next user',
    },
  };

  // Each function prepares one step of the refresh to stop at a gate, and returns the function
  // that opens it.
  const moments = {
    'reading the stored copy': () => {
      const { gate, open } = makeGate<void>();
      const original = secureStorage.getInternetCredentials.bind(secureStorage);
      secureStorage.script({
        getInternetCredentials: async (server) => {
          // Reads before it waits, so the late answer still contains the tokens from before the
          // logout.
          const answer = await original(server);
          secureStorage.script({ getInternetCredentials: original });
          await gate;
          return answer;
        },
      });
      return open;
    },
    'asking the service': () => {
      const { gate, open } = makeGate<void>();
      refreshAccessToken.mockImplementation(() => gate.then(() => makeTokens('late', HOUR)));
      return open;
    },
    'writing the new tokens': () => {
      const { gate, open } = makeGate<void>();
      // Only the first write waits, which is that of the refreshed tokens. The sync before it
      // writes nothing, because memory and storage hold the same tokens.
      let isFirst = true;
      const original = secureStorage.setInternetCredentials.bind(secureStorage);
      secureStorage.script({
        setInternetCredentials: async (...entry) => {
          if (isFirst) {
            isFirst = false;
            await gate;
          }
          return original(...entry);
        },
      });
      return open;
    },
  };

  const cases = Object.keys(moments).flatMap((moment) =>
    Object.keys(leave).map((way) => [moment, way] as const),
  );

  test.each(cases)(
    'if a token refresh is %s when the user %s, the old tokens do not come back',
    async (moment, way) => {
      await storeSsoTokens(makeTokens('old', -1));
      // Must come before the gate is prepared, because "asking the service" replaces this
      // implementation with one that waits.
      refreshAccessToken.mockImplementation(async () => makeTokens('late', HOUR));
      const goOn = moments[moment as keyof typeof moments]();
      const { run, left } = leave[way as keyof typeof leave];

      const lateLookup = getSsoTokens({ canRefresh: true });
      await nextTurn();
      // Awaiting this here could block forever: if the gate holds a storage operation, the
      // deletion is queued behind it.
      const hasLeft = run();
      // Memory changes before the first asynchronous step, so the old tokens are gone even though
      // the storage is still busy.
      expect(getSsoTokensSynchronous()?.accessToken).toBe(left);
      const nextLookup = getSsoTokens({ canRefresh: true });
      goOn();
      await hasLeft;

      expect(await lateLookup).toBeNull();
      expect((await nextLookup)?.accessToken).toBe(left);
      // Would bring the old user's tokens back into memory if they were still in storage.
      await syncWithKeychain();
      expect(getSsoTokensSynchronous()?.accessToken).toBe(left);
      expect(await readStored()).toBe(left);
    },
  );

  test('a new user’s tokens are refreshed even if the previous user’s refresh is still running', async () => {
    await storeSsoTokens(makeTokens('old', -1));
    const { gate, open } = makeGate<void>();
    // Holds up only the first user's refresh, so the second one can finish before it.
    refreshAccessToken.mockImplementation(async ({ accessToken }) => {
      if (accessToken === 'old') await gate;
      return makeTokens(`successor of ${accessToken}`, HOUR);
    });
    const lateLookup = getSsoTokens({ canRefresh: true });
    await nextTurn();
    void clearSsoTokens();
    void storeSsoTokens(makeTokens('next', -1));
    // Would never settle if the new user shared the refresh that is waiting at the gate.
    const answer = await getSsoTokens({ canRefresh: true });
    expect(answer?.accessToken).toBe('successor of next');
    open();
    expect(await lateLookup).toBeNull();
    // Compares identity: the late result must not have replaced the tokens in memory.
    expect(getSsoTokensSynchronous()).toBe(answer);
  });
});

describe('the tokens in memory and in storage', () => {
  const OLD = () => makeTokens('old', HOUR);
  const NEW = () => makeTokens('new', 2 * HOUR);

  // Columns: the stored tokens, those in memory, the expected kind of sync and the access token
  // that wins. OLD expires in one hour and NEW in two, so NEW wins wherever it occurs.
  test.each([
    [null, null, 'No Cache or Keychain', undefined],
    [null, OLD, 'Writing to Empty Keychain', 'old'],
    [OLD, null, 'Writing to Empty Cache', 'old'],
    [NEW, OLD, 'Overwriting Cache', 'new'],
    [OLD, NEW, 'Overwriting Keychain', 'new'],
  ])(
    'if the stored tokens differ from those in memory, the newer ones are used in both places (case %#)',
    async (stored, cached, kind, winner) => {
      if (cached) await storeSsoTokens(cached());
      // Must come second, because `storeSsoTokens` fills both places. This overwrites only the
      // storage, which makes the two differ.
      await writeSsoTokensToKeychain(stored?.() ?? null);
      events = [];
      expect((await syncWithKeychain())?.accessToken).toBe(winner);
      expect(events).toEqual([kind]);
      expect(getSsoTokensSynchronous()?.accessToken).toBe(winner);
      expect(await readStored()).toBe(winner);
    },
  );

  test('tokens are not written again if the keychain already has the same ones', async () => {
    await storeSsoTokens(OLD());
    events = [];
    // Counts only the calls that write. Storing the tokens has already made some, so the test
    // compares the number before and after the sync.
    const writes = () => secureStorage.calls.filter(({ method }) => method.startsWith('set'));
    const before = writes().length;
    await syncWithKeychain();
    expect(events).toEqual(['No Changes Needed']);
    expect(writes()).toHaveLength(before);
  });
});

describe('a broken secure storage', () => {
  const fail = () => Promise.reject(new Error('Broken'));

  test('if the secure storage fails, tokens stay in memory and are not stored elsewhere', async () => {
    secureStorage.script({ setInternetCredentials: fail });
    await storeSsoTokens(makeTokens('only in memory', HOUR));
    expect(getSsoTokensSynchronous()?.accessToken).toBe('only in memory');
    expect(keyValueStorage.calls).toEqual([]);
  });

  test('a storage that cannot be read is treated like an empty one', async () => {
    await storeSsoTokens(makeTokens('cached', HOUR));
    secureStorage.script({ getInternetCredentials: fail });
    keyValueStorage.script({ getItem: fail });
    events = [];
    expect((await syncWithKeychain())?.accessToken).toBe('cached');
    // Each storage reports its own failure, and the sync then goes on as if nothing were stored.
    // Writing still works here, so no write failure follows.
    expect(events).toEqual([
      'Keychain Read Failure',
      'Local Storage Read Failure',
      'Writing to Empty Keychain',
    ]);
  });

  test('a single failure to read the secure storage does not end the session', async () => {
    await storeSsoTokens(makeTokens('kept', HOUR));
    const stored = await secureStorage.getInternetCredentials('carvolin.velmor-money');
    const read = jest.fn().mockRejectedValueOnce(new Error('Busy')).mockResolvedValue(stored);
    secureStorage.script({ getInternetCredentials: read });
    events = [];
    await syncWithKeychain();
    // There is no "Keychain Read Failure", so the second attempt happens in the keychain code,
    // before `tokenStorage` learns of the error.
    expect(events).toEqual(['No Changes Needed']);
  });

  test('if the secure storage fails, a logout is recorded in the key-value storage', async () => {
    secureStorage.script({ setInternetCredentials: fail });
    await clearSsoTokens();
    // This text is parsed as null, so a later read of it finds no signed-in user.
    expect(await keyValueStorage.getItem('carvolin.velmor-money')).toBe(
      '{"session":{"ssoTokens":null}}',
    );
  });

  test('if the secure storage does not accept new tokens, the old entry is deleted before a second try', async () => {
    // The storage refuses the first write by answering false, without an error, and accepts the
    // second.
    const answers = [false, true];
    secureStorage.script({ setInternetCredentials: async () => answers.shift()! });
    await storeSsoTokens(makeTokens('new', HOUR));
    expect(secureStorage.calls.slice(-3).map(({ method }) => method)).toEqual([
      'setInternetCredentials',
      'resetInternetCredentials',
      'setInternetCredentials',
    ]);
  });
});

// Text after the JSON value is ignored, and valid JSON without tokens gives null instead of an
// error.
test.each([
  [null, null],
  ['{"session":{"ssoTokens":{"accessToken":"a"}}} padding', { accessToken: 'a' }],
  ['{}', null],
  ['null', null],
  ['[]', null],
  ['{"session":{}}', null],
])('for the stored text %p, parseKeychainPassword returns %p', (password, tokens) => {
  expect(parseKeychainPassword(password)).toEqual(tokens);
});

test('the error for unreadable stored tokens does not contain their text', () => {
  // The last string is not closed, so parsing fails. Error messages of `JSON.parse` can quote
  // their input, so they must not be passed on.
  expect(() => parseKeychainPassword('{"session":"secret}')).toThrow(
    expect.objectContaining({
      name: 'TokenParseError',
      message: expect.not.stringContaining('secret'),
    }),
  );
});
