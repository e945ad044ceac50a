/*
 * Tests the transaction detail screen from the outside: it renders the screen with scripted API
 * answers, presses buttons and switches, and checks the texts, the requests and the modals that
 * follow. `open` is the common entry point; it merges changes into the sample transaction `whole`
 * and waits until the screen has loaded. Modals are recorded in `opened`, so a test plays the part
 * of a modal by calling the callbacks in its params. Several tests replace an answer halfway
 * through with `service.answer`, which affects the requests sent after it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { SplitParams } from '~/models/transactions/splits/EditedSplit';
import { saveTransactionRule } from '~/mutations/transactionRules/saveTransactionRule';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { TransactionDetailScreenWrapper } from './TransactionDetailScreenWrapper';

// The automatic mock records calls, which lets the delete test check whether the screen was asked
// to close.
jest.mock('~/navigation/helpers/closeAppModal');
// Without this mock, the app would announce a toast to screen readers one second later, after the
// test has ended.
jest.mock('~/component-library/accessibility/announceForAccessibility', () => ({
  announceForAccessibility: () => {},
}));

/**
 * `fields` is spread last, so a `__typename` inside it would win over the argument.
 */
const withTypename = <Fields extends object>(__typename: string, fields: Fields) => ({
  __typename,
  ...fields,
});
const colors = withTypename('Colors', { base: '#3560D0', light: '#fff', faded: '#eee' });
/**
 * Builds edges that carry ids only. The number of ids matters, because the history and
 * subscription buttons show it: three ids give "See History (3)".
 */
const connection = (...ids: string[]) =>
  withTypename('TransactionConnection', {
    edges: ids.map((id) =>
      withTypename('TransactionEdge', { node: withTypename('Transaction', { id }) }),
    ),
  });
const dining = withTypename('TransactionCategory', {
  id: 'c1',
  label: 'Dining & Drinks',
  iconKey: 'dining_drinks',
  colors,
});

/**
 * A settled, unsplit bank transaction without a subscription, rules or a pair. Tests override
 * single fields, so a changed default here can alter what many of them check. `name` has one space
 * and `longName` has three, which makes the two distinguishable in the rule test.
 * `relatedTransactions` contains just the transaction itself.
 */
const whole = withTypename('Transaction', {
  id: 't1',
  name: 'SQ *CORNERCAFE',
  shortName: 'Corner Cafe',
  longName: 'SQ   *CORNERCAFE',
  amount: 12_000,
  date: '2026-03-05',
  posted_date: null,
  authorized_date: null,
  estimatedArrivalDate: null,
  pending: false,
  manual: false,
  note: null,
  taxDeductible: false,
  canSplit: false,
  ignoredFrom: null,
  account_last_4: '1234',
  account: withTypename('Account', {
    id: 'a1',
    institution: withTypename('Institution', { id: 'i1', short_name: 'Acme Bank' }),
  }),
  category: dining,
  colors,
  service: null,
  subscription: null,
  relatedTransactions: connection('t1'),
  pairedTransaction: null,
  transactionTags: [],
  transactionRules: withTypename('TransactionRuleConnection', { edges: [] }),
  transactionRuleNodeIds: [],
  splitParentTransaction: null,
  splitTransactions: [],
});

/**
 * The tests use two values of `service_type`: with "subscription" the screen shows the name and a
 * link, with "restaurant" it shows only the schedule. The `frequency` of 12 appears as "Monthly".
 */
const subscription = (service_type: string) =>
  withTypename('Subscription', {
    id: 's1',
    custom_name: 'Coffee club',
    isIncome: false,
    service_type,
    frequency: 12,
    colors,
    platform: null,
    service: null,
  });

/**
 * Null stands for a user who has not yet chosen a split method, which is also what `open` answers
 * by default.
 */
const settings = (split_transactions: string | null) => ({
  viewer: withTypename('User', {
    id: 'u1',
    userUiSettings: withTypename('UserUiSettings', { split_transactions }),
  }),
});

const viewer = withTypename('User', { id: 'u1' });

/**
 * `changes` overrides fields of the transaction, `api` replaces whole answers by operation name,
 * and `params` adds to the route params. An `api` entry for `TransactionDetail` therefore replaces
 * the default answer completely, and `changes` then has no effect.
 */
