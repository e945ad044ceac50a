/*
 * Renders the whole filter and sort modal and checks what ends up in the temporary, applied and
 * reset values of the shared store. A typical test prepares the store, opens the modal, presses
 * controls by role and name, then reads the store again. Screens that the modal opens are
 * collected in `opened`, and the tests call the callbacks in their params as those screens would.
 * The table at the end checks the amount texts directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import type { FormArea } from '~/components/transactions/filters/TransactionListFilters';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { getAmountDescriptor } from './getAmountDescriptor';
import { TransactionsListFilterSortNavigator } from './TransactionsListFilterSortNavigator';

/**
 * The given params come last and override the defaults, so { mode: undefined } replaces 'filter'
 * and opens the sort tab.
 */
const open = (formArea: FormArea = 'transactionDetails', params = {}) =>
  renderScreen(TransactionsListFilterSortNavigator, {
    route: Route.TransactionsList_FilterSort,
    params: { mode: 'filter', formArea, screenName: 'transactions', ...params },
  });

/**
 * getByRole throws unless exactly one element matches, so each press also asserts that the control
 * is there.
 */
const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role, { name }));
/**
 * Reads the store anew on each call, so an assertion sees the state after the latest press.
 */
const getFilters = () => transactionsListFilterSort.getState().transactionDetails;

// The store outlives a rendered screen, so without this reset the filters of one test would leak
// into the next.
beforeEach(() => transactionsListFilterSort.setState(transactionsListFilterSort.getInitialState()));

test('changes to the filters reach the list when they are applied, and are discarded otherwise', async () => {
  const first = await open();
  await press('checkbox', 'Tax Deductible');
  await press('checkbox', 'Ignored');
  // Both checkboxes write to metaCategory, so "Ignored" replaces "Tax Deductible" instead of
  // joining it.
  expect(getFilters()).toMatchObject({
    temporary: { metaCategory: 'ignored' },
    applied: { metaCategory: undefined },
  });
  // Stands for leaving the modal without "Apply"; the next opening has to start from the applied
  // filters again.
  await first.unmount();

  await open();
  expect(screen.getByRole('checkbox', { name: 'Ignored' })).not.toBeChecked();
  await press('checkbox', 'Tax Deductible');
  await press('button', 'Apply');
  expect(getFilters().applied.metaCategory).toBe('taxDeductible');
});

test('changing the sort order of the transaction list keeps its filters', async () => {
  setTransactionsListFilterSort('transactionDetails', 'applied', { accountIds: ['a'] });
  await open('transactionDetails', { mode: undefined });
  expect(screen.getByRole('radio', { name: 'Date (New to Old)' })).toBeSelected();
  await press('radio', 'Amount (Low to High)');
  await press('button', 'Apply');
  expect(getFilters().applied).toMatchObject({ sort: 'amount', accountIds: ['a'] });
});

