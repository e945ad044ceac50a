/*
 * Exercises the linking hooks and screens against scripted service answers and a fake sign-in
 * window, then checks the opened routes, the requests sent and the order of the callbacks. A small
 * component publishes the hook's operations in the shared variable `connect`, so a test must open
 * that screen before it uses them. The tests play the bank's part by calling the fake window's
 * `onExit` or `onSuccess` themselves, then call `settle` so that the pending work finishes before
 * they check the result.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { bankLink, openBankLink } from '~/platform/bankLink/bankLink.fake';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import type { ConnectAccountOptions, UpdateMasterAccountOptions } from './ConnectAccountOptions';
import { MasterAccountWaiting } from './MasterAccountWaiting';
import { NoMasterAccounts } from './NoMasterAccounts';
import { ScreenName } from './ScreenName';
import { useConnectAccount } from './useConnectAccount';
import { useMasterAccountStatus } from './useMasterAccountStatus';

// An automatic mock, so no polling starts and the calls can be counted.
jest.mock('~/state/slices/masterAccountPolling/beginPolling');

/**
 * `showError` matters only together with a refusal: it decides between an alert and no reaction.
 */
const mayLink = (allowed: boolean, showError = false) => ({
  CanLinkBankAccount: {
    viewer: {
      __typename: 'User',
      id: 'u',
      canLinkBankAccount: { __typename: 'CanLinkBankAccount', allowed, showError },
    },
  },
});

const institution = {
  id: 'i1',
  name: 'First Bank',
  plaid_institution_id: 'ins_1',
  source: 'plaid',
  enabled: true,
  oauth_enabled: false,
  status: 'healthy',
};
/**
 * Requests and callbacks are expected to carry the `id`, `m1`, and not the `_id`.
 */
const masterAccount = {
  id: 'm1',
  _id: '1',
  status: 'error',
  metaStatus: 'requires_attention' as const,
  source: 'plaid',
  last_fetch: null,
  error_dismissed_at: null,
  institution,
};
const closed = { status: null, linkSessionId: 's', institution: null, requestId: 'r' };
/**
 * The error code travels in `name`, so a refusal named `ITEM_ACCESS_RESTORED` reaches the branch
 * for restored connections. The message is the text that the service would send.
 */
const refusal = (name: string, message: string) => Object.assign(new Error(message), { name });

/**
 * Waits 30 ms of real time, because the window's callbacks return before the promises they start
 * have finished. `act` lets React apply the resulting updates.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 30)));

let connect: ReturnType<typeof useConnectAccount>;

function Screen() {
  const operations = useConnectAccount();
  // Runs again when the operations change, so the tests call those of the latest render.
  useEffect(() => {
    connect = operations;
  }, [operations]);
  return null;
}

const open = (api: ApiAnswers) =>
  renderScreen(Screen, { route: Route.HomeStack_SettingsFinancialAccounts, api });

/**
 * Returns after the permission check and the steps that follow it have had time to finish, so
 * `opened` can be read at once.
 */
async function startNew(options: ConnectAccountOptions, api: ApiAnswers = mayLink(true)) {
  const view = await open(api);
  await act(() => connect.connectNewMasterAccount(options));
  await settle();
  return view;
}

// The fake window and the polling mock are shared by all tests here, so calls left from one test
// would spoil the counts in the next.
beforeEach(() => {
  bankLink.reset();
  jest.mocked(beginPolling).mockClear();
});
// Closes a window that a test left open. Otherwise, its heartbeat interval would keep running
// after the test.
afterEach(() => openBankLink.onExit?.({ metadata: closed }));

// Each expected entry pairs a route with its `mode` parameter, which is undefined for routes
// opened without one. The case with the failing check shows that only an explicit refusal blocks
// the user, not an outage of the service.
test.each<[string, ConnectAccountOptions, ApiAnswers, unknown[]]>([
  [
    'the bank picker on a full screen',
    {},
    mayLink(true),
    [[Route.AppModal_ConnectAccount, 'selectBank']],
  ],
  [
    'the bank picker in a sheet',
    { presentationMode: 'sheet' },
    mayLink(true),
    [[Route.AppModal_SelectBankSheet, undefined]],
  ],
  [
    'the list of linked banks first, if the caller asks for it',
    { shouldPromptForLinkedAccountUpdateFirst: true, institution },
    mayLink(true),
    [[Route.AppModal_LinkedAccounts, undefined]],
  ],
  [
    'the bank picker even if the permission check fails',
    {},
    { CanLinkBankAccount: new Error('Out of order') },
    [[Route.AppModal_ConnectAccount, 'selectBank']],
  ],
  [
    'nothing if the user may not link a bank, and the service requests no alert',
    {},
    mayLink(false),
    [],
  ],
  [
    'an alert if the user may not link a bank, and the service requests an alert',
    {},
    mayLink(false, true),
    [[Route.AppModal_Alert, undefined]],
  ],
])('linking a new bank opens %s', async (_, options, api, expected) => {
  const { opened } = await startNew(options, api);
  expect(
    opened.map(({ name, params }) => [name, (params as { mode?: string } | undefined)?.mode]),
  ).toEqual(expected);
});

