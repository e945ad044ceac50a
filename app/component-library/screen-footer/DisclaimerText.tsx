/*
 * Shows a disclaimer in caption text, with optional links under it. A plain string is first turned
 * into the object form, so that the rendering handles a single shape, and the footer's variant
 * picks the colors.
 */
import { FooterLinkInlineGroup } from '../link/FooterLinkInlineGroup';
import type { InlineLinks } from '../link/InlineLink';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import { screenFooterVariantConfig, type ScreenFooterVariant } from './screenFooterVariantConfig';

export type Disclaimer =
  string | { text: string; alignment?: 'left' | 'center'; inlineLinks?: InlineLinks };

interface Props {
  disclaimer: Disclaimer;
  variant: ScreenFooterVariant;
}

export function DisclaimerText({ disclaimer, variant }: Props) {
  const record: Exclude<Disclaimer, string> =
    typeof disclaimer === 'string' ? { text: disclaimer } : disclaimer;
  // The text and the links share one alignment. A plain string has neither field, so it is
  // left-aligned without links.
  const { text, alignment = 'left', inlineLinks } = record;
  const colors = screenFooterVariantConfig[variant];
  return (
    <Box gap={1}>
      <Text.CaptionRegular color={colors.content} align={alignment}>
        {text}
      </Text.CaptionRegular>
      {inlineLinks && (
        <FooterLinkInlineGroup
          inlineLinks={inlineLinks}
          variant={colors.inlineLinks}
          alignment={alignment}
        />
      )}
    </Box>
  );
}
