/*
 * Tests the account page, its edit form and some of their parts against scripted API answers. A
 * test builds an answer from the defaults of answer or edited, renders, and then checks the
 * screen, the recorded requests or the mocked callbacks. The three mocks header, editAccount and
 * readArticle are shared by the whole file, so a new test should not count on their first call
 * being its own.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Text } from 'react-native';
import { AccountInfoSection } from '~/components/accounts/balance/AccountInfoSection';
import { EditAccountScreen } from '~/components/accounts/detail/EditAccountScreen';
import { UnsupportedInstitutionInfo } from '~/components/accounts/detail/UnsupportedInstitutionInfo';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { Route } from '~/navigation/helpers/Route';
import { openBankLink } from '~/platform/bankLink/bankLink.fake';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { AccountScreen } from './AccountScreen';
import { UploadAppleStatementBanner } from './detail/UploadAppleStatementBanner';

// Disables the announcement of toasts to screen readers, because it would come only after the test
// has ended.
jest.mock('~/component-library/accessibility/announceForAccessibility', () => ({
  announceForAccessibility: () => {},
}));

/**
 * A negative number gives a day to come: daysAgo(-3) is a payment due in three days.
 */
const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate();
const point = (days: number, balanceCents: number) => ({
  __typename: 'AccountBalancePoint',
  date: daysAgo(days),
  balanceCents,
});

/**
 * Answers with a healthy credit card, into which each argument merges its changes. The master
 * account is set after the account's changes, so it can be changed only through the second
 * argument.
 */
const answer = (account: object, masterAccount: object = {}, institution: object = {}) => {
  // One object serves both the account and its master account, so a change to the institution
  // reaches both places.
  const bank = {
    __typename: 'Institution',
    id: 'i',
    name: 'Harbor Bank',
    short_name: 'Harbor',
    icon_url: null,
    light_color: null,
    primary_color: null,
    plaid_institution_id: 'ins_1',
    source: 'plaid',
    enabled: true,
    oauth_enabled: false,
    status: 'healthy',
    transaction_update_status: 'healthy',
    ...institution,
  };
  return {
    viewer: {
      __typename: 'User',
      id: 'u',
      transactions: { __typename: 'TransactionConnection', edges: [] },
      transactionHistory: [{ __typename: 'AmountOnDate', date: '2024-03-01', amount: 0 }],
    },
    account: {
      __typename: 'Account',
      id: 'a',
      name: 'My Card',
      displayedBalance: 120_000,
      customType: 'credit',
      category: 'credit',
      source: 'plaid',
      number: '4821',
      includeInNetWorth: true,
      manualDebtType: null,
      manualLiabilityDetails: null,
      firstSyncDate: null,
      holdings: null,
      available_balance: 480_000,
      credit_limit: 600_000,
      creditUtilization: { __typename: 'CreditUtilization', percent: 20, utilizationLevel: 'good' },
      liabilityDetails: {
        __typename: 'LiabilityDetails',
        adjustedNextPaymentDueDate: daysAgo(-3),
        lastStatementBalanceCents: 125_040,
        minimumPaymentAmountCents: 3500,
        aprs: [],
      },
      sixMonthDailyHistory: [point(20, 110_000), point(1, 120_000)],
      allWeeklyHistory: [point(20, 110_000), point(1, 120_000)],
      mostRecentBalanceHistory: { __typename: 'AccountBalanceConnection', edges: [] },
      institution: bank,
      ...account,
      masterAccount: {
        __typename: 'MasterAccount',
        id: 'm',
        _id: 'm',
        status: 'ok',
        metaStatus: 'ok',
        source: 'plaid',
        last_fetch: null,
        error_dismissed_at: null,
        ...masterAccount,
        institution: bank,
      },
    },
  };
};

const header = jest.fn();
const editAccount = jest.fn();
const readArticle = jest.fn();
const route = Route.AccountScreen_Main;

/**
 * Renders the page and returns once it has loaded. The extra answers are spread last, so they
 * could replace even the one for AccountScreen.
 */