async function open(changes: object = {}, api: ApiAnswers = {}, params: object = {}) {
  const view = await renderScreen(TransactionDetailScreenWrapper, {
    route: Route.AppModal_TransactionDetail,
    params: { transactionId: 't1', ...params },
    api: {
      // Answers with the id that was requested, and puts it after `changes`. When the screen
      // switches to another transaction, the answer then belongs to that one instead of repeating
      // "t1".
      TransactionDetail: ({ transactionId }) => ({
        viewer,
        transaction: { ...whole, ...changes, id: transactionId },
      }),
      UserUiSettings: settings(null),
      ...api,
    },
  });
  // This button appears only with a loaded transaction. Waiting for it here lets the tests press
  // things at once and makes checks for absent texts meaningful.
  await screen.findByText('Change Date');
  // Reads the `input` variable of each request with this operation name, so tests can check both
  // the content and the number of mutations.
  const inputs = (name: string) =>
    view.service.requestsOf(name).map(({ variables }) => variables['input']);
  return { ...view, inputs };
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const toggle = (name: string) => fireEvent.press(screen.getByRole('switch', { name }));

// Toasts go through the shared `Toast` object. One that is still showing could otherwise be found
// by the next test. `act` lets React apply the resulting updates.
afterEach(() => act(() => Toast.dismissAll()));

test('a transaction of a subscription links to that subscription', async () => {
  const { opened } = await open({ subscription: subscription('subscription') });
  await press(/See Subscription/);
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toMatchObject({
    name: Route.AppModal_Subscription,
    params: {
      subscriptionId: 's1',
      title: 'Coffee club',
      isIncome: false,
      colors: { base: '#3560D0' },
    },
  });
});

test('the history of a transaction opens with the transaction’s name as its title', async () => {
  // Two related transactions are needed here, since a transaction that is related only to itself
  // offers no history.
  const { opened } = await open({ relatedTransactions: connection('t1', 't2') });
  await press(/See History/);
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toEqual({
    transactionId: 't1',
    title: 'Corner Cafe',
    colors: { base: '#3560D0' },
  });
});

const authorized_date = '2026-03-04';
const posted_date = '2026-03-06';

// Each row holds a title, the changed fields, the texts that must appear and the texts that must
// not. For example, with `date` "2026-03-05", a `posted_date` of "2026-03-06" yields "Posted
// Date", while an equal one is dropped.
test.each<[string, object, string[], string[]]>([
  [
    'an incoming transfer shows when it should arrive, not that it is pending',
    { pending: true, estimatedArrivalDate: '2020-01-01' },
    ['Should arrive soon'],
    ['Pending Transaction'],
  ],
  [
    'a pending purchase is marked as pending, and has no history',
    { pending: true },
    ['Pending Transaction'],
    ['Delete', 'See History (1)'],
  ],
  [
    'a manual transaction can be deleted, and shows no account and no other dates',
    { manual: true, authorized_date },
    ['Delete'],
    ['Account', 'Transacted Date'],
  ],
  [
    'a part of a manual transaction cannot be deleted',
    { manual: true, splitParentTransaction: { ...whole, id: 'p' } },
    ['Split'],
    ['Delete'],
  ],
  [
    'a posted date that equals the transaction’s date is not shown',
    { authorized_date, posted_date: whole.date },
    ['Transacted Date'],
    ['Other Dates'],
  ],
  [
    'a posted date that differs from the transaction’s date is shown',
    { posted_date },
    ['Posted Date', 'March 6, 2026'],
    ['Other Dates'],
  ],
  [
    'two dates that differ from the transaction’s date are shown together',
    { authorized_date, posted_date },
    ['Other Dates', 'Transacted: March 4, 2026', 'Posted: March 6, 2026'],
    ['Posted Date'],
  ],
  [
    'regular charges of a restaurant are not shown as a subscription',
    { subscription: subscription('restaurant'), relatedTransactions: connection('1', '2', '3') },
    ['Monthly', 'See History (3)'],
    ['Coffee club'],
  ],
  [
    'a transaction of a subscription shows the subscription’s name and schedule',
    { subscription: subscription('subscription') },
    ['Monthly', 'Coffee club', 'See Subscription (1)'],
    [],
  ],
])('details of a transaction: %s', async (_, changes, shown, hidden) => {
  await open(changes);
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  // `queryByText` returns null for a missing text, where `getByText` would throw before the
  // assertion runs.
  for (const text of hidden) expect(screen.queryByText(text)).not.toBeOnTheScreen();
});

test('pressing the arrival date of a transfer explains when the money is available', async () => {
  const { opened } = await open({ pending: true, estimatedArrivalDate: '2020-01-01' });
  await press('Should arrive soon');
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_FinancialGoalsPendingWithdrawalAvailability,
        params: { pendingAvailabilityDate: '2020-01-01' },
      },
    ]),
  );
});

