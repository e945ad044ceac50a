/*
 * Checks rules behind the debug menu, mostly with tables of cases: when fixtures are imported, how
 * view counts are edited, how token expiry, sandbox syncs and stored state are put into words, and
 * that a restart waits for pending writes. Mocks replace the fixture import and the exit from
 * onboarding, and fakes replace storage and updates, so that the tests can record calls and their
 * order.
 */
import { switchEnvironments } from '~/config/switchEnvironments';
import { importFixtures } from '~/mutations/debug/importFixtures';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { updates } from '~/platform/updates/updates.fake';
import { restartApp } from '~/startup/restartApp';
import { exitOnboarding } from '~/state/slices/onboarding/exitOnboarding';
import { createStorageWriter } from '~/state/storage/createStorageWriter';
import { sleep } from '~/utilities/timing/sleep';
import { describeSandboxSync } from './server/describeSandboxSync';
import { contentArrayToViews } from './server/finEd/viewCounts';
import { setupTestEnvironment } from './server/setupTestEnvironment';
import { describeTokenExpiry } from './state/describeTokenExpiry';
import { formatState } from './state/formatState';

jest.mock('~/mutations/debug/importFixtures', () => ({ importFixtures: jest.fn() }));
jest.mock('~/state/slices/onboarding/exitOnboarding');

test.each([
  ['production', ['paychecks'], 0],
  ['staging', [], 0],
  ['staging', ['paychecks'], 1],
])(
  'the app imports test data only outside production, and only if selected (%s, %j)',
  async (environment, fixtures, times) => {
    // The mocks are shared by all rows, so without this the calls would add up from one row to the
    // next.
    jest.clearAllMocks();
    switchEnvironments(environment);
    await setupTestEnvironment({ fixtures });
    expect(exitOnboarding).toHaveBeenCalledTimes(times);
    // The count doubles as a switch: 0 expects no import call, and 1 expects a single call with
    // the selected fixtures.
    expect(jest.mocked(importFixtures).mock.calls).toEqual(times ? [[{ fixtures }]] : []);
  },
);

// The first row lies exactly on the expiry, which still counts as valid with 0 minutes left. The
// second is 90 * 60_000 = 5,400,000 ms later and reads as 90 minutes since expiration.
test.each([
  [0, /^Status: VALID\n\n.*\n\nTime until expiration: 0 minutes\n\nOriginally Issued: .*1999/],
  [90 * 60_000, /^Status: EXPIRED\n\nExpires At: .*2030.*\n\nTime since expiration: 90 minutes/],
])('the description of a token %d ms after its expiry matches %s', (after, expected) => {
  // Months start at 0 in Date.UTC, so 5 is June. A date far from New Year keeps the years 2030 and
  // 1999 the same in every time zone.
  const tokens = { expiresAt: Date.UTC(2030, 5), originalTokenIssuedAt: Date.UTC(1999, 5) };
  expect(describeTokenExpiry(tokens, tokens.expiresAt + after)).toMatch(expected);
});

// Nothing eligible and nothing updated are separate cases: 0 of 0 and 0 of 5 give different
// messages. The last two rows also pin down the singular and the plural.
test.each([
  [0, 0, /^No updates needed/],
  [5, 0, /^No news is no news/],
  [1, 1, /^Done 1 of 1 transaction saw/],
  [5, 3, /^Done 3 of 5 transactions saw/],
])(
  'a sync of %d transactions that updates %d of them shows a message that matches %s',
  (eligibleTransactions, updatedTransactions, expected) => {
    const { title, description } = describeSandboxSync({
      eligibleTransactions,
      updatedTransactions,
    });
    expect(`${title} ${description}`).toMatch(expected);
  },
);

// Raising the count from 2 to 4 keeps both views and appends two DEBUG ones, while lowering it to
// 1 drops the later view. Zero, negative numbers and NaN leave the item without views.
test.each([
  [4, ['first', 'second', 'DEBUG', 'DEBUG']],
  [1, ['first']],
  [0, undefined],
  [-1, undefined],
  [Number.NaN, undefined],
])(
  'changing the number of an item’s views from 2 to %d adjusts the stored views',
  (numViews, expected) => {
    const views = ['first', 'second'].map((entryPoint) => ({ entryPoint, ts: '2024-01-01' }));
    // The item 'gone' has no stored views, so its edit must not add any, and 'kept' has no edit,
    // so it must come back unchanged.
    const { edited, ...others } = contentArrayToViews({ edited: views, kept: views }, [
      { contentId: 'edited', numViews },
      { contentId: 'gone', numViews: 3 },
    ]);
    expect(edited?.map(({ entryPoint }) => entryPoint)).toEqual(expected);
    expect(others).toEqual({ kept: views });
  },
);

test('the debug menu shows the app’s stored state without its secrets', () => {
  // Covers two kinds of redaction: 'keys' is hidden as a whole because the call names it, while
  // the nested authToken is hidden without being named.
  const state = { count: 1, keys: { a: 'b' }, link: { authToken: 'abc' }, none: undefined };
  expect(formatState(state, ['keys'])).toBe(
    'count: 1\nkeys: (redacted)\nlink: {"authToken":"(redacted)"}\nnone: undefined',
  );
  // The state now contains itself, and JSON cannot represent such a cycle. The call has to return
  // a message instead of throwing.
  expect(formatState(Object.assign(state, { state }))).toBe('Error formatting state');
});

test('a restart waits until all data is written to the device', async () => {
  const order: string[] = [];
  // The write takes 20 ms and the reload is immediate, so a restart that did not wait would record
  // 'reloaded' first.
  keyValueStorage.script({ setItem: () => sleep(20).then(() => void order.push('written')) });
  updates.script({ reload: async () => void order.push('reloaded') });
  // Deliberately not awaited, so that the write is still unfinished when the restart is requested.
  void createStorageWriter('slow')(() => 'text');
  await restartApp();
  expect(order).toEqual(['written', 'reloaded']);
});
