/*
 * Tests the store together with its storage, from loading and saving to restarts, on top of fake
 * device storage. `launch` stands for starting the app: it loads the modules afresh while the two
 * storage fakes keep their contents, so a second launch sees what the first one stored. A typical
 * test fills the storage, launches, loads the store, dispatches actions, waits with `settle` for
 * the writes, and then reads the state or the stored text. Loading is a separate step, because
 * creating the store alone does not read the storage.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { secureStorage } from '~/platform/secureStorage/secureStorage.fake';

const KEY = 'cv-redux-store';

/**
 * Jest moves `jest.mock` calls above the other code and lets their factories use outer variables
 * only if the names start with `mock`.
 */
const mockTrackEvent = jest.fn();

jest.mock('~/analytics/throttledTrackEvent', () => ({ throttledTrackEvent: mockTrackEvent }));

/** Loads the app's modules again, as after a restart. Only the device's storage stays. */
function launch() {
  // Clears module-level values such as the store, its load and the `hasWarned` flag, which would
  // otherwise survive the restart.
  jest.resetModules();
  // `doMock` is not moved to the top of the file, so it runs here, after the reset and before the
  // modules load. Both launches get the same fake object and therefore the same contents.
  jest.doMock('~/platform/keyValueStorage/keyValueStorage', () => ({ keyValueStorage }));
  jest.doMock('~/platform/secureStorage/secureStorage', () => ({ secureStorage }));
  /* oxlint-disable typescript/consistent-type-imports */
  const load = <Module extends object>(path: string): Module => jest.requireActual<Module>(path);
  // These modules come from one registry and so share one store. Anything a test imported outside
  // `launch` would belong to a different copy of the app.
  return {
    ...load<typeof import('./getStore')>('./getStore'),
    ...load<typeof import('./loadStore')>('./loadStore'),
    ...load<typeof import('./dispatch')>('./dispatch'),
    ...load<typeof import('./getState_UNSAFE')>('./getState_UNSAFE'),
    ...load<typeof import('./getStoreAsync')>('./getStoreAsync'),
    ...load<typeof import('~/sso/initializeSso')>('~/sso/initializeSso'),
    ...load<typeof import('./waitForStoreState')>('./waitForStoreState'),
    ...load<typeof import('./pickPersistedState')>('./pickPersistedState'),
    ...load<typeof import('~/config/getCurrentEnvironment')>('~/config/getCurrentEnvironment'),
    ...load<typeof import('~/utilities/logger/logger')>('~/utilities/logger/logger'),
    ...load<typeof import('../stores/theme/useThemeStore')>('../stores/theme/useThemeStore'),
  };
  /* oxlint-enable typescript/consistent-type-imports */
}

/**
 * Saving is asynchronous and not awaited by `dispatch`, so tests pause for 5 ms in real time
 * before they look at the storage.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/**
 * A missing entry reads as an empty object, so a check on a field fails with a clear message
 * instead of a parse error.
 */
const readFile = async () => JSON.parse((await keyValueStorage.getItem(KEY)) ?? '{}');

const signIn: UnknownAction = {
  type: 'session/LOGIN_EMAIL_COMPLETE',
  payload: { session: 'session-1', userId: 7 },
};

const dismissTip: UnknownAction = {
  type: 'dismissables/SET_DISMISSABLE_VALUE',
  payload: { key: 'streakTooltip', value: true },
};

beforeEach(() => {
  keyValueStorage.reset();
  secureStorage.reset();
  mockTrackEvent.mockReset();
});

test('a restart keeps the app’s state, except for temporary values and sign-in tokens', async () => {
  const first = launch();
  await first.loadStore();
  first.dispatch(dismissTip);
  first.dispatch({ type: 'appState/SET_APP_STARTED', payload: true });
  first.dispatch({ type: 'dashboard/TOGGLE_USER_CARD', payload: 'bills' });
  await settle();

  const file = await readFile();
  // `appStarted` was changed above but is not among the persisted fields, so only the analytics id
  // is written for this slice.
  expect(Object.keys(file.appState)).toEqual(['analyticSessionId']);
  expect(file.session).toHaveProperty('userId');
  expect(file.session).not.toHaveProperty('ssoTokens');
  expect(file).not.toHaveProperty('sync');

  const second = launch();
  await second.loadStore();
  const state = second.getStore().getState();
  expect(state.dismissables).toMatchObject({ streakTooltip: true, transactionEditCount: 0 });
  expect(state.dashboard.userDashboardCardsConfig.bills).toEqual({
    cardType: 'bills',
    isEnabled: false,
  });
  // The first launch set this to true. The second one shows the default again, because the value
  // was never stored.
  expect(state.appState.appStarted).toBe(false);
});

