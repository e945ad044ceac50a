/*
 * Tests `createStore` together with saving, loading, logout and logging, using fakes for the
 * device storage and the other browser tabs. Most tests put an entry into the storage or change a
 * store, wait for the asynchronous work, and then compare the state with the stored JSON. Creating
 * a second store with the same id stands for a restart of the app.
 */
import { array, boolean, string } from 'zod/mini';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { otherTabs } from '~/platform/otherTabs/otherTabs.fake';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';

import { createStore } from './createStore';
import { getRegisteredStores } from './getRegisteredStores';
import { resetStoresOnLogout } from './resetStoresOnLogout';
import { waitForHydration } from './waitForHydration';

/**
 * `places` and `isAbroad` are in the schema below and `step` is not, so one store covers both
 * stored and unstored fields.
 */
interface Trip {
  places: string[];
  isAbroad: boolean;
  /** Not stored on the device. */
  step: number;
}

/**
 * Each call makes a new store with the id `trip`, which replaces the previous one in the registry
 * but reads the same storage entry.
 */
const makeTrip = (resetOnLogout?: boolean | (keyof Trip)[]) =>
  createStore<Trip>(
    {
      id: 'trip',
      persistToDeviceStorage: 'partial',
      schema: { places: array(string()), isAbroad: boolean() },
      resetOnLogout,
      redactFromLogging: ['isAbroad'],
    },
    () => ({ places: [], isAbroad: false, step: 0 }),
  );

/**
 * Saves run asynchronously after `setState` returns, so tests wait 5 ms before they look at the
 * storage.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/**
 * A missing entry yields null instead of a parse error.
 */
const readEntry = async () => JSON.parse((await keyValueStorage.getItem('trip')) ?? 'null');

let entries: LogEntry[];
let removeSink: () => void;

beforeEach(() => {
  keyValueStorage.reset();
  entries = [];
  // The sink looks up the variable `entries` at each call, so a test can assign a new array to
  // drop earlier log entries.
  removeSink = addLogSink((entry) => entries.push(entry));
});
afterEach(() => {
  removeSink();
  otherTabs.reset();
});

test('a restart restores only the fields that are in a store’s schema', async () => {
  const first = makeTrip();
  await waitForHydration(first);
  first.setState({ places: ['Rome'], isAbroad: true, step: 4 });
  await settle();
  expect(await readEntry()).toEqual({ places: ['Rome'], isAbroad: true });

  const second = makeTrip();
  // Loading is asynchronous, so a new store holds its defaults at first. Afterwards `step` is
  // still 0, because the 4 was never saved.
  expect(second.getState()).toEqual({ places: [], isAbroad: false, step: 0 });
  expect(await waitForHydration(second)).toEqual({ places: ['Rome'], isAbroad: true, step: 0 });
  expect([second.persist.getName(), second.persist.hasHydrated()]).toEqual(['trip', true]);
});

test('after another browser tab has overwritten a change, the same change can be saved again', async () => {
  let changeInOtherTab = (_text: string): void => {};
  // Captures the callback with which the store takes in another tab's text, so that the test can
  // play the other tab.
  otherTabs.script({ watch: (_, takeIn) => (changeInOtherTab = (text) => takeIn(text, null)) });
  const store = makeTrip();
  await waitForHydration(store);
  store.setState({ isAbroad: true });
  await settle();
  const text = '{"places":[],"isAbroad":false}';
  // The other tab's write has to reach the storage as well, since the callback only tells the
  // store about it.
  await keyValueStorage.setItem('trip', text);
  changeInOtherTab(text);
  // `isAbroad` goes from true to false through the other tab, and now back to true. A store that
  // compared this only with its own last save would skip the write, and the entry would stay
  // false.
  store.setState({ isAbroad: true });
  await settle();
  expect(await readEntry()).toEqual({ places: [], isAbroad: true });
});

test('changes made before a store has loaded are added to its stored values', async () => {
  await keyValueStorage.setItem('trip', '{"places":["Rome"],"isAbroad":true}');
  const store = makeTrip();
  store.setState({ isAbroad: false });
  // This runs first on the defaults, giving `['Oslo']`, and again on the loaded values, giving
  // `['Rome', 'Oslo']`. That is why functions passed to `setState` must have no side effects.
  store.setState(({ places }) => ({ places: [...places, 'Oslo'] }));
  store.setState({ step: 2 });
  const expected = { places: ['Rome', 'Oslo'], isAbroad: false, step: 2 };
  expect(await waitForHydration(store)).toEqual(expected);
  await settle();
  expect(await readEntry()).toEqual({ places: ['Rome', 'Oslo'], isAbroad: false });
});

