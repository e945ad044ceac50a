/*
 * Shows the notice that a partner takes over from here. The whole paragraph is one link, so a
 * press anywhere on it opens the offer terms, not just a press on the last words.
 */
import { LinkInline, Text } from '~/component-library';
import { openOfferTerms } from '~/components/offers/openOfferTerms';

interface Props {
  /**
   * Appears twice in the text, as the partner and as the recipient of data.
   */
  partner: string;
  /** Completes the sentence "You will be leaving Velmor Money and …". */
  destination: string;
  align: 'left' | 'center';
}

export const PartnershipNotice = ({ partner, destination, align }: Props) => (
  <LinkInline
    textType="ParagraphRegular"
    color="qz-color-text-subtle"
    align={align}
    accessibilityRole="link"
    accessibilityHint="Navigate to the Terms of Service"
    onPress={openOfferTerms}
  >
    We’ve partnered with {partner} to help you compare insurance rates. You will be leaving Velmor
    Money and {destination}. We may share information with {partner} under our{' '}
    <Text.WithLinkInline>Terms of Service</Text.WithLinkInline>.
  </LinkInline>
);
