/*
 * Asks what should happen to a recurring charge that the user wants off the list, and carries out
 * the answer. Each answer is a constant that holds its button's look, its words and its mutation,
 * so rendering and `remove` handle both through the same fields. A press goes through `choose`,
 * which runs `remove` inside `useBusy`: the mutation runs first, then the modal closes, and then a
 * success or an error toast appears. The state of the charge decides whether the second answer is
 * offered.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Text, Toast } from '~/component-library';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { deleteSubscription } from '~/mutations/recurring/deleteSubscription';
import { userCancelled } from '~/mutations/recurring/userCancelled';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useBusy } from '~/utilities/react/useBusy';
import { closeSubscriptionDetail } from './closeSubscriptionDetail';
import { capitalizeServiceType, lowercaseServiceType } from './serviceTypeWords';
import { showSubscriptionSuccessToast } from './showSubscriptionSuccessToast';
import type { ActionSubscription } from './SUBSCRIPTION_ACTIONS';

interface Props {
  subscription: Pick<
    ActionSubscription,
    'id' | '_id' | 'custom_name' | 'service' | 'service_type' | 'active' | 'isIncome'
  >;
  /** Replaces the default success message. */
  messageOverride?: string | undefined;
}

/**
 * `remove` and the buttons compare answers by identity, so pass this object itself. A copy would
 * leave the detail screen of the deleted charge open.
 */
const DELETE = {
  label: 'Delete this subscription',
  variant: 'warning',
  eventAction: 'Not a recurring charge',
  outcome: 'Removed',
  describe: (type: string) => `Not a problem! We've removed this ${type} from your list.`,
  mutate: deleteSubscription,
} as const;

const MOVE = {
  label: 'Move to inactive',
  variant: 'secondary',
  eventAction: 'Canceled by user',
  outcome: 'Moved',
  describe: (type: string) => `Not a problem! We've moved this ${type} to your inactive list.`,
  mutate: userCancelled,
} as const;

type Answer = typeof DELETE | typeof MOVE;

/**
 * Income and charges that are already inactive can only be deleted.
 */
const isUserCancelledAvailable = ({ active, isIncome }: Props['subscription']): boolean =>
  active && !isIncome;

async function remove(
  answer: Answer,
  { subscription, messageOverride }: Props,
  closeModal: () => Promise<void>,
): Promise<void> {
  const { id: subscriptionId, _id: subscriptionDbId, service_type: type } = subscription;
  // Turns a rejection into `false`, so that the modal also closes after a failure. The value that
  // the mutation resolves to isn't looked at.
  const isDone = await answer.mutate({ subscriptionId }).then(
    () => true,
    () => false,
  );
  // Both toasts wait for the modal to close.
  await closeModal();
  if (!isDone) {
    trackEvent(`Subscription Error - ${answer.eventAction}`, { is_error: true });
    Toast.show({
      variant: 'warning',
      title: 'Error',
      description: `There was a problem removing ${getSubscriptionName(subscription)} from your recurring list.`,
    });
    return;
  }
  trackEvent(`Subscription ${answer.eventAction}`, { subscriptionId, subscriptionDbId });
  // A moved charge still exists, so its detail screen may stay open.
  if (answer === DELETE) closeSubscriptionDetail(subscriptionId);
  // A deleted `bill` gets the title “Bill Removed”. `messageOverride` replaces the message but not
  // the title.
  showSubscriptionSuccessToast({
    title: `${capitalizeServiceType(type)} ${answer.outcome}`,
    message: messageOverride ?? answer.describe(lowercaseServiceType(type)),
  });
}

/** Asks whether to delete a recurring charge or to move it to the inactive ones. */
export function SubscriptionRemovalModal(props: Props) {
  const closeModal = useCloseModal();
  const [isBusy, run] = useBusy();
  // Keeps its value after the work ends, so the buttons read it together with `isBusy`.
  const [chosen, setChosen] = useState<Answer>();
  const answers = isUserCancelledAvailable(props.subscription) ? [DELETE, MOVE] : [DELETE];
  const choose = (answer: Answer) =>
    void run(() => {
      // Set before the request starts, so that the pressed button shows the loading state and the
      // other one is disabled meanwhile.
      setChosen(answer);
      return remove(answer, props, closeModal);
    });

  return (
    <Box p={1} gap={2}>
      <Text.HeadingXXSmall accessibilityRole="header">Tell us more...</Text.HeadingXXSmall>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        {`Why would you like to remove this ${lowercaseServiceType(props.subscription.service_type)} from your list?`}
      </Text.ParagraphLarge>
      {answers.map((answer) => (
        <Button
          key={answer.label}
          label={answer.label}
          variant={answer.variant}
          isLoading={isBusy && chosen === answer}
          isDisabled={isBusy && chosen !== answer}
          onPress={() => choose(answer)}
        />
      ))}
    </Box>
  );
}
