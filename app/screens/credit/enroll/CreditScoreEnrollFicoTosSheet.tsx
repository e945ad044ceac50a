/*
 * Asks the user to accept the credit monitoring terms and the sharing of report data. The sheet
 * sends and stores nothing itself: pressing the button calls `onContinue`, which is its one signal
 * that the user agreed. Reading the terms opens an external link and leaves the sheet as it is.
 */
import { Box, Button, LinkInline, ScrollBox, Text } from '~/component-library';
import { CREDIT_SHARING_OPT_OUT_NUMBER } from '~/config/creditPhoneNumbers';
import { URLS } from '~/config/URLS';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

const SUBTLE = 'qz-color-text-subtle';

/**
 * The caller decides what follows the agreement, including whether the sheet closes. Leaving the
 * sheet in another way does not call `onContinue`, so callers must not take its closing as
 * consent.
 */
export const CreditScoreEnrollFicoTosSheet = ({ onContinue }: { onContinue: () => void }) => (
  <ScrollBox backgroundColor="qz-color-fill-default">
    <Box p={3} gap={2}>
      <Text.LabelLarge weight="demibold" align="center" accessibilityRole="header">
        Accept Terms of Service
      </Text.LabelLarge>
      <LinkInline
        textType="ParagraphRegular"
        color={SUBTLE}
        accessibilityRole="link"
        onPress={() => void openExternalLink(URLS.CREDIT_MONITORING_TERMS)}
      >
        I agree to the <Text.WithLinkInline>Credit Monitoring Terms</Text.WithLinkInline> and give
        Velmor Money permission, under relevant credit laws, to receive a copy of my credit score
        and report from a credit reporting agency for credit monitoring services.
      </LinkInline>
      <Text.ParagraphRegular color={SUBTLE}>
        Under the Fair Credit Reporting Act, I further authorize Velmor Money to share the
        information in my credit report with its affiliates, the Velmor Family of Companies, to
        personalize my experience and for marketing and analytic purposes.
      </Text.ParagraphRegular>
      <Text.ParagraphRegular color={SUBTLE}>
        I can opt out of this sharing later by calling {CREDIT_SHARING_OPT_OUT_NUMBER}.
      </Text.ParagraphRegular>
      <Button mt={1} label="Agree & Continue" width="full-width" onPress={onContinue} />
    </Box>
  </ScrollBox>
);