describe('the signed-in user', () => {
  const restart = async () => {
    const app = launch();
    await app.loadStore();
    const { session } = app.getStore().getState();
    // Gives the app an action after loading, so that a save can happen before the stored text is
    // read.
    app.dispatch({ type: 'appState/SET_APP_STARTED', payload: true });
    await settle();
    return { app, session, file: await keyValueStorage.getItem(KEY) };
  };

  test.each([
    ['in secure storage', true, 'a sign-in', 0],
    ['by an earlier version of the app', true, 'a sign-in of an earlier version', 0],
    ['in ordinary storage, because there is no secure one', false, 'a sign-in', 1],
  ])(
    'the user is still signed in after restarts if the session was stored %s',
    async (_, isLasting, origin, copiesInFile) => {
      secureStorage.script({ isLasting });
      // The first case signs in through the running app. The other one writes the old format
      // directly, with the session id inside the main entry.
      if (origin === 'a sign-in') (await restart()).app.dispatch(signIn);
      else await keyValueStorage.setItem(KEY, '{"session":{"sessionId":"session-1","userId":7}}');
      await settle();
      // Both restarts run one after the other before the checks. The second proves that the first
      // left the session in a form that can be read again.
      for (const { session, file } of [await restart(), await restart()]) {
        expect(session).toMatchObject({ sessionId: 'session-1', userId: 7 });
        // Splitting at the id yields one part more than there are copies: 1 part if the id is
        // absent from the main entry, 2 if it occurs once.
        expect(file!.split('session-1')).toHaveLength(copiesInFile + 1);
      }
    },
  );

  test('a restart does not sign the user in if the stored session belongs to another user', async () => {
    (await restart()).app.dispatch(signIn);
    await settle();
    // Replaces only the main entry. The secure storage still holds the session of user 7, while
    // the rest of the state now belongs to user 8.
    await keyValueStorage.setItem(KEY, '{"session":{"userId":8,"touchIdEnabled":true}}');
    const { session } = await restart();
    // `addSession` finds 7 instead of 8 and applies the initial user fields, so the stored
    // `touchIdEnabled` is reset along with the ids.
    expect(session).toMatchObject({ sessionId: null, userId: null, touchIdEnabled: false });
  });
});

test('changes made while the stored state is still loading are not lost', async () => {
  await keyValueStorage.setItem(
    KEY,
    JSON.stringify({
      dismissables: { streakTooltip: true, swipeEditTooltip: true },
      contentCards: { dismissedContentCardIds: ['a'] },
      session: { sessionId: 'old', userId: 7 },
    }),
  );
  const app = launch();
  // The load is deliberately not awaited yet, so the next two actions reach the store before the
  // stored values do.
  const loading = app.loadStore();
  app.dispatch({ ...dismissTip, payload: { key: 'streakTooltip', value: false } });
  app.dispatch({ type: 'contentCards/dismissContentCard', payload: 'b' });
  await settle();
  await loading;

  const state = app.getStore().getState();
  // The early action wins over the stored `true` for `streakTooltip`, while `swipeEditTooltip`,
  // which no action touched, keeps its stored value.
  expect(state.dismissables).toMatchObject({ streakTooltip: false, swipeEditTooltip: true });
  // The action is applied again on top of the stored list. Keeping the early state would give only
  // `b`, and keeping the stored one only `a`.
  expect(state.contentCards.dismissedContentCardIds).toEqual(['a', 'b']);
  expect(state.session).toMatchObject({ sessionId: 'old', userId: 7 });
  await settle();
  // The merged list must also reach the storage, or the next restart would lose `b`.
  expect((await readFile()).contentCards.dismissedContentCardIds).toEqual(['a', 'b']);
});

