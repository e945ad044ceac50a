import { useRef } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import { setSavingsGoalPaused } from '~/mutations/goals/setSavingsGoalPaused';
import { showGoalsToast } from '~/components/goals/showGoalsToast';

/**
 * Returns a function that pauses or resumes the goal and resolves to whether this succeeded. It
 * ignores calls while a request is running.
 */
export function usePauseGoal(goal: { id: number }): (pause: boolean) => Promise<boolean> {
  const isBusy = useRef(false);
  return async (pause) => {
    if (isBusy.current) return false;
    isBusy.current = true;
    try {
      const { data } = await setSavingsGoalPaused({ goalId: goal.id, pause });
      // In demo mode, nothing is saved and `data` is missing.
      if (data)
        showGoalsToast({
          variant: 'success',
          description: `Your savings goal has ${pause ? 'been paused' : 'resumed'}.`,
        });
      return Boolean(data);
    } catch (error) {
      handleMutationError(error);
      return false;
    } finally {
      isBusy.current = false;
    }
  };
}
