/*
 * Loads the subscription behind a cancellation letter, asks in an alert whether the company has
 * confirmed, and records the answer. Each button first runs its own mutation and, only if that
 * succeeds, opens the matching follow-up modal. If the answer holds no subscription, it logs an
 * error and the user sees no alert.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { castToGlobalId } from '~/graphql/castToGlobalId';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { handleMutationError } from '~/graphql/handleMutationError';
import { userConfirmedCancelled } from '~/mutations/cancellation/userConfirmedCancelled';
import { userConfirmedNotCancelled } from '~/mutations/cancellation/userConfirmedNotCancelled';
import { logger } from '~/utilities/logger/logger';
import { openModal } from '../openModal';
import { Route } from '../Route';
import { showAlert } from '../showAlert';
import { SubscriptionCancellationLetterDeepLinkDocument } from './SubscriptionCancellationLetterDeepLink.generated';

interface Popup {
  globalSubscriptionId: string;
  source: 'Push Notification' | 'Notification Feed' | 'Subscription Row Footer';
}

const getSubscriptionCancellationLetterResult = async (globalSubscriptionId: string) =>
  (
    await executeGraphQLQuery(SubscriptionCancellationLetterDeepLinkDocument, {
      globalSubscriptionId,
    })
  ).data;

/** Asks the user whether a company has confirmed a cancellation that was sent by letter. */
export async function openLetterCancellationPopup(popup: Popup): Promise<void> {
  const { source } = popup;
  const globalSubscriptionId = castToGlobalId(popup.globalSubscriptionId);
  const data = await getSubscriptionCancellationLetterResult(globalSubscriptionId);
  const subscription = data?.viewer?.subscription;
  if (!subscription) {
    logger.error('Letter subscription for user not found', {
      userId: data?.viewer?.id,
      globalSubscriptionId,
    });
    return;
  }
  // An empty custom name also falls back to the name of the service. For example, a `custom_name`
  // of '' with the service 'Gym' gives 'Gym'. If both are missing, the title says 'your
  // subscription'.
  const serviceName = subscription.custom_name || subscription.service?.name;
  const input = { subscriptionId: subscription.id };
  trackEvent('Cancellation Letter User Response Opened', { source, subscription: serviceName });
  await showAlert({
    title: `Did ${serviceName ?? 'your subscription'} email you to confirm your membership was canceled?`,
    buttons: [
      {
        text: 'Yes',
        variant: 'secondary',
        shouldWait: true,
        // The error handler is the second argument of `then`, not a `catch` after it, so it
        // receives only a failed mutation. If the modal fails to open, that error goes to the
        // caller of `onPress` instead.
        onPress: () =>
          userConfirmedCancelled(input).then(
            () =>
              openModal(Route.CancelSubscription_LetterUserResponseYes, {
                serviceName,
                subscription,
              }),
            handleMutationError,
          ),
      },
      {
        text: 'No',
        variant: 'secondary',
        shouldWait: true,
        onPress: () =>
          userConfirmedNotCancelled(input).then(
            () => openModal(Route.CancelSubscription_LetterUserResponseNo, { serviceName }),
            handleMutationError,
          ),
      },
    ],
  });
}
