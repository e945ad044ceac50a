/*
 * Tests the list of linked accounts against scripted API answers, from unlinking and repairing a
 * connection to importing Apple statements. All tests but one go through open, which renders the
 * screen and waits until loading is over. They then press something and read two records: opened,
 * which collects the routes and alerts that were opened, and service, which collects the requests.
 * A test that changes an answer midway does so with service.answer before the press that sends the
 * request.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { openBankLink } from '~/platform/bankLink/bankLink.fake';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { MasterAccount } from './list/MasterAccount';
import { SettingsFinancialAccountsScreen } from './SettingsFinancialAccountsScreen';
import { testMasterAccount } from './testMasterAccount';

const QUERY = 'SettingsFinancialAccountsScreen';
const cohort = (slug: string) => ({ __typename: 'Cohort', slug });

/**
 * The extra fields are spread last, so a test can replace any default of the viewer, such as a
 * cohort.
 */
const answer = (masterAccounts: object[], more: object = {}) => ({
  viewer: {
    __typename: 'User',
    id: 'u',
    masterAccounts: { __typename: 'MasterAccountConnection', edges: masterAccounts },
    institutionMessaging: [],
    hasPlaidAppleCardAccount: false,
    applePlaidIntegrationCohort: cohort('apple-plaid-integration_off'),
    newLinkedAccountsUiMarch2026Cohort: cohort('new-linked-accounts-ui-march-2026_on'),
    ...more,
  },
});

/**
 * The api answers are spread after the one for the screen’s query, so a test can add answers or
 * replace that one.
 */
const open = async (masterAccounts: object[], more?: object, api: ApiAnswers = {}) => {
  const view = await renderScreen(SettingsFinancialAccountsScreen, {
    route: Route.HomeStack_SettingsFinancialAccounts,
    api: { [QUERY]: answer(masterAccounts, more), ...api },
  });
  // Without this wait, a test could look for buttons before the list has replaced the loading
  // indicator.
  await waitFor(() => expect(screen.queryByLabelText('Loading in progress')).toBeNull());
  return view;
};

/**
 * The result is undefined while nothing has been opened, in spite of the cast. A test that polls
 * for its first alert therefore reads it with "?.".
 */
const lastAlert = (opened: { params?: unknown }[]) => opened.at(-1)?.params as AlertParams;
/**
 * Awaits the handler inside act, so that the state updates it causes are applied before the test
 * goes on.
 */
const pressIn = ({ buttons }: AlertParams, text: string) =>
  act(async () => {
    await buttons?.find((button) => button.text === text)?.onPress?.();
  });

/**
 * An empty object in accounts gives the bank one account with the default values of the helper.
 */
const harbor = testMasterAccount({ id: 'm1', name: 'Harbor', accounts: [{}] });
const broken = testMasterAccount({
  id: 'm2',
  name: 'Summit',
  status: 'disconnected',
  metaStatus: 'requires_attention',
  attributes: ['active', 'linkable'],
  accounts: [{}],
});

test('a bank disappears from the list only after the user has confirmed to unlink it', async () => {
  const { opened, service } = await open([harbor, broken]);
  // Index 1 is the button of Harbor, although Harbor comes first in the answer: the broken
  // connection is listed above it. The id m1 in the request checked below confirms this.
  await userEvent.press(screen.getAllByText('Unlink')[1]!);
  await waitFor(() => expect(opened).toHaveLength(1));
  const question = lastAlert(opened);
  expect(question.title).toBe('Are you sure you want to unlink?');
  expect(service.requestsOf(QUERY)).toHaveLength(1);

  // In the first round the request fails: the user must see the error, and the bank must stay in
  // the list.
  service.answer({ UnlinkMasterAccount: new Error('The bank is busy') });
  await pressIn(question, 'Unlink my account');
  await waitFor(() => expect(lastAlert(opened).message).toBe('The bank is busy'));
  expect(screen.getByText('Harbor')).toBeOnTheScreen();

  // In the second round the request succeeds. The shorter list is scripted along with it, because
  // the screen repeats its query after unlinking.
  service.answer({
    UnlinkMasterAccount: {
      unlinkMasterAccount: { __typename: 'UnlinkMasterAccountPayload', deletedId: 'm1' },
    },
    [QUERY]: answer([broken]),
  });
  // Uses the stored question, since the last alert is now the one with the error.
  await pressIn(question, 'Unlink my account');
  await waitFor(() => expect(screen.queryByText('Harbor')).toBeNull());
  expect(await screen.findByText('Summit')).toBeOnTheScreen();
  expect(service.requestsOf('UnlinkMasterAccount').at(-1)?.variables).toMatchObject({
    input: { id: 'm1' },
  });
  // One query came from opening the screen and one from the successful unlinking. The failed
  // attempt caused none.
  expect(service.requestsOf(QUERY)).toHaveLength(2);
});

