/*
 * Offers bill negotiation on a card whose button starts the flow.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { Button, Card, CardFooter, CardMedia } from '~/component-library';
import { BillLowerPictogram } from '~/components/billNegotiation/BillLowerPictogram';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { Route } from '~/navigation/helpers/Route';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';

/**
 * The same name goes to the funnel event and to the session, so both attribute the start to this
 * card.
 */
const entryPoint = 'RecurringStartBillNegotiationButton';

/**
 * Records the start and stores the entry point before the intro opens, so both are in place by the
 * time the flow begins. The subscription is null because the card is not about one particular
 * bill.
 */
function start(): void {
  trackFunnelStart({ entryPoint, feature: 'BillNegotiation' });
  setEntryPoint({ billNegotiation: entryPoint });
  void openBillNegotiationIntro({ subscription: null, conversionScreen: Route.Recurring_Upcoming });
}

export const StartBillNegotiationCard = () => (
  <Card
    media={
      <CardMedia
        mediaType="pictoRight"
        headline="Looking to lower your bills?"
        description="Our experts will negotiate with your provider for the best deals."
        isCustomPicto={<BillLowerPictogram width={80} />}
        accessibilityLabel="Scissors cutting a bill"
      />
    }
    footer={
      <CardFooter
        footerType="singleButton"
        button={<Button variant="secondary" size="medium" label="Lower my bills" onPress={start} />}
      />
    }
  />
);
