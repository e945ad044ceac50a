import { useMemo } from 'react';
import { useVelmorCreditScoreEligibility } from '~/components/credit/useVelmorCreditScoreEligibility';
import { useSpendMonitorActivationEligibility } from '~/components/spending/useSpendMonitorActivationEligibility';
import { useAbTest } from '~/experiments/useAbTest';
import { mergeUserSwipeyCardsWithSystemSwipeyCards } from '~/models/dashboard/mergeUserSwipeyCardsWithSystemSwipeyCards';
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { useRedux } from '~/state/store/useRedux';
import { useStableValue } from '~/utilities/react/useStableValue';
import { useCashManagementCardEligibility } from './useCashManagementCardEligibility';
import { useSystemSwipeyCards } from './useSystemSwipeyCards';

/** The chart cards that this user is offered, on or off, in the user's order. */
export function useSwipeyCards() {
  const system = useSystemSwipeyCards();
  const userSwipeyCardsMap = useRedux((state) => state.dashboard.userSwipeyCardsConfig);
  const spendMonitor = useSpendMonitorActivationEligibility();
  const cashManagement = useCashManagementCardEligibility();
  const hasSpendLimit = spendMonitor.ssmActivationEligibility.inAnyActivationCohort;

  const isOffered = useStableValue<Record<SwipeyCardsType, boolean>>({
    [SwipeyCardsType.currentSpend]: !hasSpendLimit,
    [SwipeyCardsType.simpleSpendLimit]: hasSpendLimit,
    [SwipeyCardsType.streaks]: useAbTest('streaks'),
    [SwipeyCardsType.netWorth]: true,
    [SwipeyCardsType.creditScore]:
      useVelmorCreditScoreEligibility().isEligibleForCreditScore === true,
    [SwipeyCardsType.cashManagement]: cashManagement.isEligibleForCashManagement,
  });

  const cards = useMemo(
    () =>
      mergeUserSwipeyCardsWithSystemSwipeyCards({
        userSwipeyCardsMap,
        systemSwipeyCards: system.filter(({ cardType }) => isOffered[cardType]),
      }),
    [system, isOffered, userSwipeyCardsMap],
  );
  return { cards, isSettled: !spendMonitor.fetching && !cashManagement.fetching };
}
