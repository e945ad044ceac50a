/*
 * Checks how `useDashboardQuery` behaves when a month ends while the app is in the background. A
 * mocked clock and a held answer let the test look at the hook after the new request has gone out
 * but before its data arrives.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { GraphQLProvider } from '~/graphql/GraphQLProvider';
import { createCacheClient } from '~/graphql/tests/createCacheClient';
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { setAppState } from '~/state/slices/appState/setAppState';
import { getStore } from '~/state/store/getStore';
import { useDashboardQuery } from './useDashboardQuery';

/**
 * Empty lists and nulls are enough, because the test checks which cards are reported and not what
 * they show.
 */
const viewer = {
  __typename: 'User',
  id: 'u',
  name: 'Ann',
  didVerifyMobilePhone: true,
  mobile_phone_number: null,
  products: { __typename: 'Products', aiAgent: null },
  masterAccounts: { __typename: 'MasterAccountConnection', edges: [] },
  anyTransaction: { __typename: 'TransactionConnection', edges: [] },
  financialGoalFeature: null,
  incomeLimitOnDashboardCohort: { __typename: 'Cohort', slug: 'off' },
  attributes: { __typename: 'UserAttributes', id: 'a', customEarningsCents: null },
  current: [],
  previous: [],
  earningsHistory: [],
  budgetPlan: null,
  shouldShowManualIncome: false,
  upcomingSubscriptionCharges: { __typename: 'UpcomingCharges', nextIncomeItem: null },
};

test("when a new month begins, the dashboard does not show last month's sums as this month's", async () => {
  // One minute before midnight on 31 January, in local time. Months count from 0 here.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 0, 31, 23, 59).getTime());
  const { client, sent, hold } = createCacheClient({ DashboardQuery: () => ({ viewer }) });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={getStore()}>
      <GraphQLProvider client={client}>{children}</GraphQLProvider>
    </Provider>
  );
  const card = SwipeyCardsType.currentSpend;
  const lasting = DashboardCardType.creditScore;
  const { result } = await renderHook(() => useDashboardQuery([card, lasting]), { wrapper });
  await waitFor(() => expect(result.current.cardsWithFragments).toContain(card));
  // The last day of a month is a telling case: tomorrow is already in February, while one month
  // ago is 31 December. The earnings history covers the three full months before the current one,
  // October to December.
  expect(sent[0]?.variables).toMatchObject({
    previousMonthStart: '2025-12-01',
    currentMonthStart: '2026-01-01',
    nextMonthStart: '2026-02-01',
    earningsHistoryStart: '2025-10-01',
    earningsHistoryEnd: '2025-12-31',
    budgetPlanMonth: '2026-01-01',
    watchListMonth: '2026-01-01',
    oneMonthAgo: '2025-12-31',
    recentTransactionsLtDate: '2026-02-01',
    spendLimitDate: '2026-01-31',
  });

  await act(() => setAppState('background'));
  // Must come before the app becomes active again. Otherwise, February's answer could arrive
  // before the checks below.
  const release = hold('DashboardQuery');
  clock.mockReturnValue(new Date(2026, 1, 1).getTime());
  await act(() => setAppState('active'));
  // The return to the app has sent exactly one more request, this time for February.
  expect(sent.map(({ variables }) => variables?.currentMonthStart)).toEqual([
    '2026-01-01',
    '2026-02-01',
  ]);
  // Credit score isn't a monthly card, so January's answer still serves it. Current spend has to
  // wait.
  expect(result.current.cardsWithFragments).toContain(lasting);
  expect(result.current.cardsWithFragments).not.toContain(card);

  await act(async () => release());
  // Once February's answer is released, the monthly card comes back.
  await waitFor(() => expect(result.current.cardsWithFragments).toContain(card));
  clock.mockRestore();
});
