/*
 * Sends the request that opens the savings account, using the answers collected so far, and shows
 * a waiting view meanwhile. `useSetUpRequest` drives the attempt: success stores the new plan's id
 * and moves on, failure is logged and explained in an alert, and an uncertain outcome offers a
 * retry.
 */
import { UnconfirmedSetup } from '~/components/goals/layout/UnconfirmedSetup';
import { WaitingView } from '~/components/goals/layout/WaitingView';
import { useSetUpRequest } from '~/components/goals/useSetUpRequest';
import { type LastTry, withRequestKey } from '~/graphql/withRequestKey';
import { MIN_SOURCE_BALANCE_MINIMA } from '~/models/goals/goalConstants';
import { createHYSA } from '~/mutations/savingsAccount/createHYSA';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logger } from '~/utilities/logger/logger';
import { useHYSAOnboarding, type HYSAOnboardingData } from './HYSAOnboardingProvider';

interface Props {
  onComplete: (savingsPlanId: string) => void;
  /**
   * Called when the user dismisses the failure alert, and also when they close the view for an
   * uncertain outcome.
   */
  onError: () => void;
}

/**
 * Marks failures raised by `create` itself, whose message says enough to be logged alone.
 */
class IncompleteCreation extends Error {}

async function create(
  { sourceAccountId, initialFundingAmountCents }: HYSAOnboardingData,
  lastTry: LastTry,
) {
  // Thrown before any request is made, so nothing can have been opened at this point.
  if (!sourceAccountId) throw new IncompleteCreation('HYSA creation missing sourceAccountId');
  const input = {
    sourceAccountNodeId: sourceAccountId,
    minSourceBalance: MIN_SOURCE_BALANCE_MINIMA,
    initialDepositAmountCents: initialFundingAmountCents ?? 0,
    entryPoint: 'Debug Screen',
  };
  const { data } = await withRequestKey('createHYSA', input, createHYSA, lastTry);
  const answer = data?.createHYSA;
  // A reply without a plan counts as a failure, because the following steps need its id.
  if (!answer?.savingsPlan) throw new IncompleteCreation('HYSA creation returned no savings plan');
  return { savingsPlanId: answer.savingsPlan.id, isRepeat: answer.isRepeat };
}

export function HYSAOnboardingCreatingSavingsPlanScreen({ onComplete, onError }: Props) {
  const { data, updateData } = useHYSAOnboarding();
  const { status, retry } = useSetUpRequest({
    send: (lastTry) => create(data, lastTry),
    onSuccess({ savingsPlanId }) {
      // The id is stored before `onComplete` runs, so that it is among the answers when the flow
      // moves on.
      updateData({ savingsPlanId });
      onComplete(savingsPlanId);
    },
    onFailure(error) {
      if (error instanceof IncompleteCreation) logger.error(error.message);
      else logger.error('HYSA savings plan creation error', { error });
      // The alert can't be closed in another way, so pressing OK is what leads to `onError`.
      void showAlert({
        title: 'Something went wrong',
        message: 'We were unable to create your savings account. Please try again later.',
        canClose: false,
        buttons: [{ text: 'OK', variant: 'primary', shouldWait: false, onPress: onError }],
      });
    },
  });
  // The request may have succeeded without a confirmed answer, so the user is not told that it
  // failed.
  if (status === 'inDoubt')
    return (
      <UnconfirmedSetup
        title="Your account may have been opened"
        onRetry={retry}
        onClose={onError}
      />
    );
  return (
    <WaitingView heading="Creating your account" accessibilityLabel="Creating your savings plan" />
  );
}
