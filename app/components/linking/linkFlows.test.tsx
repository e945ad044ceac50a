/*
 * Tests the link functions through `PlaidLinkProvider`, with fakes for the sign-in window, the
 * crash reports and the service. `start` begins a link and records the callbacks in `told`. A test
 * then plays the part of the user or the bank by calling the callbacks in `openBankLink`, waits
 * with `settle`, and checks the records, requests and analytics. The fakes are shared, so they are
 * reset before each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { trackAccountLinkedFirstTime } from '~/analytics/trackAccountLinkedFirstTime';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { bankLink, emitBankLinkEvent, openBankLink } from '~/platform/bankLink/bankLink.fake';
import { crashReports } from '~/platform/crashReports/crashReports.fake';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { getStore } from '~/state/store/getStore';
import { getPlaidLinkMetadata } from '~/state/stores/plaidLink/getPlaidLinkMetadata';
import { scriptApi, type ApiAnswers } from '~/testing/scriptApi';
import { buildPlaidLinkMetadata } from './buildPlaidLinkMetadata';
import type { NewLinkOptions } from './linkTypes';
import { PlaidLinkProvider } from './PlaidLinkProvider';
import { usePlaidLinkContext } from './usePlaidLinkContext';

// Jest moves these calls above the imports, so the code under test also receives the mocks. They
// record their calls, and no real polling starts.
jest.mock('~/analytics/trackEvent');
jest.mock('~/analytics/trackAccountLinkedFirstTime');
jest.mock('~/state/slices/masterAccountPolling/beginPolling');

const institution = { id: 'ins_1', name: 'First Bank' };
/**
 * The `accounts` key marks the metadata of a success. `condenseLinkMetadata` tells it from the
 * metadata of an exit by this key.
 */
const metadata = { institution, accounts: [], linkSessionId: 'session' };
const success = { publicToken: 'public', metadata };
const closed = { status: null, linkSessionId: 'session', institution: null, requestId: 'request' };
/**
 * `getErrorWithType` recognizes the window's errors by `errorCode`. There is no `message`, so
 * `told` records only "plaid".
 */
const kitError = (errorCode: string) => ({ errorCode, errorMessage: 'It went wrong' });

const account = (customType: string, id: string) => ({ node: { id, customType } });
/**
 * Contains the type `credit` twice, to show that each type is reported once: credit, checking,
 * credit becomes credit, checking.
 */
const masterAccount = {
  id: 'm1',
  accounts: { edges: [account('credit', '1'), account('checking', '2'), account('credit', '3')] },
};
const TOKEN = { createNewLinkToken: { newTokenResponse: { linkToken: 'token' } } };
const CREATED = { plaidLinkCreate: { isFirstTimeLinkForUser: true, masterAccount } };
/**
 * The default answers by operation name, with which a link succeeds.
 */
const API: ApiAnswers = {
  CreateNewLinkToken: TOKEN,
  PlaidLinkCreate: CREATED,
  CreateEventLog: { createEventLog: { __typename: 'CreateEventLogPayload' } },
};

/**
 * Returns whole calls, so `[0]?.[1]` is the properties of the first matching event.
 */
const tracked = (event: string) =>
  jest.mocked(trackEvent).mock.calls.filter(([name]) => name === event);
/**
 * The prefix matches both `captureMessage` and `captureException`.
 */
const reports = () => crashReports.calls.filter(({ method }) => method.startsWith('capture'));

/**
 * Waits 20 milliseconds of real time, so that the requests started by a callback can finish.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));

/** Starts to link a bank, and records which callbacks are called. */
async function start(api: ApiAnswers = {}, more: Partial<NewLinkOptions> = {}) {
  // A test's answers replace the defaults with the same name.
  const service = scriptApi({ ...API, ...api });
  // Holds the callbacks in the order of their calls, which the tests compare as a whole.
  const told: unknown[] = [];
  const { result } = await renderHook(usePlaidLinkContext, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <PlaidLinkProvider>{children}</PlaidLinkProvider>
    ),
  });
  const options: NewLinkOptions = {
    institutionConnectPurpose: 'transactions',
    institutionId: 'ins_1',
    linkMetadata: buildPlaidLinkMetadata({
      isNewLink: true,
      institutionConnectPurpose: 'transactions',
    }),
    onStart: () => told.push('start'),
    onSuccess: ({ id }) => told.push(`success ${id}`),
    // A failed request gives "graphql Not now". Without a message, `trim` removes the space after
    // the type.
    onError: ({ errorType, error }) =>
      told.push(`${errorType} ${(error as { message?: string }).message ?? ''}`.trim()),
    onExit: ({ exitContext }) => told.push(exitContext),
    ...more,
  };
  // Returned as well, so that a test can try a second link with the same provider and therefore
  // the same lock.
  const open = () => act(() => result.current.createNewLink(options));
  await open();
  return { service, told, open };
}