/**
 * Goes into both the connection and the API answer, so that the two describe the same kind of
 * institution.
 */
const akoya = { source: 'akoya' };

test('repairing a connection on the bank’s own web page requests a new URL each time', async () => {
  const connection = testMasterAccount({
    id: 'm3',
    name: 'Summit',
    status: 'error',
    source: 'akoya',
    accounts: [{}],
    institution: akoya,
  });
  const { opened, service } = await open([connection]);
  expect(screen.getByText('Institution disconnected')).toBeOnTheScreen();

  service.answer({ UseUpdateAkoyaLink: new Error('No consent page') });
  await userEvent.press(screen.getByText('Fix Connection'));
  await waitFor(() => expect(lastAlert(opened)?.message).toBe('No consent page'));

  const institution = { __typename: 'Institution', id: 'i-Summit', name: 'Summit', ...akoya };
  service.answer({
    UseUpdateAkoyaLink: { institution: { ...institution, authUrl: 'https://bank.example/2' } },
  });
  // Waits for the button, which has to come back after the failed attempt.
  await userEvent.press(await screen.findByText('Fix Connection'));
  await waitFor(() => expect(opened.at(-1)?.name).toBe(Route.AppModal_ConnectAccount));
  // Ignores further params, among them the onSuccess callback that is called at the end of this
  // test.
  expect(opened.at(-1)?.params).toMatchObject({
    mode: 'akoyaLinkStart',
    institution: { authUrl: 'https://bank.example/2' },
  });
  expect(service.requestsOf('UseUpdateAkoyaLink').at(-1)?.variables).toEqual({
    id: 'i-Summit',
    institutionConnectPurpose: 'reconnect',
  });
  // The URL of the bank's page works only once, so another press requests a new one.
  const next = { ...institution, authUrl: 'https://bank.example/3' };
  service.answer({ UseUpdateAkoyaLink: { institution: next } });
  await userEvent.press(await screen.findByText('Fix Connection'));
  // The route from the previous press is still in opened, so only the new URL proves that the
  // screen did not reuse the one it had.
  await waitFor(() =>
    expect(opened.at(-1)?.params).toMatchObject({ institution: { authUrl: next.authUrl } }),
  );
  expect(await screen.findByText('Fix Connection')).toBeOnTheScreen();
  // Plays the part of the modal when it reports success. The second query must come from this
  // call, as neither the failed attempt nor opening the modal may reload the list.
  await act(async () => (opened.at(-1)!.params as { onSuccess: () => void }).onSuccess());
  expect(service.requestsOf(QUERY)).toHaveLength(2);
});

test('the list of linked accounts shows a loading indicator while a bank’s sign-in window is open', async () => {
  const { service } = await open(
    [broken],
    {},
    {
      CreateUpdateLinkToken: { createUpdateLinkToken: { updateTokenResponse: { linkToken: 't' } } },
    },
  );
  await userEvent.press(screen.getByText('Fix Connection'));
  // The fake gets its onExit callback when the sign-in window opens, so the request for the token
  // has been answered by then.
  await waitFor(() => expect(openBankLink.onExit).not.toBeNull());
  expect(service.requestsOf('CreateUpdateLinkToken')).toHaveLength(1);
  // The indicator must outlast the token request and stay until the window is closed.
  expect(screen.getByLabelText('Loading in progress')).toBeOnTheScreen();
  const metadata = { status: null, linkSessionId: 's', institution: null, requestId: 'r' };
  await act(async () => openBankLink.onExit?.({ metadata }));
  expect(await screen.findByText('Fix Connection')).toBeOnTheScreen();
});

