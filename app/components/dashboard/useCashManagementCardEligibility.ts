/*
 * Tells whether the cash management card can be offered. The cohort slug from the query passes
 * through `useVariantInTime`, and the slug and `fetching` that come back are what callers see.
 */
import { useVariantInTime } from '~/experiments/useVariantInTime';
import { useQuery } from '~/graphql/useQuery';
import { CashManagementCohortDocument } from './CashManagementCohort.generated';
import { isOfferedCashManagement } from './isOfferedCashManagement';

export function useCashManagementCardEligibility() {
  const [state] = useQuery({ query: CashManagementCohortDocument });
  const answer = state.data?.viewer?.cashManagementCohort.slug;
  const { slug, fetching } = useVariantInTime('cash-management', answer, state);
  return { fetching, isEligibleForCashManagement: isOfferedCashManagement(slug) };
}
