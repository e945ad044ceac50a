/*
 * Tests the transactions tab as a whole against scripted API answers. `show` renders the tab with
 * default answers that a test can override, and `service` changes answers later and counts
 * requests. The tests cover the empty states, errors and retries, search, bulk edit, paging by
 * month, goal suggestions and early data requests. Filters live in a store shared by all tests, so
 * they are reset before each one.
 */
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { CombinedError } from '@urql/core';
import { useReducer, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Button, Toast } from '~/component-library';
import {
  setIsInBulkEditMode,
  useBulkEditTransactionsStore,
} from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { LoadingFailed } from './LoadingFailed';
import { TransactionsTab } from './TransactionsTab';
import { useGoalSuggestion } from './useGoalSuggestion';

// Replaces the polling of accounts with a mock, so that its real code does not run in these tests.
jest.mock('~/state/slices/masterAccountPolling/beginPolling', () => ({ beginPolling: jest.fn() }));

const viewer = (fields: object) => ({ viewer: { __typename: 'User', id: 'user', ...fields } });

/**
 * Creates one account per argument: `status('ok', 'waiting')` yields `bank0` and `bank1`, and
 * `status()` a user without a bank.
 */
const status = (...metaStatuses: string[]) =>
  viewer({
    financialGoalFeature: null,
    masterAccounts: {
      __typename: 'MasterAccountConnection',
      edges: metaStatuses.map((metaStatus, index) => ({
        __typename: 'MasterAccountEdge',
        node: { __typename: 'MasterAccount', id: `bank${index}`, metaStatus },
      })),
    },
  });

const NOTHING = viewer({
  transactions: {
    __typename: 'TransactionConnection',
    edges: [],
    pageInfo: { __typename: 'PageInfo', endCursor: null, hasNextPage: false },
  },
});

/**
 * `api` is spread last, so a test's own answers replace the defaults.
 */
const show = (api: ApiAnswers = {}) =>
  renderScreen(TransactionsTab, {
    route: Route.Home_Transactions,
    api: { TransactionsListScreen: status('ok'), TransactionsListPage: NOTHING, ...api },
  });

const getField = () => screen.getByPlaceholderText('Search my transactions');

beforeEach(() => transactionsListFilterSort.setState(transactionsListFilterSort.getInitialState()));

// Each row holds the title, the account statuses, the applied filters, the expected text and the
// reason expected in the store. The reason is stored whichever view appears: the row without a
// bank shows the invitation to link one, but still stores `'search'`.
test.each([
  ['says that there are no transactions', ['ok'], {}, "You don't have any transactions", null],
  [
    'suggests changing the filters if there are any',
    ['ok'],
    { accountIds: ['a'] },
    /Tap the filter icon above to change or clear filters$/,
    'filters',
  ],
  [
    'names the search even if there are also filters',
    ['ok'],
    { accountIds: ['a'], query: 'cafe' },
    /search of "cafe"\.$/,
    'search',
  ],
  [
    'suggests linking a bank if there is none, even during a search',
    [],
    { query: 'cafe' },
    'Review your transactions',
    'search',
  ],
  [
    'says that the app is waiting if the bank has not delivered data yet',
    ['waiting'],
    {},
    "We're waiting on your bank",
    null,
  ],
  [
    'names the search even if the bank has not delivered data yet',
    ['waiting'],
    { query: 'cafe' },
    /search of "cafe"\.$/,
    'search',
  ],
])('an empty transaction list %s', async (_, banks, filters, text, reason) => {
  // Filters are applied before rendering, so the first render already sees them.
  setTransactionsListFilterSort('transactionDetails', 'applied', filters);
  await show({ TransactionsListScreen: status(...banks) });
  expect(await screen.findByText(text)).toBeTruthy();
  // "Bulk Edit" also explains why the list is empty. It reads the reason from this store.
  expect(useBulkEditTransactionsStore.getState().emptyTransactionsReason).toBe(reason);
});

test('if a search for transactions fails, the user can repeat it without typing the text again', async () => {
  const { service } = await show();
  await screen.findByText("You don't have any transactions");
  // Only the page query fails from here on. The field must survive this, because the error
  // replaces just the list.
  service.answer({ TransactionsListPage: () => new Error('down') });
  await fireEvent.changeText(getField(), 'cafe');
  await screen.findByText('Your transactions didn’t load');
  expect(getField()).toHaveDisplayValue('cafe');

  service.answer({ TransactionsListPage: NOTHING });
  // Counts the requests so far, so that the check below measures the retry alone.
  const before = service.requestsOf('TransactionsListPage').length;
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText(/search of "cafe"/);
  expect(service.requestsOf('TransactionsListPage')).toHaveLength(before + 1);
  // One request comes from the first load and one from "Try again", which reloads the account
  // status too.
  expect(service.requestsOf('TransactionsListScreen')).toHaveLength(2);
});

