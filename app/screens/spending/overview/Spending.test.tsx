import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { Spending } from './Spending';

test('the figures of another month replace the old ones once they are there', async () => {
  const months = [1, 0].map((ago) => DateTime.now().startOf('month').minus({ months: ago }));
  const bars = months.map((month) => ({ date: month.toISODate(), amount: 1000 }));
  const earlier = Promise.withResolvers<object>();
  const answer = (currentEarned: number) => ({
    viewer: {
      masterAccounts: { edges: [{ node: { id: 'm', metaStatus: 'ok' } }] },
      exposedNavigationBarChartEarningByInterval: bars,
      exposedNavigationBarChartSpendingByInterval: bars,
      currentEarned,
      // One and the same, though it is asked for twice.
      curentMonthSpendForSpendLimit: { id: 'spent' },
      curentMonthExcludeBudgetForSpendLimit: { id: 'spent' },
    },
  });
  const { service } = await renderScreen(Spending, {
    route: Route.Home_Spending,
    api: {
      Spending: ({ startOfCurrentTimePeriod: start }) =>
        start === months[1]!.toISODate() ? answer(700_000) : earlier.promise,
    },
  });
  await screen.findByText('$7,000', {}, { timeout: 3000 });
  await fireEvent.press(screen.getByLabelText(months[0]!.toFormat('MMM')));
  await waitFor(() => expect(service.requestsOf('Spending')).toHaveLength(2));
  screen.getByText('$7,000');
  // A month is judged only once it is over.
  expect(screen.queryByText(/left for savings/)).toBeNull();
  earlier.resolve(answer(300_000));
  await screen.findByText('$3,000');
  screen.getByText(/left for savings/);
}, 20_000);
