/*
 * Renders the consent sentence with two links that open the terms of service and the privacy
 * policy outside this screen. The visible link texts double as accessibility labels, so a change
 * to either constant changes both.
 */
import { LinkInline, Row, Text } from '~/component-library';
import { URLS } from '~/config/URLS';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

const TERMS = 'Velmor Money Terms of Service';
const PRIVACY = 'Privacy Policy';

/** Shows one sentence as a row of texts and links, so that it wraps on narrow screens. */
export const ConsentTerms = () => (
  <Row wrap mt={3}>
    <Text.CaptionRegular mr={0.5}>I understand and agree to the</Text.CaptionRegular>
    <LinkInline
      textType="CaptionRegular"
      accessibilityRole="link"
      accessibilityLabel={TERMS}
      accessibilityHint="Navigate to Velmor Money terms of service page"
      hitSlop={HIT_SLOP}
      mr={0.5}
      onPress={() => void openExternalLink(URLS.TERMS_OF_SERVICE)}
    >
      <Text.WithLinkInline>{TERMS}</Text.WithLinkInline>
    </LinkInline>
    <Text.CaptionRegular mr={0.5}>and</Text.CaptionRegular>
    <LinkInline
      textType="CaptionRegular"
      accessibilityRole="link"
      accessibilityLabel={PRIVACY}
      accessibilityHint="Navigate to Velmor Money privacy policy page"
      hitSlop={HIT_SLOP}
      onPress={() => void openExternalLink(URLS.VELMOR_ACCOUNT_PRIVACY_POLICY)}
    >
      <Text.WithLinkInline>{PRIVACY}</Text.WithLinkInline>
    </LinkInline>
    <Text.CaptionRegular>.</Text.CaptionRegular>
  </Row>
);

/**
 * Makes the links easier to tap by extending their touch area by 12 above and below, not sideways.
 * The constant may stand below the component because the component's body runs only after the
 * module has loaded.
 */
const HIT_SLOP = { top: 12, bottom: 12 };
