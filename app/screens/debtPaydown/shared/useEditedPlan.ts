import { DateTime } from 'luxon';
import { useFormQuery } from '~/graphql/useFormQuery';
import { DebtPaydownPlanViewMonthDocument } from '~/models/debtPaydown/DebtPaydownPlanViewMonth.generated';
import type { PlanAccount } from '~/models/debtPaydown/planAccounts';

export interface EditedPlan {
  planId: string | null;
  planAccounts: readonly PlanAccount[];
}

/**
 * Loads the current plan for screens that save the whole plan. Returns undefined until it has
 * loaded.
 */
export function useEditedPlan(): EditedPlan | undefined {
  const [{ data }] = useFormQuery({
    query: DebtPaydownPlanViewMonthDocument,
    variables: { selectedMonth: DateTime.local().toFormat('yyyy-MM') },
  });
  if (!data) return undefined;
  const details = data.viewer?.debtPaydownMonthlyDetails;
  return { planId: details?.planId ?? null, planAccounts: details?.accounts ?? [] };
}
