/*
 * Attaches one transaction to a chosen subscription and tells the user how it went. assign passes
 * the work to useOneAtATime under the subscription's id, and the screens compare assigningId with
 * their rows to place the spinner.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { getSubscriptionName, type NamedCharge } from '~/models/recurring/getSubscriptionName';
import { attachTransactionsToSubscription } from '~/mutations/transactions/attachTransactionsToSubscription';
import { useOneAtATime } from '../page/useOneAtATime';

interface Options {
  transactionId: string;
  errorEvent: string;
  onAssigned: () => void;
}

/**
 * Shared by both lists of charges, so a screen reader announces a running assignment in the same
 * words.
 */
export const ASSIGNING = {
  accessibilityLabel: 'Loading',
  accessibilityHint: 'Assignment in progress',
};

export function useAssignTransaction({ transactionId, errorEvent, onAssigned }: Options) {
  const [assigningId, run] = useOneAtATime();
  const assign = (subscription: NamedCharge & { id: string }): void =>
    run(subscription.id, async () => {
      const name = getSubscriptionName(subscription);
      try {
        await attachTransactionsToSubscription({
          transactionNodeIds: [transactionId],
          subscriptionNodeId: subscription.id,
        });
      } catch {
        trackEvent(errorEvent, { is_error: true });
        Toast.show({
          variant: 'warning',
          title: `Error Assigning to ${name}`,
          description: `There was an error while assigning transaction to ${name}`,
        });
        // Skips the success steps, so onAssigned doesn't run and the caller's screen stays open.
        return;
      }
      trackEvent('Transaction Assigned to Subscription');
      Toast.show({
        variant: 'success',
        title: `Assigned to ${name}`,
        description: `Successfully assigned transaction to ${name}`,
      });
      // Stands outside the try block, so an error thrown by the callback is not reported as a
      // failed assignment.
      onAssigned();
    });
  return { assigningId, assign };
}
