/*
 * Lists the types of bill and sends each choice to its own destination. A tap looks up nothing
 * further: each row holds the function that `types` assigns to its label and calls it with that
 * label. Three types continue to the question about the provider, two open partner modals, and the
 * rest go to the medical or the unsupported screen.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackRevenue } from '~/analytics/trackRevenue';
import { ContentRow, ScreenTitle, ScrollBox } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useRedux } from '~/state/store/useRedux';

interface Props {
  navigateToBillNegotiationOtherService: (params: { serviceDescription: string }) => void;
  navigateToBillNegotiationOtherMedical: () => void;
  navigateToBillNegotiationUnsupported: () => void;
}

function openEnergyPartner() {
  void trackRevenue({ type: 'arbor' });
  trackEvent('BillNegotiationSearch Electric Get Started', { source: 'arbor' });
  void openModal(Route.AppModal_Arbor);
}

export function BillNegotiationOtherType(props: Props) {
  const userId = useRedux(({ session }) => session.userId);
  // The label on the row is also the `serviceDescription` that travels on with the negotiation, so
  // rewording one of these labels changes that data as well.
  const byName = (serviceDescription: string) =>
    props.navigateToBillNegotiationOtherService({ serviceDescription });
  // The order of the keys is the order of the rows on the screen. Functions that do not need the
  // label simply ignore it.
  const types: Record<string, (label: string) => void> = {
    'Cell phone / Landline': byName,
    'Cable / Internet': byName,
    'Security system': byName,
    Electricity: openEnergyPartner,
    'Car insurance': () =>
      void openModal(Route.AppModal_TrellisOfferIntro, {
        queryParams: {
          external_partner_id: String(userId),
          utm_content: '2',
          utm_medium: 'bill_negotiation_other_type',
          utm_source: 'carvolin',
        },
      }),
    'Medical bills': () => props.navigateToBillNegotiationOtherMedical(),
    Other: () => props.navigateToBillNegotiationUnsupported(),
  };
  return (
    <ScrollBox safeBottom>
      <ScreenTitle title="What type of bill are you trying to lower?" ph={3} pt={1} pb={3} />
      {Object.entries(types).map(([label, choose]) => (
        <ContentRow
          key={label}
          border
          label={label}
          indicator="chevronRight"
          accessibilityLabel={`Tap to select ${label}`}
          onPress={() => choose(label)}
        />
      ))}
    </ScrollBox>
  );
}
