/*
 * Shows one bill as a row that leads to negotiating it. A press records the start of the funnel,
 * then reports which service was chosen, and finally opens the introduction for this bill.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { Box, ContentRow, ServiceLogo } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { BillNegotiationItem_SubscriptionFragmentDoc as BillDocument } from './Offers.generated';

/**
 * Shared with the general button of the offers section, so both ways into a negotiation are
 * recorded with the same data.
 */
export const trackNegotiationStart = (): void =>
  trackFunnelStart({
    entryPoint: 'Dashboard',
    feature: 'BillNegotiation',
    extraData: { source: 'Direct' },
  });

export function BillNegotiationItem(props: { subscription: FragmentType<typeof BillDocument> }) {
  const subscription = getFragment(BillDocument, props.subscription);
  const { id, service } = subscription;

  const lower = () => {
    trackNegotiationStart();
    trackEvent('Dashboard_OffersCard Specific Bill Tapped', {
      service_name: service?.name ?? 'unknown',
    });
    // Passes only the fields listed here. A bill without a service keeps its empty value instead
    // of failing on the missing id, and was reported as "unknown" above.
    void openBillNegotiationIntro({
      subscription: { id, service: service && { id: service.id, name: service.name } },
    });
  };
  return (
    <Box bt={1} borderColor="qz-color-border-default">
      <ContentRow
        logo={<ServiceLogo subscription={subscription} size={36} />}
        label={subscription.custom_name ?? ''}
        value="Lower"
        indicator="chevronRight"
        onPress={lower}
      />
    </Box>
  );
}