test('a logout before a store has loaded discards its stored values', async () => {
  await keyValueStorage.setItem('trip', '{"places":["Rome"],"isAbroad":true}');
  const store = makeTrip();
  // The stored values are still being read here, so the reset must also win over what the read
  // brings later.
  resetStoresOnLogout();
  expect((await waitForHydration(store)).places).toEqual([]);
  await settle();
  expect(await readEntry()).toEqual({ places: [], isAbroad: false });
});

// `undefined` falls back to the default true and resets everything, false resets nothing, and a
// list resets just the named fields.
test.each<[boolean | (keyof Trip)[] | undefined, Trip]>([
  [undefined, { places: [], isAbroad: false, step: 0 }],
  [false, { places: ['Rome'], isAbroad: true, step: 1 }],
  [['places'], { places: [], isAbroad: true, step: 1 }],
])(
  'with `resetOnLogout: %j`, a store contains %j after a logout',
  async (resetOnLogout, expected) => {
    const { logoutResets } = jest.requireActual<{ logoutResets: Map<string, unknown> }>(
      './registry',
    );
    // With `resetOnLogout` false, `createStore` registers no reset, so one left under the same id
    // by an earlier test would still run.
    logoutResets.clear();
    const store = makeTrip(resetOnLogout);
    await waitForHydration(store);
    store.setState({ places: ['Rome'], isAbroad: true, step: 1 });
    resetStoresOnLogout();
    expect(store.getState()).toEqual(expected);
  },
);

// The first entry shows that fields are checked one by one: `places` is kept although `isAbroad`
// is invalid. The others are truncated JSON and an array instead of an object.
test.each([
  ['{"places":["Rome"],"isAbroad":"maybe"}', { places: ['Rome'], isAbroad: false, step: 0 }],
  ['{"places":["Ro', { places: [], isAbroad: false, step: 0 }],
  ['[1]', { places: [], isAbroad: false, step: 0 }],
])('stored values that do not match the schema are ignored: %s', async (text, expected) => {
  await keyValueStorage.setItem('trip', text);
  const store = makeTrip();
  expect(await waitForHydration(store)).toEqual(expected);
  // A rejected value must not reach the log either.
  expect(JSON.stringify(entries)).not.toContain('maybe');
});

test('stored values that could not be read at first are not overwritten by a later change', async () => {
  await keyValueStorage.setItem('trip', '{"places":["Rome"],"isAbroad":true}');
  // Every read fails for now, so the store carries on with its defaults.
  const read = jest.fn().mockRejectedValue(new Error('locked'));
  keyValueStorage.script({ getItem: read });
  const store = makeTrip();
  expect((await waitForHydration(store)).places).toEqual([]);

  // Once reading works, the next change has to bring in the stored values before it is saved.
  // Saving `['Oslo']` directly would lose `Rome`.
  keyValueStorage.script({ getItem: async () => '{"places":["Rome"],"isAbroad":true}' });
  store.setState(({ places }) => ({ places: [...places, 'Oslo'] }));
  await settle();
  expect(store.getState()).toEqual({ places: ['Rome', 'Oslo'], isAbroad: true, step: 0 });
  // Looks at the recorded write, because `readEntry` would get the scripted text back from
  // `getItem`.
  const write = keyValueStorage.calls.filter(({ method }) => method === 'setItem').at(-1);
  expect(write?.args).toEqual(['trip', '{"places":["Rome","Oslo"],"isAbroad":true}']);
});

test('`waitForHydration` gives up with one warning if the stored entry never loads', async () => {
  // This promise never settles, so only the limit of 10 ms can end the wait.
  keyValueStorage.script({ getItem: () => new Promise(() => {}) });
  const store = makeTrip();
  expect((await waitForHydration(store, 10)).places).toEqual([]);
  expect(entries.map(({ message }) => message)).toEqual([
    'trip: waitForHydration timed out after 10 ms',
  ]);
});

test('the log names a store’s changed fields, except for hidden ones, and contains no values', async () => {
  const store = makeTrip();
  await waitForHydration(store);
  // Drops what was logged while the store loaded, so that only the next change counts.
  entries = [];
  store.setState({ places: ['Rome'], isAbroad: true });
  expect(entries.map(({ context }) => context)).toEqual([{ fields: ['places'] }]);
});

test('a store with `persistToDeviceStorage: false` stores nothing on the device', async () => {
  const store = createStore({ id: 'counter', persistToDeviceStorage: false }, () => ({ count: 1 }));
  store.setState({ count: 2 });
  await settle();
  // Not even a read is allowed, yet the store is registered like any other.
  expect(keyValueStorage.calls).toEqual([]);
  expect(getRegisteredStores().get('counter')?.getState()).toEqual({ count: 2 });
});
