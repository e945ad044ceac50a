/*
 * Runs the loading of the credit report and the score history against the real store, with the
 * service and the bureau's files replaced by fakes. The tests share one store, one subscription
 * object and one fake fetch, and a logout before each test clears the credit state. A test adjusts
 * the fakes, drives a hook or a sync function, lets the promises finish and then reads the store
 * or the hook's result. Changes to the subscription object outlive a test, so some tests put their
 * fields back at the end.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { CombinedError } from '@urql/core';
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { RESET_SESSION } from '~/api/sessionConstants';
import { changeNetwork } from '~/platform/network/network.fake';
import { setAppState } from '../slices/appState/setAppState';
import {
  appendCreditRecentEvents,
  setCreditFulfillmentFailure,
  setExperianSubscription,
} from '../slices/reports/creditActions';
import { HistoricalCreditDataStatus } from '../slices/reports/loadStatus';
import { getStore } from '../store/getStore';
import { pickPersistedState } from '../store/pickPersistedState';
import { canViewCreditReport } from './canViewCreditReport';
import { fetchCreditViewer } from './fetchCreditViewer';
import {
  shouldCallHistoricalCreditDataQuery,
  syncVelmorHistoricalCreditDataStatus,
} from './historySync';
import { onEnrollmentChanged } from './onEnrollmentChanged';
import { syncVelmorCreditReportStatus } from './reportSync';
import { useLoadInitialBasicCreditScoreData } from './useBasicCreditScoreData';
import { useCreditReport } from './useCreditReport';
import { useCreditScoreState } from './useCreditScoreState';

// Switches off both enrollment syncs, so that they neither send requests nor change the store
// while a test observes the loads.
jest.mock('./syncCreditScoreApi', () => ({
  runVelmorExperianSync: () => undefined,
  syncCreditScoreApi: () => undefined,
}));
// Jest moves this call above the imports and lets the factory use an outside variable only because
// its name starts with "mock". The variable is read when the function is called, so each request
// sees the current values.
jest.mock('./fetchCreditViewer', () => ({
  fetchCreditViewer: jest.fn(async () => ({ experianSubscription: mockSubscription })),
}));
// Answers with the two enrollment flags alone. Code that stored this answer as the whole
// subscription would lose the dates of the next report and score.
jest.mock('~/graphql/executeGraphQLQuery', () => ({
  executeGraphQLQuery: async () => {
    const { isEnrolledWithExperian, isVerifiedWithExperian } = mockSubscription;
    return {
      data: {
        viewer: { experianSubscription: { isEnrolledWithExperian, isVerifiedWithExperian } },
      },
    };
  },
}));

/**
 * The fake service hands out this same object, so assigning to a field changes the next answer.
 * The two addresses differ, which lets a test count loads of the history alone.
 */
const mockSubscription = {
  isEnrolledWithExperian: true,
  isVerifiedWithExperian: true,
  supportPhoneNumber: null,
  subscriptionSource: 'velmor',
  velmorHistoricalCreditDataUrl: 'https://bureau.test/history',
  velmorCreditDataUrl: 'https://bureau.example/report',
  nextScoreDate: null as string | null,
  nextReportDate: '2024-03-01',
  accountAliases: [],
  creditAlertCount: 0,
  creditFulfillmentFailures: [] as object[],
};

const store = getStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
const logOut = () => store.dispatch({ type: RESET_SESSION });
/**
 * The timer fires only after the promise callbacks already queued, so the chains built on the
 * fakes can finish inside act and the hooks render the outcome.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 0)));

/**
 * One record serves as both files: the report uses its date and accounts, the history its score
 * and score date.
 */
const entry = {
  report_date: '2024-02-01',
  accounts: [{ name: 'SECRET BANK' }],
  score: 700,
  score_date: '2024-03-01',
};
const fetched = jest.fn(async (_url: string, _options: RequestInit) => ({
  ok: true,
  // The data arrives as a script that passes it to a function, not as plain JSON, so the loading
  // code has to take it out of the call.
  text: async () => `IMC.TUI.Integration._callback(${JSON.stringify([{ data: [entry] }])});`,
}));

