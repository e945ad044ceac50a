/*
 * Renders the history screen with a prepared query answer and checks what the user sees, once with
 * a transaction and once with none. `show` supplies the same id, title and route to both tests, so
 * only the answer differs.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { withHeader } from '~/testing/withHeader';
import { TransactionRelatedHistoryScreen } from './TransactionRelatedHistoryScreen';

const show = (transaction: object | null) =>
  renderScreen(
    withHeader((setNavigationOptions) => (
      <TransactionRelatedHistoryScreen
        transactionId="t1"
        title="Corner Cafe"
        colors={null}
        setNavigationOptions={setNavigationOptions}
      />
    )),
    {
      route: Route.AppModal_TransactionRelatedHistory,
      api: { TransactionRelatedHistoryScreen: { transaction } },
    },
  );

test('the total in a transaction’s history leaves out transactions ignored from everything', async () => {
  // Amounts are in cents, and `ignoredFrom` is null unless a charge sets it.
  const charge = (id: string, date: string, amount: number, ignoredFrom: string | null = null) => ({
    node: { id, date, amount, ignoredFrom, shortName: `Cafe ${id}` },
  });
  await show({
    __typename: 'Transaction',
    id: 't1',
    shortName: 'Corner Cafe',
    monthlyTransactionsBarChartData: [
      { label: '2', value: '$7.00' },
      { label: '3', value: '$1,008.00' },
    ],
    relatedTransactions: {
      edges: [
        charge('a', '2026-03-05', 700, 'budget'),
        charge('b', '2026-02-05', 9000, 'everything'),
        charge('c', '2025-02-05', 800),
      ],
    },
  });
  // $15.00 is 700 + 800 cents: the charge ignored from the budget counts, while the 9000 ignored
  // from everything does not. February 2025 to March 2026, counting both, is 14 months.
  expect(await screen.findByText("You've spent $15.00 over 1 year, 2 months")).toBeOnTheScreen();
  // 'Cafe b' is left out of the total but must still be listed.
  for (const text of ['Feb', '$7', 'Mar', '$1,008', 'Cafe a', 'Cafe b', 'Cafe c'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  const countTitles = () => screen.getAllByText('Corner Cafe').length;
  expect(countTitles()).toBe(1);
  const [list] = screen.container.queryAll(({ props }) => Boolean(props['onScroll']));
  await fireEvent.scroll(list!, { nativeEvent: { contentOffset: { x: 0, y: 500 } } });
  // The second title is the one in the navigation header, which appears once the heading has
  // scrolled away.
  expect(countTitles()).toBe(2);
});

test('the history of a deleted transaction shows a notice', async () => {
  await show(null);
  expect(await screen.findByText('This transaction is no longer available.')).toBeOnTheScreen();
  // The answer holds no name, so this one comes from the `title` prop.
  expect(screen.getByText('Corner Cafe')).toBeOnTheScreen();
});
