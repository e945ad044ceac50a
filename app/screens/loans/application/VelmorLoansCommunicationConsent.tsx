/*
 * Shows the terms under which the user agrees to be contacted. The text scrolls above a fixed
 * footer whose button closes the page. It opens no link itself: each one is passed to
 * `onOpenLink`, so the caller decides how to show it.
 */
import {
  Box,
  Button,
  ControlLinks,
  LinkInline,
  ScreenTitle,
  ScrollBoxOverFooter,
  Text,
} from '~/component-library';
import { URLS } from '~/config/URLS';
import type { LoanLink } from '../LoanLink';
import { FooterBar } from './FooterBar';

interface Props {
  onClose: () => void;
  /**
   * Receives only the address. The other `LoanLink` fields, such as `isPdf` and `filename`, are
   * not part of what this page hands over.
   */
  onOpenLink: (link: Pick<LoanLink, 'uri'>) => void;
}

/**
 * Shared by the paragraphs and the inline link, so that the link's sentence matches the text
 * around it.
 */
const SUBTLE = 'qz-color-text-subtle';

/**
 * Each entry becomes a paragraph of its own, in this order. The text is also the React key, so no
 * two entries may be the same.
 */
const CONSENTS = [
  'You expressly consent to receive marketing calls and texts from Velmor Loans at the number you provided, including automated and prerecorded ones, even if that number is on a do-not-call list.',
  'This consent is not a condition of any purchase from Velmor Loans or Cross River Bank. You acknowledge that you gave your mobile number in a transaction that may result in your owing a debt to Cross River Bank.',
];

export function VelmorLoansCommunicationConsent({ onClose, onOpenLink }: Props) {
  // Used by both the “Terms of Use” link near the top and the opt-out sentence at the end, so the
  // two lead to the same page.
  const openTerms = () => onOpenLink({ uri: URLS.VELMOR_LOANS_TERMS_OF_SERVICE });
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBoxOverFooter
        footer={
          <FooterBar>
            <Button label="Close" onPress={onClose} />
          </FooterBar>
        }
      >
        <Box ph={3} pv={2} gap={2}>
          <ScreenTitle title="Communication Consent" />
          <Text.ParagraphRegular color={SUBTLE}>
            By submitting your contact information you agree to the following:
          </Text.ParagraphRegular>
          <ControlLinks
            inlineLinks={[
              { label: 'Privacy Policy', onPress: () => onOpenLink({ uri: URLS.PRIVACY }) },
              { label: 'Terms of Use', onPress: openTerms },
            ]}
          />
          {CONSENTS.map((text) => (
            <Text.ParagraphRegular key={text} color={SUBTLE}>
              {text}
            </Text.ParagraphRegular>
          ))}
          <LinkInline textType="ParagraphRegular" color={SUBTLE} onPress={openTerms}>
            Please refer to the <Text.WithLinkInline>Terms of Use</Text.WithLinkInline> for how to
            opt out of receiving marketing information.
          </LinkInline>
        </Box>
      </ScrollBoxOverFooter>
    </Box>
  );
}
