/*
 * Pauses or resumes a savings goal and confirms the change with a toast.
 */
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import { createMutation } from '~/graphql/createMutation';
import { SetSavingsGoalPausedDocument } from './SetSavingsGoalPaused.generated';

const send = createMutation(() => SetSavingsGoalPausedDocument);

export async function setSavingsGoalPaused({
  goal,
  pause,
}: {
  goal: { id: number };
  pause: boolean;
}) {
  // Pass the wanted state, not a toggle: pause true gives "has been paused" and false gives "has
  // resumed". A rejected request shows no toast here.
  const result = await send({ goalId: goal.id, pause });
  // Demo mode answers without doing anything.
  if (result.data)
    showGoalsToast({
      variant: 'success',
      description: `Your savings goal has ${pause ? 'been paused' : 'resumed'}.`,
    });
  return result;
}
