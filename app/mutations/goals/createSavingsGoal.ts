import { HIGH_BALANCE_MINIMUM } from '~/analytics/HIGH_BALANCE_MINIMUM';
import { trackEvent } from '~/analytics/trackEvent';
import { createMutation } from '~/graphql/createMutation';
import type { LastTry } from '~/graphql/withRequestKey';
import { matchGoal } from '~/models/goals/goalKinds';
import { readGoal } from '~/models/goals/readGoal';
import { CreateSavingsGoalDocument } from './CreateSavingsGoal.generated';
import { toGoalVariables, type GoalInput } from './goalInput';
import { readTransferKeys, transferKeys } from './transferKeys';

const send = createMutation(() => CreateSavingsGoalDocument);

export async function createSavingsGoal(
  { templateId, ...input }: GoalInput & { templateId: number | null },
  lastTry?: LastTry,
) {
  const request = { ...toGoalVariables(input), templateId };
  // Selects the fields that identify a repeated request. Other fields can differ between tries. For
  // example, the legal name may be missing on the next try.
  const { goalName, totalCentsToSave, config, ...rest } = request;
  const { sourceAccountNodeId, minimumSourceBalanceCents } = rest;
  // Stores the request key on the device, like the keys of transfers. Otherwise, another try after
  // a restart could create a second goal, which would save the same amount again.
  await readTransferKeys();
  const result = await transferKeys.withRequestKey(
    'createSavingsGoal',
    { goalName, totalCentsToSave, config, sourceAccountNodeId, minimumSourceBalanceCents },
    ({ clientMutationId }) => send({ ...request, clientMutationId }),
    lastTry,
  );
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