beforeEach(() => {
  globalThis.fetch = fetched as unknown as typeof fetch;
  // Forgets the recorded calls but keeps the fake answer, so each test counts its downloads from
  // zero.
  fetched.mockClear();
  logOut();
  setAppState('active');
});

// The first load replaces the date in the app with the one from the service. With 2999-03-01 in
// the app and today's date from the service, the next attempt finds a report due and downloads
// again, 2 in all. With 2024-03-01 in the app and 2999-03-01 from the service, it stays at 1.
test.each([
  ['2024-03-01', '2024-03-01', 2],
  ['2999-03-01', DateTime.now().toISODate(), 2],
  ['2024-03-01', '2999-03-01', 1],
])(
  'the service decides when a new credit report is due (date in the app: %s, in the service: %s)',
  async (due, next, times) => {
    mockSubscription.nextReportDate = next;
    setExperianSubscription({ ...mockSubscription, nextReportDate: due });
    const { result } = await renderHook(useCreditReport, { wrapper });
    await waitFor(() => expect(result.current.report).not.toBeNull());
    await settle();
    expect(fetched).toHaveBeenCalledTimes(1);

    await act(() => setAppState('background'));
    await act(() => setAppState('active'));
    await act(() => result.current.refetchIfMissingOrStaleReport());
    await settle();
    expect(fetched).toHaveBeenCalledTimes(times);
  },
);

