/*
 * Tests the filter screens through what the user sees. The tests open a screen with params and,
 * where it loads data, a fake API response, then press rows and fields and check the visible state
 * and the value that reaches the update callback. They share the `update` mock and the filter
 * state, so both are reset before each test. The screen stays rendered after "Done" here, which
 * lets some tests press it more than once.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { FilterTransactionsByAccount } from './account/FilterTransactionsByAccount';
import { FilterTransactionsByAmount } from './amount/FilterTransactionsByAmount';
import { FilterTransactionsByCategory } from './category/FilterTransactionsByCategory';
import { FilterTransactionsByDate } from './date/FilterTransactionsByDate';
import { FilterTransactionsByTransactionType } from './FilterTransactionsByTransactionType';
import { FilterTransactionsByTag } from './tag/FilterTransactionsByTag';

const update = jest.fn();
// Without the reset, the category ids that one test puts into the filter state would still be
// there for the next test, where they decide whether the button is disabled.
beforeEach(() => {
  update.mockClear();
  transactionsListFilterSort.setState(transactionsListFilterSort.getInitialState());
});

const press = (role: string, name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));
const done = (name = 'Done') => screen.getByLabelText(name);
/**
 * Returns the first argument of the latest `update` call, or undefined if there was none since
 * `mockClear`.
 */
const pressDone = async (name?: string) => {
  await fireEvent.press(done(name));
  return update.mock.lastCall?.[0] as unknown;
};

describe('FilterTransactionsByAmount', () => {
  const open = (amountFilter: object) =>
    renderScreen(FilterTransactionsByAmount, {
      route: Route.AppModal_TransactionsListFilterByAmount,
      params: { amountFilter, updateAmountFilter: update },
    });
  // The blur is part of typing, because the screen runs `validate` only when a field loses focus.
  const type = async (name: string, text: string) => {
    await fireEvent.changeText(screen.getByLabelText(name), text);
    await fireEvent(screen.getByLabelText(name), 'blur');
  };

  // An object is the filter that "Done" must pass on, in cents: `$12.5` gives 1250. A text is the
  // error that must appear while "Done" stays disabled. "Invalid amount" comes from the field, the
  // other two texts from `getAmountMessage`.
  test.each([
    ['Exactly', { Amount: '$10,000,000' }, { eqAmount: 1_000_000_000 }],
    ['Exactly', { Amount: '$10,000,000.01' }, 'Amount must be less than $10,000,000'],
    ['Exactly', { Amount: '' }, 'Invalid amount'],
    // `$12.5` is valid, because leaving the field completes it to `$12.50`.
    ['Greater than', { Amount: '$12.5' }, { gteAmount: 1250 }],
    ['Less than', { Amount: '$20' }, { ltAmount: 2000 }],
    ['Between', { Minimum: '$5', Maximum: '$10.50' }, { gteAmount: 500, ltAmount: 1050 }],
    [
      'Between',
      { Minimum: '$5', Maximum: '$5' },
      'Minimum amount must be less than maximum amount',
    ],
  ])('the amount filter "%s" with the input %j results in %j', async (label, texts, expected) => {
    await open({ allAmounts: true });
    await press('radio', label);
    for (const [name, text] of Object.entries(texts)) await type(name, text);
    if (typeof expected === 'object') {
      expect(await pressDone()).toEqual(expected);
      return;
    }
    expect(done()).toBeDisabled();
    expect(screen.getByText(expected)).toBeTruthy();
  });

  test('the amount filter removes the error for an invalid amount if the user selects another option', async () => {
    await open({ eqAmount: 500 });
    // No blur here, since leaving the field would complete `1.5` to a valid amount and the error
    // would not appear.
    await fireEvent.changeText(screen.getByLabelText('Amount'), '1.5');
    expect(done()).toBeDisabled();
    expect(screen.getByText('Invalid amount')).toBeTruthy();
    // Goes away and back, because the row of an unselected kind hides its error in any case.
    await press('radio', 'Less than');
    await press('radio', 'Exactly');
    expect(screen.queryByText('Invalid amount')).toBeNull();
    await press('radio', 'Between');
    await type('Minimum', '$5');
    await type('Maximum', '$4');
    // `getByText` throws if nothing matches, so the call is itself the check. The maximum of 400
    // is below the minimum of 500, which puts the range out of order.
    screen.getByText(/^Minimum amount must be less/);
    await press('radio', 'Less than');
    expect(screen.queryByText(/^Minimum amount must be less/)).toBeNull();
  });

  test('“Done” is disabled in the amount filter until the user changes something', async () => {
    // Both bounds are set, so `getKind` picks `between` and the amounts fill its two fields: 500
    // shows as `$5`.
    await open({ gteAmount: 500, ltAmount: 1000 });
    expect(screen.getByLabelText('Minimum')).toHaveDisplayValue('$5');
    expect(screen.getByLabelText('Maximum')).toHaveDisplayValue('$10');
    expect(done()).toBeDisabled();
    await press('radio', 'All Amounts');
    expect(await pressDone()).toEqual({ allAmounts: true });
  });
});

