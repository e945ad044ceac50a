/*
 * Tests the spending tab through what the user sees, with prepared API answers behind
 * renderScreen. The cases cover a change of month while its data is still loading, the screens for
 * a missing or waiting bank, and a link that selects last month repeatedly. The answers differ in
 * the earned amount, given in cents, so that a text such as "$7,000" for 700_000 reveals which
 * answer is on the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { type ComponentProps, useReducer } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { Spending } from './Spending';
import { SpendingTab } from './SpendingTab';

/**
 * Holds the first day of last month, then that of the current month; in March, these are 1
 * February and 1 March. The tests rely on this order when they use index 0 or 1.
 */
const months = [1, 0].map((ago) => DateTime.now().startOf('month').minus({ months: ago }));
const bars = months.map((month) => ({ date: month.toISODate(), amount: 1000 }));

const answer = (currentEarned: number) => ({
  viewer: {
    masterAccounts: { edges: [{ node: { id: 'm', metaStatus: 'ok' } }] },
    exposedNavigationBarChartEarningByInterval: bars,
    exposedNavigationBarChartSpendingByInterval: bars,
    currentEarned,
    // The next two names are aliases of the same API field, so both must return the same id.
    curentMonthSpendForSpendLimit: { id: 'spent' },
    curentMonthExcludeBudgetForSpendLimit: { id: 'spent' },
  },
});

test('the spending tab keeps showing the old amounts until those of the selected month have loaded', async () => {
  // Stays pending until the test resolves it, which holds the tab in the state between the choice
  // of a month and the arrival of its data.
  const earlier = Promise.withResolvers<object>();
  const { service } = await renderScreen(Spending, {
    route: Route.Home_Spending,
    api: {
      // Answers at once only for the current month; a request with another start date has to wait
      // for the promise above.
      Spending: ({ startOfCurrentTimePeriod: start }) =>
        start === months[1]!.toISODate() ? answer(700_000) : earlier.promise,
    },
  });
  // Loader can keep its skeleton for 1000 ms after the viewer arrives, as long as the default
  // timeout of findByText, so this needs more time.
  await screen.findByText('$7,000', {}, { timeout: 3000 });
  await fireEvent.press(screen.getByLabelText(months[0]!.toFormat('MMM')));
  // The second request shows that the press has taken effect. Without this wait, the next line
  // could find the old amount simply because nothing had happened yet.
  await waitFor(() => expect(service.requestsOf('Spending')).toHaveLength(2));
  screen.getByText('$7,000');
  // The tab says how much is left for savings only once a month is over.
  expect(screen.queryByText(/left for savings/)).toBeNull();
  earlier.resolve(answer(300_000));
  await screen.findByText('$3,000');
  screen.getByText(/left for savings/);
}, 20_000);

/**
 * The edges for the cases below. A bank with the status 'waiting' leads to the waiting screen,
 * while a single transaction is enough to show the amounts without a bank.
 */
const WAITING = [{ node: { id: 'm', metaStatus: 'waiting' } }];
const ENTERED = [{ node: { id: 't' } }];

test.each([
  ['a bank that has not delivered data yet', "We're waiting on your bank", WAITING, []],
  ['no bank', 'Review your spending', [], []],
  ['no bank but manual transactions', '$7,000', [], ENTERED],
])('with %s, the spending tab shows "%s"', async (_, words, banks, entries) => {
  const viewer = {
    ...answer(700_000).viewer,
    masterAccounts: { edges: banks },
    anyTransaction: { edges: entries },
  };
  await renderScreen(Spending, { route: Route.Home_Spending, api: { Spending: { viewer } } });
  await screen.findByText(words, {}, { timeout: 3000 });
});

test('a link to last month’s spending selects that month even if the user has chosen a quarter', async () => {
  let followAgain = () => {};
  // Wraps the tab so that the test can follow the same link again: forTimeRange stays 'lastMonth',
  // and only the timestamp rises, from 1 to 2.
  const Tab = ({ route, ...screenProps }: ComponentProps<typeof SpendingTab>) => {
    const [timestamp, follow] = useReducer((count: number) => count + 1, 1);
    followAgain = follow;
    return (
      <SpendingTab {...screenProps} route={{ ...route, params: { ...route.params, timestamp } }} />
    );
  };
  const { service } = await renderScreen(Tab, {
    route: Route.Home_Spending,
    params: { forTimeRange: 'lastMonth' },
    api: {
      Spending: ({ isMonthly }) => (isMonthly ? answer(500_000) : new Promise<object>(() => {})),
    },
  });
  // Reads the period of the latest request. Its end is exclusive: last month, seen from March,
  // runs from 1 February to 1 March.
  const getPeriod = () => {
    const { startOfCurrentTimePeriod: start, endOfCurrentTimePeriod: end } = service
      .requestsOf('Spending')
      .at(-1)!.variables;
    return [start, end];
  };
  const now = DateTime.now();
  const month = now.startOf('month');
  await waitFor(() =>
    expect(getPeriod()).toEqual([month.minus({ months: 1 }).toISODate(), month.toISODate()]),
  );
  const quarter = now.startOf('quarter');
  await fireEvent.press(await screen.findByText('Quarter'));
  await waitFor(() =>
    expect(getPeriod()).toEqual([quarter.toISODate(), quarter.plus({ quarters: 1 }).toISODate()]),
  );
  // The chart still shows months, because the data of the quarters never arrives in this test.
  for (const each of months) screen.getByLabelText(each.toFormat('MMM'));
  await act(async () => followAgain());
  // Looks at the selected period in the store and not at the requests, so the test holds whether
  // or not the tab asks for last month's data a second time.
  await waitFor(() =>
    expect(getStore().getState().reports.timePeriod.interval.start.toISODate()).toBe(
      month.minus({ months: 1 }).toISODate(),
    ),
  );
});
