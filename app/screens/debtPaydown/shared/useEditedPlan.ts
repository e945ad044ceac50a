import { DateTime } from 'luxon';
import { useFormQuery } from '~/graphql/useFormQuery';
import { DebtPaydownPlanViewMonthDocument } from '~/models/debtPaydown/DebtPaydownPlanViewMonth.generated';

/** The plan as it is now, for what saves the whole of it; undefined while it is read. */
export function useEditedPlan({ pause = false } = {}) {
  const [{ data }] = useFormQuery({
    query: DebtPaydownPlanViewMonthDocument,
    variables: { selectedMonth: DateTime.local().toFormat('yyyy-MM') },
    pause,
  });
  if (!data) return undefined;
  const details = data.viewer?.debtPaydownMonthlyDetails;
  return { planId: details?.planId ?? null, planAccounts: details?.accounts ?? [] };
}
