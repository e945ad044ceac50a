/*
 * Gathers the user's settings and the eligibility checks for the carousel and turns them into the
 * offered cards. `isSettled` is true once the spend monitor and cash management checks have
 * stopped fetching. Until then, the offered cards can still change.
 */
import { useMemo } from 'react';
import { useVelmorCreditScoreEligibility } from '~/components/credit/useVelmorCreditScoreEligibility';
import { useSpendMonitorActivationEligibility } from '~/components/spending/useSpendMonitorActivationEligibility';
import { useAbTest } from '~/experiments/useAbTest';
import { useRedux } from '~/state/store/useRedux';
import { useStableValue } from '~/utilities/react/useStableValue';
import { getOfferedChartCards } from './getOfferedChartCards';
import { useCashManagementCardEligibility } from './useCashManagementCardEligibility';
import { useSystemSwipeyCards } from './useSystemSwipeyCards';

export function useSwipeyCards() {
  const system = useSystemSwipeyCards();
  const spendMonitor = useSpendMonitorActivationEligibility();
  const cashManagement = useCashManagementCardEligibility();

  // The literal is a new object on each render. `useStableValue` keeps its identity while the
  // content is equal, without which the memo below would never hit.
  const offer = useStableValue({
    userSwipeyCardsMap: useRedux((state) => state.dashboard.userSwipeyCardsConfig),
    hasSpendLimit: spendMonitor.ssmActivationEligibility.inAnyActivationCohort,
    hasStreaks: useAbTest('streaks'),
    hasCreditScore: useVelmorCreditScoreEligibility().isEligibleForCreditScore === true,
    hasCashManagement: cashManagement.isEligibleForCashManagement,
  });
  const cards = useMemo(() => getOfferedChartCards(system, offer), [system, offer]);
  return { cards, isSettled: !spendMonitor.fetching && !cashManagement.fetching };
}