describe('FilterTransactionsByDate', () => {
  const open = (params: object) =>
    renderScreen(FilterTransactionsByDate, {
      route: Route.AppModal_TransactionsListFilterByDate,
      params: { dates: { from: null, to: null }, updateDatesFilter: update, ...params },
    });

  test('the date filter stores a range such as "Last month" together with its dates', async () => {
    await open({});
    await press('radio', 'Last month');
    // Luxon shortens the day if needed: on March 31 this gives the last day of February, so
    // `startOf` and `endOf` still refer to the previous month.
    const month = DateTime.now().minus({ months: 1 });
    expect(await pressDone()).toEqual({
      datesFilter: 'last-month',
      dates: {
        from: month.startOf('month').toISODate(),
        to: month.endOf('month').toISODate(),
      },
    });
  });

  test('the user can apply the date filter “Custom” only after choosing dates', async () => {
    const { opened } = await open({
      datesFilter: 'custom',
      dates: { from: '2024-03-01', to: '2024-03-31' },
    });
    // Both dates are set but nothing has changed, so `isUnchanged` disables the button.
    expect(done()).toBeDisabled();
    // Each field opens with the other end of the range as its limit: From gets `maxDate`, To gets
    // `minDate`.
    for (const [index, [day, bound]] of [
      ['03/01/2024', { maxDate: '2024-03-31' }],
      ['03/31/2024', { minDate: '2024-03-01' }],
    ].entries()) {
      await fireEvent.press(screen.getByText(day as string));
      await waitFor(() => expect(opened[index]).toMatchObject({ params: bound }));
    }
    // Pressing the selected option again empties both dates. The range now differs from the
    // initial one, but "Done" stays disabled because "Custom" needs both ends.
    await press('radio', 'Custom');
    expect(screen.queryByText('03/01/2024')).toBeNull();
    expect(done()).toBeDisabled();
    await press('radio', 'All dates');
    expect(await pressDone()).toEqual({ dates: { from: null, to: null }, datesFilter: undefined });
  });
});

test('the user can switch the filter from money in to money out', async () => {
  await renderScreen(FilterTransactionsByTransactionType, {
    route: Route.AppModal_TransactionsListFilterByTransactionType,
    params: { transactionType: 'credit', updateTransactionType: update },
  });
  expect(screen.getByRole('radio', { name: 'Credit (Money In)' })).toBeSelected();
  await press('radio', 'Debit (Money Out)');
  // The choice stays on the screen until "Done" is pressed.
  expect(update).not.toHaveBeenCalled();
  expect(await pressDone()).toBe('debit');
});

const colors = { __typename: 'Colors', base: '#3560D0' };
const category = (id: string, categoryType: string) => ({
  __typename: 'TransactionCategory',
  id,
  label: id,
  iconKey: 'groceries',
  colors,
  categoryType,
});

/**
 * `Hidden` has a type that `useSections` has no title for, so it gets no row.
 */
const openCategories = (categoryIds: string[]) =>
  renderScreen(FilterTransactionsByCategory, {
    route: Route.AppModal_TransactionsListFilterByCategory,
    params: { categoryIds, updateCategoryIds: update },
    api: {
      TransactionsListCategories: {
        viewer: {
          __typename: 'User',
          id: 'user',
          transactionCategories: [
            category('Salary', 'earning'),
            category('Groceries', 'expense'),
            category('Hidden', 'other'),
          ],
        },
      },
    },
  });