test('the user can update a bank in the list of linked banks, or open the bank picker from there', async () => {
  const onSuccess = jest.fn();
  const { opened } = await startNew({ shouldPromptForLinkedAccountUpdateFirst: true, onSuccess });
  // The sheet reports back through functions in its route parameters, so the test calls them as
  // the sheet would.
  const sheet = opened[0]!.params as Record<'onLinkSuccess' | 'onAddInstitutionPress', () => void>;
  sheet.onLinkSuccess();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  await act(async () => sheet.onAddInstitutionPress());
  // The picker must receive the same `onSuccess`, so that a bank linked from there still reports
  // to the original caller.
  expect(opened.at(-1)).toMatchObject({ params: { mode: 'selectBank', onSuccess } });
});

// Two waiting connections set both the “all” and the “any” flag. One waiting and one working
// connection set only “any” flags, one for each state.
test.each([
  [
    ['waiting', 'waiting'],
    ['areAllMasterAccountsWaiting', 'isAnyMasterAccountWaiting'],
  ],
  [
    ['waiting', 'ok'],
    ['isAnyMasterAccountWaiting', 'isAnyMasterAccountOk'],
  ],
  [['requires_attention'], ['isAnyMasterAccountRequiringAttention']],
])(
  'if the connections have the states %j, only the status flags %j are true',
  async (states, expected) => {
    const viewer = {
      masterAccounts: { edges: states.map((metaStatus) => ({ node: { metaStatus } })) },
    };
    // The cast is needed because the viewer contains only the field `metaStatus` of each
    // connection.
    const { result } = await renderHook(() => useMasterAccountStatus(viewer as never));
    const isTrue = ([, value]: [string, boolean]) => value;
    // The comparison includes the order, so the names must be listed as the hook's result lists
    // them.
    expect(
      Object.entries(result.current)
        .filter(isTrue)
        .map(([name]) => name),
    ).toEqual(expected);
  },
);

test('a double tap starts the linking of a bank only once', async () => {
  const { service, opened } = await open(mayLink(true));
  await act(async () => {
    // Both calls start before either has finished, as with two quick taps.
    await Promise.all([connect.connectNewMasterAccount(), connect.connectNewMasterAccount()]);
  });
  // A single permission request shows that the second call is dropped at the start, not after its
  // own check.
  expect(service.requestsOf('CanLinkBankAccount')).toHaveLength(1);
  expect(opened).toHaveLength(1);
});

/**
 * Takes the newest route without checking that it is an alert, so it is meaningful only if the
 * alert was opened last.
 */
const lastAlert = (opened: { params?: unknown }[]) =>
  opened.at(-1)?.params as {
    title: string;
    message: string;
    buttons?: { text: string; onPress: () => void }[];
  };

test('if the sign-in at a bank fails, the alert shows the bank’s own message', async () => {
  // Loading changes and the error go into one list, so the test can check their order too.
  const told: unknown[] = [];
  const { service, opened } = await startNew(
    { institution, onLoading: (isLoading) => told.push(isLoading), onError: () => told.push('no') },
    {
      ...mayLink(true),
      CreateNewLinkToken: { createNewLinkToken: { newTokenResponse: { linkToken: 't' } } },
    },
  );
  // The request must carry the institution's `plaid_institution_id`, `ins_1`, and not its `id`,
  // `i1`. The options name no purpose, so `transactions` is the default.
  expect(service.requestsOf('CreateNewLinkToken')[0]?.variables).toMatchObject({
    input: { institutionId: 'ins_1', institutionConnectPurpose: 'transactions' },
  });
  const error = { errorCode: 'ITEM_LOCKED', errorMessage: 'locked', displayMessage: 'Call us' };
  await act(() => openBankLink.onExit?.({ error, metadata: closed }));
  await settle();
  // An exit with an error code leads to `onError` and then to `onExit`, so one start of loading is
  // followed by two reports of its end.
  expect(told).toEqual([true, 'no', false, false]);
  // The display message wins over the technical text “locked”.
  expect(lastAlert(opened)).toMatchObject({ title: 'Error', message: 'Call us' });
});