test('the transactions tab distinguishes a lost connection from other loading errors', async () => {
  // Does not use `show`, because that would supply an answer for the page query. Without one, the
  // request fails with no response.
  await renderScreen(TransactionsTab, {
    route: Route.Home_Transactions,
    api: { TransactionsListScreen: status('ok') },
  });
  await screen.findByText('We can’t connect right now');
  screen.getByText(/^Your accounts aren’t affected/);
  // The response below cannot be read, but proves that there is a connection. So the screen must
  // not blame the connection.
  const error = new CombinedError({
    networkError: new Error('Unexpected token <'),
    response: new Response('<html>', { status: 502 }),
  });
  // Renders the error view directly, with an error that has both a `networkError` and a response.
  await renderScreen(() => <LoadingFailed error={error} onRetry={jest.fn()} />, {
    route: Route.Home_Transactions,
  });
  screen.getByText('Your transactions didn’t load');
});

test('the search field of the transactions tab is emptied when the search filter is removed', async () => {
  await show();
  await screen.findByText("You don't have any transactions");
  await fireEvent.changeText(getField(), 'cafe');
  await screen.findByText(/search of "cafe"/);
  // Removes the query through the store, as opposed to the field, to check that the field follows
  // the store.
  await act(async () =>
    setTransactionsListFilterSort('transactionDetails', 'applied', { query: undefined }),
  );
  await waitFor(() => expect(getField()).toHaveDisplayValue(''));
});

test('the Back button ends bulk edit instead of leaving the tab', async () => {
  const pressBack = watchBackButton();
  setCohorts({ ...getStore().getState().abtests, bulkEdit: 'bulk-edit_on' });
  await show();
  // Sets the mode through the store, so the test does not depend on how the user enters it.
  await act(async () => setIsInBulkEditMode(true));
  expect(screen.getByText('Select Transactions')).toBeTruthy();
  await pressBack();
  expect(useBulkEditTransactionsStore.getState().isInBulkEditMode).toBe(false);
  // The normal title proves that the tab is still open after the press.
  expect(screen.getByText('Transactions')).toBeTruthy();
});

/**
 * Builds one page of results. A cursor implies that another page follows, and without one the list
 * ends here.
 */
const page = (nodes: object[], endCursor: string | null = null) =>
  viewer({
    transactions: {
      edges: nodes.map((node) => ({ node })),
      pageInfo: { endCursor, hasNextPage: endCursor !== null },
    },
  });

test('a user without a bank can see and search transactions that were added manually', async () => {
  const bakery = { id: 't1', date: '2020-05-31', shortName: 'Bakery', amount: 1234 };
  const { service } = await show({
    TransactionsListScreen: status(),
    TransactionsListPage: page([bakery]),
  });
  await screen.findByText('Bakery');
  // The search finds nothing and there is no bank. The earlier transaction must still prevent the
  // invitation to link one.
  service.answer({ TransactionsListPage: page([]) });
  await fireEvent.changeText(getField(), 'cafe');
  await screen.findByText(/search of "cafe"/);
});

