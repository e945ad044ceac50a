/*
 * Shows the consent sentence for a bill negotiation as one link, so a press anywhere on it opens
 * the terms, not only on the underlying words Terms of Service.
 */
import { LinkInline, Text, type ColorName } from '~/component-library';
import { getAppName } from '~/config/getAppName';
import { URLS } from '~/config/URLS';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export const BillNegotiationTOS = ({
  textColor = 'qz-color-text-subtle',
}: {
  /**
   * Colours the whole sentence. Callers that leave it out get the subtle text colour.
   */
  textColor?: ColorName;
}) => (
  <LinkInline
    textType="CaptionRegular"
    color={textColor}
    accessibilityRole="link"
    onPress={() => void openExternalLink(URLS.TERMS_OF_SERVICE_BILL_NEGOTIATION)}
  >
    {'I agree to the '}
    <Text.WithLinkInline>Terms of Service</Text.WithLinkInline>
    {` and hereby authorize ${getAppName()} to contact this provider on my behalf to negotiate this bill. If it’s necessary for our agents to represent to your provider that they’re the account holder, you consent to such representation solely in order to perform the Bill Negotiation.`}
  </LinkInline>
);