test('pressing a filter of the transaction list opens a screen where the user can change it', async () => {
  // Amounts are in cents: below, 500 reads as $5 and 1050 as $10.50.
  setTransactionsListFilterSort('transactionDetails', 'applied', {
    accountIds: ['a', 'b'],
    dates: { from: '2024-03-01', to: '2024-03-31' },
    datesFilter: 'custom',
    amount: { gteAmount: 500, ltAmount: 1050 },
    transactionType: 'credit',
  });
  const { opened } = await open();
  const shown = screen
    .getAllByRole('button')
    .map(({ props }) => props['accessibilityLabel'] as string);
  // The filter rows are the buttons with a colon in their label, which leaves out others such as
  // "Close". Comparing the whole array also checks the order of the rows.
  expect(shown.filter((label) => label?.includes(':'))).toEqual([
    'Financial Accounts: 2 Selected',
    'Categories: All',
    'Tags: All',
    'Dates: 03/01/2024-03/31/2024',
    'Transaction Type: Credit (Money In)',
    'Amount: Between $5-$10.50',
  ]);

  await press('button', 'Dates: 03/01/2024-03/31/2024');
  // The screen is opened asynchronously, so a timer turn has to pass before `opened` is read.
  await act(async () => {
    await new Promise((resolve) => setTimeout(resolve, 0));
  });
  const [{ params }] = opened as unknown as [
    { params: { updateDatesFilter: (filter: object) => void } },
  ];
  expect(params).toMatchObject({
    dates: { from: '2024-03-01', to: '2024-03-31' },
    datesFilter: 'custom',
  });
  // Null at both ends means no date limit, and leaving out datesFilter has to remove the earlier
  // 'custom'.
  await act(async () => params.updateDatesFilter({ dates: { from: null, to: null } }));
  expect(screen.getByRole('button', { name: 'Dates: All' })).toBeTruthy();
  expect(getFilters().temporary.datesFilter).toBeUndefined();

  // Each entry holds the button to press, the callback to call, the value to pass and the label
  // expected afterwards. The entries run in turn in the same modal, so their changes add up until
  // the final "Apply".
  for (const [label, setter, value, changed] of [
    ['Financial Accounts: 2 Selected', 'updateAccountIds', ['c'], 'Financial Accounts: 1 Selected'],
    ['Categories: All', 'updateCategoryIds', ['d', 'e', 'f'], 'Categories: 3 Selected'],
    ['Tags: All', 'updateTransactionTagIds', ['g', 'h'], 'Tags: 2 Selected'],
    [/^Transaction Type/, 'updateTransactionType', 'debit', 'Transaction Type: Debit (Money Out)'],
    [/^Amount/, 'updateAmountFilter', { eqAmount: 999 }, 'Amount: Exactly $9.99'],
  ] as const) {
    // The count before the press is also the index of the screen that the press opens: with one
    // screen opened so far, the next is opened[1].
    const { length } = opened;
    await fireEvent.press(screen.getByRole('button', { name: label }));
    await waitFor(() => expect(opened).toHaveLength(length + 1));
    const setters = opened[length]!.params as Record<string, (value: unknown) => void>;
    await act(async () => setters[setter]!(value));
    expect(screen.getByRole('button', { name: changed })).toBeOnTheScreen();
  }
  await press('button', 'Apply');
  expect(getFilters().applied).toMatchObject({
    accountIds: ['c'],
    categoryIds: ['d', 'e', 'f'],
    transactionTagIds: ['g', 'h'],
    transactionType: 'debit',
    amount: { eqAmount: 999 },
  });
});

test('clearing the filters restores those that the transaction list had when it opened', async () => {
  setTransactionsListFilterSort('transactionDetails', 'applied', { sort: 'amount', query: 'cafe' });
  // The reset values differ from the applied ones, so the test can tell which of the two "Clear
  // Filters" brings back.
  setTransactionsListFilterSort('transactionDetails', 'reset', { categoryIds: ['pets'] });
  const { opened } = await open();
  await press('button', 'Clear Filters');
  await act(async () => {
    await new Promise((resolve) => setTimeout(resolve, 0));
  });
  const [{ params }] = opened as unknown as [{ params: AlertParams }];
  // "Clear Filters" opens an alert first, and the filters change only once its first button is
  // pressed.
  await act(async () => params.buttons?.[0]?.onPress?.());
  expect(getFilters().temporary).toEqual(getFilters().reset);
  expect(getFilters().temporary.categoryIds).toEqual(['pets']);
  // The applied sort order is still there because "Apply" was not pressed after clearing.
  expect(getFilters().applied.sort).toBe('amount');
});

test('the transaction list of a single category has no filters for categories and tags', async () => {
  // With both flags false there is no "Show only" section, which is why the "Filter by" header is
  // expected to be gone too.
  await open('categoryScreen', { showIgnoredFilter: false, showTaxDeductibleFilter: false });
  expect(screen.queryByRole('button', { name: /^(Categories|Tags)/ })).toBeNull();
  expect(screen.queryByText('Filter by')).toBeNull();
});

// Zero is a set amount and not a missing one, so it has to appear as "$0", both as an exact amount
// and as a lower bound.
test.each([
  [{ allAmounts: true }, 'All'],
  [{ eqAmount: 0 }, 'Exactly $0'],
  [{ gteAmount: 0, ltAmount: 5000 }, 'Between $0-$50'],
  [{ gteAmount: 1050 }, 'Greater Than $10.50'],
  [{ ltAmount: 500 }, 'Less Than $5'],
] as const)('the amount filter %j is described as "%s"', (filter, text) => {
  expect(getAmountDescriptor(filter)).toBe(text);
});
