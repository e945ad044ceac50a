import { reportFailedClosure } from '~/components/goals/reportFailedClosure';
import type { CloseFinancialGoalInput } from '~/graphql/schema.generated';
import { tryCloseFinancialGoal } from '~/mutations/goals/tryCloseFinancialGoal';

export type ClosureResult = 'closed' | 'marked_for_closure';

/**
 * Returns null if the goal was neither closed nor marked for closure. If there was an error, the
 * user has already seen it.
 */
export async function tryCloseFinancialGoalAndSubmitSurvey(
  input: CloseFinancialGoalInput,
): Promise<ClosureResult | null> {
  try {
    const goals = (await tryCloseFinancialGoal(input)).data?.tryCloseFinancialGoalAndSubmitSurvey
      ?.financialGoalFeature?.goals;
    if (!goals) return null;
    return goals.find(({ id }) => id === input.goalId)?.markedForClosureAt
      ? 'marked_for_closure'
      : 'closed';
  } catch (error) {
    reportFailedClosure(error, 'Sorry! We ran into an error deleting your goal. Please try again.');
    return null;
  }
}
