/*
 * Shows a fixed text about how compensation may affect the listed products, followed by a
 * disclaimer about editorial content. It takes no props and keeps no state, so it looks the same
 * wherever it is opened.
 */
import { Box, Text } from '~/component-library';

/**
 * The header role lets screen readers announce the title as a heading.
 */
export const AdvertiserDisclosureSheet = () => (
  <Box p={5}>
    <Text.HeadingXXSmall align="center" accessibilityRole="header">
      Advertiser Disclosure
    </Text.HeadingXXSmall>
    <Box mt={2} gap={2}>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Many of the listings in this app come from companies from which Velmor Money receives
        compensation. This compensation may affect how and where products appear, including their
        order. We don’t review or include all companies or all available products.
      </Text.ParagraphRegular>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Disclaimer: The editorial content is not provided by any of the companies mentioned, and has
        not been reviewed, approved or endorsed by them. The opinions expressed are the author’s
        alone.
      </Text.ParagraphRegular>
    </Box>
  </Box>
);
