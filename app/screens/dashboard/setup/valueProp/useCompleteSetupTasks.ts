/*
 * Works out which setup tasks are left, and stores removals and their undoing. The state of a task
 * combines its stored mark with whether the user already uses the feature. Neither is copied into
 * local state, so a change made by markDismissed shows once the hook receives the new marks. The
 * card, the list and the sheet share this hook, which keeps their tasks and counts consistent.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { markDismissibleAsync } from '~/state/dismissibles/markDismissibleAsync';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useDismissible } from '~/state/dismissibles/useDismissible';
import { logger } from '~/utilities/logger/logger';
import { UseCompleteSetupValueProp_ViewerFragmentDoc as ViewerDocument } from './CompleteSetupValueProp.generated';
import { type TaskDefinition, VALUE_PROP_TASKS } from './valuePropTasks';

export type TasksViewer = FragmentType<typeof ViewerDocument>;

const STEP_NAMES = VALUE_PROP_TASKS.map(({ stepName }) => stepName);

const FAILURES = {
  dismissed: 'We couldn’t remove this task. Please try again.',
  skipped: 'We couldn’t bring this task back. Please try again.',
};

/**
 * Removes a task (`dismissed`) or restores it (`skipped`). If this fails, shows a message and
 * returns false.
 */
export async function markDismissed(
  { feature, stepName }: TaskDefinition,
  outcome: keyof typeof FAILURES,
): Promise<boolean> {
  // Sent before the request, so it counts attempts, including those that fail. Undoing a removal
  // sends no event.
  if (outcome === 'dismissed') trackEvent('Task Dismissed', { feature });
  try {
    await markDismissibleAsync({ stepName, outcome });
    return true;
  } catch (error) {
    logger.warn('A set-up task could not be marked', { error, stepName });
    Toast.show({ variant: 'warning', description: FAILURES[outcome] });
    return false;
  }
}

/** Returns the setup tasks and their progress. Removed tasks are neither listed nor counted. */
export function useCompleteSetupTasks(fragment: TasksViewer | undefined) {
  const viewer = getFragment(ViewerDocument, fragment);
  // Turns a missing result, a single mark or an array of marks into a flat array. For example,
  // undefined becomes [[]] and then [].
  const marks = [useDismissible(STEP_NAMES, true).result ?? []].flat();
  const outcomeOf = (task: TaskDefinition) =>
    marks.find(({ stepName }) => stepName === task.stepName)?.outcome;
  // Bills and Payday have no entry here, so only a `completed` mark can complete them.
  const isInUse: Partial<Record<TaskDefinition['feature'], boolean>> = {
    ReviewSubscriptions: useDismissedValue('completeSetupReviewSubscriptions'),
    Budget: isBudgetSetUp(viewer?.budgetPlan),
    FinancialGoals: Boolean(viewer?.savingsPlanAccounts?.edges[0]),
  };

  // A `skipped` mark matches neither filter, so a restored task is listed again unless its feature
  // is in use.
  const tasks = VALUE_PROP_TASKS.filter((task) => outcomeOf(task) !== 'dismissed');
  const incompleteTasks = tasks.filter(
    (task) => !isInUse[task.feature] && outcomeOf(task) !== 'completed',
  );
  // With one of five tasks removed and two of the others done, totalTasks is 4 and totalComplete
  // is 2. If all are removed, setupComplete is false, so nobody is congratulated on an empty list.
  return {
    incompleteTasks,
    totalTasks: tasks.length,
    totalComplete: tasks.length - incompleteTasks.length,
    setupComplete: tasks.length > 0 && incompleteTasks.length === 0,
  };
}