// Follows one long session, so the order of the steps matters: later steps rely on the rows,
// dismissals and counts left by earlier ones.
test('the transaction list is grouped by month, and shows the total of each month', async () => {
  const cafe = { id: 't1', date: '2020-05-31', shortName: 'Corner Cafe', amount: 1234 };
  const gym = { id: 't2', date: '2020-05-02', shortName: 'Gym', amount: 2345 };
  const pay = { id: 't3', date: '2020-04-02', shortName: 'Salary', amount: -345_600 };
  const { service, opened } = await show({
    TransactionsListScreen: status('ok', 'waiting'),
    // The first page loads and names the cursor `c1`, but the request with that cursor fails.
    TransactionsListPage: ({ cursor }) => (cursor ? new Error('down') : page([cafe, gym], 'c1')),
    // The total for May is 1234 + 2345 = 3579 cents, shown as $35.79. The salary is negative,
    // because income has the opposite sign, and appears as +$3,456.00.
    TransactionListSum: ({ gteDate }) =>
      viewer({ transactionAmountSum: gteDate === '2020-05-01' ? 3579 : -345_600 }),
  });
  await screen.findByText('We couldn’t load more transactions.');
  service.answer({
    TransactionsListPage: ({ cursor }) => (cursor ? page([pay]) : page([cafe, gym], 'c1')),
  });
  await fireEvent.press(screen.getByText('Try again'));
  await screen.findByText("You've reached the end!");
  // Collects the matching texts in the order in which they are rendered. This checks the headings,
  // totals and rows together, and that the retried page was added below the first.
  expect(
    screen
      .getAllByText(/^\w+ 2020$|total|Cafe|Gym|Salary|end!$/)
      .map(({ children }) => children[0]),
  ).toEqual([
    'May 2020',
    '$35.79 total spend',
    'Corner Cafe',
    'Gym',
    'April 2020',
    '+$3,456.00 total spend',
    'Salary',
    "You've reached the end!",
  ]);
  // Caused by the second account, whose status is `waiting`.
  expect(screen.getByText(/^We're still processing transactions/)).toBeOnTheScreen();
  // The savings goal is suggested only after the hint about bulk edit is dismissed.
  expect(screen.queryByText('Save For Your Financial Goals')).toBeNull();
  await act(() => dismiss('bulkEditEducation'));
  await screen.findByText('Save For Your Financial Goals');
  // Called without an argument, it sets `query` to `undefined` and so ends the search.
  const search = (query?: string) =>
    act(async () => setTransactionsListFilterSort('transactionDetails', 'applied', { query }));
  // A search narrows the list, which must hide the suggestion. It returns when the search ends,
  // until the user dismisses it.
  await search('cafe');
  await waitFor(() => expect(screen.queryByText('Save For Your Financial Goals')).toBeNull());
  await search();
  await fireEvent.press(await screen.findByLabelText(/^dismiss button on Save For Your/));
  await waitFor(() => expect(screen.queryByText('Save For Your Financial Goals')).toBeNull());

  await fireEvent.press(screen.getByRole('button', { name: /Gym/ }));
  await waitFor(() => expect(opened).toMatchObject([{ params: { transactionId: 't2' } }]));

  service.answer({ TransactionsListPage: page([{ ...cafe, shortName: 'Cafe Uno' }, gym]) });
  // Finds the list by its `refreshControl` prop, so that `onRefresh` can be called directly in
  // place of a pull gesture.
  const [list] = screen.container.queryAll(({ props }) => Boolean(props['refreshControl']));
  const pull = () => act(() => list!.props['refreshControl'].props.onRefresh());
  await pull();
  expect(await screen.findByText('Cafe Uno')).toBeOnTheScreen();
  // The first load and the pull make two. Retrying the second page did not reload the account
  // status.
  expect(service.requestsOf('TransactionsListScreen')).toHaveLength(2);
  const toast = jest.spyOn(Toast, 'show').mockImplementation();
  service.answer({ TransactionsListPage: new Error('down') });
  await pull();
  // After a failed refresh, a toast reports the problem and the rows loaded before must stay
  // visible.
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  expect(toast.mock.lastCall?.[0].description).toMatch(/^We couldn’t refresh your transactions/);
  toast.mockRestore();
  expect(screen.getByText('Cafe Uno')).toBeOnTheScreen();

  // A long press starts bulk edit with that row selected. Further presses toggle rows: Gym raises
  // the count to two, and Cafe Uno is then removed.
  await fireEvent(screen.getByRole('button', { name: /Cafe Uno/ }), 'longPress');
  expect(await screen.findByText('Edit 1 transaction')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText(/Gym/));
  expect(screen.getByText('Edit 2 transactions')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText(/Cafe Uno/));
  expect(screen.getByLabelText(/Gym/)).toBeChecked();
  expect(screen.getByLabelText(/Cafe Uno/)).not.toBeChecked();
  // Still just the modal from the earlier press on Gym, so presses during bulk edit opened
  // nothing.
  expect(opened).toHaveLength(1);
});

test('a savings goal is not suggested to a user who already has one', async () => {
  // Clears the way for the suggestion: the bulk edit hint is dismissed and the suggestion itself
  // is not. Only `hasGoal` then decides the result.
  setDismissableValue('bulkEditEducation', true);
  setDismissableValue('financialGoalsActivationFromTxns', false);
  // Tests the hook alone, with a provider because it has no screen around it to supply the store.
  const { result, rerender } = await renderHook(
    (hasGoal: boolean) => useGoalSuggestion({ hasGoal, isNarrowed: false }),
    {
      initialProps: false,
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={getStore()}>{children}</Provider>
      ),
    },
  );
  expect(result.current.showFinancialGoalsActivationFromTxns).toBe(true);
  await rerender(true);
  expect(result.current.showFinancialGoalsActivationFromTxns).toBe(false);
});

test('the first visit to the transactions tab uses data that was already requested', async () => {
  const { service } = await renderScreen(
    () => {
      // Starts with a button instead of the tab, so that data can be requested before the tab is
      // first mounted.
      const [isOpen, open] = useReducer(() => true, false);
      return isOpen ? <TransactionsTab /> : <Button label="Transactions" onPress={open} />;
    },
    {
      route: Route.Home_Transactions,
      api: { TransactionsListScreen: status('ok'), TransactionsListPage: NOTHING },
    },
  );
  await act(() => TransactionsTab.requestData());
  await fireEvent.press(screen.getByText('Transactions'));
  await screen.findByText("You don't have any transactions");
  // One request for each of the two queries. A higher count would mean that the tab asked again on
  // mounting instead of using the earlier data.
  expect(service.requests).toHaveLength(2);
});
