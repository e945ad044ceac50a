import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  setIsInBulkEditMode,
  useBulkEditTransactionsStore,
} from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { Route } from '~/navigation/helpers/Route';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { TransactionsTab } from './TransactionsTab';

jest.mock('~/state/slices/masterAccountPolling/beginPolling', () => ({ beginPolling: jest.fn() }));

const viewer = (fields: object) => ({ viewer: { __typename: 'User', id: 'user', ...fields } });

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

const show = (api: ApiAnswers = {}) =>
  renderScreen(TransactionsTab, {
    route: Route.Home_Transactions,
    api: { TransactionsListScreen: status('ok'), TransactionsListPage: NOTHING, ...api },
  });

const getField = () => screen.getByPlaceholderText('Search my transactions');

beforeEach(() => transactionsListFilterSort.setState(transactionsListFilterSort.getInitialState()));

test.each([
  ['nothing at all', ['ok'], {}, "You don't have any transactions"],
  [
    'filters',
    ['ok'],
    { accountIds: ['a'] },
    /Tap the filter icon above to change or clear filters$/,
  ],
  ['a search and filters', ['ok'], { accountIds: ['a'], query: 'cafe' }, /search of "cafe"\.$/],
  ['no bank', [], { query: 'cafe' }, 'Review your transactions'],
  ['a bank that waits', ['waiting'], {}, "We're waiting on your bank"],
  ['a search while a bank waits', ['waiting'], { query: 'cafe' }, /search of "cafe"\.$/],
])('an empty list explains itself: %s', async (_, banks, filters, text) => {
  setTransactionsListFilterSort('transactionDetails', 'applied', filters);
  await show({ TransactionsListScreen: status(...banks) });
  expect(await screen.findByText(text)).toBeTruthy();
});

test('a search that fails keeps its text, and trying again asks once', async () => {
  const { service } = await show();
  await screen.findByText("You don't have any transactions");
  service.answer({ TransactionsListPage: () => new Error('down') });
  await fireEvent.changeText(getField(), 'cafe');
  await screen.findByText('Your transactions didn’t load');
  expect(getField()).toHaveDisplayValue('cafe');

  service.answer({ TransactionsListPage: NOTHING });
  const before = service.requestsOf('TransactionsListPage').length;
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText(/search of "cafe"/);
  expect(service.requestsOf('TransactionsListPage')).toHaveLength(before + 1);
  expect(service.requestsOf('TransactionsListScreen')).toHaveLength(2);
});

test('whoever drops the search empties the field', async () => {
  await show();
  await screen.findByText("You don't have any transactions");
  await fireEvent.changeText(getField(), 'cafe');
  await screen.findByText(/search of "cafe"/);
  await act(async () =>
    setTransactionsListFilterSort('transactionDetails', 'applied', { query: undefined }),
  );
  await waitFor(() => expect(getField()).toHaveDisplayValue(''));
});

test('back ends the selection, which would take the tab bar along otherwise', async () => {
  const pressBack = watchBackButton();
  setCohorts({ ...getStore().getState().abtests, bulkEdit: 'bulk-edit_on' });
  await show();
  await act(async () => setIsInBulkEditMode(true));
  expect(screen.getByText('Select Transactions')).toBeTruthy();
  await pressBack();
  expect(useBulkEditTransactionsStore.getState().isInBulkEditMode).toBe(false);
  expect(screen.getByText('Transactions')).toBeTruthy();
});
