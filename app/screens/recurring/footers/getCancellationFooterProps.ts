/*
 * Turns the status of a cancellation ticket into the text and buttons of a charge's footer.
 * `getCancellationFooterProps` unwraps the ticket, looks up its status in `FOOTERS` and calls the
 * function found there with the ticket plus the charge's id and name. These functions only
 * describe the footer; requests and navigation start when a button is pressed. Handlers return
 * their promise where there is one, so that the footer can disable its buttons meanwhile.
 */
import { DateTime } from 'luxon';

import { trackEvent } from '~/analytics/trackEvent';
import { getFragment } from '~/graphql/getFragment';
import { handleMutationError } from '~/graphql/handleMutationError';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { submitBilledAfterConfirmedOption } from '~/mutations/cancellation/submitBilledAfterConfirmedOption';
import { openLetterCancellationPopup } from '~/navigation/helpers/cancellation/openLetterCancellationPopup';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

import { confirmStopCancellation } from './confirmStopCancellation';
import type { FooterContent } from './FooterContent';
import {
  type SubscriptionFooter_CancellationFragment,
  SubscriptionFooter_CancellationFragmentDoc,
  type SubscriptionFooter_SubscriptionFragment,
} from './SubscriptionFooter.generated';

/**
 * The ticket's own fields, plus the charge's id and display name, which the button handlers need.
 */
interface Cancellation extends SubscriptionFooter_CancellationFragment {
  subscriptionId: string;
  name: string;
}

/**
 * Returns `null` if the ticket should show no footer.
 */
type Describe = (cancellation: Cancellation) => FooterContent | null;

const stop = ({ subscriptionId, name }: Cancellation) => ({
  label: 'Stop Cancellation',
  onPress: () => confirmStopCancellation(subscriptionId, name),
});

/**
 * The `device_assisted` check comes first, so such a ticket gets no stop button even if `canAbort`
 * is true.
 */
const inProgress: Describe = (cancellation) =>
  cancellation.cancelMethod === 'device_assisted'
    ? { text: 'We’re processing this subscription for you.' }
    : {
        text: 'We’re canceling this subscription for you. This can take up to 10 business days.',
        buttonProps: cancellation.canAbort
          ? { ...stop(cancellation), variant: 'secondary' }
          : undefined,
      };

const needsMoreInfo: Describe = (cancellation) => ({
  text: 'We need more info to complete your Cancellation.',
  warning: true,
  buttonProps: {
    label: 'Fix this',
    variant: 'warning',
    onPress: () =>
      openModal(Route.AppModal_CancelSubscription, {
        mode: 'provideInfo',
        subscriptionId: cancellation.subscriptionId,
      }),
  },
  linkProps: stop(cancellation),
});

const cancelled: Describe = ({ completedAt, refundAmount }) => {
  // Hides the success message a calendar month after completion. A ticket without `completedAt`
  // keeps showing it.
  if (completedAt && DateTime.fromISO(completedAt) < DateTime.now().minus({ months: 1 })) {
    return null;
  }
  // Covers a missing, zero or negative refund, none of which should be announced as money on its
  // way.
  if (!refundAmount || refundAmount < 0) {
    return { text: 'Good news, we’ve successfully canceled your subscription!' };
  }
  // The amount is in cents: 2500 is shown as "$25".
  const refund = formatWholeAmount(refundAmount);
  return { text: `Your subscription has been canceled! ${refund} coming your way` };
};

const billedAgain: Describe = ({ subscriptionId, name: serviceName }) => {
  // Builds the handler for one choice; nothing is tracked or sent until the returned function is
  // called on press.
  const answer = (choice: 'recancel' | 'resubscribe') => () => {
    trackEvent('Bill Negotiation Submit Billed After Confirmed Option', { choice, serviceName });
    return submitBilledAfterConfirmedOption({ choice, subscriptionId }).catch(handleMutationError);
  };
  return {
    text: 'We detected a charge after canceling this subscription. Should we cancel it again?',
    buttonProps: { label: 'Yes, cancel', variant: 'primary', onPress: answer('recancel') },
    linkProps: { label: 'No, I resubscribed', onPress: answer('resubscribe') },
  };
};

const awaitingConfirmation: Describe = ({ subscriptionId, name }) => ({
  text: `${name || 'This subscription'} should have emailed you to confirm that your membership was canceled.`,
  buttonProps: {
    label: 'Let us know',
    variant: 'secondary',
    onPress: () =>
      openLetterCancellationPopup({
        globalSubscriptionId: subscriptionId,
        source: 'Subscription Row Footer',
      }),
  },
});

/**
 * Several internal statuses deliberately share one message. A status that is not listed, such as
 * `archived`, shows no footer, so a new status stays invisible until it is added here.
 */
const FOOTERS: Partial<Record<string, Describe>> = {
  bot_failed: inProgress,
  bot_run_initiated: inProgress,
  cancellation_failed: inProgress,
  confirmation_needed: inProgress,
  credentials_failed: inProgress,
  more_info_received: inProgress,
  new: inProgress,
  requested: inProgress,
  review_requested: inProgress,
  needs_more_info: needsMoreInfo,
  cancelled,
  billed_after_confirmed: billedAgain,
  awaiting_confirmation: awaitingConfirmation,
};

export function getCancellationFooterProps({
  subscription,
}: {
  subscription: Omit<SubscriptionFooter_SubscriptionFragment, 'negotiation'>;
}): FooterContent | null {
  const ticket = getFragment(
    SubscriptionFooter_CancellationFragmentDoc,
    subscription.cancellationTicket,
  );
  if (!ticket) return null;
  const name = getSubscriptionName(subscription);
  // The spread comes first, so `subscriptionId` and `name` always come from the charge. The final
  // `??` turns an unlisted status into `null`.
  return FOOTERS[ticket.status]?.({ ...ticket, subscriptionId: subscription.id, name }) ?? null;
}
