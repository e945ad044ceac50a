/*
 * Renders the month header and the sum hook against a fake service whose answers each test
 * chooses. The header tests check the month's name and the retry after an error. The last test
 * uses the hook directly and counts requests, to tell a changed transaction from a longer list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import { useTransactionsListFilterSort } from '~/components/transactions/filters/useTransactionsListFilterSort';
import { TransactionListSectionHeader } from './TransactionListSectionHeader';
import { useTransactionListSum } from './useTransactionListSum';

/**
 * Each call creates a new object, so a repeated `item('a', 100)` is equal by value but not by
 * identity.
 */
const item = (id: string, amount: number) => ({ id, date: '2027-03-05', amount });
/**
 * The sum is in cents: 300 appears as $3.00 in the header.
 */
const sum = (transactionAmountSum: number) => ({
  TransactionListSum: { viewer: { __typename: 'User', id: 'u', transactionAmountSum } },
});

test.each([
  ['2027-01-01', 'January'],
  ['2026-12-01', 'December 2026'],
])('in January 2027, the header of the month %s says "%s"', async (month, name) => {
  // Months count from 0 here, so this is 10 January 2027. The year is shown only for the month
  // outside 2027.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2027, 0, 10, 9).getTime());
  await renderScreen(
    () => (
      <TransactionListSectionHeader
        sectionKey={month}
        filters={initializeEmptyTransactionListFilters()}
        transactions={[item('a', 1)]}
      />
    ),
    { route: Route.Home_Transactions, api: sum(300) },
  );
  expect(screen.getByText(name)).toBeOnTheScreen();
  clock.mockRestore();
});

test('if a month’s total does not load, the user can load it again', async () => {
  const { service } = await renderScreen(
    () => (
      <TransactionListSectionHeader
        sectionKey="2020-01-01"
        filters={initializeEmptyTransactionListFilters()}
        transactions={[item('a', 1)]}
      />
    ),
    { route: Route.Home_Transactions, api: { TransactionListSum: new Error('down') } },
  );
  await screen.findByText('Couldn’t load total. Try again');
  // The new answer must be in place before the press, which sends the request again.
  service.answer(sum(300));
  await fireEvent.press(screen.getByLabelText('Load the total of January 2020 again'));
  await screen.findByText('$3.00 total spend');
});

test('a month’s total loads again when a transaction changes, but not when more transactions are listed', async () => {
  const shown: { set?: (items: ReturnType<typeof item>[]) => void } = {};
  function Month() {
    const [transactions, set] = useState([item('a', 100)]);
    Object.assign(shown, { set });
    // The filters come from the store because the hook compares them by identity. A new filter
    // object in each render would look like another list, and the changed amount would not cause a
    // refetch.
    const filters = useTransactionsListFilterSort('transactionDetails', 'applied');
    return (
      <Text.LabelRegular>
        {useTransactionListSum({ filters, transactions }).amountSum}
      </Text.LabelRegular>
    );
  }
  const { service } = await renderScreen(Month, { route: Route.Home_Transactions, api: sum(300) });
  await screen.findByText('300');
  // The old list is still the beginning of the new one, so the hook does not request the total
  // again.
  await act(async () => shown.set?.([item('a', 100), item('b', 200)]));

  service.answer(sum(350));
  // The amount of `a` goes from 100 to 150, so the old items no longer match and the hook
  // refetches.
  await act(async () => shown.set?.([item('a', 150), item('b', 200)]));
  await screen.findByText('350');
  // One request is the first load and one follows the changed amount. A refetch for the added row
  // would make three.
  expect(service.requests).toHaveLength(2);
});