test('the user cannot start two repairs of a connection at the same time', async () => {
  // Lets the test decide when the token request ends, so that it can inspect the button while the
  // request is pending.
  const token = Promise.withResolvers<object>();
  const { node } = broken;
  // Renders one bank without the screen around it. Its onLoading does nothing, so the disabled
  // state of the button itself is what has to prevent a second press.
  await renderScreen(
    () => (
      <MasterAccount
        masterAccount={node as never}
        onLoading={() => {}}
        refetch={() => {}}
        hasPlaidAppleCardAccount={false}
        isApplePlaidIntegrationCohort={false}
        isNewLinkedAccountsUiMarch2026
      />
    ),
    {
      route: Route.HomeStack_SettingsFinancialAccounts,
      api: { CreateUpdateLinkToken: () => token.promise },
    },
  );
  const getButton = () => screen.getByLabelText('Fix Connection');
  expect(getButton()).toBeEnabled();
  await fireEvent.press(getButton());
  expect(getButton()).toBeDisabled();
  // The promise is resolved with an Error, not rejected, because an Error as the answer stands for
  // a failed request. A failure must enable the button again.
  await act(async () => token.resolve(new Error('Not now')));
  expect(getButton()).toBeEnabled();
});

const LINKABLE = { attributes: ['linkable'], accounts: [{}] };
const dismissed = { error_dismissed_at: '2026-01-01T00:00:00Z' };

// Each row holds the end of the test’s name, the changes to the connection, the one step that is
// offered (null for none) and whether the list says that the institution is disconnected.
test.each<[string, object, string | null, boolean]>([
  ['no action for a working connection', {}, null, false],
  ['“Add Account” for a working connection with more accounts', LINKABLE, 'Add Account', false],
  [
    '“Fix Connection” for a broken connection',
    { ...LINKABLE, status: 'error' },
    'Fix Connection',
    true,
  ],
  [
    '“Relink Account” for a broken connection after its message was dismissed',
    { status: 'error', ...dismissed },
    'Relink Account',
    false,
  ],
  [
    'no action for an unsupported bank, but shows that it is disconnected',
    { status: 'unsupported' },
    null,
    true,
  ],
])('the list of linked accounts offers %s', async (_, more, label, isTold) => {
  await open([testMasterAccount({ id: 'm', name: 'Harbor', ...more })]);
  const steps = ['Add Account', 'Fix Connection', 'Relink Account'];
  // Looks for all three labels, so a row also fails if a second step appears beside the expected
  // one.
  expect(steps.filter((step) => screen.queryByText(step))).toEqual(label ? [label] : []);
  // Number turns the flag into the expected count: true into 1 and false into 0.
  expect(screen.queryAllByText('Institution disconnected')).toHaveLength(Number(isTold));
});

test.each([
  ['ok', 'CreateUpdateLinkToken'],
  ['unsupported', 'CanLinkBankAccount'],
  ['deprecated', 'CanLinkBankAccount'],
])(
  'adding accounts to a connection with the status "%s" sends the request %s',
  async (status, request) => {
    const { opened, service } = await open([
      testMasterAccount({ id: 'm', name: 'Harbor', ...LINKABLE, status }),
    ]);
    // Both requests get an answer in each row, so a wrong choice shows up in the counts below. The
    // error for the token keeps the sign-in window from opening.
    service.answer({ CreateUpdateLinkToken: new Error('Not now'), CanLinkBankAccount: {} });
    await userEvent.press(screen.getByText('Add Account'));
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(service.requestsOf(request)).toHaveLength(1);
    const updates = service.requestsOf('CreateUpdateLinkToken');
    // The statuses "unsupported" and "deprecated" must not request a token for updating the
    // connection at all.
    expect(updates).toHaveLength(request === 'CreateUpdateLinkToken' ? 1 : 0);
  },
);

test.each(['unsupported', 'migrated'])(
  'dismissing the message that a bank is %s asks whether to hide its accounts',
  async (status) => {
    const lost = testMasterAccount({
      id: 'm',
      name: 'Harbor',
      status,
      accounts: [{}],
    });
    const { opened, service } = await open([lost]);
    await userEvent.press(screen.getByLabelText('Dismiss message'));
    await waitFor(() => expect(opened).toHaveLength(1));
    // The fallbacks make a wrong route fail at the comparisons below instead of while reading its
    // params.
    const { screenTitle, dismissOptions = [] } = (opened[0]?.params ?? {}) as {
      screenTitle?: string;
      dismissOptions?: { label: string; onPress: (sheet: object) => void }[];
    };
    expect(screenTitle).toBe('Hide accounts from Dashboard?');
    expect(dismissOptions.map(({ label }) => label)).toEqual([
      'No, keep 1 account visible',
      'Yes, hide 1 account',
    ]);
    service.answer({ RequestDismissMasterAccountLinkError: new Error('Not now') });
    const onRequestClose = jest.fn();
    // The handler receives the sheet and has to close it itself, which the mock records. The
    // scripted failure must then reach the user as an alert.
    await act(() => dismissOptions[1]?.onPress({ onRequestClose }));
    expect(onRequestClose).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(lastAlert(opened).message).toBe('Not now'));
    expect(
      service.requestsOf('RequestDismissMasterAccountLinkError')[0]?.variables['input'],
    ).toEqual({ masterAccountNodeId: 'm', disableAccounts: true });
    // Presses the other option of the same sheet. It sends a second request, at index 1, that
    // differs from the first only in leaving the accounts enabled.
    await act(() => dismissOptions[0]?.onPress({ onRequestClose }));
    await waitFor(() =>
      expect(
        service.requestsOf('RequestDismissMasterAccountLinkError')[1]?.variables['input'],
      ).toEqual({ masterAccountNodeId: 'm', disableAccounts: false }),
    );
  },
);

