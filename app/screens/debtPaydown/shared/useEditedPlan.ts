import { DateTime } from 'luxon';
import { useFormQuery } from '~/graphql/useFormQuery';
import { DebtPaydownPlanViewMonthDocument } from '~/models/debtPaydown/DebtPaydownPlanViewMonth.generated';
import type { PlanAccount } from '~/models/debtPaydown/planAccounts';

export interface EditedPlan {
  planId: string | null;
  planAccounts: readonly PlanAccount[];
}

/** The plan as it is now, for what saves the whole of it; undefined while it is read. */
export function useEditedPlan(): EditedPlan | undefined {
  const [{ data }] = useFormQuery({
    query: DebtPaydownPlanViewMonthDocument,
    variables: { selectedMonth: DateTime.local().toFormat('yyyy-MM') },
  });
  if (!data) return undefined;
  const details = data.viewer?.debtPaydownMonthlyDetails;
  return { planId: details?.planId ?? null, planAccounts: details?.accounts ?? [] };
}
