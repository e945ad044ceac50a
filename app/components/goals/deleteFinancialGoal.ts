import type { CloseFinancialGoalInput } from '~/graphql/schema.generated';
import { requestGoalDeletion } from '~/mutations/goals/requestGoalDeletion';
import { reportFailedClosure } from './reportFailedClosure';
import { showGoalsToast } from './showGoalsToast';

/**
 * Deletes a goal, and shows a message with the result. Returns undefined if the deletion fails,
 * instead of throwing an error.
 */
export async function deleteFinancialGoal({
  goalName,
  ...input
}: CloseFinancialGoalInput & { goalName: string }) {
  try {
    const result = await requestGoalDeletion(input);
    if (result.data)
      showGoalsToast({
        variant: 'success',
        description: `Your ${goalName} Goal has been deleted successfully`,
      });
    return result;
  } catch (error) {
    reportFailedClosure(
      error,
      `Sorry!  We ran into an error deleting your ${goalName} Goal.  Please try again.`,
    );
    return undefined;
  }
}
