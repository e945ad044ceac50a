import { useQuery } from '~/graphql/useQuery';
import { CashManagementCohortDocument } from './CashManagementCohort.generated';
import { isOfferedCashManagement } from './isOfferedCashManagement';

export function useCashManagementCardEligibility() {
  const [{ data, fetching }] = useQuery({ query: CashManagementCohortDocument });
  const slug = data?.viewer?.cashManagementCohort.slug;
  return { fetching, isEligibleForCashManagement: isOfferedCashManagement(slug) };
}
