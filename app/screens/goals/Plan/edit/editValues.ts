import { DateTime } from 'luxon';
import { isOpenFinancialGoal, type SavingsGoal } from '~/models/goals/goalKinds';
import { extractSavingsConfigFromGoal, type SavingsValues } from '~/models/goals/savingsConfig';

export interface EditValues extends SavingsValues {
  goalName: string;
  totalCentsToSave: number | null;
  /** An ISO date, or empty if the goal has none. */
  targetCompletionDate: string;
}

const STARTING_TOTAL_CENTS = 100_000;

/**
 * Returns the form's initial values. In version 1 of the form, the user must add a target to a goal
 * without one.
 */
export function getInitialForm(goal: SavingsGoal, version: 1 | 2): EditValues {
  return {
    ...extractSavingsConfigFromGoal(goal),
    targetGoalType: version === 2 && isOpenFinancialGoal(goal) ? 'open' : 'target',
    goalName: goal.name,
    totalCentsToSave: goal.totalCentsToSave || (version === 2 ? STARTING_TOTAL_CENTS : null),
    targetCompletionDate: goal.desiredAchievedDate ?? '',
  };
}

/**
 * Merges the form's values into `base`. Fields that are empty in the form keep their value from
 * `base`.
 */
export function formatFormValues(
  base: EditValues,
  values: { [Field in keyof EditValues]: EditValues[Field] | null },
): EditValues {
  const merged: EditValues = {
    ...base,
    ...Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null)),
  };
  return {
    ...merged,
    targetCompletionDate:
      DateTime.fromISO(values.targetCompletionDate || base.targetCompletionDate).toISODate() ?? '',
  };
}