test('a damaged entry in the storage is reported once and replaced by default values', async () => {
  // The text is cut off before its closing braces, so `JSON.parse` throws.
  await keyValueStorage.setItem(KEY, '{"session":{"sessionId":"secret"');
  const app = launch();
  await app.loadStore();
  await settle();
  expect(app.getStore().getState().session.sessionId).toBeNull();
  expect(mockTrackEvent).toHaveBeenCalledTimes(1);
  // The cause is just the error's name. The message could quote the stored text and with it the
  // session id.
  expect(mockTrackEvent).toHaveBeenCalledWith('Platform storage error', {
    outcome: expect.any(String),
    cause: 'SyntaxError',
  });
  app.dispatch(dismissTip);
  await settle();
  // Damaged text counts as an empty state, not as a failed read, so saving goes on and replaces
  // the entry.
  expect((await readFile()).dismissables.streakTooltip).toBe(true);
});

// Each text is valid JSON and passes the parser, but its top level, a slice or a field has the
// wrong type or an unknown name.
test.each([
  ['null'],
  ['[]'],
  ['"text"'],
  ['{"session":null,"dismissables":[],"nativeReview":{"requests":5},"contentCards":"x"}'],
  ['{"dashboard":{"userSwipeyCardsConfig":[],"currentSwipeyCardIndex":null},"unknown":{"a":1}}'],
])('stored values of the wrong type are replaced by defaults: %s', async (text) => {
  // This launch never loads anything, so its state consists of the defaults to compare with.
  const untouched = launch();
  const defaults = untouched.pickPersistedState(untouched.getStore().getState());
  await keyValueStorage.setItem(KEY, text);
  const app = launch();
  await app.loadStore();
  const state = app.getStore().getState();
  // Only the persisted fields are compared. The analytics id is matched by type, as its value may
  // differ between launches.
  expect(app.pickPersistedState(state)).toEqual({
    ...defaults,
    appState: { analyticSessionId: expect.any(Number) },
  });
  // A slice without a reducer must not enter the state, even though the stored object contains it.
  expect(state).not.toHaveProperty('unknown');
});

describe('if the storage cannot be read', () => {
  const stored = JSON.stringify({ session: { sessionId: 'kept', userId: 7 } });

  beforeEach(() => keyValueStorage.setItem(KEY, stored));

  test('the app reads the storage again after a failure', async () => {
    // Only the first read fails. The load succeeds if the storage is tried again instead of giving
    // up.
    const read = jest
      .fn<Promise<string | null>, []>()
      .mockRejectedValueOnce(new Error('busy'))
      .mockResolvedValue(stored);
    keyValueStorage.script({ getItem: read });
    const app = launch();
    await app.loadStore();
    expect(app.getStore().getState().session.sessionId).toBe('kept');
  });

  test('if the storage cannot be read, the app overwrites nothing until a user signs in', async () => {
    // Every read fails here, so the retries run out and the store is marked as unreadable.
    keyValueStorage.script({ getItem: () => Promise.reject(new Error('locked')) });
    const app = launch();
    await app.loadStore();
    expect(app.getStore().getState().session.sessionId).toBeNull();
    await secureStorage.setInternetCredentials('carvolin.velmor-money', 'user', 'tokens');
    await app.initializeSso();
    // The store shows no session, but after a failed read this does not mean that nobody is signed
    // in. `initializeSso` must therefore leave the tokens in place.
    expect(await secureStorage.getInternetCredentials('carvolin.velmor-money')).toMatchObject({
      password: 'tokens',
    });
    app.dispatch(dismissTip);
    await settle();
    // The single write is the one from `beforeEach`. The dismissed tip has not been saved, which
    // would have replaced the unread session with defaults.
    expect(keyValueStorage.calls.filter(({ method }) => method === 'setItem')).toHaveLength(1);

    app.dispatch(signIn);
    await settle();
    const writes = keyValueStorage.calls.filter(({ method }) => method === 'setItem');
    // A sign-in makes the state meaningful again, so saving resumes with the new user.
    expect(JSON.parse(String(writes.at(-1)?.args[1])).session.userId).toBe(7);
  });
});

