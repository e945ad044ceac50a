import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { TransactionRelatedHistoryScreen } from './TransactionRelatedHistoryScreen';

test.each([
  ['has', [700, 800], /spent \$15\.00 over/],
  ['had', null, 'This transaction is no longer there.'],
])('the history of what the user %s', async (_, amounts, text) => {
  const edges = amounts?.map((amount) => ({
    node: { id: `${amount}`, amount, date: '2026-03-05' },
  }));
  await renderScreen(
    () => (
      <TransactionRelatedHistoryScreen
        transactionId="t1"
        title="Corner Cafe"
        colors={null}
        setNavigationOptions={() => {}}
      />
    ),
    {
      route: Route.AppModal_TransactionRelatedHistory,
      api: {
        TransactionRelatedHistoryScreen: {
          transaction: edges && {
            __typename: 'Transaction',
            id: 't1',
            shortName: 'Corner Cafe',
            relatedTransactions: { edges },
          },
        },
      },
    },
  );
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
