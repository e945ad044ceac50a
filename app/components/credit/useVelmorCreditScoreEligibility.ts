import { useEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { setVelmorCreditScoreEligibility } from '~/state/slices/reports/setVelmorCreditScoreEligibility';
import { useRedux } from '~/state/store/useRedux';
import { VelmorCreditScoreEligibilityDocument } from './VelmorCreditScoreEligibility.generated';

/**
 * Returns whether the user can get a credit score. Until the service responds, this is the stored
 * value of the last launch.
 */
export function useVelmorCreditScoreEligibility() {
  const isEligibleForCreditScore = useRedux(
    (state) => state.reports.isEligibleForVelmorCreditScore,
  );
  const [{ data, fetching }] = useQuery({ query: VelmorCreditScoreEligibilityDocument });
  const eligibility = data?.viewer?.creditScoreEligibility;

  useEffect(() => {
    if (fetching || eligibility == null) return;
    setVelmorCreditScoreEligibility(eligibility === 'eligible_for_velmor_credit_score');
  }, [fetching, eligibility]);

  return { isEligibleForCreditScore };
}