test('if saving the app’s state fails, it is saved again after the next action', async () => {
  const app = launch();
  await app.loadStore();
  // The first write fails and later ones succeed.
  const setItem = jest.fn().mockRejectedValueOnce(new Error('full')).mockResolvedValue(undefined);
  keyValueStorage.script({ setItem });
  app.dispatch(dismissTip);
  await settle();
  // The retry must not depend on a new change. This action only gives the app an occasion to save
  // what is still unsaved.
  app.dispatch({ type: 'nothing/CHANGES' });
  await settle();
  expect(setItem).toHaveBeenCalledTimes(2);
  expect(JSON.parse(setItem.mock.lastCall[1]).dismissables.streakTooltip).toBe(true);
});

test('data that an earlier version kept in the main store moves to its own store', async () => {
  await keyValueStorage.setItem(KEY, JSON.stringify({ theme: { colorScheme: 'dark-mode' } }));
  const app = launch();
  await app.loadStore();
  expect(app.useThemeStore.getState().colorScheme).toBe('dark-mode');
  app.dispatch(dismissTip);
  await settle();
  // The old field leaves the main entry with the next save, because `theme` is not one of the
  // persisted slices.
  expect(await readFile()).not.toHaveProperty('theme');
  expect(await keyValueStorage.getItem('theme')).toBe('{"colorScheme":"dark-mode"}');
});

test('the app switches to the last selected environment once the stored state has loaded', async () => {
  // A separate launch with empty storage gives the environment that applies without an override.
  const before = launch().getCurrentEnvironment();
  await keyValueStorage.setItem(
    KEY,
    JSON.stringify({ session: { environmentOverride: 'staging' } }),
  );
  const app = launch();
  // Launching alone does not apply the override. It takes effect when `onStoreLoaded` runs at the
  // end of the load.
  expect(app.getCurrentEnvironment()).toBe(before);
  await app.getStoreAsync();
  expect(app.getCurrentEnvironment()).toBe('staging');
});

test('with `preserveAll`, the whole state is stored, except for tokens and the `appState` slice', () => {
  const { getStore, pickPersistedState } = launch();
  const state = getStore().getState();
  // Puts a recognizable token into the state, so the last check can search the whole output for
  // it.
  const withTokens = { ...state, session: { ...state.session, ssoTokens: 'secret' } };
  // Passes `preserveAll` directly, so the result does not depend on the `PRESERVE_REDUX_STATE`
  // flag.
  const all = pickPersistedState(withTokens, true);
  expect(Object.keys(all).sort()).toEqual(
    Object.keys(state)
      .filter((slice) => slice !== 'appState')
      .sort(),
  );
  expect(JSON.stringify(all)).not.toContain('secret');
});

test('before the store exists, dispatching has no effect', () => {
  const app = launch();
  expect(app.getState_UNSAFE()).toBeUndefined();
  // The caller gets the same action object back, although no store received it.
  expect(app.dispatch(dismissTip)).toBe(dismissTip);
  // The action was dropped, not queued: a store created afterwards still has the default value.
  expect(app.getStore().getState().dismissables.streakTooltip).toBe(false);
});

test('several calls of getStoreAsync load the stored state only once', async () => {
  const app = launch();
  const warnings: string[] = [];
  app.addLogSink(({ level, message }) => level === 'warning' && warnings.push(message));
  // Both calls start before the load has finished and share its promise. The third call below
  // finds the store loaded and returns directly.
  const stores = await Promise.all([app.getStoreAsync(), app.getStoreAsync()]);
  await app.getStoreAsync();
  expect(stores).toEqual([app.getStore(), app.getStore()]);
  // Counts reads of the main entry only, so reads of other entries do not affect the result.
  const reads = keyValueStorage.calls.filter(
    ({ method, args }) => method === 'getItem' && args[0] === KEY,
  );
  expect(reads).toHaveLength(1);
  // Two calls came too early, but the `hasWarned` flag lets only the first one log.
  expect(warnings).toEqual(['ensureStoreLoaded called before store was loaded']);
});

test('waitForStoreState waits until a condition is true, and fails after a timeout', async () => {
  const app = launch();
  // The tip is not dismissed yet, so the promise stays pending until the action below changes the
  // state.
  const isDismissed = app.waitForStoreState((state) => state.dismissables.streakTooltip, 1000);
  await settle();
  app.dispatch(dismissTip);
  await expect(isDismissed).resolves.toBeUndefined();
  // The condition can never hold, so only the 10 ms limit can end the wait.
  await expect(app.waitForStoreState(() => false, 10)).rejects.toThrow('Timeout waiting for state');
});