test('after a failure, a change of the credit enrollment reloads the credit report at once', async () => {
  mockSubscription.nextReportDate = '2999-03-01';
  // Only the first request fails, so the reload after the enrollment change gets the normal
  // answer.
  jest.mocked(fetchCreditViewer).mockRejectedValueOnce(new Error('Down'));
  const { result } = await renderHook(useCreditReport, { wrapper });
  await waitFor(() => expect(result.current.isInErrorTimeout).toBe(true));
  expect(result.current.errorTimeoutMessage).toMatch(/^We're having trouble preparing/);
  setCreditFulfillmentFailure({ errorCode: 'old' } as never);
  await act(() => {
    onEnrollmentChanged();
    // Checked before the new answer arrives, because the reload also overwrites the stored failure
    // and would hide it if the failure had not been cleared at once.
    expect(store.getState().reports.creditFulfillmentFailure).toBeNull();
  });
  await waitFor(() => expect(result.current.report).not.toBeNull());
  expect(result.current).toMatchObject({ isInErrorTimeout: false, errorTimeoutMessage: null });
});

/**
 * The two forms of a lost connection: getPublicError recognizes the first as a network failure and
 * the second by its networkError field. Both must end in a planned reload.
 */
const unreachable = new TypeError('Failed to fetch');
const restarting = new CombinedError({ networkError: new Error('Service Unavailable') });

test.each([
  ['a lost connection to the service', jest.mocked(fetchCreditViewer), unreachable],
  ['a restart of the service', jest.mocked(fetchCreditViewer), restarting],
  ['a lost connection to the bureau’s files', fetched, unreachable],
])('after %s, the credit data loads once the connection returns', async (_, request, lost) => {
  mockSubscription.nextReportDate = '2999-03-01';
  // The score history and the report each send their own request, so a single rejection would
  // leave one of them to succeed at once.
  request.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  const { result } = await renderHook(
    () => [useLoadInitialBasicCreditScoreData(), useCreditReport()] as const,
    { wrapper },
  );
  await waitFor(() =>
    expect(result.current[0].errorTimeoutMessage).toMatch(/^We can’t connect right now/),
  );
  // The wait above watches the score history alone. This lets the failure of the report arrive too
  // before the network comes back.
  await settle();
  await act(async () => changeNetwork(true));
  await waitFor(() => expect(result.current[0].basicCreditData).toHaveLength(1));
  await waitFor(() => expect(result.current[1].report).not.toBeNull());
  expect(result.current[1]).toMatchObject({ isInErrorTimeout: false, errorTimeoutMessage: null });
});

test('the message that the credit report is delayed disappears once the report has loaded', async () => {
  const failure = { date: '2024-02-01', warrantsReenrollment: true, publicMessage: 'Frozen' };
  // Without an address there is nothing to download. The load still succeeds with a null report,
  // because a fulfillment failure explains why it is missing, so no error time-out begins.
  Object.assign(mockSubscription, {
    nextReportDate: '2999-03-01',
    velmorCreditDataUrl: null,
    creditFulfillmentFailures: [failure],
  });
  const { result } = await renderHook(useCreditReport, { wrapper });
  await waitFor(() => expect(result.current.creditFulfillmentFailure).toEqual(failure));
  expect(result.current).toMatchObject({ report: null, isInErrorTimeout: false });

  // The service now offers a report and lists no failures. Later tests also rely on these values.
  Object.assign(mockSubscription, {
    velmorCreditDataUrl: 'https://bureau.example/report',
    creditFulfillmentFailures: [],
  });
  await act(() => setAppState('background'));
  await act(() => setAppState('active'));
  await act(() => result.current.refetchIfMissingOrStaleReport());
  await waitFor(() => expect(result.current.report).not.toBeNull());
  expect(result.current.creditFulfillmentFailure).toBeNull();
});

test('the credit report of an enrolled user loads before the app knows that the user is enrolled', async () => {
  mockSubscription.nextReportDate = '2999-03-01';
  // The test puts no subscription into the store, and loading a report only updates one that is
  // already there, so the report has to load without it.
  const { result } = await renderHook(() => useCreditReport({ enrollmentOptional: true }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.report).not.toBeNull());
});

test('a new score loads once it is due, even if the app never restarts', async () => {
  // The score is due tomorrow, so the first return to the app below must not cause a second load.
  mockSubscription.nextScoreDate = DateTime.now().plus({ days: 1 }).toISODate();
  await renderHook(useLoadInitialBasicCreditScoreData, { wrapper });
  await settle();
  const comeBack = async () => {
    await act(() => setAppState('background'));
    await act(() => setAppState('active'));
    await settle();
  };
  const countLoads = () => fetched.mock.calls.filter(([url]) => url.includes('/history')).length;
  await comeBack();
  expect(countLoads()).toBe(1);
  const inTwoDays = DateTime.now().plus({ days: 2 }).toMillis();
  // Luxon reads the current time from Date.now, so this moves the app two days ahead without
  // touching timers, and the score due after one day is overdue.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(inTwoDays);
  await comeBack();
  // This return falls on the same day, so the count must stay at 2: the hook remembers the day on
  // which it asked, and the sync does not repeat a check made that day.
  await comeBack();
  expect(countLoads()).toBe(2);
  clock.mockRestore();
  mockSubscription.nextScoreDate = null;
});

test('loading the credit score history replaces the old score events, but not the credit alerts', async () => {
  // Both events have the same id, so only the type can decide which one is kept.
  const [alert, score] = ['CreditAlert', 'CreditScore'].map((type) => ({ type, id: 'old' }));
  appendCreditRecentEvents([alert, score] as never);
  syncVelmorHistoricalCreditDataStatus();
  await settle();
  const events = store.getState().reports.creditRecentEvents?.events;
  expect(events).toContainEqual(alert);
  expect(events).not.toContainEqual(score);
});

test('the message that the credit scores could not load stays until they have loaded', async () => {
  // A plain error is not a lost connection, so the general message appears and no reload is
  // planned.
  jest.mocked(fetchCreditViewer).mockRejectedValueOnce(new Error('Down'));
  syncVelmorHistoricalCreditDataStatus();
  await settle();
  const { result } = await renderHook(useCreditScoreState, { wrapper });
  expect(result.current.errorTimeoutMessage).toMatch(/Check back in 24 hours/);
  // One hour past the 24 hours that the message names, so the next sync is allowed to load.
  const nextDay = DateTime.now().plus({ hours: 25 }).toMillis();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(nextDay);
  await act(() => syncVelmorHistoricalCreditDataStatus());
  await settle();
  expect(result.current.basicCreditData).toHaveLength(1);
  expect(result.current.errorTimeoutMessage).toBeNull();
  clock.mockRestore();
});

test('canViewCreditReport does not delete the dates of the next report and score', async () => {
  const dates = { nextReportDate: '2999-03-01', nextScoreDate: '2999-02-01' };
  setExperianSubscription({ ...mockSubscription, ...dates });
  expect(await canViewCreditReport()).toBe(true);
  expect(store.getState().reports.experianSubscription).toMatchObject(dates);
});

test('credit data that arrives after a logout is ignored', async () => {
  const signedOut = store.getState().reports;
  syncVelmorCreditReportStatus();
  syncVelmorHistoricalCreditDataStatus();
  // Runs before any promise callback can, so both answers arrive after the logout.
  logOut();
  await settle();
  expect(store.getState().reports).toEqual(signedOut);
});

test('the app does not load the score history a second time for a user without a score', async () => {
  // For an unverified user the load ends without a history and without an error, so the score data
  // stays missing.
  mockSubscription.isVerifiedWithExperian = false;
  jest.mocked(fetchCreditViewer).mockClear();
  syncVelmorHistoricalCreditDataStatus();
  await settle();
  // Collects the loading flag of each render, because a spinner that shows only briefly would not
  // be visible in the final result.
  const drawn: boolean[] = [];
  await renderHook(() => drawn.push(useLoadInitialBasicCreditScoreData().loading), { wrapper });
  await settle();
  expect(drawn).not.toContain(true);
  // The one call belongs to the sync above. The hook must not add another, although there is still
  // no score data.
  expect(fetchCreditViewer).toHaveBeenCalledTimes(1);
  mockSubscription.isVerifiedWithExperian = true;
});

test('loading the credit bureau’s files sends no headers and stores nothing on the device', async () => {
  syncVelmorCreditReportStatus();
  syncVelmorHistoricalCreditDataStatus();
  await settle();
  // The file holds the score as the number 700, and the store holds it as text.
  expect(store.getState().reports.basicCreditData).toEqual([
    { score: '700', score_date: '2024-03-01' },
  ]);
  // Two entries show that both files were requested, and undefined shows that neither request set
  // any headers.
  expect(
    fetched.mock.calls.filter(([url]) => url.includes('bureau')).map(([, { headers }]) => headers),
  ).toEqual([undefined, undefined]);
  // The data may be in memory, but the part of the state picked for the device must contain
  // neither the history address, nor the account name, nor a score date.
  expect(JSON.stringify(pickPersistedState(store.getState(), true))).not.toMatch(
    /bureau\.test|SECRET|score_date/,
  );
});

const { Loading, Success } = HistoricalCreditDataStatus;
const ago = (hours: number) => DateTime.now().minus({ hours });

test.each([
  [{ historicalCreditDataStatus: Loading, timeAtLastLoad: ago(23).toISO() }, false],
  [{ historicalCreditDataStatus: Loading, timeAtLastLoad: ago(25).toISO() }, true],
  [{ lastCheckedCreditScore: DateTime.now().toISODate() }, false],
  [{ lastCheckedCreditScore: DateTime.now().minus({ days: 1 }).toISODate() }, true],
  [{ isInErrorTimeout: true }, false],
])(
  'the credit scores load at most once a day, and not during the wait after a failure (case %#)',
  (known, isDue) => {
    // Taken alone, these values make a load due: it is finished, has no check on record and no
    // time-out. Each case therefore tests just the fields it overrides.
    const last = {
      historicalCreditDataStatus: Success,
      isInErrorTimeout: false,
      lastCheckedCreditScore: null,
      timeAtLastLoad: null,
    };
    expect(shouldCallHistoricalCreditDataQuery({ ...last, ...known })).toBe(isDue);
  },
);
