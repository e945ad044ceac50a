/*
 * Checks that guessing the cards from remembered experiment variants costs a second request only
 * when the guess was wrong. Each case stores old variants, scripts the current ones, and compares
 * the cards asked for.
 */
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { useLastVariantsStore } from '~/state/stores/lastVariants/useLastVariantsStore';
import { scriptApi } from '~/testing/scriptApi';
import { requestDashboard } from './requestDashboard';

const inCohort = (field: string, slug: string) => ({
  viewer: { __typename: 'User', id: 'u', [field]: { __typename: 'Cohort', slug } },
});

// In the first case the stored and current slugs differ, yet both include the spending limit. One
// request is enough, because the resulting cards are compared and not the slugs.
test.each([
  ['once if the user’s experiments are unchanged', true, ['simple_spend_limit']],
  ['twice if the user’s experiments have changed', false, ['current_spend', 'simple_spend_limit']],
])('before the dashboard opens, its cards are requested %s', async (_, hadSpendLimit, expected) => {
  const { requestsOf } = scriptApi({
    SimpleSpendMonitorActivationCohort: inCohort(
      'ssmActivationCohort',
      'spend-monitor-activation_in-app-no-activation',
    ),
    CashManagementCohort: inCohort('cashManagementCohort', 'cash-management_off'),
    DashboardQuery: { viewer: null },
  });
  // A separate key for each case matters because cohort answers may come from the cache.
  createClientForSessionCacheKey(`had spend limit: ${hadSpendLimit}`, false);
  useLastVariantsStore.setState({
    slugs: {
      'spend-monitor-activation': `spend-monitor-activation_${hadSpendLimit ? 'standalone-onboarding' : 'off'}`,
      'cash-management': 'cash-management_off',
    },
  });
  await requestDashboard();
  // Reduces each request to the spending card it enabled, in the order sent, so the wrong guess
  // comes first.
  const asked = requestsOf('DashboardQuery').map(({ variables }) =>
    ['current_spend', 'simple_spend_limit'].filter((card) => variables[card]).join(),
  );
  expect(asked).toEqual(expected);
});
