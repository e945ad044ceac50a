import { DateTime } from 'luxon';
import { isOpenFinancialGoal, type SavingsGoal } from '~/models/goals/goalKinds';
import { extractSavingsConfigFromGoal, type SavingsValues } from '~/models/goals/savingsConfig';

export interface EditValues extends SavingsValues {
  goalName: string;
  totalCentsToSave: number | null;
  /** A calendar day; empty where the goal has none. */
  targetCompletionDate: string;
}

const STARTING_TOTAL_CENTS = 100_000;

/** Only the second version knows open goals; the first saves every goal with a target. */
export function getInitialForm(goal: SavingsGoal, version: 1 | 2): EditValues {
  return {
    ...extractSavingsConfigFromGoal(goal),
    targetGoalType: version === 2 && isOpenFinancialGoal(goal) ? 'open' : 'target',
    goalName: goal.name,
    totalCentsToSave: goal.totalCentsToSave || (version === 2 ? STARTING_TOTAL_CENTS : null),
    targetCompletionDate: goal.desiredAchievedDate ?? '',
  };
}

/** What is empty in the form stays as it was. */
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