beforeEach(() => {
  getStore();
  // Clears only the recorded calls. The mocks themselves stay in place.
  jest.clearAllMocks();
  bankLink.reset();
  crashReports.reset();
});

// Closes the sign-in window after each test, because its timer would otherwise keep running.
afterEach(() => openBankLink.onExit?.({ metadata: closed }));

test('after a user signs in to their first bank, the app saves the connection and polls for its data', async () => {
  const { service, told } = await start();
  expect(service.requestsOf('CreateNewLinkToken')[0]?.variables).toEqual({
    input: {
      institutionConnectPurpose: 'transactions',
      institutionId: 'ins_1',
      isFinanceKitSupported: true,
      colorSchemeSetting: 'light',
    },
  });
  openBankLink.onSuccess?.(success);
  await settle();
  expect(told).toEqual(['start', 'success m1']);
  expect(service.requestsOf('PlaidLinkCreate')[0]?.variables).toEqual({
    input: { ...success, institutionConnectPurpose: 'transactions', isAppleCardAccount: false },
  });
  // The name is joined with the id, and the purpose `transactions` counts as after onboarding.
  expect(tracked('Account Link Success')[0]?.[1]).toEqual({
    institution_name: 'First Bank ins_1',
    linkingPlacement: 'post-onboarding',
  });
  expect(trackAccountLinkedFirstTime).toHaveBeenCalledWith(
    expect.objectContaining({ appsFlyerOrderId: 'm1', accountTypes: ['credit', 'checking'] }),
  );
  expect(beginPolling).toHaveBeenCalledTimes(1);
  // A completed link leaves no stored session behind.
  expect(getPlaidLinkMetadata()).toBeNull();
});

test('a bank sign-in window that reports success only after it was closed still links its bank', async () => {
  const { told, open } = await start();
  // Keeps the callbacks of the first window, because opening the second one replaces those in
  // `openBankLink`.
  const { onSuccess, onExit } = openBankLink;
  onExit?.({ metadata: closed });
  await open();
  onSuccess?.(success);
  await settle();
  expect(told).toEqual(['start', 'user_exit', 'start', 'success m1']);
  // This metadata belongs to the second window, which is still open, so the late success of the
  // first must not clear it.
  expect(getPlaidLinkMetadata()).not.toBeNull();
});

test('with `disablePolling`, the app does not poll for the data of a newly linked bank', async () => {
  const { told } = await start({}, { disablePolling: true });
  openBankLink.onSuccess?.(success);
  await settle();
  expect(told).toEqual(['start', 'success m1']);
  expect(beginPolling).not.toHaveBeenCalled();
});

test('only one bank sign-in window can be open at a time', async () => {
  const { told, open } = await start();
  // The first window still holds the lock, so this call ends with a report and does not reach
  // `onStart`.
  await open();
  expect(told).toEqual(['start']);
  expect(reports().map(({ args }) => args[0])).toEqual([
    expect.stringContaining('PlaidLink is busy'),
  ]);
});

const serviceError = Object.assign(new Error('Not now'), { name: 'EXTERNAL_SERVICE_ERROR' });

