import { useRef } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import { setSavingsGoalPaused } from '~/mutations/goals/setSavingsGoalPaused';
import { showGoalsToast } from '~/components/goals/showGoalsToast';

/** Pauses or resumes a goal, one request at a time, and answers whether that was done. */
export function usePauseGoal(goal: { id: number }): (pause: boolean) => Promise<boolean> {
  const isBusy = useRef(false);
  return async (pause) => {
    if (isBusy.current) return false;
    isBusy.current = true;
    try {
      const { data } = await setSavingsGoalPaused({ goalId: goal.id, pause });
      // Demo mode answers without doing anything.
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
