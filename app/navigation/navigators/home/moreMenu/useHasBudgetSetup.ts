import { DateTime } from 'luxon';
import { useQuery } from '~/graphql/useQuery';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { useRedux } from '~/state/store/useRedux';
import { GetBudgetPlanDocument } from './GetBudgetPlan.generated';

/** Returns whether the current month has a budget. Returns false until the response arrives. */
export function useHasBudgetSetup(): boolean {
  const hasSession = useRedux((state) => Boolean(state.session.sessionId));
  const [{ data }] = useQuery({
    query: GetBudgetPlanDocument,
    variables: { currentMonth: DateTime.local().toISODate() },
    pause: !hasSession,
  });
  return isBudgetSetUp(data?.viewer?.budgetPlan);
}
