/*
 * Introduces Insurify before its website opens, with a picture, a title, the partnership notice
 * and one button. Navigation is left to the caller through navigateToWebview.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button, ScreenTitle } from '~/component-library';
import { PartnerStep } from '~/components/offers/PartnerStep';
import { CarPictogram } from '../CarPictogram';
import { PartnershipNotice } from '../PartnershipNotice';

export function InsurifyIntroScreenUI({ navigateToWebview }: { navigateToWebview: () => void }) {
  // Reports the press before navigating. Only the button leads here; a press on the notice opens
  // the terms and does not send this event.
  const accept = () => {
    trackEvent('InsuranceAffiliateDisclosureLink Clicked', { partner_name: 'insurify' });
    navigateToWebview();
  };
  return (
    <PartnerStep
      footer={<Button label="Take me to Insurify" width="full-width" onPress={accept} />}
    >
      <ScreenTitle
        variant="primary"
        align="left"
        pictogram={{
          size: 'large',
          isCustomPicto: <CarPictogram />,
          accessibilityLabel: 'Car illustration',
        }}
        title="Get fast, cheap insurance quotes"
      />
      <PartnershipNotice
        partner="Insurify"
        destination="going to Insurify’s website"
        align="left"
      />
    </PartnerStep>
  );
}
