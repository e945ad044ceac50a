import { useQuery } from '~/graphql/useQuery';
import { CashManagementCohortDocument } from './CashManagementCohort.generated';

export function useCashManagementCardEligibility() {
  const [{ data, fetching }] = useQuery({ query: CashManagementCohortDocument });
  const slug = data?.viewer?.cashManagementCohort.slug;
  return {
    fetching,
    isEligibleForCashManagement:
      slug === 'cash-management_safe-to-spend' || slug === 'cash-management_cash-after-bills',
  };
}