test('after replacing one category with another, the user can apply the filter', async () => {
  // The button is disabled while the selection equals these ids, so the state has to match the
  // params for the first check.
  setTransactionsListFilterSort('transactionDetails', 'temporary', { categoryIds: ['Salary'] });
  await openCategories(['Salary']);
  await screen.findByText('Expenses');
  expect(done('Choose 1 Category')).toBeDisabled();
  // The count is 1 before and after the swap, so the button can become enabled only if the ids
  // themselves are compared.
  await press('checkbox', 'Salary');
  await press('checkbox', 'Groceries');
  expect(await pressDone('Choose 1 Category')).toEqual(['Groceries']);
});

test('the user can select all categories at once in the category filter', async () => {
  await openCategories([]);
  await screen.findByText('Expenses');
  expect(done('Choose Categories')).toBeDisabled();
  expect(screen.queryByText('Hidden')).toBeNull();
  await press('checkbox', 'Groceries');
  expect(done('Choose 1 Category')).toBeEnabled();
  // Selects all three in the order of the response. Removing Salary and adding it again moves it
  // to the end, which gives the order expected below.
  await press('checkbox', 'Select All');
  await press('checkbox', 'Salary');
  await press('checkbox', 'Salary');
  expect(screen.getByRole('checkbox', { name: 'Select All' })).toBeChecked();
  expect(await pressDone('Choose 3 Categories')).toEqual(['Groceries', 'Hidden', 'Salary']);
});

const account = (id: string, customType: string, applicable = true) => ({
  __typename: 'AccountEdge',
  node: {
    __typename: 'Account',
    id,
    name: id,
    number: '1234',
    customType,
    applicable,
    institution: {
      __typename: 'Institution',
      id: 'bank',
      name: 'Harbor Bank',
      short_name: 'Harbor',
      icon_url: null,
      light_color: null,
      primary_color: null,
    },
  },
});

// The weights sort the response into Checking (0), Mortgage (4) and Other (9). House is not
// `applicable`, so three rows remain and no Property header appears.
test('the account filter groups accounts by type and leaves out those without transactions', async () => {
  await renderScreen(FilterTransactionsByAccount, {
    route: Route.AppModal_TransactionsListFilterByAccount,
    params: { accountIds: ['Loan'], updateAccountIds: update },
    api: {
      TransactionsListAccounts: {
        viewer: {
          __typename: 'User',
          id: 'user',
          allAccounts: {
            __typename: 'AccountConnection',
            edges: [
              account('Mystery', 'unknown'),
              account('House', 'property', false),
              account('Loan', 'mortgage'),
              account('Daily', 'checking'),
            ],
          },
        },
      },
    },
  });
  await screen.findByText('Daily');
  expect(screen.getAllByRole('header').map(({ props }) => props['children'] as string)).toEqual([
    'Checking',
    'Mortgage',
    'Other',
  ]);
  expect(screen.getAllByText('•••1234 | Harbor Bank')).toHaveLength(3);
  expect(done('Choose 1 Account')).toBeDisabled();
  await press('checkbox', 'Daily');
  // The ids come in the order of selection, not of display.
  expect(await pressDone('Choose 2 Accounts')).toEqual(['Loan', 'Daily']);
  await press('checkbox', 'Select All');
  expect(done('Choose 3 Accounts')).toBeEnabled();
  // All three are selected, so this press clears the list. The button stays enabled, as an empty
  // selection still differs from the initial `Loan`.
  await press('checkbox', 'Select All');
  expect(await pressDone('Choose Accounts')).toEqual([]);
});

test('a selected tag that is no longer listed is removed from the filter', async () => {
  const tag = (id: string) => ({
    __typename: 'TransactionTagEdge',
    transactionTags: { __typename: 'TransactionTag', id, tagName: id, colors },
  });
  await renderScreen(FilterTransactionsByTag, {
    route: Route.AppModal_TransactionsListFilterByTag,
    params: { transactionTagIds: ['Rent', 'Deleted'], updateTransactionTagIds: update },
    api: {
      TransactionsListTransactionTags: {
        viewer: {
          __typename: 'User',
          id: 'user',
          activeTags: {
            __typename: 'TransactionTagConnection',
            edges: ['Rent', 'Travel'].map(tag),
          },
        },
      },
    },
  });
  // `Deleted` is in the params but not in the response, so the button counts one tag and only
  // `Rent` is passed on.
  expect(await screen.findByRole('checkbox', { name: 'Rent' })).toBeChecked();
  expect(await pressDone('Choose 1 Tag')).toEqual(['Rent']);
  await press('checkbox', 'Select All');
  expect(await pressDone('Choose 2 Tags')).toEqual(['Rent', 'Travel']);
});
