/*
 * Shows a card that invites the user to cancel a subscription. Its button records the funnel
 * start, stores the entry point in the session and opens the cancellation search, in that order.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { Button, Card, CardFooter, CardMedia } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';

/**
 * Used for both the analytics event and the session, so that the two name the same origin.
 */
const entryPoint = 'RecurringStartCancellationButton';

/**
 * The entry point is set before the modal is opened, so that it is already in place when the flow
 * begins.
 */
function start(): void {
  trackFunnelStart({ entryPoint, feature: 'SubscriptionCancellation' });
  setEntryPoint({ cancelSubscription: entryPoint });
  void openModal(Route.AppModal_CancelSubscription, {
    mode: 'search',
    conversionScreen: Route.Recurring_All,
  });
}

export const StartCancellationCard = () => (
  <Card
    media={
      <CardMedia
        mediaType="pictoRight"
        pictogram="cancelForMe"
        headline="Looking to cancel a subscription?"
        description={`${useAppName()} can cancel your unwanted subscriptions for you.`}
      />
    }
    footer={
      <CardFooter
        footerType="singleButton"
        button={
          <Button variant="secondary" size="medium" label="Start a Cancellation" onPress={start} />
        }
      />
    }
  />
);
