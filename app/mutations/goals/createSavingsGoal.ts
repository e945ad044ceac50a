import { HIGH_BALANCE_MINIMUM } from '~/analytics/HIGH_BALANCE_MINIMUM';
import { trackEvent } from '~/analytics/trackEvent';
import { createMutation } from '~/graphql/createMutation';
import { matchGoal } from '~/models/goals/goalKinds';
import { readGoal } from '~/models/goals/readGoal';
import { CreateSavingsGoalDocument } from './CreateSavingsGoal.generated';
import { toGoalVariables, type GoalInput } from './goalInput';
import { withSetUpKey } from './withSetUpKey';

const send = createMutation(() => CreateSavingsGoalDocument);

export async function createSavingsGoal({
  templateId,
  ...input
}: GoalInput & { templateId: number | null }) {
  const result = await withSetUpKey({ ...toGoalVariables(input), templateId }, send);
  const goal = result.data?.createSavingsGoal?.goal;
  const isHighBalance =
    goal &&
    matchGoal(readGoal(goal), {
      incomplete: () => false,
      openSavings: () => false,
      savings: ({ config }) => (config.sourceAccount.displayedBalance ?? 0) >= HIGH_BALANCE_MINIMUM,
    });
  if (isHighBalance) trackEvent('Savings Plan Created High Balance FE');
  return result;
}
