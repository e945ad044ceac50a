import { useMemo } from 'react';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { selectSavingsGoal } from '~/state/slices/goals/goalSelectors';
import { useRedux } from '~/state/store/useRedux';
import type { GoalTemplate } from './lists/GoalTemplate';

interface Options {
  hasGoal: boolean;
  isNarrowed: boolean;
}

const readTemplate = (template: unknown): GoalTemplate | null => {
  if (typeof template !== 'object' || !template) return null;
  const { name, icon } = template as Record<string, unknown>;
  return {
    name: typeof name === 'string' ? name : null,
    icon: typeof icon === 'string' ? icon : null,
  };
};

/**
 * Returns whether to suggest a savings goal, and which one. The suggestion waits until the user has
 * dismissed the hint about bulk edit, so that the list does not show both.
 */
export function useGoalSuggestion({ hasGoal, isNarrowed }: Options) {
  const isDismissed = useDismissedValue('financialGoalsActivationFromTxns');
  const isBulkEditHintDismissed = useDismissedValue('bulkEditEducation');
  const template = useRedux((state) => selectSavingsGoal(state)?.financialGoalTemplate);
  const goalTemplate = useMemo(() => readTemplate(template), [template]);
  return {
    goalTemplate,
    showFinancialGoalsActivationFromTxns:
      !isNarrowed && !hasGoal && !isDismissed && isBulkEditHintDismissed,
  };
}
