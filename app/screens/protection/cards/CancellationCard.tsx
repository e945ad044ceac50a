/*
 * Offers the concierge service that cancels subscriptions. The card depends on no user data, so it
 * is shown to everyone who sees the list; its button opens the cancellation modal in search mode
 * and records where the user came from.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { Button } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';
import { CardBase } from './CardBase';

function getStarted(): void {
  void openModal(Route.AppModal_CancelSubscription, {
    mode: 'search',
    conversionScreen: Route.AppModal_FendWell,
  });
  // Recorded on each press, whether or not the user goes on to cancel anything.
  trackFunnelStart({
    entryPoint: 'FendWell',
    feature: 'SubscriptionCancellation',
    extraData: { source: 'Direct' },
  });
  setEntryPoint({ cancelSubscription: 'SubscriptionCancellation' });
}

export const CancellationCard = () => (
  <CardBase
    icon="moneyCut"
    title="Cancel Subscriptions"
    description="Save time and let our concierge cancel your unwanted subscriptions."
    averageSavings="Avg. savings: $180 per year"
  >
    <Button
      label="Get started"
      variant="secondary"
      size="medium"
      width="auto"
      alignSelf="flex-start"
      onPress={getStarted}
    />
  </CardBase>
);