// Each row has a name, the answers that differ from the defaults, the action that ends the
// attempt, the records expected after "start", and the expected crash reports. In the rows with an
// empty action, the attempt fails before a window opens.
test.each<[string, ApiAnswers, () => unknown, string[], string[]]>([
  [
    'the user closes the window',
    {},
    () => openBankLink.onExit?.({ metadata: closed }),
    ['user_exit'],
    [],
  ],
  [
    'the bank rejects the sign-in',
    {},
    () => openBankLink.onExit?.({ error: kitError('INVALID_CREDENTIALS'), metadata: closed }),
    ['plaid', 'error'],
    [],
  ],
  [
    'the window returns no result',
    {},
    () => openBankLink.onExit?.({ error: kitError('No result returned.'), metadata: closed }),
    ['plaid', 'error'],
    [],
  ],
  [
    'the request for a link token fails',
    { CreateNewLinkToken: serviceError },
    () => {},
    ['graphql Not now', 'empty_token'],
    ['captureException'],
  ],
  [
    'the link token is empty',
    { CreateNewLinkToken: { createNewLinkToken: { newTokenResponse: null } } },
    () => {},
    ['empty_token'],
    [],
  ],
  [
    'the service cannot save the link',
    { PlaidLinkCreate: serviceError },
    () => openBankLink.onSuccess?.(success),
    ['graphql Not now'],
    ['captureException'],
  ],
  [
    'the service returns no connection',
    {
      PlaidLinkCreate: { plaidLinkCreate: { isFirstTimeLinkForUser: false, masterAccount: null } },
    },
    () => openBankLink.onSuccess?.(success),
    ['unknown No MasterAccount returned after link'],
    ['captureException'],
  ],
])(
  'if %s, the attempt to link a bank ends, and the user can start another one',
  async (_, api, end, expected, reported) => {
    const { service, told, open } = await start(api);
    end();
    await settle();
    expect(told).toEqual(['start', ...expected]);
    expect(reports().map(({ method }) => method)).toEqual(reported);
    // Only errors of the sign-in window are stored as an event log, and for those the first record
    // is "plaid".
    expect(service.requestsOf('CreateEventLog')).toHaveLength(expected[0] === 'plaid' ? 1 : 0);
    // While `androidPlaidBackground` is true, the user can stay away longer before the app locks.
    // If no sign-in window opened, it must be false again.
    const neverLeft = expected.includes('empty_token');
    expect(getStore().getState().appState.androidPlaidBackground).toBe(!neverLeft);
    // Empties the array in place, because the callbacks keep writing to this same array.
    told.length = 0;
    // Brings back the default answers, so the cause of the first failure does not affect the
    // second attempt.
    service.answer(API);
    await open();
    // A second "start" shows that the lock was released.
    expect(told).toEqual(['start']);
  },
);

test('if the bank’s sign-in window fails to open, `onError` receives the error', async () => {
  bankLink.script({
    create: () => {
      throw new Error('No browser');
    },
  });
  const { told, open } = await start();
  // `onError` comes first, followed by `onExit` with the context "error".
  expect(told).toEqual(['start', 'unknown No browser', 'error']);
  // Removes the script, so that the next window can open.
  bankLink.reset();
  await open();
  expect(told.at(-1)).toBe('start');
});

test('while a bank’s sign-in window is open, an analytics event is sent every 30 seconds', async () => {
  // Fakes `setInterval` but leaves the listed functions real, because `start` waits for promises
  // that would otherwise never settle.
  jest.useFakeTimers({ doNotFake: ['setTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'] });
  await start();
  // Passes the marks at 30, 60 and 90 seconds, which gives three events.
  jest.advanceTimersByTime(95_000);
  openBankLink.onExit?.({ metadata: closed });
  // The same time after closing must add no event, so the total stays at three.
  jest.advanceTimersByTime(95_000);
  expect(tracked('Plaid Link Heartbeat')).toHaveLength(3);
  jest.useRealTimers();
});

test('data from the sign-in window’s events is included in all later analytics events', async () => {
  // Replaces the toast, so that nothing is displayed and the test can read its text.
  const toast = jest.spyOn(Toast, 'show').mockReturnValue();
  const { service } = await start({
    PlaidLinkIssueFollowedMobile: {
      plaidLinkIssueFollowed: { viewer: { __typename: 'User', id: 'u' } },
    },
  });
  // The window's events fill the stored metadata step by step: this one brings the session and the
  // institution's id, and the next one the name and the OAuth flow.
  emitBankLinkEvent({
    eventName: 'OPEN',
    metadata: { linkSessionId: 's1', institutionId: 'ins_9' },
  });
  emitBankLinkEvent({ eventName: 'OPEN_OAUTH', metadata: { institutionName: 'First Bank' } });
  expect(getPlaidLinkMetadata()).toMatchObject({
    plaidInstitutionId: 'ins_9',
    institutionName: 'First Bank',
    linkSessionId: 's1',
    oauthFlowId: expect.stringMatching(/^oauth_\d+$/),
  });
  expect(tracked('Plaid Link OAuth Redirect Started')[0]?.[1]).toMatchObject({
    oauth_flow: 'true',
  });

  // The description arrives inside a JSON string, and the event names no ids, so the request below
  // contains "unknown" for both.
  emitBankLinkEvent({
    eventName: 'ISSUE_FOLLOWED',
    metadata: { institutionName: 'First Bank', metadata_json: '{"issue_description":"Slow"}' },
  });
  await settle();
  expect(service.requestsOf('PlaidLinkIssueFollowedMobile')[0]?.variables['input']).toEqual({
    institutionId: 'unknown',
    institutionName: 'First Bank',
    issueId: 'unknown',
    issueDescription: 'Slow',
    institutionConnectPurpose: 'transactions',
  });
  expect(toast.mock.calls[0]?.[0].description).toBe(
    "We'll notify you when the connection issue with First Bank is resolved.",
  );
});
