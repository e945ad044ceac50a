/*
 * Puts together the dashboard's savings offers: the card for lowering bills, then the affiliate
 * offers, then the entry to the partner offers. The number of affiliate offers decides between a
 * scrolling row, one wide card and nothing. The handlers for the bill card's footer live here,
 * while its rows open negotiations themselves.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Card, Row, ScrollBox, useCanSpecifySnapToInterval } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { AFFILIATE_OFFER_CARD_SIZE, AffiliateOfferCard } from './AffiliateOfferCard';
import { trackNegotiationStart } from './BillNegotiationItem';
import { BillNegotiationOfferCard } from './BillNegotiationOfferCard';
import {
  type AffiliateOfferFragmentDoc,
  OffersSection_ViewerFragmentDoc as ViewerDocument,
} from './Offers.generated';
import { PartnershipOffersEntryPoint } from './PartnershipOffersEntryPoint';

/**
 * The name is typed next to the masked fragment because the list needs it as a key. Names must be
 * unique among the offers.
 */
type Offer = FragmentType<typeof AffiliateOfferFragmentDoc> & { name: string };

function manage(): void {
  trackEvent('Dashboard_OffersSection Manage Tapped');
  void openModal(Route.AppModal_FendWell, { headerTitle: 'Lower Bills' });
}

/**
 * Null means that no bill is chosen yet, unlike a press on a bill's row.
 */
function lowerABill(): void {
  trackNegotiationStart();
  trackEvent('Dashboard_OffersSection Lower a Bill Tapped');
  void openBillNegotiationIntro({ subscription: null });
}

function MultipleVendorsOffersSection({ offers }: { offers: readonly Offer[] }) {
  // If an interval can be set, each step is 230 + 12 = 242, one card and the space after it. A new
  // gap in the row needs a new number there too.
  const canSnap = useCanSpecifySnapToInterval();
  return (
    <ScrollBox
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={canSnap ? AFFILIATE_OFFER_CARD_SIZE + 12 : undefined}
    >
      <Row ph={2} pb={3} gap={1.5}>
        {offers.map((offer, index) => (
          <Box key={offer.name} width={AFFILIATE_OFFER_CARD_SIZE}>
            <AffiliateOfferCard offer={offer} index={index} />
          </Box>
        ))}
      </Row>
    </ScrollBox>
  );
}

/**
 * Passes no index, which is what makes the card choose its wide layout.
 */
const SingleVendorOffersSection = ({ offer }: { offer: Offer }) => (
  <Box mh={2} mb={3}>
    <AffiliateOfferCard offer={offer} />
  </Box>
);

export function OffersSection(props: { viewer: FragmentType<typeof ViewerDocument> }) {
  const viewer = getFragment(ViewerDocument, props.viewer);
  // Filters before counting, so two entries of which one has another type lead to the single
  // layout.
  const offers = viewer.dashboardCardOffers.filter(
    (offer) => offer.__typename === 'DashboardCardPlacementOffer',
  );
  return (
    <>
      <Card title="Ways to Save" mh={2} mb={3}>
        <BillNegotiationOfferCard
          subscriptions={viewer.billNegotiationSubscriptions.edges.map(({ node }) => node)}
          onHandlePress={lowerABill}
          onManagePress={manage}
        />
      </Card>
      {offers.length > 1 && <MultipleVendorsOffersSection offers={offers} />}
      {offers.length === 1 && <SingleVendorOffersSection offer={offers[0]!} />}
      <PartnershipOffersEntryPoint />
    </>
  );
}