test('pressing the other transaction of a transfer shows it on the same screen', async () => {
  const pairedTransaction = withTypename('PairedTransaction', {
    pairDescription: 'Sent from Checking',
    transaction: withTypename('Transaction', { id: 't2' }),
  });
  const { service, opened } = await open({ pairedTransaction }, {}, { isIncome: true });
  // Holds back the second answer, so the test can inspect the screen between the request and the
  // response.
  const other = Promise.withResolvers<object>();
  // Must come before the press, because the press is what sends the request for "t2".
  service.answer({ TransactionDetail: () => other.promise });
  await press('Sent from Checking');
  await waitFor(() =>
    expect(service.requestsOf('TransactionDetail').at(-1)?.variables).toEqual({
      transactionId: 't2',
    }),
  );
  // The screen swaps the transaction through its own navigation params, so no modal may have been
  // opened.
  expect(opened).toEqual([]);
  // The first transaction is hidden while the other one loads, so that the user cannot change the
  // wrong one.
  expect(screen.queryByText('Corner Cafe')).toBeNull();
  // The screen was opened with `isIncome`, which does not apply to the other transaction. So
  // "Recurring" must offer subscriptions instead of paychecks.
  other.resolve({ viewer, transaction: { ...whole, id: 't2' } });
  await screen.findByText('Change Date');
  await toggle('Recurring');
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: Route.AppModal_AssignTransactionToSubscription }]),
  );
});

test('a deleted transaction shows a notice instead of a spinner', async () => {
  // Renders directly instead of through `open`, which would wait for "Change Date", a button that
  // belongs to a loaded transaction.
  await renderScreen(TransactionDetailScreenWrapper, {
    route: Route.AppModal_TransactionDetail,
    params: { transactionId: 't1' },
    api: { TransactionDetail: { viewer, transaction: null } },
  });
  expect(await screen.findByText('This transaction is no longer available.')).toBeOnTheScreen();
});

/**
 * The payload repeats the id and the new value, which is how the switch on the screen can follow
 * the answer.
 */
const taxed = (taxDeductible: boolean) => ({
  setTransactionTaxDeductible: withTypename('SetTransactionTaxDeductiblePayload', {
    transactions: [withTypename('Transaction', { id: 't1', taxDeductible, transactionTags: [] })],
  }),
});

test('marking a transaction as tax deductible sends one request, even after two presses', async () => {
  // Receives the `resolve` function of the pending request. The request stays unanswered until the
  // test calls `answer`, so the second press falls into the time when the first is still being
  // saved.
  let answer = (_: object): void => undefined;
  const { inputs, opened } = await open(
    {},
    {
      SetTransactionTaxDeductible: () => new Promise<object>((resolve) => (answer = resolve)),
      NumMatchingTransactions: {},
    },
  );
  await toggle('Tax Deductible');
  await toggle('Tax Deductible');
  await act(async () => answer(taxed(true)));
  expect(await screen.findByText('Marked as Tax Deductible')).toBeOnTheScreen();
  expect(screen.getByRole('switch', { name: 'Tax Deductible' })).toBeChecked();
  // One entry in the list proves that the second press was ignored. Had it been handled, a second
  // request would appear here.
  expect(inputs('SetTransactionTaxDeductible')).toEqual([
    { transactionNodeId: 't1', taxDeductible: true },
  ]);
  // Presses the success toast, which offers a rule. The `operation` given to the toast reaches the
  // modal as `updates` of the rule.
  await press(/^Creates a new transaction rule/);
  await waitFor(() =>
    expect(opened).toMatchObject([{ params: { rule: { updates: { taxDeductible: true } } } }]),
  );
});

test('if removing “Tax Deductible” from a transaction fails, its switch stays on', async () => {
  const { service } = await open(
    { taxDeductible: true },
    { SetTransactionTaxDeductible: new Error('No') },
  );
  await toggle('Tax Deductible');
  expect(
    await screen.findByText('There was an error setting this transaction as not tax deductible'),
  ).toBeOnTheScreen();
  // The switch shows the transaction's stored value, which a failed request leaves at true.
  expect(screen.getByRole('switch', { name: 'Tax Deductible' })).toBeChecked();
  // The second try must get through, which shows that a failure does not leave the switch blocked.
  service.answer({ SetTransactionTaxDeductible: taxed(false) });
  await toggle('Tax Deductible');
  expect(await screen.findByText('Removed from Tax Deductible')).toBeOnTheScreen();
});