// With a number, the description joins number and type with a bar. Without one, it is the type
// alone. A null description stands for an account that must not be listed.
test.each([
  [{ customType: 'credit' }, '•••4821 | Credit Card'],
  [{ number: null, customType: 'peerToPeer' }, 'Peer to Peer'],
  [{ applicable: false }, null],
])(
  'the list of linked accounts shows only applicable accounts, with their number and type (%j)',
  async (account, description) => {
    await open([testMasterAccount({ id: 'm', name: 'Harbor', accounts: [account] })]);
    // Checks both directions: the name of the account must be absent in the row with null and
    // present in the others.
    expect(screen.queryByText('Everyday Checking') === null).toBe(description === null);
    if (description) expect(screen.getByText(description)).toBeOnTheScreen();
  },
);

// The only connection here is a manual one, which does not count as a linked bank. The message is
// supplied to show that it is withheld.
test('a user without linked banks is asked to link one, and sees no messages about banks', async () => {
  const message = { title: 'Down', body: 'Slow today', severity: 'warning' };
  await open([testMasterAccount({ id: 'm', name: 'By hand', source: 'manual' })], {
    institutionMessaging: [
      { __typename: 'InstitutionMessage', ...message, institutionPlaidId: 'ins_1' },
    ],
  });
  expect(screen.getByText('Link an account')).toBeOnTheScreen();
  expect(screen.queryByText('Slow today')).toBeNull();
});

/**
 * The 15th is far from both ends of the month, so no short month can shift the date into the next
 * one. Date.UTC accepts negative months: in January, one month ago is month -1, which is December
 * of the year before.
 */
const monthsAgo = (count: number): string => {
  const today = new Date();
  return new Date(Date.UTC(today.getFullYear(), today.getMonth() - count, 15))
    .toISOString()
    .slice(0, 10);
};

test.each([
  [{}, 'Import Statements'],
  [{ applePlaidIntegrationCohort: cohort('apple-plaid-integration_on') }, 'Update Connection'],
  [{ hasPlaidAppleCardAccount: true }, null],
])(
  'the user can import the missing statements of an Apple account (user’s data: %j)',
  async (viewer, update) => {
    const statement = (count: number) => ({
      __typename: 'AccountBalanceEdge',
      node: {
        __typename: 'AccountBalance',
        id: `b${count}`,
        date: monthsAgo(count),
        available_balance: -123_456,
      },
    });
    // The gap two months ago is the missing statement that the list offers to import.
    const edges = [statement(1), statement(3)];
    const apple = testMasterAccount({
      id: 'm',
      name: 'Apple Card',
      source: update ? 'applecard_csv' : 'applesavings_csv',
      accounts: [{ balanceHistory: { __typename: 'AccountBalanceConnection', edges } }],
    });
    const { opened } = await open([apple], viewer);
    expect(screen.getByText('2 Statements Uploaded')).toBeOnTheScreen();
    const labels = ['Import Statements', 'Update Connection'];
    expect(labels.filter((label) => screen.queryByText(label))).toEqual(update ? [update] : []);

    await userEvent.press(screen.getByText('Statements'));
    // Both balances are -123,456 cents. They appear without the sign and rounded to whole dollars,
    // so 1,234.56 becomes $1,235.
    expect(screen.getAllByText('$1,235')).toHaveLength(2);
    await userEvent.press(screen.getByText('Import Now'));
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(opened[0]).toMatchObject({
      name: Route.AppModal_AppleCard,
      params: { mode: 'import-instructions', product: update ? 'appleCard' : 'appleSavings' },
    });
  },
);
