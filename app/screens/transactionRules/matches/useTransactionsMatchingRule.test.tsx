/*
 * Tests the hook through a small component that prints its loading state or match count, offers
 * its loader for more results and can switch to another rule. The first test covers which matches
 * stay visible during a request, the second how the requested page grows until all matches are
 * loaded.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, Text } from '~/component-library';
import { defaultRuleState } from '~/models/transactionRules/RuleState';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { useTransactionsMatchingRule } from './useTransactionsMatchingRule';

/**
 * Changing the name changes the filter, and with it the variables of the query, without mounting
 * the hook again.
 */
function Preview() {
  const [val, setName] = useState('Gym');
  const filter = { ...defaultRuleState.filter, name: { val, op: 'EQ' as const } };
  const matches = useTransactionsMatchingRule({ ...defaultRuleState, filter });
  return (
    <>
      <Text.LabelRegular>
        {matches.isLoading ? 'Loading' : `${matches.numMatchingTransactions} found`}
      </Text.LabelRegular>
      <Button label="Change name" onPress={() => setName('Rent')} />
      {matches.transactionsResultsLoader}
    </>
  );
}

test('the matches of one rule never appear for another rule, even while more matches load', async () => {
  let asked = 0;
  const { service } = await renderScreen(Preview, {
    route: Route.TransactionRuleUnifiedFlow_Confirm,
    api: {
      // Only the first request is answered. Later ones stay pending for good, which holds the
      // component in the fetching state that the test examines.
      TransactionsMatchingRule: () =>
        (asked += 1) === 1
          ? {
              viewer: {
                __typename: 'User',
                id: 'user',
                ruleTransactions: {
                  numMatchingTransactions: 25,
                  transactions: { edges: [{ node: { __typename: 'Transaction', id: 'gym' } }] },
                },
              },
            }
          : new Promise(() => {}),
    },
  });
  await screen.findByText('25 found');
  await fireEvent.press(screen.getByRole('button', { name: 'Load more' }));
  // The larger page of the same rule is pending here, so the count stays.
  expect(screen.getByText('25 found')).toBeOnTheScreen();
  // Now the rule changes as well, and the old count must give way to the loading state.
  await fireEvent.press(screen.getByRole('button', { name: 'Change name' }));
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  // The first load, the larger page and the new rule.
  expect(service.requestsOf('TransactionsMatchingRule')).toHaveLength(3);
});

test('the user can load all transactions that match a rule, ten at a time', async () => {
  const matches = Array.from({ length: 25 }, (_, index) => ({ node: { id: `match ${index}` } }));
  const { service } = await renderScreen(Preview, {
    route: Route.TransactionRuleUnifiedFlow_Confirm,
    api: {
      TransactionsMatchingRule: ({ first }) => ({
        viewer: {
          ruleTransactions: {
            numMatchingTransactions: 25,
            transactions: { edges: matches.slice(0, first as number) },
          },
        },
      }),
    },
  });
  const asked = () =>
    service.requestsOf('TransactionsMatchingRule').map(({ variables }) => variables['first']);
  // The first page of 10 loads by itself, and each round presses the button once more and lists
  // all sizes requested so far.
  for (const sizes of [
    [10, 20],
    [10, 20, 30],
  ]) {
    await fireEvent.press(await screen.findByRole('button', { name: 'Load more' }));
    await waitFor(() => expect(asked()).toEqual(sizes));
  }
  // A page of 30 covers all 25 matches, so there is nothing left to load.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Load more' })).toBeNull());
});
