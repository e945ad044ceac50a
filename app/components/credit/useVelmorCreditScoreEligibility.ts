/*
 * Keeps the user's eligibility in the store up to date. The query's answer goes into the store,
 * and the hook returns the stored value, so components get an answer before the response arrives.
 */
import { useEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { setVelmorCreditScoreEligibility } from '~/state/slices/reports/setVelmorCreditScoreEligibility';
import { useRedux } from '~/state/store/useRedux';
import { VelmorCreditScoreEligibilityDocument } from './VelmorCreditScoreEligibility.generated';

/** `isEligibleForCreditScore` is the last known value until the service responds. */
export function useVelmorCreditScoreEligibility() {
  const isEligibleForCreditScore = useRedux(
    (state) => state.reports.isEligibleForVelmorCreditScore,
  );
  const [{ data, fetching }] = useQuery({ query: VelmorCreditScoreEligibilityDocument });
  const eligibility = data?.viewer?.creditScoreEligibility;

  useEffect(() => {
    // While the request runs, or if it brings no value, the stored eligibility stays unchanged. A
    // failed request therefore doesn't hide the card of an eligible user.
    if (fetching || eligibility == null) return;
    // Every other answer is stored as not eligible.
    setVelmorCreditScoreEligibility(eligibility === 'eligible_for_velmor_credit_score');
  }, [fetching, eligibility]);

  return { isEligibleForCreditScore };
}
