import { useRef } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import { setSavingsGoalPaused } from '~/mutations/financialGoals/setSavingsGoalPaused';

/** Pauses or resumes a goal, one request at a time, and answers whether that was done. */
export function usePauseGoal(goal: { id: number }): (pause: boolean) => Promise<boolean> {
  const isBusy = useRef(false);
  return async (pause) => {
    if (isBusy.current) return false;
    isBusy.current = true;
    try {
      await setSavingsGoalPaused({ goal, pause });
      return true;
    } catch (error) {
      handleMutationError(error);
      return false;
    } finally {
      isBusy.current = false;
    }
  };
}