const open = async (AccountScreenAnswer: object, api: ApiAnswers = {}) => {
  const view = await renderScreen(
    () => (
      <AccountScreen
        accountNodeId="a"
        setNavigationOptions={header}
        navigateToAccountEditScreen={editAccount}
        navigateToAccountHelpArticle={readArticle}
      />
    ),
    { route, api: { AccountScreen: AccountScreenAnswer, ...api } },
  );
  // Without this wait, checks that something is absent would pass while the page is still loading.
  await waitFor(() => expect(screen.queryByLabelText('Loading in progress')).toBeNull());
  return view;
};

const pressInHeader = async () => {
  // The header is not rendered here, only its options are recorded. The last recorded button is
  // needed, because an earlier one would hold the state of an earlier render, such as a name from
  // before the user typed.
  const { headerRight } = header.mock.calls.findLast(([options]) => options.headerRight)[0];
  await act(async () => headerRight().props.onPress());
};

test('the page of a credit card shows its balance, next payment and utilization', async () => {
  // The cash rate comes first on purpose: a page that simply took the first rate would show 29.9
  // instead of 21.49.
  const liabilityDetails = {
    adjustedNextPaymentDueDate: daysAgo(-3),
    lastStatementBalanceCents: 125_040,
    minimumPaymentAmountCents: 3500,
    aprs: [
      { aprType: 'cash_apr', aprPercentage: 29.9 },
      { aprType: 'purchase_apr', aprPercentage: 21.49 },
    ],
  };
  await open(answer({ liabilityDetails }));
  // The displayed balance of 120,000 cents.
  expect(screen.getByText('$1,200')).toBeOnTheScreen();
  // The rise between the two history points: 120,000 − 110,000 = 10,000 cents.
  expect(screen.getByText(/^\$100 since /)).toBeOnTheScreen();
  expect(screen.getByText(/^Due .* for \$1,250\.40 \(\$35\.00 Min\)$/)).toBeOnTheScreen();
  expect(screen.getByText('Good Utilization')).toBeOnTheScreen();
  // Among these are the limit of 600,000 cents and the available 480,000.
  for (const text of ['••4821', 'Harbor Bank', '21.49', '$6,000', '$4,800'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  await pressInHeader();
  // Comparing the whole list of calls also proves that there was just one.
  expect(editAccount.mock.calls).toEqual([[{ accountNodeId: 'a' }]]);
});

/**
 * Titles that the next test looks for; an expected list has to keep this order, with LAST_CARD at
 * its end.
 */
const CARDS = ['Credit Utilization', 'Recent', 'Portfolio', 'Statements', 'History', 'Details'];
const LAST_CARD = 'Connection Status';
/**
 * Gives the manual debt one past balance, so that there is a history to show.
 */
const BALANCES = {
  ManualDebtBalanceHistory: {
    node: {
      __typename: 'Account',
      id: 'a',
      balanceHistory: {
        __typename: 'AccountBalanceConnection',
        edges: [
          {
            __typename: 'AccountBalanceEdge',
            node: { __typename: 'AccountBalance', id: 'b', date: '2024-03-05', balanceCents: 500 },
          },
        ],
      },
    },
  },
};

// Each case holds a name, the changes to the account and the sections expected.
test.each<[string, object, string[]]>([
  [
    'a checking account',
    { category: 'cash', customType: 'checking' },
    ['Recent', 'Details', LAST_CARD],
  ],
  [
    'an investment',
    { category: 'investment', customType: 'investment', holdings: [] },
    ['Portfolio', 'Details', LAST_CARD],
  ],
  ['a mortgage', { category: 'loan', customType: 'mortgage' }, ['History', 'Details', LAST_CARD]],
  [
    'a manual debt',
    { category: 'loan', customType: 'loan', manualDebtType: 'loan', source: 'manual' },
    ['History'],
  ],
  [
    'an account with uploaded statements',
    { category: 'credit', source: 'applecard_csv', creditUtilization: null, number: null },
    ['Recent', 'Statements'],
  ],
])('the page of %s shows only the sections that apply to it', async (_, account, expected) => {
  // In this table, just the cases with a source of their own are not fed by a bank. Their
  // institution is disabled, so that the last check proves that no message about lost support
  // appears for them.
  const isFedByBank = !('source' in account);
  await open(answer(account, {}, { enabled: isFedByBank }), BALANCES);
  // The answer has no transactions, so the recent section is recognised by its empty text instead
  // of a title.
  await screen.findByText(expected[0] === 'Recent' ? /no recent transactions/ : expected[0]!);
  // Filtering CARDS tells which sections are present, not where they stand on the page.
  const shown = [...CARDS, LAST_CARD].filter((title) =>
    screen.queryByText(title === 'Recent' ? /no recent transactions/ : title),
  );
  expect(shown).toEqual(expected);
  expect(screen.queryByText(/no longer supported/)).toBeNull();
});

test.each([
  [1, false],
  // The user has uploaded a statement for the current month, but last month's is still missing.
  [0, true],
])(
  'the app asks for last month’s statement only if it is missing (uploaded one: %d months old)',
  async (months, isAsked) => {
    const lastMonth = DateTime.now().minus({ months: 1 });
    // Run in May, 1 gives the first of April, so nothing is missing; 0 gives the first of May, and
    // April's statement is asked for.
    const date = DateTime.now().minus({ months }).startOf('month').toISODate();
    const { opened } = await renderScreen(
      () => (
        <UploadAppleStatementBanner
          mostRecentBalanceHistory={{ edges: [{ node: { date } }] }}
          product="appleSavings"
        />
      ),
      { route },
    );
    // LLLL is Luxon's full month name, and the month asked for is always the previous one.
    const offer = screen.queryByText(`Upload your ${lastMonth.toFormat('LLLL')} Statement`);
    expect(offer !== null).toBe(isAsked);
    // The case without an offer ends here, as there is nothing to press.
    if (!offer) return;
    await userEvent.press(offer);
    await waitFor(() => expect(opened).toMatchObject([{ params: { product: 'appleSavings' } }]));
  },
);

test.each([
  ['applecard_csv', '$0', '$12.50'],
  // A savings account has no spending, so its imported months show “Imported” instead of an amount.
  ['applesavings_csv', 'Imported', 'Imported'],
])(
  'an account with the source %s offers “Import Now” only for months without a statement',
  async (source, ...amounts) => {
    // Statements exist for March and January 2024. The one for February 2023 is a trap: comparing
    // the month without the year would take it for February 2024.
    const edges = ['2024-03-31', '2024-01-31', '2023-02-28'].map((date) => ({
      __typename: 'AccountBalanceEdge',
      node: { __typename: 'AccountBalance', id: date, date, available_balance: null },
    }));
    const mostRecentBalanceHistory = { __typename: 'AccountBalanceConnection', edges };
    const { viewer, account } = answer({ source, number: null, mostRecentBalanceHistory });
    const transactionHistory = [
      { __typename: 'AmountOnDate', date: '2024-01-01', amount: 1250 },
      // February must offer “Import Now”, although a purchase from that month is known from the
      // March statement.
      { __typename: 'AmountOnDate', date: '2024-02-01', amount: 700 },
      { __typename: 'AmountOnDate', date: '2024-03-01', amount: 0 },
    ];
    await open({ viewer: { ...viewer, transactionHistory }, account });
    // Other texts on the page may match too, so only the last three are taken: March, February and
    // January, newest first.
    const rows = screen.getAllByText(/^(Import Now|Imported|\$[\d.]+)$/).slice(-3);
    // For the card, 0 cents in March gives $0 and 1,250 cents in January gives $12.50; February
    // has no statement, so its 700 cents must not show.
    expect(rows.map((row) => row.props.children)).toEqual([amounts[0], 'Import Now', amounts[1]]);
  },
);

test.each([
  [
    'requires the user’s attention',
    { metaStatus: 'requires_attention' },
    {},
    /requires attention\. Tap to fix\.$/,
  ],
  ['is no longer supported', {}, { enabled: false }, /no longer supported by Plaid\.$/],
])('an account whose connection %s shows a message', async (_, connection, institution, text) => {
  // The first case changes the master account and the second the institution, as the page reads
  // the two states from different places.
  await open(answer({}, connection, institution));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a failed sync shows an error, and the next sync loads the account again', async () => {
  // Nothing is owed and there is no minimum payment, so the text must end after $0, without the
  // part in brackets.
  const liabilityDetails = {
    adjustedNextPaymentDueDate: daysAgo(-3),
    lastStatementBalanceCents: 0,
    minimumPaymentAmountCents: null,
  };
  const { service } = await open(
    answer({ liabilityDetails }, {}, { transaction_update_status: 'degraded' }),
    { SyncMasterAccount: new Error('Busy') },
  );
  expect(screen.getByText(/^Due .* for \$0$/)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Sync Account'));
  expect(await screen.findByText('Your account could not be synced.')).toBeOnTheScreen();
  const now = DateTime.now();
  // The list must match in length too, so this also proves that the failed sync did not load the
  // account again.
  expect(service.requestsOf('AccountScreen').map(({ variables }) => variables)).toMatchObject([
    {
      thisMonthStart: now.startOf('month').toISODate(),
      lastThreeMonthStart: now.startOf('month').minus({ months: 3 }).toISODate(),
      sixMonthsAgo: now.minus({ months: 6 }).toISODate(),
    },
  ]);

  // Replaces the error from here on, so the next press on the same button succeeds.
  service.answer({
    SyncMasterAccount: { syncMasterAccount: { __typename: 'X', masterAccount: null } },
  });
  await userEvent.press(screen.getByText('Sync Account'));
  expect(await screen.findByText('Accounts Synced')).toBeOnTheScreen();
  // One request from opening the page and one after the sync.
  await waitFor(() => expect(service.requestsOf('AccountScreen')).toHaveLength(2));
  // What is synced is the master account m, not the account a shown on the page.
  expect(service.requestsOf('SyncMasterAccount').at(-1)?.variables['input']).toEqual({
    masterAccountNodeId: 'm',
  });
});

test('the user can repair a broken bank connection on the account’s page', async () => {
  // The connection needs the user and the bank is down as well; the first attempt to get a link
  // token fails.
  const { opened, service } = await open(
    answer({}, { metaStatus: 'requires_attention' }, { transaction_update_status: 'down' }),
    { CreateUpdateLinkToken: new Error('Busy') },
  );
  const offer = 'This account requires attention. Tap to fix.';
  expect(screen.getByText('Fix Connection')).toBeOnTheScreen();
  await userEvent.press(screen.getByText(offer));
  // The failed attempt must leave the page usable, since the repair is tried again further down.
  await waitFor(() => expect(service.requestsOf('CreateUpdateLinkToken')).toHaveLength(1));

  await userEvent.press(screen.getByLabelText('About this status'));
  await waitFor(() => expect(opened.at(-1)?.name).toBe(Route.AppModal_InstitutionStatusInfo));
  // The modal itself is not rendered, so its params are read from the recorded navigation and its
  // callback is called by hand.
  const modal = opened.at(-1)?.params as { title: string; onLearnMore: () => void };
  expect(modal.title).toBe('Action Required');
  modal.onLearnMore();
  expect(readArticle).toHaveBeenCalledWith({ helpArticleId: '1030' });

  // Set before the repair, because the page loads again right after it. The connection is then
  // well, but the bank is still down.
  service.answer({
    AccountScreen: answer({}, {}, { transaction_update_status: 'down' }),
    CreateUpdateLinkToken: { createUpdateLinkToken: { updateTokenResponse: { linkToken: 't' } } },
    PlaidLinkUpdate: {},
  });
  // This time the repair starts from the button rather than from the banner pressed above.
  await userEvent.press(screen.getByText('Fix Connection'));
  // The fake keeps the callback only once the bank's dialog has been opened, so the test has to
  // wait for it.
  await waitFor(() => expect(openBankLink.onSuccess).not.toBeNull());
  const metadata = { institution: { id: 'i', name: 'Harbor' }, accounts: [], linkSessionId: 's' };
  await act(async () => openBankLink.onSuccess?.({ publicToken: 'p', metadata }));
  // The banner can go only through a fresh answer, which proves that the account was loaded again.
  await waitFor(() => expect(screen.queryByText(offer)).toBeNull());
  // The button now offers a sync instead of a repair, but stays disabled while the bank is down.
  expect(screen.getByRole('button', { name: 'Sync Account' })).toBeDisabled();
});

test('the account’s page shows the five latest transactions', async () => {
  // Seven names, so that the limit of five has something to cut off.
  const names = ['Rent', 'Gym', 'Cafe', 'Fuel', 'Books', 'Older', 'Oldest'];
  const edges = names.map((name) => ({
    __typename: 'TransactionEdge',
    node: { __typename: 'Transaction', id: name, shortName: name, longName: name },
  }));
  const { viewer, account } = answer({ category: 'cash', customType: 'checking' });
  await open({
    viewer: { ...viewer, transactions: { __typename: 'TransactionConnection', edges } },
    account,
  });
  // Compares with the first five, so showing a later one in place of an earlier one fails as well.
  expect(names.filter((name) => screen.queryByText(name))).toEqual(names.slice(0, 5));
  await userEvent.press(screen.getByText('View All'));
  // “View All” narrows the transaction list through the shared filter store, so the applied filter
  // is read from there.
  const { transactionDetails } = transactionsListFilterSort.getState();
  expect(transactionDetails.applied).toMatchObject({ accountIds: ['a'] });
});

test('a deleted account shows a message instead of loading forever', async () => {
  // The viewer is still answered; only the account is null, which is not the same as an answer yet
  // to come.
  await open({ viewer: answer({}).viewer, account: null });
  expect(screen.getByText('This account is no longer available.')).toBeOnTheScreen();
});

test('the edit form of a deleted account shows a message instead of loading forever', async () => {
  // The form has its own query, so its null account is tested apart from the page's.
  await renderScreen(
    () => <EditAccountScreen accountNodeId="a" goBack={jest.fn()} setNavigationOptions={header} />,
    { route, api: { EditAccountScreen: { account: null } } },
  );
  expect(await screen.findByText('This account is no longer available.')).toBeOnTheScreen();
});

/**
 * Builds the edit form's answer. The name differs from defaultName, so the account counts as
 * renamed unless a test changes that.
 */
const edited = (changes: object = {}) => ({
  account: {
    __typename: 'Account',
    id: 'a',
    name: 'My Card',
    defaultName: 'Harbor Card',
    customType: 'credit',
    source: 'plaid',
    includeInNetWorth: true,
    ...changes,
  },
});

test('if the user leaves the account form while it is being saved, the app does not go back again', async () => {
  const goBack = jest.fn();
  // The test holds this promise open to decide when the save ends, here only after the form is
  // gone.
  const saved = Promise.withResolvers<object>();
  const { service } = await renderScreen(
    () => <EditAccountScreen accountNodeId="a" goBack={goBack} setNavigationOptions={header} />,
    { route, api: { EditAccountScreen: edited(), UpdateAccount: () => saved.promise } },
  );
  await screen.findByDisplayValue('My Card');
  await pressInHeader();
  // Makes sure that the save is under way; leaving before it started would prove nothing.
  await waitFor(() => expect(service.requestsOf('UpdateAccount')).toHaveLength(1));
  // The save must keep the name that the user has given the account.
  expect(service.requestsOf('UpdateAccount')[0]?.variables['input']).toMatchObject({
    customName: 'My Card',
  });
  await screen.unmount();
  // Only now does the answer arrive, and act lets the code that waits for it run before the check.
  await act(async () => saved.resolve({ updateAccount: { __typename: 'X', account: null } }));
  expect(goBack).not.toHaveBeenCalled();
});

test('an account without a balance cannot be included in the net worth', async () => {
  await renderScreen(
    () => <EditAccountScreen accountNodeId="a" goBack={jest.fn()} setNavigationOptions={header} />,
    { route, api: { EditAccountScreen: edited({ source: 'applecard_csv' }) } },
  );
  // The form has to be loaded first, or the missing switch would prove nothing.
  await screen.findByDisplayValue('My Card');
  expect(screen.queryByText('Include in Net Worth')).toBeNull();
});

test('if an account cannot be saved, the edit form keeps the user’s changes for the next attempt', async () => {
  const goBack = jest.fn();
  // Values that are easily damaged: a leap day, and an amount whose 50 cents would be lost by
  // rounding to dollars. Both must come back unchanged.
  const loan = { originationDate: '2020-02-29', originalAmountCents: 1_200_050 };
  const account = edited({
    customType: 'loan',
    source: 'manual',
    manualDebtType: 'student',
    manualLiabilityDetails: { __typename: 'ManualLiabilityDetails', apr: 60.8, ...loan },
  });
  const { opened, service } = await renderScreen(
    () => <EditAccountScreen accountNodeId="a" goBack={goBack} setNavigationOptions={header} />,
    { route, api: { EditAccountScreen: account, UpdateAccount: new Error('Busy') } },
  );
  const name = await screen.findByDisplayValue('My Card');
  await userEvent.clear(name);
  await userEvent.type(name, 'Holidays');
  // Turns 60.8 into 6.08, which must arrive as a number and not as the typed text.
  const apr = screen.getByDisplayValue('60.8');
  await userEvent.clear(apr);
  await userEvent.type(apr, '6.08');
  await pressInHeader();
  // The error reaches the user as an opened alert that carries the service's message.
  await waitFor(() => expect(opened.at(-1)?.params).toMatchObject({ message: 'Busy' }));
  expect(screen.getByDisplayValue('Holidays')).toBeOnTheScreen();
  expect(goBack).not.toHaveBeenCalled();

  service.answer({ UpdateAccount: { updateAccount: { __typename: 'X', account: null } } });
  // Saves again without typing anything, so the new values can come only from what the form has
  // kept.
  await pressInHeader();
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
  // An exact comparison, so a field too many in the input fails the test as well.
  expect(service.requestsOf('UpdateAccount').at(-1)?.variables['input']).toEqual({
    accountId: 'a',
    customName: 'Holidays',
    customType: 'loan',
    includeInNetWorth: true,
    manualLiabilityDetails: { apr: 6.08, ...loan },
  });

  // If the user enters the account’s default name, no custom name is saved.
  await userEvent.clear(name);
  await userEvent.paste(name, 'Harbor Card');
  await pressInHeader();
  // goBack is a mock and leaves the form mounted, which is why the same form can be saved once
  // more.
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(2));
  expect(service.requestsOf('UpdateAccount').at(-1)?.variables['input']).toMatchObject({
    customName: '',
  });
});

test('a day on which the account was empty shows $0, not today’s balance', async () => {
  // A balance of 0 is falsy in JavaScript, so a fallback that tested for truth would show $1,200
  // here.
  await renderScreen(
    () => (
      <AccountInfoSection
        touchedBalance={{ date: '2026-03-02', balanceCents: 0 }}
        displayedBalance={120_000}
      />
    ),
    { route },
  );
  expect(screen.getByText('$0')).toBeOnTheScreen();
});

test('a bank’s status info says that the bank is unsupported, even after the user dismissed its error', async () => {
  // Neither the good status nor the dismissed error may hide the message. The cast allows an
  // object with only the fields this test needs.
  const connection = { status: 'ok', error_dismissed_at: daysAgo(3), institution: { name: 'Elm' } };
  await renderScreen(
    () => (
      <Text>
        <UnsupportedInstitutionInfo masterAccount={connection as never} />
      </Text>
    ),
    { route },
  );
  expect(screen.getByText(/We can no longer update your accounts at Elm/)).toBeOnTheScreen();
});