test('if a new date cannot be saved, the calendar opens with that date for another try', async () => {
  const { opened } = await open({}, { ChangeTransactionDate: new Error('No') });
  await press('Change Date');
  await waitFor(() => expect(opened).toHaveLength(1));
  const { date, onChange } = opened[0]!.params as {
    date: string;
    onChange: (date: string) => void;
  };
  // The first calendar starts from the transaction's own date. Its `onChange` is called by hand
  // below, as the calendar would do after a choice.
  expect(date).toBe('2026-03-05');
  await act(async () => onChange('2026-03-09'));
  expect(await screen.findByText('Failed to update date')).toBeOnTheScreen();
  await press('Change Date');
  // The transaction still has "2026-03-05" after the failure, so "2026-03-09" can only come from
  // the remembered attempt.
  await waitFor(() => expect(opened[1]?.params).toMatchObject({ date: '2026-03-09' }));
});

test('two quick presses on "Rename" open only one sheet', async () => {
  const { opened } = await open({ date: '2020-03-05' });
  // Searches the props of rendered elements for a `title`, because the date is passed to a header
  // as a prop and is not looked up as text content.
  const isTitle = ({ props }: { props: object }) =>
    Object.entries(props).some(([name, text]) => name === 'title' && text === 'March 5, 2020');
  expect(screen.container.queryAll(isTitle)).toHaveLength(1);
  await press('Rename');
  await press('Rename');
  // `toMatchObject` with an array also compares its length, so a second sheet would fail this
  // check.
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_TransactionRename }]));
});

test('the switch “Recurring” changes whether a transaction belongs to a subscription', async () => {
  const { inputs, opened, service } = await open(
    { subscription: subscription('subscription') },
    {
      RemoveTransactionsFromSubscription: {
        removeTransactionsFromSubscription: withTypename(
          'RemoveTransactionsFromSubscriptionPayload',
          {
            transactions: [withTypename('Transaction', { id: 't1', subscription: null })],
          },
        ),
      },
      TransactionDetail: jest
        // From the second response on, the subscription has the type `restaurant`. The app must not
        // show this type as recurring.
        .fn<object, []>(() => ({
          viewer,
          transaction: { ...whole, subscription: subscription('restaurant') },
        }))
        .mockReturnValueOnce({
          viewer,
          transaction: { ...whole, subscription: subscription('subscription') },
        }),
    },
  );
  // A function rather than a constant, so that each check looks up the switch as currently
  // rendered.
  const recurring = () => screen.getByRole('switch', { name: 'Recurring' });
  expect(recurring()).toBeChecked();
  await toggle('Recurring');
  await waitFor(() => expect(recurring()).not.toBeChecked());
  expect(inputs('RemoveTransactionsFromSubscription')).toEqual([{ transactionNodeIds: ['t1'] }]);
  // The app loads the transaction again, because its related transactions depend on its
  // subscription.
  await waitFor(() => expect(service.requestsOf('TransactionDetail')).toHaveLength(2));
  await toggle('Recurring');
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: Route.AppModal_AssignTransactionToSubscription }]),
  );
  // With the switch off, a press opens the sheet for choosing a subscription. The count of
  // removals stays at one, so the press did not send another.
  expect(inputs('RemoveTransactionsFromSubscription')).toHaveLength(1);
  const { onAssigned } = opened[0]!.params as { onAssigned: () => void };
  // Reports a finished assignment the way the sheet would, which must lead to the third load.
  await act(async () => onAssigned());
  await waitFor(() => expect(service.requestsOf('TransactionDetail')).toHaveLength(3));
});

test('“Rules” shows the rules of a transaction or, if there are none, starts a new one', async () => {
  const { opened, service } = await open(
    {},
    {
      NumMatchingTransactions: { viewer: { ruleTransactions: { numMatchingTransactions: 7 } } },
      SaveTransactionRule: { saveTransactionRule: { transactionRule: { id: 'r1' } } },
    },
  );
  await press('Rules');
  await waitFor(() => expect(opened).toHaveLength(1));
  // The count of 7 travels from the API answer into the params. The filter uses `name` with its
  // single space, not `longName`.
  expect(opened[0]).toMatchObject({
    name: Route.AppModal_TransactionRulesUnifiedFlow,
    params: {
      transactionId: 't1',
      onSave: expect.any(Function),
      rule: { numMatchingTransactions: 7, filter: { name: { val: 'SQ *CORNERCAFE' } } },
    },
  });
  const transactionRules = { edges: [{ node: { id: 'r1' } }] };
  // Set before the rule is saved, so that the reload after saving already finds a transaction with
  // one rule.
  service.answer({
    TransactionDetail: { viewer, transaction: { ...whole, transactionRules } },
  });
  // Runs the mutation directly and never calls `onSave` from the params, so the screen has to
  // notice the new rule without that callback.
  await act(() => saveTransactionRule({ transactionId: 't1' } as never));
  // `\b` demands a word end after "Rule", so the old button "Rules" does not match. `findByRole`
  // thereby waits until the reloaded transaction is on the screen.
  await fireEvent.press(await screen.findByRole('button', { name: /^Rule\b/ }));
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened[1]).toMatchObject({
    name: Route.AppModal_TransactionAppliedRules,
    params: { transactionRules: [{ id: 'r1' }] },
  });
});

