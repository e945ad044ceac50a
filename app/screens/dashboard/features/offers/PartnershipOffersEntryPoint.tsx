/*
 * Shows the way to the partner offers, but only while its A/B test is on. Seeing the card and
 * pressing it are reported as separate events, and a press then opens the offers modal. The
 * headline's wording comes from a second experiment.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { CardClickable, CardText, Icon, Row, Text } from '~/component-library';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import { useAbTest } from '~/experiments/useAbTest';
import { usePartnershipsNamingScreen } from '~/experiments/usePartnershipsNamingScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

const trackImpression = () => trackEvent('Partnership Offer Entry Impression');

function open(): void {
  trackEvent('Partnership Offer Entry Pressed');
  void openModal(Route.AppModal_PartnershipOffers);
}

export function PartnershipOffersEntryPoint() {
  // Must stay above the early return: React needs the same hooks in the same order on each render,
  // even if the test's value changes.
  const word = usePartnershipsNamingScreen();
  // Returns before the impression wrapper, so users outside the test are not counted as having
  // seen the card.
  if (!useAbTest('partnershipOffersScreenIsOn')) return null;
  return (
    <ImpressionAwareView fillParent={false} onEnterViewport={trackImpression}>
      <CardClickable mh={2} mb={3} onPress={open}>
        <Row
          ph={3}
          pv={1}
          alignItems="center"
          justifyContent="space-between"
          color="qz-component-sectionHeader-fill-info"
        >
          <Text.CaptionRegular weight="medium" color="qz-component-sectionHeader-text-info">
            New
          </Text.CaptionRegular>
          <Icon name="starBorder" size={20} color="qz-component-sectionHeader-icon-info" />
        </Row>
        <CardText
          headline={`${word} for you`}
          description="Explore what our partners have to offer so you can save on bills, and discover money saving tools."
          hasChevron
        />
      </CardClickable>
    </ImpressionAwareView>
  );
}
