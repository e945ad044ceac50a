import { hasRequestKey, withRequestKey } from '~/graphql/withRequestKey';
import type { CreateSavingsGoalInput } from '~/graphql/schema.generated';
import { createStore } from '~/state/stores/createStore';
import { stableDigest } from '~/utilities/digest/stableDigest';

const NAME = 'createSavingsGoal';

const useSentSetUpsStore = createStore<{ sent: Record<string, CreateSavingsGoalInput> }>(
  { id: 'sentGoalSetUps', persistToDeviceStorage: false, redactFromLogging: ['sent'] },
  () => ({ sent: {} }),
);

/**
 * Going through a set-up again after a lost answer doesn't gather quite the same: with a goal in
 * place it starts elsewhere and asks for no legal name. So the first request is sent once more.
 */
export function withSetUpKey<Answer>(
  input: CreateSavingsGoalInput,
  send: (input: CreateSavingsGoalInput) => Promise<Answer>,
): Promise<Answer> {
  const setUp = stableDigest([
    input.goalName,
    input.totalCentsToSave,
    input.config,
    input.sourceAccountNodeId,
    input.minimumSourceBalanceCents,
  ]);
  const earlier = useSentSetUpsStore.getState().sent[setUp];
  const request = earlier && hasRequestKey(NAME, earlier) ? earlier : input;
  useSentSetUpsStore.setState(({ sent }) => ({ sent: { ...sent, [setUp]: request } }));
  return withRequestKey(NAME, request, send);
}
