/*
 * Shows an introduction to a partner that works on medical bills and sends the user there. The
 * main button records an analytics event and then opens the partner's external link, while the
 * text link below it opens the advertiser disclosure in a modal. The screen takes no props and
 * starts no negotiation in the app.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button, LinkInline, Text } from '~/component-library';
import { URLS } from '~/config/URLS';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { MedicalBill } from '../drawings';
import { Step } from '../Step';

function openPartner() {
  trackEvent('BillNegotiationSearch Goodbill Get Started');
  void openExternalLink(URLS.GOODBILL_AFFILIATE_LINK);
}

export const BillNegotiationOtherMedical = () => (
  <Step
    align="center"
    pictogram={{ size: 'large', isCustomPicto: <MedicalBill /> }}
    title="Quickly see if we can lower your medical bills."
    description="We’ve partnered with Goodbill to help Velmor Money members lower their medical bills."
    footer={
      <>
        <Button label="Get Started" onPress={openPartner} />
        <LinkInline
          align="center"
          onPress={() => void openModal(Route.AppModal_AdvertiserDisclosure)}
        >
          Tap to view <Text.WithLinkInline>Advertiser Disclosure</Text.WithLinkInline>.
        </LinkInline>
      </>
    }
  />
);
