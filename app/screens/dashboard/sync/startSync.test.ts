/*
 * Tests startSync from the user's side: which messages appear, how often the banks and their
 * status are queried, and whether the cache is cleared. The two requests are mocks, while the
 * throttling, the polling and the store are real and run on a fake clock. Each test begins in a
 * new session, so that the pauses between syncs don't carry over from the test before.
 */
import { RESET_SESSION } from '~/api/sessionConstants';
import { Toast } from '~/component-library';
import { syncAccounts } from '~/mutations/accounts/syncAccounts';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager.fake';
import { clearCache } from '~/state/clearCache';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { querySyncingIds } from './querySyncingIds';
import { startSync } from './startSync';

jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('~/mutations/accounts/syncAccounts', () => ({ syncAccounts: jest.fn() }));
jest.mock('~/state/clearCache');
jest.mock('./querySyncingIds', () => ({ querySyncingIds: jest.fn() }));
jest.mock('~/state/slices/sync/updateLabel', () => ({ updateLabel: jest.fn() }));

const mutation = jest.mocked(syncAccounts);
const status = jest.mocked(querySyncingIds);
/**
 * Makes the mutation report the banks with these ids as started. Without ids, no bank needed a
 * sync.
 */
const starts = (...ids: string[]) =>
  mutation.mockResolvedValue({ data: { syncAccounts: { masterAccountNodeIds: ids } } } as never);

let titles: string[];
let sessions = 0;

/**
 * A new session id together with the reset stands for another sign-in, which gives startSync a
 * fresh `lastStartAt`.
 */
function signInAnew() {
  sessions += 1;
  CarvolinManager.script({ getSessionId: () => `session-${sessions}` });
  getStore().dispatch({ type: RESET_SESSION });
}

/**
 * Doesn't await startSync, because its pauses end only when the fake clock moves, and awaiting it
 * here would block the test.
 */
async function pull(thenWaitMs: number) {
  void startSync();
  await jest.advanceTimersByTimeAsync(thenWaitMs);
}

beforeEach(() => {
  jest.useFakeTimers();
  mutation.mockReset();
  status.mockReset().mockResolvedValue([]);
  jest.mocked(clearCache).mockClear();
  titles = [];
  // Collects titles only. The first toast, “Syncing your accounts”, has just a description and so
  // never appears in the expected lists.
  jest.spyOn(Toast, 'show').mockImplementation(({ title }) => {
    if (title) titles.push(title);
  });
  signInAnew();
});
afterEach(() => jest.useRealTimers());

// The last two columns are the number of status queries and of cache clearings. A slow bank is
// queried 14 times, at 1.5-second steps while the time counted is between 0 and 19.5 seconds, and
// the poll gives up 22.5 seconds after it began. In the first case, `other` is still syncing, but
// the user's sync didn't start it, so it doesn't count.
test.each([
  [
    'shows “Accounts Synced” once the banks have synced',
    ['a'],
    ['other'],
    ['Accounts Synced'],
    1,
    1,
  ],
  ['shows “Still syncing” if a bank takes a long time', ['a'], ['a'], ['Still syncing'], 14, 0],
  ['shows “You’re up to date” if no bank needs a sync', [], [], ['You’re up to date'], 1, 0],
  ['shows no message if a bank is already syncing', [], ['a'], [], 1, 0],
  ['shows “Sync failed” if the status of the banks is unknown', [], null, ['Sync failed'], 1, 0],
])('pulling the dashboard down %s', async (_, started, syncing, expected, questions, clearings) => {
  starts(...started);
  status.mockResolvedValue(syncing);
  await pull(30_000);
  expect(titles).toEqual(expected);
  expect(status).toHaveBeenCalledTimes(questions);
  expect(clearCache).toHaveBeenCalledTimes(clearings);
  expect(getStore().getState().sync.isSyncing).toBe(false);
});

// With the button hidden, the banks are polled even if none was started. An empty set of ids
// counts as done at the first known status, so the cache is cleared in the first case. A slow bank
// is reported as a success, but without clearing the cache.
test.each([
  ['shows “Accounts Synced” even if no bank needs a sync', [], [], ['Accounts Synced'], 1],
  [
    'shows “Accounts Synced” even if a bank takes a long time',
    ['a'],
    ['a'],
    ['Accounts Synced'],
    0,
  ],
  ['shows “Sync failed” if the status of a bank is unknown', ['a'], null, ['Sync failed'], 0],
])(
  'without the sync button, pulling the dashboard down %s',
  async (_, started, syncing, expected, clearings) => {
    setCohorts({ ...getStore().getState().abtests, hideSyncNowButton: true });
    starts(...started);
    status.mockResolvedValue(syncing);
    await pull(60_000);
    expect(titles).toEqual(expected);
    expect(clearCache).toHaveBeenCalledTimes(clearings);
    // Restores the cohort, so that it doesn't affect the tests that follow.
    setCohorts({ ...getStore().getState().abtests, hideSyncNowButton: false });
  },
);

test('the banks are contacted at most once in ten minutes, and never during a sync', async () => {
  starts('a');
  await pull(1000);
  // This pull comes one second into the first sync, which takes about five, and is ignored.
  await pull(10_000);
  // Eleven seconds after the first start, this pull shows a result again, but without a new
  // request to the banks.
  await pull(600_000);
  expect(titles).toEqual(['Accounts Synced', 'Accounts Synced']);
  expect(mutation).toHaveBeenCalledTimes(1);
  // More than ten minutes have now passed since the first request, so the banks are contacted
  // again.
  await pull(10_000);
  expect(mutation).toHaveBeenCalledTimes(2);
});

test.each([
  ['a failed sync', () => mutation.mockRejectedValue(new Error('offline')), ['Sync failed']],
  ['a sync in demo mode', () => mutation.mockResolvedValue({} as never), []],
])(
  'after %s, pulling the dashboard down syncs the banks again at once',
  async (_, answer, told) => {
    answer();
    // Four seconds is less than the five within which a repeated pull would just show “You’re up
    // to date”. The next sync can run only because a sync without a result resets both pauses.
    await pull(4000);
    expect(titles).toEqual(told);
    expect(getStore().getState().sync.isSyncing).toBe(false);
    starts('a');
    await pull(10_000);
    expect(titles).toEqual([...told, 'Accounts Synced']);
  },
);

test('a user who signs in during the previous user’s sync can start their own sync at once', async () => {
  starts('a');
  status.mockResolvedValue(['a']);
  await pull(2000);
  signInAnew();
  starts('b');
  await pull(30_000);
  expect(titles).toEqual(['Accounts Synced']);
  expect(mutation).toHaveBeenCalledTimes(2);
  // One query for each user. The first user's sync must not go on polling or show a message after
  // the new sign-in.
  expect(status).toHaveBeenCalledTimes(2);
});