const part = withTypename('Transaction', { ...whole, splitStatus: 'child' });
/**
 * The parent "p" has an id of its own, which lets the split test tell whether the editor received
 * the parent or the displayed transaction "t1".
 */
const parent = {
  ...whole,
  id: 'p',
  splitTransactions: ['1', '2', '3'].map((id) => ({ ...part, id })),
};

// Each row holds a title, the changed fields, the user's split method, the first modal and the id
// of the transaction to split. In the last row the method is null too, yet no question about it
// comes first, because an existing split takes precedence.
test.each([
  [
    'first asks how to split it if the user has not chosen a method',
    {},
    null,
    Route.AppModal_SetSplitTransaction,
    't1',
  ],
  [
    'opens the split editor at once if the user has already chosen a method',
    {},
    'child',
    Route.AppModal_SplitTransaction,
    't1',
  ],
  [
    'opens the existing split if the transaction is a part of one',
    { splitParentTransaction: parent },
    null,
    Route.AppModal_EditSplitTransaction,
    'p',
  ],
])('“Split” in a transaction %s', async (_, changes, method, name, id) => {
  const { opened, service } = await open(
    { canSplit: true, ...changes },
    { UserUiSettings: settings(method) },
  );
  await waitFor(() => expect(service.requestsOf('UserUiSettings')).toHaveLength(1));
  // The request has been sent at this point, but its answer may not have been rendered. This empty
  // `act` lets the pending updates finish. Without the setting, the row with method "child" would
  // look like a user without a method and open the wrong modal.
  await act(async () => {});
  await press(/Split/);
  await waitFor(() => expect(opened).toMatchObject([{ name }]));
  const { afterClose } = opened[0]!.params as { afterClose?: () => void };
  // Only the question about the method passes `afterClose`. Calling it continues to the editor, so
  // the last opened modal carries the split params in all three rows.
  if (afterClose) {
    afterClose();
    await waitFor(() => expect(opened[1]?.name).toBe(Route.AppModal_SplitTransaction));
  }
  const { parentTransaction, onSplitComplete } = opened.at(-1)!.params as SplitParams;
  expect(parentTransaction.id).toBe(id);
  // Finishing the split hands over the id of a part, and the screen must then load that part in
  // place of the original.
  await act(async () => onSplitComplete('p1'));
  await waitFor(() =>
    expect(service.requestsOf('TransactionDetail').at(-1)?.variables).toEqual({
      transactionId: 'p1',
    }),
  );
});

test('a manual transaction stays open until it has been deleted successfully', async () => {
  const { opened, inputs, service } = await open(
    { manual: true },
    { DeleteManualTransaction: new Error('No') },
  );
  await press('Delete');
  await waitFor(() => expect(opened).toHaveLength(1));
  // The first button of the alert confirms the deletion. `Required` removes the optional marks
  // from the alert's params, so `buttons` can be destructured.
  const [confirm] = (opened[0]!.params as Required<AlertParams>).buttons;
  await act(async () => {
    await confirm?.onPress?.();
  });
  await waitFor(() => expect(opened[1]?.params).toMatchObject({ title: 'Error' }));
  expect(screen.queryByText('Successfully deleted Corner Cafe')).not.toBeOnTheScreen();
  // Looks for the detail route among the recorded calls, so closing some other modal does not
  // count.
  const isClosed = () =>
    jest
      .mocked(closeAppModal)
      .mock.calls.some(([route]) => route === Route.AppModal_TransactionDetail);
  // Closing the screen here would take away the transaction although it still exists on the
  // server.
  expect(isClosed()).toBe(false);

  service.answer({
    DeleteManualTransaction: {
      deleteManualTransaction: withTypename('DeleteManualTransactionPayload', { deletedId: 't1' }),
    },
  });
  // Confirms again with the handler from the first alert, this time with an answer that succeeds.
  await act(async () => {
    await confirm?.onPress?.();
  });
  expect(await screen.findByText('Successfully deleted Corner Cafe')).toBeOnTheScreen();
  // Both attempts reached the API, so the failed one did not block the retry.
  expect(inputs('DeleteManualTransaction')).toHaveLength(2);
  expect(isClosed()).toBe(true);
});
