/*
 * Shows a numbered footnote with the conditions of an overdraft feature. Pressing the paragraph
 * opens the full terms, at an address built from the configured website.
 */
import { LinkInline, Row, Text } from '~/component-library';
import { URLS } from '~/config/URLS';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

/**
 * The path starts with a slash, so the configured address must not end with one. `void` drops the
 * result, so the press handler returns nothing.
 */
const openTerms = () =>
  void openExternalLink(`${URLS.CURRENT_WEBSITE}/overdraft_protection_terms_of_service/`);

/**
 * The whole paragraph is one button. The highlighted phrase inside has no handler of its own, so a
 * tap on any sentence opens the terms.
 */
export const CurrentDisclosureSheet = () => (
  <Row p={3} gap={1} color="qz-color-fill-subtle">
    <Text.CaptionRegular>1</Text.CaptionRegular>
    <LinkInline
      flex={1}
      textType="ParagraphRegular"
      color="qz-color-text-subtle"
      accessibilityRole="button"
      onPress={openTerms}
    >
      The actual overdraft amount may vary and may change at any time at Current’s discretion. To
      qualify for and enroll in the Fee-Free Overdraft feature, you must receive $500 or more in
      eligible direct deposits into your Current account over the preceding 35-day period and meet
      other requirements at Current’s discretion. Negative balances must be repaid within 60 days of
      the first eligible transaction that caused them. For more information, please refer to{' '}
      <Text.WithLinkInline>Fee-free Overdraft Terms and Conditions.</Text.WithLinkInline> The
      feature applies to individual Current accounts only, and individual results may vary. Using a
      credit card responsibly may help to improve your credit score. Building credit depends on your
      payment history, credit utilization, length of credit history and other financial activities.
    </LinkInline>
  </Row>
);
