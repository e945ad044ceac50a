/*
 * Connects an offer's card to its two outcomes. Following the offer records a click and opens the
 * link, while dismissing it either opens a survey or sends the dismissal directly. The card stays
 * visible until a parent stops rendering it.
 */
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import { handleMutationError } from '~/graphql/handleMutationError';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { dismissOffer } from '~/mutations/recurring/dismissOffer';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { useBusy } from '~/utilities/react/useBusy';

import { Alert } from './Alert';
import { INLINE_PLACEMENT, type OfferData } from './getEligibleOffers';
import type { SubscriptionAlertProvider_SubscriptionFragment } from './SubscriptionAlertProvider.generated';
import { usePartnershipsInlineDismissSurvey } from './usePartnershipsInlineDismissSurvey';

interface Props {
  position: string;
  subscription: SubscriptionAlertProvider_SubscriptionFragment;
  parsedOfferData: OfferData;
}

export function SubscriptionOfferAlert({ position, subscription, parsedOfferData }: Props) {
  const { serviceOfferId, offerName, message = '', actionUrl, mobile } = parsedOfferData;
  // Loads together with the card, so that the answer is usually known before a press. Until then,
  // and after a failed request, `enabled` is false and a dismissal skips the survey.
  const survey = usePartnershipsInlineDismissSurvey();
  const [, run] = useBusy();
  // A charge may have no linked service, and then its own name is used.
  const serviceName = subscription.service?.name ?? getSubscriptionName(subscription);
  const ids = { serviceOfferId, subscriptionId: subscription._id };

  const follow = (): void => {
    // Without a link, a press does nothing and is not counted as a click.
    if (!actionUrl) return;
    const offer = { serviceOfferId, serviceOfferName: offerName, serviceName };
    trackOfferEvent({ type: 'click', position, link: actionUrl, ...offer });
    void openExternalLink(actionUrl);
  };
  const dismiss = async (): Promise<void> => {
    if (survey.enabled) {
      // The survey receives the ids because this branch does not send the dismissal itself.
      await openModal(Route.AppModal_SubscriptionOfferSurvey, { ...ids, serviceName, offerName });
    } else {
      await dismissOffer({ ...ids, placement: INLINE_PLACEMENT }).catch(handleMutationError);
    }
  };

  return (
    <Alert
      title={mobile?.title ?? offerName}
      description={message}
      actionText={mobile?.actionText ?? 'Learn more'}
      color="qz-color-text-default"
      onActionPress={follow}
      dismissHandler={() => void run(dismiss)}
    />
  );
}