test('after a new bank is linked, `onSuccess` receives the id of the connection', async () => {
  const onSuccess = jest.fn();
  await startNew(
    { institution, onSuccess },
    {
      ...mayLink(true),
      CreateNewLinkToken: { createNewLinkToken: { newTokenResponse: { linkToken: 't' } } },
      PlaidLinkCreate: { plaidLinkCreate: { masterAccount: { id: 'm7' } } },
    },
  );
  // A result without an institution must not prevent the link. The expected id, `m7`, comes from
  // the scripted answer to the save.
  const metadata = { institution: null, accounts: [], linkSessionId: 's' };
  await act(() => openBankLink.onSuccess?.({ publicToken: 'p', metadata }));
  await settle();
  expect(onSuccess.mock.calls).toEqual([[{ masterAccountId: 'm7' }]]);
});

test('if the service refuses to link a new bank, an alert appears', async () => {
  // This code has no handling of its own, so the alert must show the general text instead of the
  // service's words.
  const { opened } = await startNew(
    { institution },
    { ...mayLink(true), CreateNewLinkToken: refusal('SOMETHING_NEW', 'internal words') },
  );
  expect(lastAlert(opened).message).toMatch('unable to link this account');
});

test('if linking a new bank must be started again, the alert’s button does so for the same bank', async () => {
  const { opened, service } = await startNew(
    { institution },
    { ...mayLink(true), CreateNewLinkToken: refusal('RELINK_REQUIRED_ERROR', 'Once more') },
  );
  // The first button is the one that starts the linking again.
  await act(async () => lastAlert(opened).buttons?.[0]?.onPress());
  await settle();
  const inputs = service.requestsOf('CreateNewLinkToken').map(({ variables }) => variables.input);
  // The first request comes from the original call and the second from the button. Both must name
  // the bank, or the user would have to choose it again.
  expect(inputs).toMatchObject([{ institutionId: 'ins_1' }, { institutionId: 'ins_1' }]);
});

/**
 * Starts an update whose token request is refused, so the sign-in window does not open and the
 * failure comes from the service alone.
 */
async function update(
  institutionConnectPurpose: UpdateMasterAccountOptions['institutionConnectPurpose'],
  error: Error,
) {
  const onSuccess = jest.fn();
  const view = await open({ CreateUpdateLinkToken: error });
  await act(() =>
    connect.updateMasterAccount(masterAccount, { institutionConnectPurpose, onSuccess }),
  );
  await settle();
  return { ...view, onSuccess };
}

test('reconnecting a bank needs no sign-in if its connection already works again', async () => {
  // Replaces the real toast, so the test can read the text from the recorded call.
  const show = jest.spyOn(Toast, 'show').mockReturnValue();
  const { onSuccess, opened } = await update('reconnect', refusal('ITEM_ACCESS_RESTORED', 'ok'));
  expect(onSuccess).toHaveBeenCalledWith({ masterAccountId: 'm1' });
  // An empty list proves that no alert appeared beside the toast.
  expect(opened).toEqual([]);
  expect(show.mock.calls[0]?.[0].description).toBe(
    'The connection to First Bank has been restored.',
  );
});

// The same refusal is used for both purposes, so the purpose alone accounts for the different
// texts.
test.each([
  ['reconnect', 'unable to re-connect this account'],
  ['update_accounts', 'unable to update this account'],
] as const)(
  'if the service refuses an update with the purpose “%s”, the alert says “%s”',
  async (purpose, message) => {
    const { opened, onSuccess } = await update(purpose, refusal('OTHER', 'internal words'));
    expect(lastAlert(opened).message).toMatch(message);
    expect(onSuccess).not.toHaveBeenCalled();
  },
);

test('after a failed sign-in, the user can try again to reconnect the bank', async () => {
  const told: unknown[] = [];
  // The answer to `PlaidLinkUpdate` can be empty, because the update flow only waits for the save
  // and does not read its data.
  const { service, opened } = await open({
    CreateUpdateLinkToken: {
      createUpdateLinkToken: { updateTokenResponse: { linkToken: 'token' } },
    },
    PlaidLinkUpdate: {},
  });
  const reconnect = () =>
    act(() =>
      connect.updateMasterAccount(masterAccount, {
        institutionConnectPurpose: 'reconnect',
        onLoading: (isLoading) => told.push(isLoading),
        onSuccess: (renewed) => told.push(renewed),
      }),
    );
  await reconnect();
  await settle();
  const error = { errorCode: 'INVALID_CREDENTIALS', errorMessage: 'wrong' };
  // The error has no display message, so nothing from the bank could be shown. A reconnect uses
  // its fixed text in any case.
  await act(() => openBankLink.onExit?.({ error, metadata: closed }));
  await settle();
  expect(lastAlert(opened).message).toMatch('unable to re-connect this account');
  expect(told.at(-1)).toBe(false);

  // Drops the entries of the failed attempt, so the later check covers only the second one.
  told.length = 0;
  // Waits, because a second call within half a second would be ignored as a double tap.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 500)));
  await reconnect();
  await settle();
  const metadata = { institution: { id: 'ins_1', name: 'First Bank' }, accounts: [] };
  await act(() =>
    openBankLink.onSuccess?.({ publicToken: 'p', metadata: { ...metadata, linkSessionId: 's' } }),
  );
  await settle();
  // Loading ends before the success is reported, so a caller that navigates away in `onSuccess`
  // has already left its loading state.
  expect(told).toEqual([true, false, { masterAccountId: 'm1' }]);
  // The failed attempt ended in an exit, which starts no polling, so the one call belongs to the
  // second attempt.
  expect(beginPolling).toHaveBeenCalledTimes(1);
  // Two sign-ins lead to one save, because only a success with a public token reaches this
  // mutation.
  expect(service.requestsOf('PlaidLinkUpdate').map(({ variables }) => variables.input)).toEqual([
    expect.objectContaining({
      masterAccountId: 'm1',
      publicToken: 'p',
      updateInstitutionConnectPurpose: 'reconnect',
    }),
  ]);
});

test('if an existing bank must be linked again, the alert’s button starts the linking again', async () => {
  const { opened, service } = await update(
    'update_accounts',
    refusal('RELINK_REQUIRED_ERROR', 'Sign in once more'),
  );
  const { title, message, buttons } = lastAlert(opened);
  // Here the service's own message is shown, unlike for a refusal with an unhandled code.
  expect([title, message]).toEqual(['Relink is Required', 'Sign in once more']);
  await act(() => buttons?.[0]?.onPress());
  await settle();
  // One request comes from the first attempt and one from the button.
  expect(service.requestsOf('CreateUpdateLinkToken')).toHaveLength(2);
});

test('without bank data, a screen offers to link a bank, or shows that the data is being refreshed', async () => {
  const onRefresh = jest.fn();
  const { opened, unmount } = await renderScreen(
    () => <NoMasterAccounts screen={ScreenName.Spending} refetch={onRefresh} />,
    {
      route: Route.HomeStack_SettingsFinancialAccounts,
      api: mayLink(true),
    },
  );
  expect(screen.getByText('Review your spending')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Link an account'));
  await settle();
  expect(opened).toMatchObject([
    {
      name: Route.AppModal_ConnectAccount,
      params: { institutionConnectPurpose: 'transactions', shouldPromptForAnotherLink: false },
    },
  ]);
  // The picker receives the screen's callback as a parameter. Calling it with null shows that the
  // refresh does not depend on the id of a connection.
  const { onSuccess } = opened[0]!.params as ConnectAccountOptions;
  onSuccess?.(null);
  expect(onRefresh).toHaveBeenCalledTimes(1);
  onRefresh.mockClear();
  // Removes the first screen, so the queries below can match only the second one.
  await unmount();

  await renderScreen(
    () => <MasterAccountWaiting screen="Recurring" onRefresh={onRefresh} isRefreshing />,
    { route: Route.HomeStack_SettingsFinancialAccounts, api: mayLink(true) },
  );
  expect(screen.getByText(/your subscriptions will show up here/)).toBeOnTheScreen();
  // While a refresh is running, a press on the control must not start another.
  await fireEvent.press(screen.getByLabelText('Refreshing...'));
  expect(onRefresh).not.toHaveBeenCalled();
  expect(beginPolling).not.toHaveBeenCalled();
});
